namespace LadleLane.Game;

public static class MyTaskExtension
{
    /// <summary>In unscaled time: also while the game stands still.</summary>
    public static async Task DelayRun(TimeSpan time, Action? action)
    {
        await Wait.Unscaled(time.TotalSeconds);
        action?.Invoke();
    }

    public static async Task DelayFrameRun(int frames, Action? action)
    {
        await Wait.Frames(frames);
        action?.Invoke();
    }
}
