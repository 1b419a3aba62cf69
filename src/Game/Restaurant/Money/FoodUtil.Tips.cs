namespace LadleLane.Game;

public static partial class FoodUtil
{
    private const int TipsBeginTutorial = 24000;

    /// <summary>Whether the customer leaves coins, and how many. While the tip tutorial waits, everybody does.</summary>
    public static (bool tipped, double tip) GetFoodTip(FoodProgress foodProgress)
    {
        if (!TutorialUtil.HasClearedTutorial(TipsBeginTutorial)) return (false, 0);
        var isCertain = TutorialUtil.CanPlayTutorial(CatFoodGold.TipTutorial, true).playable || IsCookingForDevelopers;
        if (!CalcRate(isCertain ? 100 : TipChance(foodProgress), 100f)) return (false, 0);
        var share = DefaultUtil.GetDefaultFloatValue("default_tip_price", 0) + BuffController.GetTotalAbilityValue("customer_tip", 0);
        return (true, GetFoodPrice(foodProgress) * (share * 0.01f));
    }

    /// <summary>The base of every reward that is told in gold tickets.</summary>
    public static double GetGoldTicketPrice()
    {
        var area = UserData.Info.AreaLevel * 0.05 + 0.95 + DefaultUtil.GetDefaultFloatValue("gold_ticket_rate", 0);
        var income = GetAllFoodPriceWithUserData_ApplyBuff() * area;
        return income + TipsWorth(income) + LuckyCatWorth();
    }

    private static bool IsCookingForDevelopers => PlatformUtil.IsDev && ProjectConfig.DevCookModeEnabled;

    private static float TipChance(FoodProgress foodProgress)
    {
        var chance = BuffController.GetTotalAbilityValue("waiter_tip_rate", 0) + DefaultUtil.GetDefaultIntValue("default_tip_percent", 0);
        var server = foodProgress.serverCat;
        var isExpert = server?.catType == CatCategory.Owner
            || server is not null && UserData.Cat.GetCatInfo(server.catIdx)?.food_type == (int)foodProgress.orderFood;
        return isExpert ? chance + BuffController.GetTotalAbilityValue(TipAbilityOf(foodProgress.orderFood), 0) : chance;
    }

    private static string TipAbilityOf(FoodType food) => food switch
    {
        FoodType.FRIED => "waiter_fried_tip_rate",
        FoodType.SUSHI => "waiter_sushi_tip_rate",
        FoodType.NOODLE => "waiter_noodle_tip_rate",
        FoodType.DESSERT => "waiter_dessert_tip_rate",
        FoodType.BOWL => "waiter_bowl_tip_rate",
        FoodType.SASHIMI => "waiter_sashimi_tip_rate",
        _ => throw new ArgumentOutOfRangeException(nameof(food), food, null),
    };

    private static double TipsWorth(double income)
    {
        if (!UserData.Inventory.HasItem("auto_tip")) return 0;
        return income * Share("customer_tip", "default_tip_price") * Share("waiter_tip_rate", "default_tip_percent");

        static float Share(string ability, string key) =>
            (BuffController.GetTotalAbilityValue(ability, 0) + DefaultUtil.GetDefaultIntValue(key, 0)) / 100;
    }

    private static double LuckyCatWorth()
    {
        if (!UserData.Inventory.HasItem("auto_manekineko")) return 0;
        var worth = LuckyCatUtil.MaxCollectGold * 0.5;
        return UserData.Inventory.CanAdsSkip().Item2
            ? worth * DefaultUtil.GetDefaultIntVaueByMapOpenLevel("lucky_cat_ads_reward_rate")
            : worth;
    }
}
