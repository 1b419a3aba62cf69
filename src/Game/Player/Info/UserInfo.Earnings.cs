namespace LadleLane.Game;

/// <summary>
/// A lesson that is broken off begins anew, so nothing that is done in it is saved before it ends. But the street earns on,
/// perhaps for a whole night: that is added to the record as it was saved last.
/// </summary>
public sealed partial class UserInfo
{
    private UserInfo? savedLast;

    public void KeepEarning(RewardData reward, LogData reason)
    {
        savedLast ??= ReadSaved();
        if (savedLast is null) return;
        Currencies.Find(reward.ItemId)?.Add(savedLast, reward.ItemCount);
        if (reason.subCategory == nameof(LogData.SubCategory.LUCKY_CAT_COLLECT)) savedLast.data.luckyCatGold = 0;
    }

    private UserInfo? ReadSaved()
    {
        var record = ServerEncryptController.Saves.Load(keyName, fileName, SaveJson.Read<UInfoData>);
        return record is null ? null : new UserInfo { data = record };
    }

    private void SaveEarnings()
    {
        if (savedLast?.data is not { } record) return;
        record.luckyCatGold = Math.Max(record.luckyCatGold, data.luckyCatGold);
        (record.last_played_timestamp, record.updateAt) = (data.last_played_timestamp, data.updateAt);
        HandOver(SaveJson.Write(record));
    }
}
