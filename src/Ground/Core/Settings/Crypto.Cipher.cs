using System.Security.Cryptography;
using System.Text;

namespace LadleLane.Game;

public static partial class Crypto
{
    private static CryptoKeys? keys;

    private static CryptoKeys Keys => keys ??= CryptoKeys.Open(Preferences.PathOf("preferences.key"));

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
