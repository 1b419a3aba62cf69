namespace LadleLane.Game;

/// <summary>Everything that has a place on the main screen, in the order in which it stands there.</summary>
public enum HudPlace
{
    // The bar at the bottom.
    Staff, Guests, Recipes, Outfits, Decor, Shop,

    // The left side. A widget of its own is 124 wide and 136 high, as a SideButton is; the offer may be up to 220 wide.
    Missions, Attendance, Mail, SeasonEvent, GoldBooster, GoldOffer,

    // The right side. The shortcuts are 124 wide and may unfold downwards to a height of 620.
    Training, Benefits, Blessings, Gacha, Shortcuts,

    // The drawer, for what is seldom used: cells of 170 by 150.
    Capture, Notices, GoodsGuide, CatDetails, Friends, Dealer, FatCatOrder, FatCatReward, Fountain, LuckyCatToggle, Developer,

    Options,

    /// <summary>Over the bar, at the left: 520 by 140.</summary>
    GuideMission,

    /// <summary>Over the bar, at the right.</summary>
    QuickUpgrades,
}

/// <summary>
/// Puts a class on the main screen. A behaviour gets a button with the place's sign, word, lock and a <see cref="RedDot"/>,
/// named after the class; a widget stands there as it is. Either may hide itself, and the others close up.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OnHudAttribute(HudPlace place) : Attribute
{
    public HudPlace Place => place;
}
