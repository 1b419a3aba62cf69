namespace LadleLane.Game;

/// <summary>For scripts that want to see an event's screens on any date.</summary>
internal static class FestivalSample
{
    private const int Days = 30;

    /// <summary>Moves a closed event to today, until the tables are read again.</summary>
    public static Festival Opened(Festival festival)
    {
        if (festival.IsOpen) return festival;
        var schedule = TableDataManager.dicSeasonEventSchedule[festival.Uid];
        schedule.StartDate = SeasonEventUtil.ParseToIntArray(TimeUtil.Now.Date);
        schedule.EndDate = SeasonEventUtil.ParseToIntArray(TimeUtil.Now.Date.AddDays(Days));
        SeasonEventUtil.RefreshEvent(schedule);
        return festival;
    }
}
