namespace LadleLane.Game;

/// <summary>Stands in until the dealer comes.</summary>
public static partial class DealerUtil
{
    public static TimeSpan GetExpiredResetTime() =>
        UserData.Info.NextResetDealerTimestamp is >= 1 and var due ? due.ToDateTime() - TimeUtil.Now : TimeSpan.Zero;
}
