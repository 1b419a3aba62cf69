using System.Text.Json.Serialization;

namespace LadleLane.Game;

/// <summary>One step of a reward pass.</summary>
public sealed class UPassData
{
    private PassDataInfo? info;
    private List<RewardData>? rewards;

    public UPassData()
    {
    }

    public UPassData(int id) => passId = id;

    public int passId { get; set; }
    public bool rewarded { get; set; }

    public event VoidDelegate? OnRewarded;

    [JsonIgnore]
    public PassDataInfo? Info =>
        info ??= TableDataManager.dicPassDataInfo.GetValueOrDefault(passId.ToString());

    [JsonIgnore] public List<RewardData> listRewardData => rewards ??= RewardsOf(Info);

    /// <summary>What the screens show: an icon and the words beside it.</summary>
    [JsonIgnore]
    public List<(string icon, string count)> listDisplayReward =>
        Info?.ItemIconImage is { } icons ? [.. icons.Zip(Info.RewardItemCountsString)] : [];

    [JsonIgnore] public bool Rewardable => UserData.Pass.IsRewardable(this);

    public void ResetListRewardData() => rewards = RewardsOf(Info);

    public void ClaimReward()
    {
        if (rewarded || Info is null || !RewardTransactor.CanGrant(listRewardData)) return;
        rewarded = true;
        var reason = new LogData(LogData.Category.PASS, Info.GroupId.ToString(), Info.Id);
        RewardTransactor.Transact(listRewardData, reason);
        OnRewarded.Raise();
    }

    private static List<RewardData> RewardsOf(PassDataInfo? step)
    {
        var rewards = new List<RewardData>();
        for (var i = 0; i < step?.RewardItemIds?.Length; i++)
            if (!string.IsNullOrEmpty(step.RewardItemIds[i]))
                rewards.Add(new RewardData(step.RewardItemIds[i], step.RewardItemCounts[i]));
        return rewards;
    }
}
