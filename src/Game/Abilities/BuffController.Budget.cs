namespace LadleLane.Game;

public sealed partial class BuffController
{
    private static readonly TimeSpan _threshold = TimeSpan.FromMilliseconds(50);

    /// <summary>When the work in this frame began; none while no pass is running.</summary>
    private static TimeSpan? began;

    /// <summary>Long sums call this between steps; it lets the frame end once they have worked for too long.</summary>
    public static async ValueTask CheckTimeAndDelay(CancellationToken token, bool last)
    {
        token.ThrowIfCancellationRequested();
        if (last) began = null;
        else if (began is not { } start) began = Clocks.WorkTime();
        else if (Clocks.WorkTime() - start >= _threshold)
        {
            began = null;
            await Wait.Frames(1, token);
        }
    }
}
