using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>The game's picture in the window's frame and the taskbar.</summary>
internal static unsafe class WindowIcon
{
    public static void Put(SDL_Window* window)
    {
        // It takes the program's own, which has a picture for each size.
        if (OperatingSystem.IsWindows()) return;
        using var file = typeof(WindowIcon).Assembly.GetManifestResourceStream("LadleLane.png");
        using var icon = SKBitmap.Decode(file, new SKImageInfo(256, 256, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
