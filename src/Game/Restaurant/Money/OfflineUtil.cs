namespace LadleLane.Game;

/// <summary>What the restaurant earned while the player was away.</summary>
public static class OfflineUtil
{
    private static int? offlineRate;

    public static bool CanCollect =>
        UserData.Info.LastPlayedTimestamp != 0
        && UserData.Cooking.cookingData.Count > 0
        && GetOfflineTime().minutes >= DefaultUtil.GetDefaultIntValue("min_offline_time", 0);

    private static double Price =>
        Math.Max(FoodUtil.GetAllFoodPriceWithUserData_ApplyBuff("offline_earning"), UserData.Info.OfferedPrice);

    public static int OfflineRate => offlineRate ??= DefaultUtil.GetDefaultIntValue("offline_rate", 0);

    /// <summary>Pays for the time away once, however often it is asked: the minutes are used up before the gold is there.</summary>
    public static double Claim(int multi)
    {
        if (!CanCollect) return 0;
        var amount = multi * GetRewardData(GetOfflineTime().minutes).gold;
        TimeAway.Forget();
        UserData.Info.StampLastPlayedTime(TimeUtil.NowUnixSeconds);
        UserData.Info.LastOfflineGold = amount;
        UserData.Info.KeepOffer(0);
        RewardTransactor.Transact(
            new RewardData(LogData.ItemId.gold, amount, 0), new LogData(LogData.Category.OFFLINE, LogData.SubCategory.OFFLINE_REWARD));
        return amount;
    }

    public static (int minutes, float timeBonusPercent) GetOfflineTime()
    {
        var minutes = Math.Clamp((int?)(TimeAway.Seconds / 60) ?? UserData.Info.GetOfflineTimeMinutes(), 0, GetMaxOfflineTime());
        return (minutes, BuffController.GetTotalAbilityValue("offline_times", 0));
    }

    /// <summary>Calculated in single precision and rounded up to whole minutes.</summary>
    public static int GetMaxOfflineTime() => (int)MathF.Ceiling(FoodUtil.ApplyBonusPrice(
        (float)DefaultUtil.GetDefaultIntValue("default_max_offline_time", 0), BuffController.GetTotalAbilityValue("offline_times", 0)));

    [Reminds]
    public static ReminderTime Reminder() =>
        new(NotificationController.eNotiType.OfflineReward, () => TimeSpan.FromMinutes(GetMaxOfflineTime()), () => true);

    public static (double gold, float earningBonusPercent) GetRewardData(int offlineMinutes) =>
        (Price * offlineMinutes * OfflineRate, BuffController.GetTotalAbilityValue("offline_earning", 1));

    /// <summary>What the player has been shown stays, also when a lesson that had raised a station is broken off.</summary>
    public static void KeepOffer() => UserData.Info.KeepOffer(Price);

    [FreshStart]
    public static void InitializeOnLoad() => offlineRate = null;
}
