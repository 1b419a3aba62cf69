using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace LadleLane.Game;

/// <summary>Whose game this is, and in which language.</summary>
public static partial class AccountUtil
{
    private const string IdKey = "account_id_prefs_key";
    private const string LanguageKey = "lang";

    private static string? accountId;

    /// <summary>Raised after the player has chosen another language.</summary>
    public static Action? OnLanguageChanged;

    /// <summary>
    /// Names the folder of the saves, so it holds letters, digits, "_" and "-" only.
    /// Kept once known: a save under way can never end up with a new one.
    /// </summary>
    public static string AccountId => accountId ??= SafeId(StoredId());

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
            OnLanguageChanged?.Invoke();
        }
    }

    [FreshStart]
    public static void Reset()
    {
        accountId = null;
        OnLanguageChanged = null;
    }

    private static string StoredId()
    {
        var settings = Preferences.File;
        if (!settings.HasKey(IdKey))
        {
            settings.SetString(IdKey, FormerId());
            settings.Save();
        }
        return settings.GetString(IdKey);
    }

    private static string FormerId()
    {
        if (Preferences.File.Rescue(IdKey) is { Length: > 0 } rescued) return rescued;
        if (Crypto.GetString("LAST_LOGIN_GAMER_ID") is { Length: > 0 } login) return login;
        return LastPlayer() ?? "_" + StringUtil.GetRandomStr(10);
    }

    /// <summary>When the settings are lost, the saves are still there: whoever played last plays on.</summary>
    private static string? LastPlayer()
    {
        var saves = new DirectoryInfo(ServerEncryptController.Folder);
        if (!Preferences.File.IsIncomplete || !SafeFile.Exists(saves.FullName)) return null;
        return saves.GetDirectories().MaxBy(static player => player.LastWriteTimeUtc)?.Name;
    }

    /// <summary>An id can come from a server, and must never lead out of the folder of the saves.</summary>
    private static string SafeId(string id) =>
        PlainId().IsMatch(id) ? id : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)))[..32];

    [GeneratedRegex(@"\A[A-Za-z0-9_-]{1,64}\z")]
    private static partial Regex PlainId();
}
