namespace LadleLane.Game;

/// <summary>A thing for the owner cat to wear.</summary>
public sealed class UEquipmentData
{
    public string itemId { get; set; } = "";

    /// <summary>Copies that no upgrade has used up yet.</summary>
    public int itemCount { get; set; }

    /// <summary>0: copies have been collected, but the thing is not the player's yet.</summary>
    public int upgradeLevel { get; set; }

    public string createAt { get; set; } = "";
}

/// <summary>The owner cat's belongings: collected in copies, which then raise their level.</summary>
public sealed class UserEquipment : UserList<UEquipmentData>
{
    public event VoidDelegate? OnChangedEquipment;

    public override string keyName => "UEquipmentData";

    public List<UEquipmentData> GetAllEquipment() => Records;

    public UEquipmentData? GetEquipmentById(string itemId) => Records.Find(equipment => equipment.itemId == itemId);

    public List<UEquipmentData> EquipmentDataByType(BelongingsPartsType type) =>
        Records.FindAll(equipment => RowOf(equipment.itemId)?.EquipmentType == (int)type);

    /// <summary>Another copy would do nothing.</summary>
    public bool IsAtTop(string itemId) => GetEquipmentById(itemId)?.upgradeLevel >= RowOf(itemId)?.MaxLevel;

    /// <summary>The level only counts for a thing that is new.</summary>
    public UEquipmentData UpsertNewItem(string itemId, int count, int itemLevel)
    {
        UserData.Inventory.UpsertNewItem(itemId, count);
        var equipment = GetEquipmentById(itemId);
        if (equipment is null)
            Records.Add(equipment = new UEquipmentData
            {
                itemId = itemId,
                upgradeLevel = itemLevel,
                createAt = TimeText.Write(TimeUtil.Now),
            });
        equipment.itemCount += count;
        OnChangedEquipment.Raise();
        return equipment;
    }

    public UEquipmentData FirstFreeSkin(string itemId) => UpsertNewItem(itemId, 0, 1);

    public UEquipmentData? Upgrade(string itemId)
    {
        var equipment = GetEquipmentById(itemId);
        if (equipment is not null && RowOf(itemId) is { } row)
            Upgrade(equipment, row);
        OnChangedEquipment.Raise();
        return equipment;
    }

    public static BelongingsInfo? RowOf(string itemId) =>
        TableDataManager.dicBelongingsInfo.Values.FirstOrDefault(row => row.ItemId == itemId);

    private static void Upgrade(UEquipmentData equipment, BelongingsInfo row)
    {
        var needed = row.CopiesNeeded(equipment.upgradeLevel);
        if (equipment.itemCount < needed || equipment.upgradeLevel >= row.MaxLevel) return;
        equipment.itemCount -= needed;
        equipment.upgradeLevel++;
    }
}
