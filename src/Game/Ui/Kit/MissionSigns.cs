namespace LadleLane.Game;

/// <summary>The picture that stands for a deed.</summary>
public static class MissionSigns
{
    public static string Of(MissionType? type) => type switch
    {
        MissionType.CellFood => "Photo_Dish_Udon",
        MissionType.PiggyBank => "hud_lucky_cat",
        MissionType.Capture => "hud_capture",
        MissionType.EquipmentGacha => "icon_random_belongings",
        MissionType.ClaimTip => "icon_customer_tip",
        MissionType.UpgradeCookArea => "icon_cooking_upgrade",
        MissionType.CraftingCookArea or MissionType.PurchaseCookingSkin => "Photo_Station_Udon",
        MissionType.UpgradeTable or MissionType.PurchaseTableSkin => "Photo_Table_Blossom",
        MissionType.CraftingTable => "Photo_Table_Oak",
        MissionType.UpgradeRecipe => "hud_recipes",
        MissionType.WatchMovieAds => "film",
        MissionType.Training => "hud_training",
        MissionType.Fishing => "hud_fishing",
        MissionType.Fountain => "hud_fountain",
        MissionType.JoinCustomer => "hud_customers",
        MissionType.JoinServer or MissionType.JoinChef => "hud_staff",
        MissionType.AddCatPoint or MissionType.ReachCatPoint => "icon_catpoint",
        MissionType.ClearDailyMission => "hud_quests",
        MissionType.PurchaseDeco => "hud_deco",
        MissionType.AreaLevel => "hud_map",
        _ => "trophy",
    };

    public static string OfAchievement(int id) =>
        Of(Enum.GetValues<MissionType>().FirstOrDefault(type => AchievementBlocks.StepsOf(type)?.Contains(id) == true));
}
