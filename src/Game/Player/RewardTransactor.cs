namespace LadleLane.Game;

/// <summary>The one road by which the player's goods change, in both directions. Who comes here has checked what may be paid.</summary>
public static partial class RewardTransactor
{
    public static void Transact(RewardData reward, LogData logData)
    {
        var item = NItemUtil.GetItemInfo(reward.ItemId)
            ?? throw new ArgumentException($"There is no item called '{reward.ItemId}'");
        var count = (int)reward.ItemCount;
        switch ((ItemType)item.ItemType)
        {
            case ItemType.GOODS:
                TransactGoods(reward, logData);
                break;
            case ItemType.ITEM:
                GrantBelonging(reward, count);
                break;
            case ItemType.CONSUME_ITEM when reward.ItemId == Candy:
                TransactCandy(reward, count, logData);
                break;
            case ItemType.CONSUME_ITEM or ItemType.ITEM_AUTO:
                UserData.Inventory.UpsertNewItem(reward.ItemId, count);
                break;
            case ItemType.DECO_ITEM:
                GrantDecoration(reward.ItemId);
                break;
            case ItemType.ANIMAL_FRIEND:
                UserData.AnimalFriend.Welcome(reward.ItemId, count);
                break;
            case ItemType.SKIP_ADS:
                UserData.Inventory.UpsertNewItem(reward.ItemId, count);
                UserData.Shop.RefreshAdSkip();
                break;
            case ItemType.COOKING_SKIN or ItemType.TABLE_SKIN:
                if (int.TryParse(reward.ItemId, out var shape)) UserData.Skin.AddSkin(shape);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(reward), $"'{reward.ItemId}' is of no known kind");
        }
    }

    /// <summary>In order; an error ends it and leaves what came before.</summary>
    public static void Transact(IEnumerable<RewardData> rewards, LogData logData)
    {
        foreach (var reward in rewards) Transact(reward, logData);
    }

    /// <summary>Whether something would really arrive. Asked before a claim is marked, so that none is marked without its pay.</summary>
    public static bool CanGrant(RewardData reward) => reward.ItemCount >= 0 && HasPlace(reward.ItemId);

    public static bool CanGrant(IEnumerable<RewardData> rewards) => rewards.All(CanGrant);

    private static bool HasPlace(string itemId) => (ItemType?)NItemUtil.GetItemInfo(itemId)?.ItemType switch
    {
        ItemType.GOODS => Currencies.Find(itemId) is not null,
        ItemType.ITEM => TableDataManager.dicBelongingsInfo.ContainsKey(itemId),
        ItemType.DECO_ITEM => TableDataManager.dicDecoInfoByItemId.ContainsKey(itemId),
        ItemType.ANIMAL_FRIEND => UserAnimalFriend.RowOf(itemId) is not null,
        ItemType.COOKING_SKIN or ItemType.TABLE_SKIN => int.TryParse(itemId, out _),
        ItemType.CONSUME_ITEM or ItemType.ITEM_AUTO or ItemType.SKIP_ADS => true,
        _ => false,
    };

    private static void GrantBelonging(RewardData reward, int count)
    {
        var belonging = TableDataManager.dicBelongingsInfo.GetValueOrDefault(reward.ItemId)
            ?? throw new ArgumentException($"'{reward.ItemId}' is no belonging");
        UserData.Equipment.UpsertNewItem(belonging.ItemId, count, reward.ItemLevel);
    }
}
