using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>
/// X11 tells of a click twice: for the mouse at once, and for the pointer that it moves as soon as the window manager lets it pass. A quick
/// one would be over before it comes the second time, and count as two. The wheel is a button too, but SDL counts that once by itself.
/// </summary>
internal static unsafe class X11Clicks
{
    private const int Extended = 35, ButtonPress = 4, ButtonRelease = 5, Left = 1;

    public static void CountOnce() => SDL_SetX11EventHook(&IsWanted, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool IsWanted(nint data, nint happened)
    {
        var envelope = (Envelope*)happened;
        if (envelope->Type != Extended || envelope->Kind is not (ButtonPress or ButtonRelease) || envelope->Click is null) return true;
        return envelope->Click->Button != Left || envelope->Click->Device != envelope->Click->Source;
    }

    /// <summary>The beginning of XGenericEventCookie.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Envelope
    {
        public readonly int Type;
        public readonly nuint Serial;
        public readonly int IsSent;
        public readonly nint Display;
        public readonly int Extension, Kind;
        public readonly uint Number;
        public readonly Click* Click;
    }

    /// <summary>The beginning of XIDeviceEvent.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Click
    {
        public readonly int Type;
        public readonly nuint Serial;
        public readonly int IsSent;
        public readonly nint Display;
        public readonly int Extension, Kind;
        public readonly nuint Time;
        public readonly int Device, Source, Button;
    }
}
