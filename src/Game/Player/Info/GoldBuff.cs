namespace LadleLane.Game;

/// <summary>The golden hour, in which every dish earns more.</summary>
public static class GoldBuff
{
    /// <summary>In percent points.</summary>
    public static double Bonus => BuffController.GetTotalAbilityValue("ads_booster");

    /// <summary>Below zero once it is over.</summary>
    public static TimeSpan Left =>
        UserData.Info.GoldBuffExpiredTimestamp is not 0 and var end ? end.ToDateTime() - TimeUtil.Now : TimeSpan.Zero;
}
