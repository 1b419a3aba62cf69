namespace LadleLane.Game;

/// <summary>The languages that the game speaks.</summary>
public static class Languages
{
    public static readonly IReadOnlyList<string> All =
        ["ko", "en", "ja", "vi", "zh-TW", "zh-CN", "id", "es", "pt", "de", "fr", "th", "tr", "it", "ms-MY", "nl", "hi"];
}
