namespace LadleLane.Game;

/// <summary>Gives the player a new day at midnight of the game's clock. Each part knows itself whether it is due.</summary>
public static class DailyResetContentUtil
{
    private static CancellationTokenSource? _cts;

    public static void Initialize() => DailyResetProcess();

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
        _cts?.Cancel();
        _cts = new CancellationTokenSource();
        ResetAfter(GetNextResetTime(), _cts.Token).Forget();
    }

    public static void Reset()
    {
        _cts?.Cancel();
        _cts = null;
    }

    private static async Task ResetAfter(TimeSpan time, CancellationToken token)
    {
        await Wait.Real(time.TotalSeconds, token);
        DailyResetProcess();
    }
}
