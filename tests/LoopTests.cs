namespace LadleLane.Tests;

public class LoopTests
{
    private static void Step(int frames = 1, double seconds = 0.05)
    {
        for (var i = 0; i < frames; i++) GameLoop.Step(seconds, Clocks.UtcNow.AddSeconds(seconds));
    }

    [Fact]
    public void Waits_follow_their_own_clocks_and_end_at_once_when_cancelled()
    {
        GameLoop.Start(DateTime.UnixEpoch, 1);
        var log = new List<string>();
        using var stop = new CancellationTokenSource();

        async Task Flow(string name, ValueTask wait)
        {
            try
            {
                await wait;
                log.Add(name);
            }
            catch (OperationCanceledException)
            {
                log.Add(name + " cancelled");
            }
        }

        Flow("scaled", Wait.Seconds(0.1)).Forget();
        Flow("unscaled", Wait.Unscaled(0.2)).Forget();
        Flow("frames", Wait.Frames(2)).Forget();
        Flow("until", Wait.Until(() => log.Contains("unscaled"))).Forget();
        Flow("never", Wait.Real(100, stop.Token)).Forget();
        Clocks.Scale = 0;
        Step(5);
        Assert.Equal(["frames", "unscaled", "until"], log);
        stop.Cancel();
        Assert.Equal("never cancelled", log[^1]);
        Clocks.Scale = 1;
        Step(3);
        Assert.Equal("scaled", log[^1]);
    }
}
