using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>
/// Without a graphics card the picture is drawn by a library that takes and gives back many megabytes in every frame.
/// Keeping them instead of returning them to the system saves a quarter of the time. Only the GNU C library can be told so.
/// </summary>
internal static unsafe class SystemMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;

    /// <summary>Packing the heap costs a few frames, so it waits until the heap has grown by this many bytes.</summary>
    private const long WorthPacking = 24 << 20;

    private static long packed;

    private static long Heap => GC.GetGCMemoryInfo().TotalCommittedBytes;

    public static void Keep()
    {
        var setOption = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (setOption is null) return;
        setOption(MapThreshold, 4 << 20);
        setOption(TrimThreshold, 32 << 20);
        setOption(TopPad, 2 << 20);
    }

    /// <summary>Returns unused memory to the system. It is slow, so call it in a calm moment.</summary>
    public static void GiveBack()
    {
        if (Heap > packed + WorthPacking) PackHeap();
        var trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
        if (trim is not null) trim(0);
    }

    private static void PackHeap()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        packed = Heap;
    }

    private static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;
}
