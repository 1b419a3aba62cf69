using SDL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>The desktop around the window: its screen, its language, its browser and its clipboard.</summary>
internal static unsafe class Desk
{
    /// <summary>Whether the window lies off the screen.</summary>
    public static bool IsUnseen => SDL_GetCurrentVideoDriver() == "offscreen";

    public static bool Open()
    {
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // Fingers come as fingers and pens as the mouse: neither as both, or each press would count twice.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        if (OperatingSystem.IsLinux()) X11Clicks.CountOnce();
        // Wayland can't be there without this folder, and complains on the console when it is asked.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        SDL_SetAppMetadata(GameInfo.Title, GameInfo.Version, "LadleLane");
        return Begin();
    }

    /// <summary>On a machine without a screen. A script sees and takes pictures all the same.</summary>
    public static bool OpenUnseen()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        return Begin();
    }

    /// <summary>Waits until the player has read it. On a machine without a screen nothing happens.</summary>
    public static void Tell(string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, GameInfo.Title, text, null);

    private static bool Begin()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return false;
        Device.Browser = static page => SDL_OpenURL(page);
        Device.Clipboard = static text => SDL_SetClipboardText(text);
        Device.Notify = DesktopNotices.Post;
        if (Device.Locale == "") Device.Locale = PreferredLocale();
        return true;
    }

    /// <summary>For systems that don't name the language in the environment.</summary>
    private static string PreferredLocale()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        var first = count > 0 ? $"{PtrToStringUTF8(locales[0]->language)}_{PtrToStringUTF8(locales[0]->country)}" : "";
        SDL_free(locales);
        return first;
    }
}
