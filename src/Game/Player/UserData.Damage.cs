namespace LadleLane.Game;

/// <summary>No part begins anew without the player being told.</summary>
public static partial class UserData
{
    /// <summary>The settings remember whose save they have seen, for the day when all its files are gone at once.</summary>
    private const string SeenSaveKey = "seen_save";

    private static bool IsAnyPartFound => AllUserBase.Exists(named => named.Part.WasFound);

    private static bool HasSavedBefore =>
        IsAnyPartFound || Preferences.File.GetString(SeenSaveKey, missing: "nobody") == ServerEncryptController.OpenAccount;

    /// <summary>The first save of every version so far has written all parts. One that is added later must be left out here.</summary>
    private static bool IsAPartMissing => HasSavedBefore && !AllUserBase.TrueForAll(named => named.Part.WasFound);

    private static void TellOfDamage()
    {
        var damage = IsAPartMissing ? SaveDamage.Lost : ServerEncryptController.Saves.Damage;
        if (IsAnyPartFound) Preferences.File.SetString(SeenSaveKey, ServerEncryptController.OpenAccount);
        if (damage == SaveDamage.None) return;
        OkPopup.Show(damage == SaveDamage.Restored ? "save_restored" : "save_lost", "OK");
    }
}
