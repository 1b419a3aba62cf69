namespace LadleLane.Game;

/// <summary>What the player does that missions count. The numbers stand in tables and saves.</summary>
public enum MissionType
{
    CellFood = 1,
    PiggyBank = 2,
    Capture = 3,
    EquipmentGacha = 4,
    ClaimTip = 5,
    UpgradeCookArea = 6,
    UpgradeTable = 7,
    UpgradeRecipe = 8,
    WatchMovieAds = 9,
    Training = 10,
    Fishing = 11,
    Fountain = 12,
    CraftingCookArea = 13,
    CraftingTable = 14,
    JoinCustomer = 15,
    JoinServer = 16,
    JoinChef = 17,
    AddCatPoint = 18,
    ClearDailyMission = 19,
    ClearAchieve = 20,
    PurchaseDeco = 21,
    PurchaseTableSkin = 22,
    PurchaseCookingSkin = 23,
    ReachCatPoint = 24,
    AreaLevel = 25,
}
