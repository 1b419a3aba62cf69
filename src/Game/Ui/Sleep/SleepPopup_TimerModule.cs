using System.Globalization;

namespace LadleLane.Game;

/// <summary>How long the game has slept. Like any clock, it begins again after a day.</summary>
public sealed class SleepPopup_TimerModule() : Label("timerText")
{
    private CancellationTokenSource? counting;
    private int time;

    public void InitTimer()
    {
        StopTimer();
        counting = new CancellationTokenSource();
        Count(counting.Token).Forget();
    }

    public void StopTimer() => counting?.Cancel();

    private async Task Count(CancellationToken token)
    {
        for (time = 1; ; time++)
        {
            RefreshTimer();
            await Wait.Seconds(1, token);
        }
    }

    private void RefreshTimer() => Text = TimeSpan.FromSeconds(time).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
}
