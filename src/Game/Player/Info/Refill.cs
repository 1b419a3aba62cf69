namespace LadleLane.Game;

/// <summary>What bait and fountain coins share: one more comes every so many minutes.</summary>
internal static class Refill
{
    /// <summary>
    /// How many have come since the next one was due, the one that has only just begun included; at most as many as are
    /// missing. Without a due time they all come at once.
    /// </summary>
    public static int Arrived(long dueTimestamp, int minutesEach, int missing)
    {
        var minutes = (float)(TimeUtil.Now - dueTimestamp.ToDateTime()).TotalMinutes;
        if (minutes <= 0 || missing <= 0) return 0;
        return (int)Math.Min(missing, MathF.Ceiling(minutes / Math.Max(1, minutesEach)));
    }

    public static long NextAfter(int minutes) => TimeUtil.Now.AddMinutes(minutes).ToTimestamp();

    /// <summary>What may be added without going above the maximum. What is above it already stays.</summary>
    public static int Fitting(int count, int held, int maximum) => Math.Min(count, Math.Max(0, maximum - held));

    public static void RefuseNegative(int added)
    {
        if (added < 0) throw new ArgumentException("반드시 추가해야 합니다.");
    }

    public static void RefusePositive(int used)
    {
        if (used > 0) throw new ArgumentException("반드시 사용해야만 합니다.");
    }
}
