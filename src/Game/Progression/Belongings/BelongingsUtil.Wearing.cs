namespace LadleLane.Game;

public static partial class BelongingsUtil
{
    public static bool Wears(this UCatData cat, int shapeId) => cat.shape_id == shapeId || cat.hat == shapeId || cat.accessory == shapeId;

    public static bool IsEquipped(this BelongingsInfo row) => UserData.Cat.GetOwnerCat()!.Wears(row.CatShapeId);

    public static AllItemInfo Item(this BelongingsInfo row) => NItemUtil.GetItemInfo(row.ItemId)!;

    /// <summary>None for what the player has never had a copy of.</summary>
    public static UEquipmentData? Owned(this BelongingsInfo row) =>
        UserData.Inventory.HasItem(row.ItemId) ? UserData.Equipment.GetEquipmentById(row.ItemId) : null;

    /// <summary>How full the bar to its next level is.</summary>
    public static float Progress(this BelongingsInfo row) => row.Owned() switch
    {
        null => 0,
        var record when record.upgradeLevel >= row.MaxLevel => 1,
        var record => (float)record.itemCount / row.CopiesNeeded(record.upgradeLevel),
    };

    public static void Equip(BelongingsInfo row)
    {
        GameController.Instance?.OwnerCat?.ChangeEquip(row.CatShapeId).Forget();
        UserData.Cat.UpdateCatCostume(UserData.Cat.GetOwnerCat()!.idx, row.CatShapeId);
    }

    public static void UnEquip(BelongingsInfo row)
    {
        var slot = CatSkinUtil.GetSkinPartsType(row.CatShapeId);
        GameController.Instance?.OwnerCat?.UnEquip(slot).Forget();
        UserData.Cat.UpdateCatCostume(UserData.Cat.GetOwnerCat()!.idx, slot, 0);
    }
}
