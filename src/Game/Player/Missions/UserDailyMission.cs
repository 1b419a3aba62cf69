namespace LadleLane.Game;

public sealed class UDailyMissionData : IMissionCounter
{
    public int id { get; set; }
    public int count { get; set; }
    public bool claimed { get; set; }

    /// <summary>How many rewards of this mission were ever taken; the daily reset leaves it alone.</summary>
    public int claimedCount { get; set; }
}

/// <summary>How often each countable thing happened today, by the number of its mission type.</summary>
public sealed class UserDailyMission : MissionCounters<UDailyMissionData>
{
    public override string keyName => "UDailyMissionData";

    public (int count, bool claimed) GetState(int id)
    {
        var counter = AddValue(id, 0);
        return (counter.count, counter.claimed);
    }

    public List<UDailyMissionData> GetAllMissions() => Records;

    public bool Claim(int id)
    {
        var mission = MissionUtil.GetDailyMissionInfo(id);
        var counter = Find(id);
        if (mission is null || counter is null || counter.claimed) return false;
        var reward = new RewardData(mission.RewardItemId, mission.RewardItemCount);
        if (!RewardTransactor.CanGrant(reward)) return false;

        counter.claimed = true;
        counter.claimedCount++;
        RewardTransactor.Transact(reward, new LogData("DAILY_MISSION", id.ToString()));
        Deeds.Report(MissionType.ClearDailyMission, 1, id);
        CloudServicesController.LogEvent("CLEAR_DAILY_MISSION", "daily_mission_id", id.ToString());
        RaiseClaimed(id);
        RaiseChanged(id);
        return true;
    }

    public void ResetIfCan()
    {
        if (!DailyReset.IsDue(UserData.Info.NextResetDailyMissionTimestamp)) return;
        foreach (var counter in Records) (counter.count, counter.claimed) = (0, false);
        UserData.Info.NextResetDailyMissionTimestamp = DailyReset.Next;
        foreach (var counter in Records.ToArray()) RaiseChanged(counter.id);
    }

    protected override void InitData()
    {
        base.InitData();
        ResetIfCan();
    }
}
