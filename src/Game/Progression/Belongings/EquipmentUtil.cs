namespace LadleLane.Game;

/// <summary>Whether the copies of a belonging are enough for its next level. The first level makes it the player's own.</summary>
public static class EquipmentUtil
{
    public static int CopiesNeeded(this BelongingsInfo row, int level) => row.UpgradeCount + row.UpgradeCount * level / 2;

    public static bool UpgradeOrClaim(string itemId) =>
        UserData.Equipment.GetEquipmentById(itemId) is { } record
        && BelongingsUtil.GetBelongingsInfoWithItemId(itemId) is { } row
        && record.upgradeLevel < row.MaxLevel
        && record.itemCount >= row.CopiesNeeded(record.upgradeLevel);

    public static bool HasAnyUpgradeable() => UserData.Equipment.GetAllEquipment().Exists(record => UpgradeOrClaim(record.itemId));

    /// <summary>An item's id says what kind it is.</summary>
    public static bool UpgradeOrClaimWithType(GachaItemType kind)
    {
        var word = kind.ToString().ToLowerInvariant();
        return UserData.Equipment.GetAllEquipment().Exists(record => record.itemId.Contains(word) && UpgradeOrClaim(record.itemId));
    }
}
