using System.Runtime;
using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>
/// Without a graphics card the picture is drawn by a library that takes and gives back many megabytes in every frame.
/// Keeping them instead of returning them to the system saves a quarter of the time. Only the GNU C library can be told so.
/// </summary>
internal static unsafe class SystemMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;

    /// <summary>By so many bytes the heap may grow before it is searched for what nobody shows any more.</summary>
    private const long WorthCollecting = 12 << 20;

    private static readonly TimeSpan round = TimeSpan.FromSeconds(5);

    private static long Growth => GC.GetTotalMemory(false) - GC.GetGCMemoryInfo(GCKind.Background).PromotedBytes;

    public static void Keep()
    {
        var setOption = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (setOption is null) return;
        setOption(MapThreshold, 4 << 20);
        setOption(TrimThreshold, 32 << 20);
        setOption(TopPad, 2 << 20);
    }

    /// <summary>Returns unused memory to the system now and then, beside the game: no frame waits for it.</summary>
    public static void GiveBackRegularly()
    {
        // A full collection that stops the game would be seen as a stutter of several frames.
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        new Thread(GiveBack) { IsBackground = true, Name = "Memory" }.Start();
    }

    private static void GiveBack()
    {
        var trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
        while (true)
        {
            Thread.Sleep(round);
            if (Growth > WorthCollecting) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            if (trim is not null) trim(0);
        }
    }

    private static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;
}
