using System.Text.Json.Serialization;

namespace LadleLane.Game;

/// <summary>On how many days the player came to one season event, and which of them were rewarded.</summary>
public sealed class USeasonEventAttendance
{
    public int groupId { get; set; }
    public int day_counter { get; set; }
    public List<string> listRewardedDay { get; set; } = [];

    public event VoidDelegate? OnRewarded;

    /// <summary>The longest of all events' attendances counts.</summary>
    [JsonIgnore]
    public int MaxDay =>
        TableDataManager.dicSeasonEventAttendanceData.Values.Select(row => row.CompleteValue).DefaultIfEmpty().Max();

    public bool IsRewarded(SeasonEventAttendanceData row) =>
        day_counter >= row.CompleteValue && listRewardedDay.Contains(row.Id);

    public bool CanReward(SeasonEventAttendanceData row) => day_counter >= row.CompleteValue && !IsRewarded(row);

    public void RewardClaim(SeasonEventAttendanceData row)
    {
        var reward = new RewardData(row.RewardItemId, row.RewardItemCount);
        if (!CanReward(row) || !RewardTransactor.CanGrant(reward)) return;
        listRewardedDay.Add(row.Id);
        RewardTransactor.Transact(reward,
            new LogData(LogData.Category.SeasonEvent, LogData.SubCategory.FirstSeasonEvent, "ATTENDANCE_" + row.Id));
        OnRewarded.Raise();
    }
}
