namespace LadleLane.Engine;

/// <summary>What the machine around the game tells and does. The host sets it once; it outlives every restart of the game.</summary>
public static class Device
{
    /// <summary>The player's language as the system names it, such as "de_DE.UTF-8" or "zh-Hant-TW".</summary>
    public static string Locale { get; set; } = LocaleOfEnvironment();

    public static Action Quit { get; set; } = static () => { };

    /// <summary>Shows a page in the player's browser.</summary>
    public static Action<string> OpenAddress { get; set; } = static _ => { };

    private static string LocaleOfEnvironment()
    {
        foreach (var name in new[] { "LC_ALL", "LC_MESSAGES", "LANG" })
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } locale) return locale;
        return "";
    }
}
