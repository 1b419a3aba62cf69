namespace LadleLane.Game;

/// <summary>The system's language by the name that the server knows it by.</summary>
internal static class SystemLanguage
{
    public static string Name => PlatformUtil.GetSystemLanguageCultureCode() switch
    {
        "ko" => "Korean",
        "en" when Device.Locale.StartsWith("en", StringComparison.OrdinalIgnoreCase) => "English",
        "ja" => "Japanese",
        "vi" => "Vietnamese",
        "zh-TW" => "ChineseTraditional",
        "zh-CN" => "ChineseSimplified",
        "id" => "Indonesian",
        "es" => "Spanish",
        "pt" => "Portuguese",
        "de" => "German",
        "fr" => "French",
        "th" => "Thai",
        "tr" => "Turkish",
        "it" => "Italian",
        "nl" => "Dutch",
        "hi" => "Hindi",
        _ => "Unknown",
    };
}
