namespace LadleLane.Game;

/// <summary>Which days of the attendance board can be taken.</summary>
public static class AttendanceUtil
{
    private static UserAttendance Board => UserData.Attendance;

    public static AttendanceInfo? GetDailyCheckGroup(int index) =>
        TableDataManager.dicAttendanceInfo.GetValueOrDefault(index.ToString());

    public static int GetMaxIndex() => TableDataManager.dicAttendanceInfo.Values.Max(row => row.Index);

    /// <summary>One day after the other, one a day; the first day of a new board at once.</summary>
    public static bool CanClaimFree(int day)
    {
        var last = Board.GetLastFreeReceiveData();
        return day == last + 1 && Board.GetDayData(day) is { freeReceivedDate: 0 } && (last == 0 || IsNextDayOpen());
    }

    public static bool CanClaimPass(int day) => UserData.Info.AttendancePurchased && CanClaimPassDayCheck(day);

    public static bool CanClaimPassDayCheck(int day) =>
        day <= Board.GetLastPassReceiveData() + 1 && CanClaimPassOnlyDayCheck(day);

    /// <summary>The free reward of the day is taken and the paid ones are not.</summary>
    public static bool CanClaimPassOnlyDayCheck(int day) =>
        day <= Board.GetLastFreeReceiveData() && Board.GetDayData(day) is { paidReceivedDate: 0 };

    public static bool HasAnyClaimableDay()
    {
        for (var day = 1; day <= UserAttendance.BoardDays; day++)
            if (CanClaimFree(day) || CanClaimPass(day)) return true;
        return false;
    }

    private static bool IsNextDayOpen()
    {
        var next = UserData.Info.NextAttendanceTimestamp;
        return next < TimeUtil.NowUnixSeconds || DailyReset.CannotBeTrue(next);
    }
}
