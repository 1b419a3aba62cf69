using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace LadleLane.Game;

/// <summary>Turns enum values into plain numbers and back by copying their bits. For enums of up to 32 bits.</summary>
public static class BitConvert
{
    public static int Enum32ToInt<T>(T value) where T : unmanaged
    {
        var number = 0;
        MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value)).CopyTo(MemoryMarshal.AsBytes(new Span<int>(ref number)));
        return number;
    }

    public static T IntToEnum32<T>(int number) where T : unmanaged
    {
        var value = default(T);
        MemoryMarshal.AsBytes(new ReadOnlySpan<int>(in number))[..Unsafe.SizeOf<T>()]
            .CopyTo(MemoryMarshal.AsBytes(new Span<T>(ref value)));
        return value;
    }
}
