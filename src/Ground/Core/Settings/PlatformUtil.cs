namespace LadleLane.Game;

/// <summary>What kind of build this is, fixed when the game is built: <c>-p:Developer=true</c> brings the developer's tools.</summary>
public static class PlatformUtil
{
#if DEVELOPER
    public static bool IsDev => true;
#else
    public static bool IsDev => false;
#endif

    public static bool IsAndroid => true;
    public static bool IsIOS => false;
    public static bool IsEditor => false;
    public static bool IsQA => false;
    public static bool IsRealDev => IsDev;
    public static bool IsRealAdTest => false;
    public static bool IsTideWellURL => false;
    public static bool IsChinaBuild => false;
    public static bool IsServerURLTest => false;

    public static string GetPlatform() => IsAndroid ? "ANDROID" : "IOS";

    /// <summary>The game's language that fits the player's system best; English when none does.</summary>
    public static string GetSystemLanguageCultureCode()
    {
        var parts = Device.Locale.Split('.', '@')[0].Split('-', '_');
        return parts[0].ToLowerInvariant() switch
        {
            "zh" => parts.Any(part => part is "Hans" or "CN" or "SG") ? "zh-CN" : "zh-TW",
            "in" => "id",
            "ms" when parts[^1] == "MY" => "ms-MY",
            var language when Languages.All.Contains(language) => language,
            _ => "en",
        };
    }
}
