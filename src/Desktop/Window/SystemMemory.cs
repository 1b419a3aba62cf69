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

    /// <summary>Less growth than so many bytes is left alone: what a frame needs would only have to be fetched again.</summary>
    private const long WorthIt = 8 << 20;

    private static readonly TimeSpan round = TimeSpan.FromSeconds(2);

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
        long heap = 0, all = 0;
        while (true)
        {
            Thread.Sleep(round);
            heap = Watch(static () => GC.GetTotalMemory(forceFullCollection: false), heap, GCController.CollectBeside);
            all = Watch(static () => Environment.WorkingSet, all, Trim);
        }
    }

    /// <summary>Tidies when the bytes in use have outgrown the usual ones, and tells how many are usual from now on.</summary>
    private static long Watch(Func<long> inUse, long usual, Action tidy)
    {
        if (inUse() < usual + WorthIt) return Math.Min(usual, inUse());
        tidy();
        Thread.Sleep(round / 10);
        return inUse();
    }

    private static void Trim()
    {
        var trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
        if (trim is null) return;
        trim(0);
        ShaderCompiler.Leave();
    }

    private static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;
}
