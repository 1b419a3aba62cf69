using System.Text;

namespace LadleLane.Game;

/// <summary>Where each part of the player's data lies on the disk, and how it is written there.</summary>
public static class ServerEncryptController
{
    /// <summary>File names end at 255 characters, extensions included. Only a very long account id comes near that.</summary>
    private const int LongestName = 222;

    public static string ServerRandomKey => ProjectConfig.Instance.serverRandomKey;

    /// <summary>Gives the folder that saves go to; tests put a failing disk in its place.</summary>
    public static Func<string, IFiles> Disk { get; set; } = OpenDisk;

    /// <summary>Whose saves are open. Everything is read from and written to this account's folder.</summary>
    public static string OpenAccount { get; private set; } = "";

    public static SaveStore Saves { get; private set; } = new(OpenDisk(""));

    public static SaveSettings ServerSaveSetting => Saves.Settings;

    /// <summary>Opens the account's saves. The files only resist curious eyes: the password is the account's id.</summary>
    public static async Task SetServerEncrypt()
    {
        await Wait.Until(static () => !string.IsNullOrWhiteSpace(AccountUtil.AccountId));
        OpenAccount = AccountUtil.AccountId;
        Saves = new SaveStore(Disk(GameStart.SaveFolder));
        if (!PlatformUtil.IsEditor)
        {
            ServerSaveSetting.Encryption = SaveEncryption.Aes;
            ServerSaveSetting.Password = OpenAccount;
            ServerSaveSetting.Compression = SaveCompression.Gzip;
        }
        Saves.Open();
    }

    /// <summary>The name of the file that holds the part with this key. Two keys can share a file.</summary>
    public static string EncryptSaveKeyName(string key)
    {
        if (PlatformUtil.IsEditor) return $"{OpenAccount}_{ProjectConfig.DBName}.save";
        var mixed = ServerRandomKey[..10] + key[..3] + ServerRandomKey[^10..] + OpenAccount + key[^3..];
        var name = string.Concat(Encoding.UTF8.GetBytes(mixed));
        return $"{OpenAccount}/{(name.Length <= LongestName ? name : Crypto.MakeHash(name))}.bytes";
    }

    [FreshStart]
    public static void Reset()
    {
        OpenAccount = "";
        Disk = OpenDisk;
        Saves = new SaveStore(OpenDisk(""));
    }

    private static DiskFiles OpenDisk(string folder) => new(folder);
}
