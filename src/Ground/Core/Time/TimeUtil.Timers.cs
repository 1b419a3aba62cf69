namespace LadleLane.Game;

public static partial class TimeUtil
{
    private static readonly TimeSpan _threshold = TimeSpan.FromMilliseconds(50);

    /// <summary>When the work under a key began; none while it rests for a frame.</summary>
    private static readonly Dictionary<string, TimeSpan?> _dicStopWatch = [];

    /// <summary>A countdown on a screen: tells what remains at once and after every period, then that it is over.</summary>
    public static async Task AutoTimer(
        Func<TimeSpan> remainTime, Action<TimeSpan>? actionPerPeriod, Action? finishAction, CancellationToken token, TimeSpan period)
    {
        actionPerPeriod?.Invoke(remainTime());
        while (remainTime() > TimeSpan.Zero)
        {
            await Wait.Seconds(period.TotalSeconds, token);
            actionPerPeriod?.Invoke(remainTime());
        }
        if (!token.IsCancellationRequested) finishAction?.Invoke();
    }

    /// <summary>Call it in every round of a long loop: after 50 ms of work the rest waits for the next frame.</summary>
    /// <param name="last">The loop is over.</param>
    public static async ValueTask CheckTimeAndDelay(string key, CancellationToken token = default, bool last = false)
    {
        if (last)
        {
            _dicStopWatch.Remove(key);
            return;
        }
        if (!_dicStopWatch.TryGetValue(key, out var began) || began is null)
        {
            _dicStopWatch[key] = Clocks.WorkTime();
            return;
        }
        if (Clocks.WorkTime() - began < _threshold) return;
        _dicStopWatch[key] = null;
        await Wait.Frames();
    }

    public static string GetTimeString_SeasonEventType(TimeSpan time) => time switch
    {
        { TotalDays: >= 1 } => $"{(int)time.TotalDays}D {time.Hours}H",
        { TotalHours: >= 1 } => $"{time.Hours}H {time.Minutes}M",
        _ => $"{time.Minutes}M {time.Seconds}S",
    };
}
