namespace LadleLane.Game;

public sealed partial class UserInfo
{
    /// <summary>Told whether the gold was collected by itself.</summary>
    public event BoolDelegate? OnCollectLuckyCatGold;

    public event VoidDelegate? OnChangedAutoCollectLuckyCat;

    public void ChangedAutoCollectLuckyCat() => OnChangedAutoCollectLuckyCat.Raise();

    public void CollectLuckyCatGold(double gold, bool auto)
    {
        LuckyCatGold = 0;
        RewardTransactor.Transact(new RewardData(LogData.ItemId.gold, gold, 0),
            new LogData(LogData.Category.LUCKY_CAT, LogData.SubCategory.LUCKY_CAT_COLLECT, auto ? "AUTO" : "NOT_AUTO"));
        OnCollectLuckyCatGold.Raise(auto);
    }
}
