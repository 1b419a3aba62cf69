namespace LadleLane.Game;

/// <summary>The player's days at each season event. A day counts when something asks about the open event on it.</summary>
public sealed class UserSeasonEventAttendance : UserList<USeasonEventAttendance>
{
    public override string keyName => "USeasonEventAttendance";

    public bool HasAttendanceData(int groupId) => Find(groupId) is not null;

    /// <summary>Without counting today.</summary>
    public USeasonEventAttendance? Find(int groupId) => Records.Find(record => record.groupId == groupId);

    public USeasonEventAttendance GetAttendanceData(int groupId)
    {
        var record = Find(groupId);
        if (record is null) Records.Add(record = new USeasonEventAttendance { groupId = groupId });
        CheckAndAddAttendanceDayCounter();
        return record;
    }

    public void CheckAndAddAttendanceDayCounter()
    {
        // First, or a day that is counted in the moment before the daily reset would be counted again after it.
        UserData.Info.ResetDailyContentDataIfCan();
        foreach (var record in Records)
        {
            if (record.groupId == 0 || !UserData.SeasonEvent.IsAttendanceOpen(record.groupId)) continue;
            if (UserData.Info.GetDailyContentsCount(CountedToday(record.groupId), 0) != 0) continue;
            record.day_counter++;
            UserData.Info.SetDailyContentsCount(CountedToday(record.groupId), 1);
        }
    }

    public void AddAttendanceDayCounter(int groupId) => GetAttendanceData(groupId).day_counter++;

    public void ResetAttendanceData(int groupId)
    {
        var record = GetAttendanceData(groupId);
        record.day_counter = 0;
        record.listRewardedDay = [];
        UserData.Info.SetDailyContentsCount(CountedToday(groupId), 0);
    }

    private static string CountedToday(int groupId) => "SeasonEventAttendance_" + groupId;
}
