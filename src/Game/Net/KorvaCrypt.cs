using System.Security.Cryptography;
using System.Text;
using Org.BouncyCastle.Crypto;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Parameters;

namespace LadleLane.Game;

/// <summary>
/// The envelope that both servers speak: Base64 of ciphertext, IV and HMAC-SHA256. The cipher is Rijndael with blocks of
/// 32 bytes in CBC mode, padded with zeros. The HMAC covers the ciphertext alone, because the servers check it that way.
/// </summary>
public static class KorvaCrypt
{
    public const int HMAC_SIZE = 32, BlockSize = 32;

    public static string AESEncrypt256(string Input, string key, int ivSize = BlockSize)
    {
        var iv = new byte[ivSize];
        setRandIV(iv);
        return Encrypt(Input, key, iv);
    }

    /// <summary>The padding stays at the end of the text, as NUL characters.</summary>
    /// <exception cref="CryptographicException">It is cut or was not made with this passphrase.</exception>
    /// <exception cref="FormatException">It is no Base64.</exception>
    public static string AESDecrypt256(string Input, string key, int ivSize = BlockSize)
    {
        var envelope = Convert.FromBase64String(Input);
        var length = envelope.Length - ivSize - HMAC_SIZE;
        if (length < 0 || length % BlockSize != 0) throw new CryptographicException("The message is cut");
        var ciphertext = envelope[..length];
        if (checkHmac(GenerateNewHMAC(key, ciphertext), envelope[^HMAC_SIZE..]))
            return Encoding.UTF8.GetString(Cipher(encrypts: false, key, envelope[length..^HMAC_SIZE]).DoFinal(ciphertext));
        CDebug.Log("hmac error - indata : " + Encoding.UTF8.GetString(envelope));
        throw new CryptographicException("The message is wrongly signed");
    }

    public static byte[] getSha256Hash(string pw) => SHA256.HashData(Encoding.UTF8.GetBytes(pw));

    public static void setRandIV(byte[] arrIV) => RandomNumberGenerator.Fill(arrIV);

    public static byte[] GenerateNewHMAC(string pw, byte[] challenge) => HMACSHA256.HashData(getSha256Hash(pw), challenge);

    public static bool checkHmac(byte[] hmac, byte[] checkHmac) => CryptographicOperations.FixedTimeEquals(hmac, checkHmac);

    internal static string Encrypt(string text, string key, byte[] iv)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        Array.Resize(ref plain, (plain.Length + BlockSize - 1) / BlockSize * BlockSize);
        var ciphertext = Cipher(encrypts: true, key, iv).DoFinal(plain);
        return Convert.ToBase64String([.. ciphertext, .. iv, .. GenerateNewHMAC(key, ciphertext)]);
    }

    private static BufferedBlockCipher Cipher(bool encrypts, string key, byte[] iv)
    {
        var cipher = new BufferedBlockCipher(new CbcBlockCipher(new RijndaelEngine(BlockSize * 8)));
        cipher.Init(encrypts, new ParametersWithIV(new KeyParameter(getSha256Hash(key)), iv));
        return cipher;
    }
}
