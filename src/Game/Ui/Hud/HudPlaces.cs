namespace LadleLane.Game;

/// <summary>Everything that has a place on the main screen, in the order in which it stands there.</summary>
public enum HudPlace
{
    // The bar at the bottom.
    Staff, Guests, Recipes, Outfits, Decor, Shop,

    // The left side. A widget of its own is 124 wide and 136 high, as a SideButton is; the offer may be up to 220 wide.
    Missions, Attendance, Mail, SeasonEvent, GoldBooster, GoldOffer,

    // The right side. The shortcuts are 124 wide and may unfold downwards to a height of 600.
    Training, Benefits, Blessings, Gacha, Shortcuts,

    // The drawer, for what is seldom used: cells of 170 by 150.
    Capture, Notices, GoodsGuide, CatDetails, Friends, Dealer, FatCatOrder, FatCatReward, Fountain, LuckyCatToggle, Developer,

    Options,

    /// <summary>Over the bar, at the left: 520 by 140.</summary>
    GuideMission,

    /// <summary>Over the bar, at the right.</summary>
    QuickUpgrades,
}

internal enum HudGroup { Bar, Left, Right, Drawer, Corner, OverBarLeft, OverBarRight }

/// <summary>Where each place of the main screen lies, what it shows and what opens it.</summary>
internal static class HudPlaces
{
    /// <param name="Sign">The name of its picture, and the id of its word.</param>
    /// <param name="Contents">The id that a tutorial unlocks; empty is there from the start.</param>
    internal sealed record Row(HudPlace Place, HudGroup Group, string Sign, string Contents)
    {
        /// <summary>The name by which a tutorial points at it.</summary>
        public string Marker => $"hud_{Place}";
    }

    public static readonly Row[] All =
    [
        new(HudPlace.Staff, HudGroup.Bar, "hud_staff", "Employment_Button"),
        new(HudPlace.Guests, HudGroup.Bar, "hud_customers", "Customer_Button"),
        new(HudPlace.Recipes, HudGroup.Bar, "hud_recipes", "Recipe_Button"),
        new(HudPlace.Outfits, HudGroup.Bar, "hud_belongings", "Belongings_Button"),
        new(HudPlace.Decor, HudGroup.Bar, "hud_deco", "Deco_Button"),
        new(HudPlace.Shop, HudGroup.Bar, "hud_shop", "Shop_Button"),

        new(HudPlace.Missions, HudGroup.Left, "hud_quests", "Mission_Button"),
        new(HudPlace.Attendance, HudGroup.Left, "hud_attendance", "Attendance_Button"),
        new(HudPlace.Mail, HudGroup.Left, "hud_mail", "Mail_Button"),
        new(HudPlace.SeasonEvent, HudGroup.Left, "hud_event", "Event_Button"),
        new(HudPlace.GoldBooster, HudGroup.Left, "hud_booster", "Booster_Button"),
        new(HudPlace.GoldOffer, HudGroup.Left, "", "Gold_Offer"),

        new(HudPlace.Training, HudGroup.Right, "hud_training", "Training_Button"),
        new(HudPlace.Benefits, HudGroup.Right, "hud_benefit", "Benefit_Button"),
        new(HudPlace.Blessings, HudGroup.Right, "hud_bless", "Bless_Button"),
        new(HudPlace.Gacha, HudGroup.Right, "hud_gacha", "Gacha_Button"),
        new(HudPlace.Shortcuts, HudGroup.Right, "", "Shortcut_Bar"),

        new(HudPlace.Capture, HudGroup.Drawer, "hud_capture", "Capture_Button"),
        new(HudPlace.Notices, HudGroup.Drawer, "hud_notices", ""),
        new(HudPlace.GoodsGuide, HudGroup.Drawer, "hud_goods", ""),
        new(HudPlace.CatDetails, HudGroup.Drawer, "hud_cat", "Customer_Button"),
        new(HudPlace.Friends, HudGroup.Drawer, "hud_friends", "Mail_Button"),
        new(HudPlace.Dealer, HudGroup.Drawer, "hud_dealer", "Dealer_Button"),
        new(HudPlace.FatCatOrder, HudGroup.Drawer, "hud_fat_cat", "FatCat_Button"),
        new(HudPlace.FatCatReward, HudGroup.Drawer, "hud_fat_cat_reward", "FatCat_Button"),
        new(HudPlace.Fountain, HudGroup.Drawer, "hud_fountain", "Fountain_Button"),
        new(HudPlace.LuckyCatToggle, HudGroup.Drawer, "hud_lucky_cat", ""),
        new(HudPlace.Developer, HudGroup.Drawer, "hud_developer", ""),

        new(HudPlace.Options, HudGroup.Corner, "gear", ""),
        new(HudPlace.GuideMission, HudGroup.OverBarLeft, "", "Guide_Mission"),
        new(HudPlace.QuickUpgrades, HudGroup.OverBarRight, "", "Auto_Upgrade"),
    ];

    public static void Fill(Widget line, HudGroup group)
    {
        foreach (var row in All.Where(row => row.Group == group))
            foreach (var (type, _) in Tagged<OnHudAttribute>.Types.Where(tagged => tagged.Tag.Place == row.Place))
                line.Add(new HudSlot(row, Activator.CreateInstance(type)!));
    }
}
