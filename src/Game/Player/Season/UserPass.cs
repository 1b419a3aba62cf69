namespace LadleLane.Game;

/// <summary>The player's progress on every reward pass.</summary>
public sealed class UserPass : UserList<UPassGroup>
{
    private const string TimeSlice = "Pass";

    public override string keyName => "UPassGroup";

    public UPassGroup? GetPassGroup(int groupId) => Records.Find(group => group.groupId == groupId);

    public bool HasPassGroup(int groupId) => GetPassGroup(groupId) is not null;

    /// <summary>The title of the pass among whose presents this is.</summary>
    public static string? TitleOfPassWith(string itemId) =>
        TableDataManager.dicPassDataInfo.Values.FirstOrDefault(step => step.RewardItemIds.Contains(itemId)) is { } step
            ? TextUtil.GetLocalizingText(TableDataManager.dicPassGroupInfo[$"{step.GroupId}"].TitleKey)
            : null;

    public bool IsRewardable(int passId) =>
        TableDataManager.dicPassDataInfo.TryGetValue(passId.ToString(), out var row)
        && GetPassGroup(row.GroupId)?.GetPassDataById(passId) is { } step && IsRewardable(step);

    public bool IsRewardable(UPassData step) =>
        step.Info is { } row && GetPassGroup(row.GroupId) is { } group && IsRewardable(group, step);

    public bool IsRewardable(UPassGroup group, UPassData step) =>
        !step.rewarded && group.progressValue >= step.Info?.CompleteValue;

    /// <summary>Brings passes and steps in line with the tables, without holding up a frame.</summary>
    public async Task TidyData(CancellationToken token)
    {
        var ids = TableDataManager.dicPassGroupInfo.Values.Select(row => int.Parse(row.Id)).ToList();
        Records.RemoveAll(group => !ids.Contains(group.groupId));
        foreach (var id in ids)
            if (!HasPassGroup(id)) Records.Add(new UPassGroup(id));
        foreach (var group in Records.ToArray())
        {
            group.TidyData();
            await TimeUtil.CheckTimeAndDelay(TimeSlice, token);
        }
        await TimeUtil.CheckTimeAndDelay(TimeSlice, token, last: true);
    }
}
