namespace LadleLane.Game;

public sealed class UInventoryData
{
    public string itemId = "";
    public int itemCount;
}

/// <summary>How many the player has of everything that is no currency. An item that is used up keeps its record.</summary>
public sealed class UserInventory : UserList<UInventoryData>
{
    private const string AdsTicket = "ads_ticket";

    /// <summary>The item and its new count.</summary>
    public event StringIntDelegate? OnChangedInventory;

    /// <summary>The item and how many came; negative when they went.</summary>
    public event StringIntDelegate? OnAddItem;

    public override string keyName => "UInventoryData";

    public List<UInventoryData> GetAllItem() => Records;

    public UInventoryData? GetItem(string itemId)
    {
        foreach (var item in Records)
            if (item.itemId == itemId) return item;
        return null;
    }

    public bool HasItem(string itemId) => GetItem(itemId) is not null;

    public int GetItemCount(string itemId) => GetItem(itemId)?.itemCount ?? 0;

    public int GetAdsTicketCount() => GetItemCount(AdsTicket);

    /// <summary>Whether the player can do without a film, and why: ads are removed for good, or there are tickets.</summary>
    public (bool canSkip, bool adRemovalOwned, int ticketCount) CanAdsSkip()
    {
        var tickets = GetAdsTicketCount();
        return (tickets > 0 || UserData.Shop.AdSkip, UserData.Shop.AdSkip, tickets);
    }

    /// <summary>A belonging is only the player's own from its first level on; before that there are just copies.</summary>
    public bool HasRealItem(string itemId) =>
        HasItem(itemId) && UserData.Equipment.GetEquipmentById(itemId) is { upgradeLevel: > 0 };

    public UInventoryData AddItem(string itemId, int count) => UpsertNewItem(itemId, count).record;

    /// <summary>Adds, as its callers expect.</summary>
    public UInventoryData SetItem(string itemId, int count) => AddItem(itemId, count);

    public UInventoryData AddAdsItem(int count) => AddItem(AdsTicket, count);

    /// <summary>Nothing keeps a count at 0 or above: whoever takes items looks first.</summary>
    public (bool created, UInventoryData record) UpsertNewItem(string itemId, int count)
    {
        var record = GetItem(itemId);
        var created = record is null;
        if (record is null) Records.Add(record = new UInventoryData { itemId = itemId });
        record.itemCount += count;
        OnChangedInventory.Raise(itemId, record.itemCount);
        OnAddItem.Raise(itemId, count);
        return (created, record);
    }
}
