namespace LadleLane.Game;

public sealed partial class USeasonEvent
{
    private int NeededExp => SeasonEventUtil.GetLevelUpReqExp(event_uid!, level);

    public bool IsMaxLevel() => level >= SeasonEventUtil.GetEventMaxLevel(event_uid!);

    public bool CanExpUp()
    {
        if (IsMaxLevel()) return false;
        var cost = SeasonEventUtil.GetExpUpCost(event_uid!, level);
        return UserData.Inventory.GetItemCount(cost.ItemId) >= cost.ItemCount;
    }

    public bool CanLevelUp() => !IsMaxLevel() && exp >= NeededExp;

    /// <summary>The price is taken by the caller.</summary>
    public void ExpUp()
    {
        exp++;
        if (CanLevelUp()) LevelUp();
        else OnExpUp.Raise();
    }

    public void LevelUp()
    {
        exp -= NeededExp;
        level++;
        RefreshPassProgress();
        OnLevelUp.Raise();
        OnExpUp.Raise();
    }

    public void RefreshPassProgress()
    {
        foreach (var group in PassGroups()) group.progressValue = level;
    }

    public void ResetPassProgress()
    {
        foreach (var group in PassGroups()) group.ResetGroup();
    }

    private IEnumerable<UPassGroup> PassGroups() =>
        (Info?.PassGroupIds ?? []).Select(UserData.Pass.GetPassGroup).OfType<UPassGroup>();
}
