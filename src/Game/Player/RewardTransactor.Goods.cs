namespace LadleLane.Game;

public static partial class RewardTransactor
{
    private const string Candy = "candy";

    private static readonly HashSet<string> currencies =
    [
        "gold", "gem", "cat_leaf", "recipe_point", "fish", "catpoint", "bait", "lucky_coin", "heart", "heart_2", "riceball_coin",
    ];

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

    /// <summary>Only gold comes in fractions.</summary>
    private static void TransactGoods(RewardData reward, int count, LogData logData)
    {
        if (reward.ItemCount > 0) OnCurrencyAdd.Raise(reward.ItemId, reward.ItemCount);
        var info = UserData.Info;
        var (gems, leaves) = (info.Gem, info.CatLeaf);
        switch (reward.ItemId)
        {
            case "gold": info.Gold += reward.ItemCount; break;
            case "gem": info.Gem += count; break;
            case "cat_leaf": info.CatLeaf += count; break;
            case "recipe_point": info.RecipePoint += Math.Truncate(reward.ItemCount); break;
            case "fish": info.FishingPoint += count; break;
            case "catpoint": info.AddCatPoint(count); break;
            case "bait": info.AddFishingBait(count, ignoreMaximum: true, restartClock: false); break;
            case "lucky_coin": info.AddFountainCoin(count, ignoreMaximum: true, restartClock: false); break;
            case "heart": info.riceballGameGameCoin += count; break;
            case "heart_2": info.ramenMiniGameGameCoin += count; break;
            case "riceball_coin": info.riceballGameGachaCoin += count; break;
            default: throw new ArgumentOutOfRangeException(nameof(reward), reward.ItemId, "There is no such currency");
        }
        if (reward.ItemId == "gem") UserData.Log.InsertLog(reward, logData, gems, info.Gem);
        if (reward.ItemId == "cat_leaf") UserData.Log.InsertLog(reward, logData, leaves, info.CatLeaf);
        if (GameEtcController.blockSave && logData.IsFromTheStreet) info.KeepEarning(reward, logData);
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
