namespace LadleLane.Game;

public sealed class UAchieveData : IMissionCounter
{
    /// <summary>Only true once the last step of the chain has been claimed.</summary>
    public bool claimed { get; set; }

    /// <summary>Grows over all steps of the chain.</summary>
    public int count { get; set; }

    /// <summary>The step that the chain has reached.</summary>
    public int id { get; set; }
}

/// <summary>One record for each chain of achievements that the player has begun.</summary>
public sealed class UserAchieve : MissionCounters<UAchieveData>
{
    public override string keyName => "UAchieveData";

    /// <summary>Does not begin a chain that is only asked about.</summary>
    public (int count, bool claimed) GetState(int id) =>
        Find(id) is { } chain ? (chain.count, chain.claimed) : (0, false);

    public void AddValueAllTargetMission(MissionType missionType, int value)
    {
        if (AchievementBlocks.StepsOf(missionType) is not { } steps) return;
        var step = Records.FindLast(chain => steps.Contains(chain.id))?.id ?? FirstStep(steps);
        if (step is { } id) AddValue(id, value);
    }

    public bool Claim(int id)
    {
        var step = MissionUtil.GetAchievementInfo(id);
        var chain = Find(id);
        if (step is null || chain is null || chain.claimed) return false;
        var reward = new RewardData(step.RewardItemId, step.RewardItemCount);
        if (!RewardTransactor.CanGrant(reward)) return false;

        MoveOn(chain);
        RewardTransactor.Transact(reward, new LogData("ACHIEVE", id.ToString()));
        Deeds.Report(MissionType.ClearAchieve, 1, id);
        RaiseChanged(id);
        RaiseClaimed(id);
        return true;
    }

    /// <summary>Opens finished chains again that have been given more steps since.</summary>
    public void RefreshAchieveDataForHasClaim()
    {
        foreach (var chain in Records)
            if (chain.claimed) MoveOn(chain);
    }

    protected override void OnLoaded() => RefreshAchieveDataForHasClaim();

    private static void MoveOn(UAchieveData chain)
    {
        var next = MissionUtil.FindNextAchieveMissionData(chain.id);
        chain.claimed = next is null;
        chain.id = next?.AchievementId ?? chain.id;
    }

    private static int? FirstStep(AchievementBlocks.Steps steps) => MissionUtil.GetAllAchieveInfo()
        .FindLast(step => step.StartAchievementId == 0 && steps.Contains(step.AchievementId))?.AchievementId;
}
