namespace LadleLane.Game;

/// <summary>Hearts come back one by one up to a ceiling, also while the game is closed.</summary>
/// <param name="Due">When the next one comes, in seconds of the game clock; 0 while none is on its way.</param>
public readonly record struct HeartRefill(int Hearts, long Due)
{
    /// <summary>
    /// What it has become by now. The wait for a heart begins when one is first seen to be missing, and anew when a wrong clock has
    /// set its end too far off.
    /// </summary>
    public HeartRefill At(long now, int ceiling, int secondsEach)
    {
        if (Hearts >= ceiling) return this with { Due = 0 };
        if (Due == 0 || Due > now + secondsEach) return this with { Due = now + secondsEach };
        var next = this;
        while (next.Hearts < ceiling && next.Due <= now) next = new HeartRefill(next.Hearts + 1, next.Due + secondsEach);
        return next.Hearts < ceiling ? next : next with { Due = 0 };
    }

    /// <summary>Nothing when no second is left.</summary>
    public static string TimeText(long seconds) => seconds < 1 ? "" : ClockText.Minutes(TimeSpan.FromSeconds(seconds));
}
