namespace LadleLane.Game;

/// <summary>No part begins anew without the player being told.</summary>
public static partial class UserData
{
    /// <summary>The settings remember who has saved here, for the day when all its files are gone at once.</summary>
    private const string LastSaverKey = "last_saver";

    private static bool HasSavedBefore => AllUserBase.Exists(named => named.Part.WasFound)
        || Preferences.File.GetString(LastSaverKey, missing: "nobody") == ServerEncryptController.OpenAccount;

    /// <summary>The first save of every version so far has written all parts. One that is added later must be left out here.</summary>
    private static bool IsAPartMissing => HasSavedBefore && !AllUserBase.TrueForAll(named => named.Part.WasFound);

    private static void RememberWhoSaves() => Preferences.File.SetString(LastSaverKey, ServerEncryptController.OpenAccount);

    private static void TellOfDamage()
    {
        var damage = IsAPartMissing ? SaveDamage.Lost : ServerEncryptController.Saves.Damage;
        if (damage == SaveDamage.None) return;
        OkPopup.Show(damage == SaveDamage.Restored ? "save_restored" : "save_lost", "OK");
    }
}
