namespace LadleLane.Engine;

/// <summary>The game's four clocks and the wall clock. Only the host moves them, so a run can be repeated.</summary>
public static class Clocks
{
    /// <summary>The longest step a frame may take: a computer that slept has been away, it did not play on.</summary>
    private const double LongestStep = 0.1;

    /// <summary>From here on, in seconds, a step is not a slow frame any more: the computer slept.</summary>
    private const double ShortestSleep = 60;

    private static Hold stopped = new();

    public static double Game { get; private set; }
    public static double Unscaled { get; private set; }
    public static double Real { get; private set; }
    public static long Frame { get; private set; }

    public static float Delta { get; private set; }
    public static float UnscaledDelta { get; private set; }

    public static DateTime UtcNow { get; private set; } = DateTime.UnixEpoch;

    /// <summary>How fast scaled time runs: 1 as usual, 0 while anybody has stopped it.</summary>
    public static float Scale => stopped.IsTaken ? 0 : 1;

    /// <summary>Frames a second that the host should aim at.</summary>
    public static int FrameRate { get; set; } = 60;

    /// <summary>
    /// Time spent working, for long jobs that share it out over frames. It stands still in virtual time, so that a run can be repeated.
    /// </summary>
    public static Func<TimeSpan> WorkTime { get; set; } = () => TimeSpan.Zero;

    /// <summary>Told before anything else runs in the frame after a sleep, with the time that was slept away.</summary>
    public static Action<TimeSpan>? Woke { get; set; }

    /// <summary>Scaled time stands still until everybody who stopped it has disposed what this gives back.</summary>
    public static IDisposable Stop() => stopped.Take();

    public static void Advance(double elapsed, DateTime utcNow)
    {
        var step = Math.Clamp(elapsed, 0, LongestStep);
        var passed = Passed(elapsed, utcNow);
        Frame++;
        Real += passed;
        Unscaled += step;
        Game += step * Scale;
        UnscaledDelta = (float)step;
        Delta = (float)(step * Scale);
        UtcNow = DateTime.SpecifyKind(utcNow, DateTimeKind.Utc);
        if (passed >= ShortestSleep) Woke?.Invoke(TimeSpan.FromSeconds(passed));
    }

    public static void Reset(DateTime utcNow)
    {
        Game = 0;
        Unscaled = 0;
        Real = 0;
        Frame = 0;
        Delta = 0;
        UnscaledDelta = 0;
        stopped = new Hold();
        FrameRate = 60;
        UtcNow = DateTime.SpecifyKind(utcNow, DateTimeKind.Utc);
        Woke = null;
    }

    /// <summary>While the computer sleeps, the host's stopwatch may stand still, but the wall clock goes on.</summary>
    private static double Passed(double elapsed, DateTime utcNow)
    {
        var onTheWall = (utcNow - UtcNow).TotalSeconds;
        return onTheWall > elapsed + 1 ? onTheWall : Math.Max(0, elapsed);
    }
}
