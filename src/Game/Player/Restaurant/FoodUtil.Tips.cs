namespace LadleLane.Game;

public static partial class FoodUtil
{
    /// <summary>The base of every reward that is told in gold tickets.</summary>
    public static double GetGoldTicketPrice()
    {
        var area = UserData.Info.AreaLevel * 0.05 + 0.95 + DefaultUtil.GetDefaultFloatValue("gold_ticket_rate", 0);
        var income = GetAllFoodPriceWithUserData_ApplyBuff() * area;
        return income + TipsWorth(income) + LuckyCatWorth();
    }

    /// <summary>As much gold as the lucky cat can hold.</summary>
    public static double LuckyCatFill =>
        GetAllFoodPriceWithUserData_ApplyBuff() * DefaultUtil.GetDefaultFloatValue("lucky_cat_reward_rate", 0);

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
        var worth = LuckyCatFill * 0.5;
        return UserData.Inventory.CanAdsSkip().Item2
            ? worth * DefaultUtil.GetDefaultIntVaueByMapOpenLevel("lucky_cat_ads_reward_rate")
            : worth;
    }
}
