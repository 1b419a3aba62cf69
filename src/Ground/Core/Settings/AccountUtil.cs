using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace LadleLane.Game;

/// <summary>Whose game this is.</summary>
public static partial class AccountUtil
{
    private const string IdKey = "account_id_prefs_key";

    private static string? accountId;

    /// <summary>
    /// Names the folder of the saves, so it holds letters, digits, "_" and "-" only.
    /// Kept once known: a save under way can never end up with a new one.
    /// </summary>
    public static string AccountId => accountId ??= SafeId(StoredId());

    /// <summary>Somebody has played here before, and would go on where they were.</summary>
    public static bool HasRestaurant => PlayersWithSaves().Except(Strangers()).Any();

    [FreshStart]
    public static void Reset()
    {
        accountId = null;
        OnLanguageChanged = null;
    }

    /// <summary>
    /// Comes before anything writes the settings, which would replace the copy that still knows a lost id.
    /// A disk that won't answer is said later, when the saves are opened.
    /// </summary>
    public static void Settle(bool hasServer)
    {
        // A new player's id is the server's to give, and with none in the copy there is nothing to lose by waiting.
        if (hasServer && Preferences.File.Rescue(IdKey) == "") return;
        try
        {
            _ = AccountId;
        }
        catch (Exception failed) when (SafeFile.IsRefusal(failed))
        {
            Log.Warn($"It is not known yet who plays: {failed.Message}");
        }
    }

    /// <summary>Who has deleted the account begins anew, and must not be handed the restaurant of another on this computer.</summary>
    public static void DisownOtherSaves()
    {
        var others = PlayersWithSaves().Where(player => player != AccountId).ToList();
        if (others.Count > 0) File.WriteAllLines(StrangersFile(), others);
    }

    /// <summary>Beside saves nobody is a new player: the settings were lost, or the saves came from another machine.</summary>
    private static string StoredId()
    {
        var settings = Preferences.File;
        var id = settings.HasKey(IdKey) ? settings.GetString(IdKey) : FormerId();
        var players = PlayersWithSaves();
        if (id is null || !players.Contains(SafeId(id)))
            id = players.Except(Strangers()).FirstOrDefault() ?? id ?? "_" + StringUtil.GetRandomStr(10);
        if (id == settings.GetString(IdKey)) return id;
        settings.SetString(IdKey, id);
        settings.Save();
        return id;
    }

    private static string? FormerId()
    {
        if (Preferences.File.Rescue(IdKey) is { Length: > 0 } rescued) return rescued;
        return Crypto.GetString("LAST_LOGIN_GAMER_ID") is { Length: > 0 } login ? login : null;
    }

    private static string StrangersFile() => SafeFile.Find(GameStart.SaveFolder, "strangers.txt");

    private static string[] Strangers() =>
        GameStart.DataFolder != "" && File.Exists(StrangersFile()) ? File.ReadAllLines(StrangersFile()) : [];

    /// <summary>Whoever played last comes first.</summary>
    private static List<string> PlayersWithSaves()
    {
        var saves = new DirectoryInfo(GameStart.SaveFolder);
        if (GameStart.DataFolder == "" || !SafeFile.Exists(saves.FullName)) return [];
        var players = saves.GetDirectories().Where(player => PlainId().IsMatch(player.Name) && player.EnumerateFiles("*.bytes*").Any());
        return [.. players.OrderByDescending(player => player.LastWriteTimeUtc).Select(player => player.Name)];
    }

    /// <summary>An id can come from a server, and must never lead out of the folder of the saves.</summary>
    private static string SafeId(string id) =>
        PlainId().IsMatch(id) ? id : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)))[..32];

    [GeneratedRegex(@"\A[A-Za-z0-9_-]{1,64}\z")]
    private static partial Regex PlainId();
}
