using System.Text;

namespace LadleLane.Game;

/// <summary>Where each part of the player's data lies on the disk, and how it is written there.</summary>
public static partial class ServerEncryptController
{
    private const string FirstSaveNameKey = "kT4wNq8ZrJ2mVx7BsLc9HfYd3GpAe6RuQ5t";

    private static string accountId = "";

    /// <summary>
    /// 35 characters that hide which file holds what. With any other value no earlier save is found, so a release
    /// keeps its own for good.
    /// </summary>
    public static string ServerRandomKey { get; set; } = FirstSaveNameKey;

    /// <summary>Gives the disk that saves go to; tests put a failing one in its place.</summary>
    public static Func<string, IFiles> Disk { get; set; } = OpenDisk;

    public static SaveStore Saves { get; private set; } = new(OpenDisk(""));

    public static SaveSettings ServerSaveSetting => Saves.Settings;

    /// <summary>Whose progress is open; empty before the start has come that far.</summary>
    public static string OpenAccount => accountId;

    /// <summary>Opens the saves of an account. From here on everything is read from and written to its folder.</summary>
    public static void Open(string account)
    {
        if (!CanNameFolder(account)) throw new ArgumentException($"'{account}' can't be the name of a save folder");
        accountId = account;
        Saves = new SaveStore(Disk(System.IO.Path.Combine(GameStart.DataFolder, "saves")));
        ServerSaveSetting.Encryption = SaveEncryption.Aes;
        ServerSaveSetting.Password = account;
        ServerSaveSetting.Compression = SaveCompression.Gzip;
        Saves.Open();
    }

    public static string EncryptSaveKeyName(string key)
    {
        var mixed = ServerRandomKey[..10] + key[..3] + ServerRandomKey[^10..] + accountId + key[^3..];
        return $"{accountId}/{string.Concat(Encoding.UTF8.GetBytes(mixed))}.bytes";
    }

    public static void Reset()
    {
        accountId = "";
        ServerRandomKey = FirstSaveNameKey;
        Disk = OpenDisk;
        Saves = new SaveStore(OpenDisk(""));
    }

    /// <summary>An id can come from a server: it must stay one folder inside ours, and short enough for a file's name.</summary>
    private static bool CanNameFolder(string id) =>
        id.Length is > 0 and <= 48 && id[0] != '.' && id[^1] != '.'
        && id.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.' or '@');

    private static DiskFiles OpenDisk(string folder) => new(folder);
}
