namespace LadleLane.Engine;

/// <summary>What the machine around the game tells and does. The host sets it once; it outlives every restart of the game.</summary>
public static class Device
{
    /// <summary>The player's language as the system names it, such as "de_DE.UTF-8" or "zh-Hant-TW".</summary>
    public static string Locale { get; set; } = LocaleOfEnvironment();

    /// <summary>How fine the screen is.</summary>
    public static float DotsPerInch { get; set; } = 96;

    public static Action Quit { get; set; } = static () => { };

    /// <summary>Shows a page to the player.</summary>
    public static Action<string> Browser { get; set; } = static _ => { };

    /// <summary>Puts a text where the player can paste it from.</summary>
    public static Action<string> Clipboard { get; set; } = static _ => { };

    /// <summary>Whether the game's window is the one that the player is working with.</summary>
    public static bool IsInFront { get; set; } = true;

    /// <summary>The window is put away, and nothing of it can be seen.</summary>
    public static bool IsMinimised { get; set; }

    /// <summary>Tells the player something outside the window: a title and a text.</summary>
    public static Action<string, string> Notify { get; set; } = static (_, _) => { };

    /// <summary>Addresses come from texts and settings, so only pages of the web are opened, never a file or a program.</summary>
    public static void OpenAddress(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https") Browser(page.AbsoluteUri);
        else Log.Warn($"'{address}' is no web address");
    }

    private static string LocaleOfEnvironment()
    {
        foreach (var name in new[] { "LC_ALL", "LC_MESSAGES", "LANG" })
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } locale) return locale;
        return "";
    }
}
