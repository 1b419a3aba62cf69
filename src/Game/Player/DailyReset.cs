namespace LadleLane.Game;

/// <summary>When things that come once a day come again: at the game clock's next midnight.</summary>
public static class DailyReset
{
    private const int Day = 86_400;

    public static long Next => DateTimeUtil.ToTimestamp(DailyTimeController.GetEndTimeOf(TimeUtil.Now));

    public static bool IsDue(long time) => time <= TimeUtil.NowUnixSeconds || CannotBeTrue(time);

    /// <summary>A time more than a day ahead was set while the clock was wrong; nobody should wait for that.</summary>
    public static bool CannotBeTrue(long time) => time - TimeUtil.NowUnixSeconds > Day;
}
