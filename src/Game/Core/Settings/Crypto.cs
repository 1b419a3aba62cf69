using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace LadleLane.Game;

/// <summary>Settings whose keys and values are hidden. Whatever was changed from outside reads as missing.</summary>
public static class Crypto
{
    private const int HashLength = 32;

    private static CryptoKeys? keys;

    private static CryptoKeys Keys => keys ??= CryptoKeys.Open(Preferences.PathOf("preferences.key"));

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

    public static void DeleteKey(string key) => Preferences.File.DeleteKey(StoredKey(key));

    /// <summary>The plain settings go too.</summary>
    public static void DeleteAll() => Preferences.File.DeleteAll();

    /// <summary>Until then, what was set is lost in a crash.</summary>
    public static void Save() => Preferences.File.Save();

    public static void SetSecurityValue(string key, string value) =>
        Preferences.File.SetString(StoredKey(key), Encrypt(value + MakeHash(value)));

    public static string GetSecurityValue(string key)
    {
        var stored = Preferences.File.GetString(StoredKey(key));
        if (stored == "" || TryDecrypt(stored) is not { Length: >= HashLength } text) return "";
        var value = text[..^HashLength];
        return MakeHash(value) == text[^HashLength..] ? value : "";
    }

    public static string Encrypt(string text) => Convert.ToBase64String(Encrypt(Encoding.UTF8.GetBytes(text)));

    public static string Decrypt(string text) => Encoding.UTF8.GetString(Decrypt(Convert.FromBase64String(text)));

    public static byte[] Encrypt(byte[] bytes)
    {
        using var cipher = Cipher();
        return cipher.EncryptCbc(bytes, Keys.Start);
    }

    public static byte[] Decrypt(byte[] bytes)
    {
        using var cipher = Cipher();
        return cipher.DecryptCbc(bytes, Keys.Start);
    }

    public static string MakeHash(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    public static void Reset() => keys = null;

    private static T Get<T>(string key, T missing) where T : INumber<T> =>
        T.TryParse(GetSecurityValue(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : missing;

    private static string StoredKey(string key) => MakeHash(key + Keys.NameSuffix);

    private static string? TryDecrypt(string stored)
    {
        try
        {
            return Decrypt(stored);
        }
        catch (Exception failed) when (failed is FormatException or CryptographicException)
        {
            return null;
        }
    }

    private static Aes Cipher()
    {
        var cipher = Aes.Create();
        cipher.Key = Keys.Key;
        return cipher;
    }
}
