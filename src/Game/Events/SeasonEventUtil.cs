namespace LadleLane.Game;

/// <summary>What all season events have in common.</summary>
public static partial class SeasonEventUtil
{
    /// <summary>Hands every schedule to the player's records. The passes must be tidied before.</summary>
    public static Task RefreshEventList(CancellationToken token)
    {
        foreach (var schedule in TableDataManager.dicSeasonEventSchedule.Values)
            UserData.SeasonEvent.GetOrAddSeasonEventData(schedule);
        return Task.CompletedTask;
    }

    /// <summary>Year, month, day, hour, minute, second.</summary>
    public static DateTime ParseToTime(int[] time) => new(time[0], time[1], time[2], time[3], time[4], time[5]);

    /// <summary>One name for each event that runs, under which its candy is counted.</summary>
    public static List<string> GetSeasonEventInfoName() => UserData.SeasonEvent.GetActivatedSeasonEvent()
        .ConvertAll(record => $"{record.event_uid?[..6]}_{record.hash}");
}
