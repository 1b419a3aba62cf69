namespace LadleLane.Game;

/// <summary>Gives the player a new day at midnight of the game's clock. Each part knows itself whether it is due.</summary>
public static class DailyResetContentUtil
{
    private static CancellationTokenSource? _cts;
    private static DateTime midnight;

    [StartsWithStreet(StreetStep.Features, 8)]
    public static void Initialize()
    {
        TimeUtil.OnSetAction -= Arm;
        TimeUtil.OnSetAction += Arm;
        DailyResetProcess();
    }

    public static void DailyResetProcess()
    {
        UserData.Info.ResetDailyContentDataIfCan();
        UserData.Attendance.ResetIfCan();
        UserData.DailyMission.ResetIfCan();
        G.Msg.Publish(new OnDailyReset());
        Refresh();
    }

    public static TimeSpan GetNextResetTime() => DailyTimeController.GetEndTimeOf(TimeUtil.Now) - TimeUtil.Now;

    /// <summary>There is one wait for the next midnight; a newer one takes its place.</summary>
    public static void Refresh()
    {
        midnight = TimeUtil.Now + GetNextResetTime();
        Arm();
    }

    [FreshStart]
    public static void Reset()
    {
        _cts?.Cancel();
        (_cts, midnight) = (null, default);
    }

    /// <summary>A clock that was set back has an earlier midnight before it.</summary>
    private static void Arm()
    {
        var next = TimeUtil.Now + GetNextResetTime();
        if (midnight > next) midnight = next;
        ResetAfter(midnight - TimeUtil.Now, Newest.Renew(ref _cts)).Forget();
    }

    private static async Task ResetAfter(TimeSpan time, CancellationToken token)
    {
        await Wait.Real(time.TotalSeconds, token);
        DailyResetProcess();
    }
}
