namespace LadleLane.Game;

/// <summary>Counts what the player does for the one guide mission that is on the screen.</summary>
public static partial class GuideMissionUtil
{
    public static void AddValue_PiggyBank(int incrementCount = 1) => Count(MissionType.PiggyBank, incrementCount);

    public static void AddValue_CaptureScreen(int incrementCount = 1) => Count(MissionType.Capture, incrementCount);

    public static void AddValue_EquipmentGacha(int incrementCount = 1) =>
        Count(MissionType.EquipmentGacha, incrementCount);

    public static void AddValue_ClaimTip(int incrementCount = 1) => Count(MissionType.ClaimTip, incrementCount);

    public static void AddValue_Recipe(int incrementCount = 1) => Count(MissionType.UpgradeRecipe, incrementCount);

    public static void AddValue_WatchMovieAds(int incrementCount = 1) =>
        Count(MissionType.WatchMovieAds, incrementCount);

    public static void AddValue_Fishing(int incrementCount = 1) => Count(MissionType.Fishing, incrementCount);

    public static void AddValue_Fountain(int incrementCount = 1) => Count(MissionType.Fountain, incrementCount);

    public static void AddValue_AddCatPoint(int incrementCount = 1) => Count(MissionType.AddCatPoint, incrementCount);

    /// <summary>Any new customer counts, also when the mission names a kind.</summary>
    public static void AddValue_EmploymentCustomerWithCondition(int incrementCount = 1) =>
        Count(MissionType.JoinCustomer, incrementCount);

    public static void AddValue_CellFoodWithCondition(FoodType foodType, int incrementCount = 1) =>
        Count(MissionType.CellFood, incrementCount, foodType.ToString());

    public static void AddValue_TrainingWithCondition(string abilityId, int incrementCount = 1) =>
        Count(MissionType.Training, incrementCount, abilityId);

    public static void AddValue_UpgradeCookingTableWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.UpgradeCookArea, incrementCount, id);

    public static void AddValue_UpgradeTableWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.UpgradeTable, incrementCount, id);

    public static void AddValue_CreateCookingTableWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.CraftingCookArea, incrementCount, id);

    public static void AddValue_CreateTableWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.CraftingTable, incrementCount, id);

    public static void AddValue_EmploymentServerWithCondition(int foodType, int incrementCount = 1) =>
        Count(MissionType.JoinServer, incrementCount, foodType);

    public static void AddValue_EmploymentChefWithCondition(int foodType, int incrementCount = 1) =>
        Count(MissionType.JoinChef, incrementCount, foodType);

    public static void AddValue_ClearMissionWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.ClearDailyMission, incrementCount, id);

    public static void AddValue_ClearAchieveWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.ClearAchieve, incrementCount, id);

    public static void AddValue_PurchaseDecoWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.PurchaseDeco, incrementCount, id);

    public static void AddValue_PurchaseTableSkinWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.PurchaseTableSkin, incrementCount, id);

    public static void AddValue_PurchaseCookingSkinWithCondition(int id, int incrementCount = 1) =>
        Count(MissionType.PurchaseCookingSkin, incrementCount, id);
}
