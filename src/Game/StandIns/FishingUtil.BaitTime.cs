namespace LadleLane.Game;

/// <summary>Stands in until the pond is there.</summary>
public static partial class FishingUtil
{
    public static TimeSpan GetRemainTime_ForMax() =>
        UserData.Info.FishingBaitTimestamp.ToDateTime() - TimeUtil.Now
        + TimeSpan.FromMinutes((GetUserMaxBaitCount() - UserData.Info.FishingBaitCount - 1) * GetUserBaitIncreaseCoolTime());
}
