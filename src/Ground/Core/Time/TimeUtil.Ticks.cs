namespace LadleLane.Game;

/// <summary>Raises one tick for every second that passes, also when a slow frame swallows a few.</summary>
public static partial class TimeUtil
{
    private static CancellationTokenSource? _ctsOneSecondAction;
    private static readonly TimeSpan aMinute = TimeSpan.FromMinutes(1);

    private static double nextTick;

    /// <summary>The second of the last tick. A new day is announced when the next tick has another date.</summary>
    private static DateTime lastSecond;

    public static Action? OnOneSecondAction;

    /// <summary>Once for each midnight UTC, or once for all of them after a long sleep.</summary>
    public static Action? OnDayAction;

    /// <summary>
    /// The computer slept for that long, and the clock is right again. Comes before anything else in its frame,
    /// so that what is offered for the time away is settled before the game saves.
    /// </summary>
    public static Action<TimeSpan>? OnWakeAction;

    /// <summary>The device's clock was set back, and it must be found out anew what time it is.</summary>
    public static Action? OnSetBackAction;

    public static void OneSecondActionStart()
    {
        nextTick = Clocks.Real + 1;
        lastSecond = Now.AddSeconds(-1);
        Clocks.Woke -= Wake;
        Clocks.Woke += Wake;
        TickOn(Newest.Renew(ref _ctsOneSecondAction)).Forget();
    }

    private static async Task TickOn(CancellationToken token)
    {
        while (true)
        {
            await Wait.Real(nextTick - Clocks.Real, token);
            for (; nextTick <= Clocks.Real; nextTick++) Tick();
        }
    }

    private static void Tick()
    {
        OnOneSecondAction.Raise();
        if (Now.Date > lastSecond.Date) OnDayAction.Raise();
        lastSecond = Now;
        nowTime = Now.AddSeconds(1);
        NoticeSetBack();
    }

    /// <summary>Counting on by itself, the game would stay in the future for as long as it is open.</summary>
    private static void NoticeSetBack()
    {
        var lead = Now - Clocks.UtcNow - lag;
        if (lead < aMinute) return;
        lag += lead;
        OnSetBackAction.Raise();
    }

    private static void Wake(TimeSpan away)
    {
        nowTime = Clocks.UtcNow + lag;
        nextTick = Clocks.Real + 1;
        OnWakeAction.Raise(away);
    }
}
