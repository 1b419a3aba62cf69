using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>Linux's sound library fills the console with complaints when there is no card, which is no fault to us.</summary>
internal static unsafe class QuietAlsa
{
    public static void Hush()
    {
        if (!NativeLibrary.TryLoad("libasound.so.2", out var alsa)) return;
        if (NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly]
    private static void Ignore() { }
}
