namespace LadleLane.Game;

public static partial class RewardTransactor
{
    private const string Candy = "candy";

    /// <summary>Raised before a currency grows, with its id and the amount.</summary>
    public static event StringDoubleDelegate? OnCurrencyAdd;

    /// <summary>Every gain and loss of a currency with its reason, for whoever keeps the books.</summary>
    public static event Action<RewardData, LogData>? OnCurrencyBooked;

    [FreshStart]
    public static void Reset()
    {
        OnCurrencyAdd = null;
        OnCurrencyBooked = null;
    }

    private static void TransactGoods(RewardData reward, LogData logData)
    {
        var currency = Currencies.Find(reward.ItemId)
            ?? throw new ArgumentOutOfRangeException(nameof(reward), reward.ItemId, "There is no such currency");
        if (reward.ItemCount > 0) OnCurrencyAdd.Raise(reward.ItemId, reward.ItemCount);
        var before = currency.Held;
        currency.Add(UserData.Info, reward.ItemCount);
        if (currency.IsLogged) UserData.Log.InsertLog(reward, logData, before, currency.Held);
        if (logData.IsFromTheStreet) UserData.Info.KeepEarning(reward, logData);
        OnCurrencyBooked?.Invoke(reward, logData);
    }

    /// <summary>The currency of season events, which count how often it is earned and spent.</summary>
    private static void TransactCandy(RewardData reward, int count, LogData logData)
    {
        var before = UserData.Inventory.GetItemCount(Candy);
        var after = UserData.Inventory.AddItem(Candy, count).itemCount;
        UserData.Log.InsertLog(reward, logData, before, after);
        if (reward.ItemCount == 0) return;
        var counter = reward.ItemCount > 0 ? "_earn_candy" : "_use_candy";
        foreach (var name in SeasonEventUtil.GetSeasonEventInfoName()) UserData.Info.AddCounter(name + counter);
    }

    /// <summary>One copy, whatever the count.</summary>
    private static void GrantDecoration(string itemId)
    {
        if (!TableDataManager.dicDecoInfoByItemId.TryGetValue(itemId, out var decoration)) return;
        UserData.Inventory.AddItem(decoration.ItemId, 1);
        UserData.CustomDeco.NotifyPurchaseDeco(decoration.Index);
        Transact(new RewardData(LogData.ItemId.catpoint, decoration.IncreaseCatPoint, 0),
            new LogData(LogData.Category.DECO, LogData.SubCategory.DECO_PURCHASE, decoration.Index));
        Deeds.Report(MissionType.PurchaseDeco, 1, decoration.Index);
    }
}
