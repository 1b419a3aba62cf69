namespace LadleLane.Game;

public enum BelongingsPartsType { Head, Skin, Accessory }

public static partial class BelongingsUtil
{
    public static BelongingsInfo? GetBelongingsInfo(string id) =>
        TableDataManager.dicBelongingsInfo.GetValueOrDefault(id);

    public static BelongingsInfo? GetBelongingsInfoWithItemId(string itemId) =>
        TableDataManager.dicBelongingsInfo.Values.FirstOrDefault(row => row.ItemId == itemId);

    public static List<BelongingsInfo> GetBelongingsAllWithType(BelongingsPartsType type) =>
        [.. TableDataManager.dicBelongingsInfo.Values.Where(row => row.EquipmentType == (int)type)];
}
