using System.Globalization;
using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>
/// On Linux the graphics driver compiles its shaders in the first seconds, with fifty megabytes of code that nobody needs afterwards.
/// Should it compile again, the system brings them back by itself.
/// </summary>
internal static class ShaderCompiler
{
    private const int NotNeeded = 4;

    private static (nint Start, nint End)? code;

    public static void Leave()
    {
        code ??= Find();
        if (code is var (start, end)) madvise(start, end - start, NotNeeded);
    }

    private static (nint Start, nint End)? Find()
    {
        var line = File.ReadLines("/proc/self/maps").FirstOrDefault(static line => line.Contains(" r-xp ") && line.Contains("/libLLVM"));
        if (line?.Split('-', ' ') is not [var start, var end, ..]) return null;
        return (nint.Parse(start, NumberStyles.HexNumber), nint.Parse(end, NumberStyles.HexNumber));
    }

    [DllImport("libc.so.6")]
    private static extern int madvise(nint start, nint length, int advice);
}
