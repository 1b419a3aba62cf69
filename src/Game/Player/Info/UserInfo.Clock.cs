namespace LadleLane.Game;

/// <summary>
/// A clock that is set back takes the player's times along. But it may have been right before: when it jumps forward again by as
/// much, it was wrong in between, and what was paid for then moves along. To be away for as long looks the same, so the two have to
/// agree closely.
/// </summary>
public sealed partial class UserInfo
{
    private const long Day = 86_400, Week = 7 * Day;

    /// <summary>How much longer the jump may be: the game was closed for a while before it and after.</summary>
    private const double Tolerance = 1.25;

    /// <summary>
    /// A save from the future was written while the clock was ahead: all that it expects moves back with the clock. One such
    /// session must neither keep the player waiting until that date nor pay until then.
    /// </summary>
    public override void MendTimes()
    {
        var ahead = Math.Max(data.last_played_timestamp, TimeText.Read(data.updateAt)?.ToTimestamp() ?? 0) - TimeUtil.NowUnixSeconds;
        if (ahead > 0) MoveBack(ahead);
        // A clock that was wrong for seconds only has left no save to tell of it. But nothing is further off than it takes to come.
        data.fishingBaitTimestamp = Math.Min(data.fishingBaitTimestamp, Refill.NextAfter(Bait.Minutes));
        data.fountainCoinTimestamp = Math.Min(data.fountainCoinTimestamp, Refill.NextAfter(FountainRefillMinutes));
    }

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

    private void MoveBack(long ahead)
    {
        var now = TimeUtil.NowUnixSeconds;
        NoteSetBack(ahead);
        Mend(ref data.last_played_timestamp);
        Mend(ref data.goldBuffExpiredTimestamp);
        Mend(ref data.fatCatRewardTimestamp);
        Mend(ref data.cottonCandyNextRewardSec);
        Mend(ref data.fishingBaitTimestamp);
        Mend(ref data.fountainCoinTimestamp);
        Mend(ref data.riceballGameInGameTimeStamp);
        Mend(ref data.ramenMiniGameInGameTimeStamp);
        Mend(ref data.nextAttendanceTimestamp);
        Mend(ref data.nextResetDailyContentDataTimestamp);
        Mend(ref data.nextResetDailyMissionTimestamp);
        Mend(ref data.nextResetDealerTimestamp);
        Mend(ref data.nextResetShareScreenShotTimestamp);

        void Mend(ref long time) => time = time > now ? Math.Max(now, time - ahead) : time;
    }

    private void NoteSetBack(long by)
    {
        data.clockSetBackTo = data.clockSetBackBy == 0 ? TimeUtil.NowUnixSeconds : Math.Min(data.clockSetBackTo, TimeUtil.NowUnixSeconds);
        data.clockSetBackBy += by;
    }
}
