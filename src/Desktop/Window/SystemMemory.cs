using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>
/// Without a graphics card the picture is drawn by a library that takes and gives back many megabytes in every frame.
/// Keeping them instead of returning them to the system saves a quarter of the time.
/// </summary>
internal static partial class SystemMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;

    public static void Keep()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            SetOption(MapThreshold, 4 << 20);
            SetOption(TrimThreshold, 256 << 20);
            SetOption(TopPad, 2 << 20);
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            Log.Info("This system manages its memory by itself");
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
