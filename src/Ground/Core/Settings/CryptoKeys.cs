using System.Security.Cryptography;
using System.Text.Json;

namespace LadleLane.Game;

/// <summary>What hides the encrypted settings. Made at random at the first start, in a file that only the player can read.</summary>
internal sealed class CryptoKeys
{
    private const int Rounds = 1000;

    private CryptoKeys(string namePassword, string valuePassword, byte[] salt)
    {
        NameSuffix = Convert.ToBase64String(Derive(namePassword, salt, 16));
        var derived = Derive(valuePassword, salt, 48);
        (Key, Start) = (derived[..32], derived[32..]);
    }

    public string NameSuffix { get; }
    public byte[] Key { get; }
    public byte[] Start { get; }

    public static CryptoKeys Open(string? path)
    {
        var secrets = Read(path) ?? Make(path);
        return new CryptoKeys(secrets.NamePassword, secrets.ValuePassword, secrets.Salt);
    }

    private static byte[] Derive(string password, byte[] salt, int length) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA1, length);

    private static Secrets? Read(string? path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            return JsonSerializer.Deserialize<Secrets>(File.ReadAllText(path), JsonSerializerOptions.Strict);
        }
        catch (Exception failed) when (failed is JsonException || SafeFile.IsRefusal(failed))
        {
            Log.Error("The keys of the settings can't be read: the settings start anew", failed);
            return null;
        }
    }

    private static Secrets Make(string? path)
    {
        var secrets = new Secrets(RandomPassword(), RandomPassword(), RandomNumberGenerator.GetBytes(8));
        try
        {
            if (path is not null) Write(path, secrets);
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            Log.Error("The keys of the settings can't be saved", failed);
        }
        return secrets;
    }

    private static void Write(string path, Secrets secrets)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = SafeFile.Create(path, isSecret: true);
        file.Write(JsonSerializer.SerializeToUtf8Bytes(secrets));
        file.Flush(flushToDisk: true);
    }

    private static string RandomPassword() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    private sealed record Secrets(string NamePassword, string ValuePassword, byte[] Salt);
}
