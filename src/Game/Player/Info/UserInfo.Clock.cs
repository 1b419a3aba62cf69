namespace LadleLane.Game;

/// <summary>
/// A clock that was set back may have been right before. When it jumps forward again by as much, it was wrong in between,
/// and what was paid for then moves along. To be away for as long looks the same, so the two have to agree closely.
/// </summary>
public sealed partial class UserInfo
{
    private const long Day = 86_400, Week = 7 * Day;

    /// <summary>How much longer the jump may be: the game was closed for a while before it and after.</summary>
    private const double Tolerance = 1.25;

    /// <summary>
    /// When the clock was behind, and how many days have passed only for it: the first one after the jump brings its goods as any
    /// new day does. None for who was merely away. Tells it once.
    /// </summary>
    public (DateTime From, DateTime Until, TimeSpan By)? TakeClockReturn()
    {
        var (by, from, until) = (data.clockSetBackBy, data.clockSetBackTo, data.last_played_timestamp);
        var jump = TimeUtil.NowUnixSeconds - until;
        var hasCaughtUp = until >= from + by;
        if (by == 0 || jump < by && !hasCaughtUp) return null;
        (data.clockSetBackBy, data.clockSetBackTo) = (0, 0);
        if (hasCaughtUp || by < Week || jump > by * Tolerance) return null;
        return (from.ToDateTime(), until.ToDateTime(), TimeSpan.FromSeconds(jump - Day));
    }

    private void NoteSetBack(long by)
    {
        data.clockSetBackTo = data.clockSetBackBy == 0 ? TimeUtil.NowUnixSeconds : Math.Min(data.clockSetBackTo, TimeUtil.NowUnixSeconds);
        data.clockSetBackBy += by;
    }
}
