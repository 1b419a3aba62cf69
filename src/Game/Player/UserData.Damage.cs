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
        if (damage == SaveDamage.Lost) OkPopup.ShowWithString(DescribeLoss(), TextUtil.GetLocalizingText("OK"));
        else if (damage == SaveDamage.Restored) OkPopup.Show("save_restored", "OK");
    }

    private static string DescribeLoss()
    {
        var lost = AllUserBase.Where(named => !named.Part.WasFound).SelectMany(named => TitlesOf(named.Name)).Distinct();
        return TextUtil.GetLocalizingText("save_lost") + "\n" + string.Join(", ", lost.Select(title => TextUtil.GetLocalizingText(title)));
    }

    /// <summary>What players call it. They never see the other parts.</summary>
    private static string[] TitlesOf(string part) => part switch
    {
        nameof(Info) => ["item_gold", "goods_guide_gem_title", "item_catpoint"],
        nameof(Cooking) => ["save_part_stations"],
        nameof(Table) => ["save_part_tables"],
        nameof(Cat) => ["hud_staff"],
        nameof(Inventory) => ["hud_goods"],
        nameof(Equipment) => ["hud_belongings"],
        nameof(Skin) => ["tab_looks"],
        nameof(CustomDeco) => ["hud_deco"],
        nameof(DailyMission) => ["hud_quests"],
        nameof(Achieve) => ["mission_tab_achieve"],
        nameof(Mail) => ["hud_mail"],
        nameof(Attendance) => ["attendance_title"],
        nameof(Dealer) => ["hud_dealer"],
        nameof(Research) => ["fishing_research"],
        nameof(Tutorial) => ["save_part_lessons"],
        nameof(AnimalFriend) or nameof(FriendInvite) => ["hud_friends"],
        nameof(Pass) or nameof(SeasonEvent) or nameof(SeasonEventAttendance) => ["hud_event"],
        nameof(Shop) => ["hud_shop"],
        _ => [],
    };
}
