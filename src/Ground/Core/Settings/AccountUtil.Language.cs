namespace LadleLane.Game;

public static partial class AccountUtil
{
    private const string LanguageKey = "lang";

    /// <summary>Raised after the player has chosen another language.</summary>
    public static Action? OnLanguageChanged;

    public static string Language
    {
        get
        {
            if (Crypto.GetString(LanguageKey) is { Length: > 0 } chosen) return chosen;
            var system = PlatformUtil.GetSystemLanguageCultureCode();
            Crypto.SetString(LanguageKey, system);
            return system;
        }
        set
        {
            Crypto.SetString(LanguageKey, value);
            OnLanguageChanged.Raise();
        }
    }
}
