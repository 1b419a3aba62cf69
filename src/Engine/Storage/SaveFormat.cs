using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.Json;

namespace LadleLane.Engine;

/// <summary>
/// Turns the named texts of one file into bytes and back: JSON, then gzip, then AES.
/// The cipher also proves that nothing was changed, so a damaged file is never taken for a good one.
/// </summary>
internal sealed class SaveFormat
{
    /// <summary>Where things stand in an encrypted file: magic bytes, the nonce, the authentication tag, the ciphertext.</summary>
    private const int NonceAt = 4, ProofAt = 16, TextAt = 32;

    /// <summary>Far beyond any restaurant. A small file can be made to unpack to more than fits in memory.</summary>
    private const int Longest = 64 * 1024 * 1024;

    private static readonly byte[] mark = "LLS1"u8.ToArray();
    private static readonly byte[] salt = "Ladle Lane save"u8.ToArray();

    private readonly bool compressed;
    private readonly byte[]? key;

    public SaveFormat(SaveSettings settings)
    {
        compressed = settings.Compression == SaveCompression.Gzip;
        if (settings.Encryption == SaveEncryption.Aes)
            key = Rfc2898DeriveBytes.Pbkdf2(settings.Password, salt, 10_000, HashAlgorithmName.SHA256, 32);
    }

    public byte[] Write(IReadOnlyDictionary<string, string> texts)
    {
        var bytes = JsonSerializer.SerializeToUtf8Bytes(texts);
        if (compressed) bytes = Compress(bytes);
        return key is null ? bytes : Encrypt(bytes, key);
    }

    /// <summary>Fails with InvalidDataException when the bytes are not a whole and unchanged file of this format.</summary>
    public Dictionary<string, string> Read(byte[] bytes)
    {
        try
        {
            if (key is not null) bytes = Decrypt(bytes, key);
            if (compressed) bytes = Decompress(bytes);
            return JsonSerializer.Deserialize<Dictionary<string, string>>(bytes) ?? throw new JsonException("It holds nothing");
        }
        catch (Exception failed) when (failed is JsonException or CryptographicException)
        {
            throw new InvalidDataException(failed.Message, failed);
        }
    }

    private static byte[] Encrypt(byte[] plain, byte[] key)
    {
        var file = new byte[TextAt + plain.Length];
        mark.CopyTo(file, 0);
        RandomNumberGenerator.Fill(file.AsSpan(NonceAt..ProofAt));
        using var aes = new AesGcm(key, TextAt - ProofAt);
        aes.Encrypt(file.AsSpan(NonceAt..ProofAt), plain, file.AsSpan(TextAt..), file.AsSpan(ProofAt..TextAt));
        return file;
    }

    private static byte[] Decrypt(byte[] file, byte[] key)
    {
        if (file.Length < TextAt || !file.AsSpan().StartsWith(mark))
            throw new InvalidDataException("It is cut, or from another version of the game");
        var plain = new byte[file.Length - TextAt];
        using var aes = new AesGcm(key, TextAt - ProofAt);
        aes.Decrypt(file.AsSpan(NonceAt..ProofAt), file.AsSpan(TextAt..), file.AsSpan(ProofAt..TextAt), plain);
        return plain;
    }

    private static byte[] Compress(byte[] plain)
    {
        var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest)) gzip.Write(plain);
        return packed.ToArray();
    }

    private static byte[] Decompress(byte[] packed)
    {
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        var plain = new MemoryStream();
        var piece = new byte[64 * 1024];
        while (gzip.Read(piece) is > 0 and var length)
        {
            if (plain.Length + length > Longest) throw new InvalidDataException("It unpacks to more than any save holds");
            plain.Write(piece, 0, length);
        }
        return plain.ToArray();
    }
}
