namespace LadleLane.Game;

/// <summary>The game's own clock. Every rule that depends on time asks it, never the device.</summary>
public static partial class TimeUtil
{
    private static DateTime? nowTime;

    /// <summary>How far the device's clock lags behind the true time.</summary>
    private static TimeSpan lag;

    /// <summary>Goes on in whole seconds. Until it is set, the device's time holds.</summary>
    public static DateTime Now => nowTime ?? Clocks.UtcNow;

    /// <summary>In whole seconds since the year 1, as all times are stored.</summary>
    public static long NowUnixSeconds => Now.ToTimestamp();

    /// <summary>The clock has jumped, so waits for a time of day must be recalculated.</summary>
    public static Action? OnSetAction;

    /// <summary>Moves the clock, for developers.</summary>
    public static void AddTime(int seconds) => Set(Now.AddSeconds(seconds));

    [FreshStart]
    public static void Reset()
    {
        nowTime = null;
        lag = default;
        lastSecond = default;
        nextTick = 0;
        OnOneSecondAction = null;
        OnDayAction = null;
        OnWakeAction = null;
        OnSetBackAction = null;
        OnSetAction = null;
        _ctsOneSecondAction = null;
        _dicStopWatch.Clear();
    }

    internal static void Set(DateTime time)
    {
        nowTime = time;
        lag = time - Clocks.UtcNow;
        OnSetAction.Raise();
    }
}
