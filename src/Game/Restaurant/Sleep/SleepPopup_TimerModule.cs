namespace LadleLane.Game;

/// <summary>How long the game has slept, be it for days.</summary>
public sealed class SleepPopup_TimerModule() : Label("timerText")
{
    private CancellationTokenSource? counting;
    private int time;

    public void InitTimer() => Count(Newest.Renew(ref counting)).Forget();

    public void StopTimer() => counting?.Cancel();

    private async Task Count(CancellationToken token)
    {
        for (var begun = Clocks.Real; ; await Wait.Real(begun + time - Clocks.Real, token))
        {
            time = 1 + (int)(Clocks.Real - begun);
            RefreshTimer();
        }
    }

    private void RefreshTimer() => Text = ClockText.Hours(TimeSpan.FromSeconds(time));
}
