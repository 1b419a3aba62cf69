namespace LadleLane.Game;

/// <summary>The fat cat's order, which takes hours to cook.</summary>
public static class FatCatUtil
{
    public static int FoodCount => DefaultUtil.GetDefaultIntValue("fatcat_food_count", 0);

    public static int WaitHours => DefaultUtil.GetDefaultIntValue("fatcat_wait_food_time", 0);

    public static TimeSpan RemainingTime => TimeSpan.FromSeconds(UserData.Info.FatCatRewardTimestamp - TimeUtil.NowUnixSeconds);

    public static bool IsAlreadyWait() => UserData.Info.FatCatRewardTimestamp != 0;

    public static bool CanRewardClaim() => IsAlreadyWait() && TimeUtil.NowUnixSeconds >= UserData.Info.FatCatRewardTimestamp;
}
