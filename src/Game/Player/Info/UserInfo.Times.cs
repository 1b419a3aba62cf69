namespace LadleLane.Game;

public sealed partial class UserInfo
{
    /// <summary>The next attendance day only ever moves on.</summary>
    public void AddAttendance(long timestamp)
    {
        if (timestamp > data.nextAttendanceTimestamp || DailyReset.CannotBeTrue(data.nextAttendanceTimestamp))
            data.nextAttendanceTimestamp = timestamp;
    }

    public void ResetAttendance()
    {
        data.nextAttendanceTimestamp = 0;
        AttendancePurchased = false;
    }

    /// <summary>
    /// A save from the future was written while the clock was ahead: all that it expects moves back with the clock. One such
    /// session must neither keep the player waiting until that date nor pay until then.
    /// </summary>
    public override void MendTimes()
    {
        var now = TimeUtil.NowUnixSeconds;
        var ahead = Math.Max(data.last_played_timestamp, TimeText.Read(data.updateAt)?.ToTimestamp() ?? 0) - now;
        if (ahead <= 0) return;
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

    /// <summary>Only ever moves on, so that a clock set back earns nothing.</summary>
    public void StampLastPlayedTime(long timestamp) =>
        data.last_played_timestamp = Math.Max(data.last_played_timestamp, timestamp);

    public int GetOfflineTimeMinutes() => (int)((TimeUtil.NowUnixSeconds - data.last_played_timestamp) / 60);

    public bool CanReceiveCaptureReward() => TimeUtil.NowUnixSeconds >= data.nextResetShareScreenShotTimestamp;
}
