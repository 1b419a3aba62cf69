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

    /// <summary>Only ever moves on, so that a clock set back earns nothing.</summary>
    public void StampLastPlayedTime(long timestamp) =>
        data.last_played_timestamp = Math.Max(data.last_played_timestamp, timestamp);

    public int GetOfflineTimeMinutes() => (int)((TimeUtil.NowUnixSeconds - data.last_played_timestamp) / 60);

    public bool CanReceiveCaptureReward() => TimeUtil.NowUnixSeconds >= data.nextResetShareScreenShotTimestamp;
}
