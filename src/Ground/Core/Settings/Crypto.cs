using System.Globalization;

namespace LadleLane.Game;

/// <summary>Settings whose keys and values are hidden. Whatever was changed from outside reads as missing.</summary>
public static partial class Crypto
{
    private const int HashLength = 32;

    /// <summary>What has been read or written: some settings are asked for in every frame, and ciphers take their time.</summary>
    private static readonly Dictionary<string, string> known = [];

    public static void SetString(string key, string value) => SetSecurityValue(key, value);

    public static void SetInt(string key, int value) => SetSecurityValue(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetLong(string key, long value) => SetSecurityValue(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) => SetSecurityValue(key, value.ToString(CultureInfo.InvariantCulture));

    public static string GetString(string key, string missing = "") =>
        GetSecurityValue(key) is { Length: > 0 } value ? value : missing;

    public static int GetInt(string key, int missing = 0) => Get(key, missing);

    public static long GetLong(string key, long missing = 0) => Get(key, missing);

    public static float GetFloat(string key, float missing = 0) => Get(key, missing);

    public static bool GetBoolByInt(string key, int missing = 1) => GetInt(key, missing) == 1;

    public static void DeleteKey(string key)
    {
        known.Remove(key);
        Preferences.File.DeleteKey(StoredKey(key));
    }

    /// <summary>The plain settings go too.</summary>
    public static void DeleteAll()
    {
        known.Clear();
        Preferences.File.DeleteAll();
    }

    /// <summary>Until then, what was set is lost in a crash.</summary>
    public static void Save() => Preferences.File.Save();

    public static void SetSecurityValue(string key, string value)
    {
        known[key] = value;
        Preferences.File.SetString(StoredKey(key), Encrypt(value + MakeHash(value)));
    }

    public static string GetSecurityValue(string key)
    {
        if (!known.TryGetValue(key, out var value)) known[key] = value = Reveal(key);
        return value;
    }

    [FreshStart]
    public static void Reset()
    {
        keys = null;
        known.Clear();
    }

    private static T Get<T>(string key, T missing) where T : INumber<T> =>
        T.TryParse(GetSecurityValue(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : missing;

    private static string Reveal(string key)
    {
        var stored = Preferences.File.GetString(StoredKey(key));
        if (stored == "" || TryDecrypt(stored) is not { Length: >= HashLength } text) return "";
        var value = text[..^HashLength];
        return MakeHash(value) == text[^HashLength..] ? value : "";
    }

    private static string StoredKey(string key) => MakeHash(key + Keys.NameSuffix);
}
