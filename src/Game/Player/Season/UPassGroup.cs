namespace LadleLane.Game;

/// <summary>A reward pass: its steps, and how far the player has come on it.</summary>
public sealed class UPassGroup
{
    public UPassGroup()
    {
    }

    public UPassGroup(int id) => groupId = id;

    public int groupId { get; set; }
    public int progressValue { get; set; }
    public List<UPassData> listPassData { get; set; } = [];

    public UPassData? GetPassDataById(int passId) => listPassData.Find(step => step.passId == passId);

    public UPassData? GetPassDataByIndex(int index) => listPassData.ElementAtOrDefault(index);

    public void ResetGroup()
    {
        progressValue = 0;
        foreach (var step in listPassData) step.rewarded = false;
    }

    /// <summary>Drops the steps that the table has lost and adds those that it has gained.</summary>
    public void TidyData()
    {
        if (!TableDataManager.dicPassDataInfoByGroupId.TryGetValue(groupId, out var rows)) return;
        var ids = rows.ConvertAll(row => int.Parse(row.Id));
        listPassData.RemoveAll(step => !ids.Contains(step.passId));
        foreach (var id in ids)
            if (GetPassDataById(id) is null) listPassData.Add(new UPassData(id));
        foreach (var step in listPassData) step.ResetListRewardData();
    }
}
