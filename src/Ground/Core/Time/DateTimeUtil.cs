using System.Globalization;

namespace LadleLane.Game;

/// <summary>Stored times are whole seconds since the year 1.</summary>
public static class DateTimeUtil
{
    private const int EveningReset = 21 * 3600;

    public static long ToTimestamp(this DateTime time) => time.Ticks / TimeSpan.TicksPerSecond;

    public static DateTime ToDateTime(this long timestamp) => new(timestamp * TimeSpan.TicksPerSecond, DateTimeKind.Utc);

    public static string ToUniversalIso8601(this DateTime time) =>
        time.ToUniversalTime().ToString("u", CultureInfo.InvariantCulture).Replace(' ', 'T');

    /// <summary>Seconds until it is 21:00 again.</summary>
    public static int GetRemainTimeUntilReset(DateTime time) => SecondsUntil(time, EveningReset);

    public static DateTime GetEndTime(DateTime time) => time.AddSeconds(GetRemainTimeUntilReset(time));

    public static DateTime GetNextWeekDay(DateTime time, DayOfWeek day) => FirstDay(time, one => one.DayOfWeek == day);

    /// <param name="day">From 1 to 31; months without that day are passed over.</param>
    public static DateTime GetNextMonthDay(DateTime time, int day)
    {
        if (day is < 1 or > 31) throw new ArgumentOutOfRangeException(nameof(day), day, "No month has that day");
        return FirstDay(time, one => one.Day == day);
    }

    /// <summary>Always ahead: at the very second, a whole day.</summary>
    internal static int SecondsUntil(DateTime time, int secondOfDay)
    {
        var wait = secondOfDay - (int)time.TimeOfDay.TotalSeconds;
        return wait > 0 ? wait : wait + 86400;
    }

    private static DateTime FirstDay(DateTime time, Func<DateTime, bool> wanted)
    {
        while (!wanted(time)) time = time.AddDays(1);
        return time;
    }
}
