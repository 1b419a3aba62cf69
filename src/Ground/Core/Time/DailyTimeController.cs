namespace LadleLane.Game;

/// <summary>A day of the game ends at midnight UTC.</summary>
public sealed class DailyTimeController : SceneSingleton<DailyTimeController>
{
    public static int GetRemainTimeBeforeToReset(DateTime time) => DateTimeUtil.SecondsUntil(time, 0);

    /// <summary>The next midnight, with the fraction of a second that the time has.</summary>
    public static DateTime GetEndTimeOf(DateTime time) => time.AddSeconds(GetRemainTimeBeforeToReset(time));

    public static DateTime GetNextWeekDay(DateTime time, DayOfWeek day) => DateTimeUtil.GetNextWeekDay(time, day);

    public static DateTime GetNextMonthDay(DateTime time, int day) => DateTimeUtil.GetNextMonthDay(time, day);
}
