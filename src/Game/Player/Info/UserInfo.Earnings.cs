namespace LadleLane.Game;

/// <summary>
/// A lesson that is broken off begins anew, so nothing that is done in it is saved before it ends. But the street earns on,
/// perhaps for a whole night: that is added to the record as it was saved last.
/// </summary>
public sealed partial class UserInfo
{
    private UInfoData? savedLast;

    public void KeepEarning(RewardData reward, LogData reason)
    {
        savedLast ??= ServerEncryptController.Saves.Load(keyName, fileName, SaveJson.Read<UInfoData>);
        if (savedLast is not { } record) return;
        if (reward.ItemId == "gold") record.gold = Finite(record.gold + reward.ItemCount, record.gold);
        if (reward.ItemId == "recipe_point")
            record.recipePoint = Finite(record.recipePoint + Math.Truncate(reward.ItemCount), record.recipePoint);
        if (reward.ItemId == "fish") record.fishingPoint += (long)reward.ItemCount;
        if (reason.subCategory == nameof(LogData.SubCategory.LUCKY_CAT_COLLECT)) record.luckyCatGold = 0;
    }

    private void SaveEarnings()
    {
        if (savedLast is not { } record) return;
        record.luckyCatGold = Math.Max(record.luckyCatGold, data.luckyCatGold);
        (record.last_played_timestamp, record.updateAt) = (data.last_played_timestamp, data.updateAt);
        HandOver(SaveJson.Write(record));
    }
}
