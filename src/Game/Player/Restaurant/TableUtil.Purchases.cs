namespace LadleLane.Game;

public static partial class TableUtil
{
    public static StatusCode CanPurchase(int id)
    {
        if (GetTableData(id) is not { } row) return StatusCode.UNDEFINED;
        if (HasUnlocked(id)) return StatusCode.ALREADY_UNLOCK;
        return IsFree(id) || row.BuildCost <= UserData.Info.Gold ? StatusCode.OK : StatusCode.GOLD_LACK;
    }

    public static UTableData? Purchase(int id)
    {
        if (CanPurchase(id) != StatusCode.OK) return null;
        if (!IsFree(id)) Pay(GetTableData(id)!.BuildCost, new(LogData.Category.TABLE, LogData.SubCategory.TABLE_PURCHASE, id));
        return UserData.Table.Create(id, 0);
    }

    public static double GetNextLevelRequiredGold(int id)
    {
        var level = LevelOf(id);
        if (GetTableData(id) is not { } row || IsFree(id) && level == 0) return 0;
        return row.DefaultCost + Math.Pow(row.UpgradeNumber, level) * row.DefaultCost * row.TableNumber;
    }

    public static StatusCode CanUpGrade(int id)
    {
        if (!HasUnlocked(id)) return StatusCode.LOCKED;
        return UserData.Info.Gold < GetNextLevelRequiredGold(id) ? StatusCode.GOLD_LACK : StatusCode.OK;
    }

    public static UTableData? Upgrade(int id)
    {
        if (CanUpGrade(id) != StatusCode.OK) return null;
        Pay(GetNextLevelRequiredGold(id), new(LogData.Category.TABLE, LogData.SubCategory.TABLE_UPGRADE));
        return UserData.Table.Upgrade(id);
    }

    public static StatusCode CanSkinPurchase(int id, int shapeId)
    {
        if (GetTableData(id) is null || !HasUnlocked(id)) return StatusCode.UNDEFINED;
        if (ShapeUtil.GetShapeData(shapeId) is not { } shape) return StatusCode.UNDEFINED;
        return UserData.Table.HasSkinUnlock(id, shapeId) ? StatusCode.ALREADY_UNLOCK : ShapeUtil.CanPay(shape);
    }

    /// <summary>The table keeps what it wears; putting the new look on is a step of its own.</summary>
    public static UTableData? SkinPurchase(int id, int shapeId)
    {
        if (CanSkinPurchase(id, shapeId) != StatusCode.OK) return null;
        ShapeUtil.Pay(ShapeUtil.GetShapeData(shapeId)!, new LogData("TABLE_SKIN_PURCHASE", shapeId.ToString()));
        CloudServicesController.LogEvent("PURCHASE_TABLE_SKIN", [("ID", id), ("SHAPE_ID", shapeId)]);
        return UserData.Table.PurchaseNewSkin(id, shapeId);
    }

    /// <summary>The first table is a gift of the tutorial, and so is its first upgrade.</summary>
    private static bool IsFree(int id) => id == FirstTable && PlayingFirstTableTutorial;

    private static void Pay(double cost, LogData reason) =>
        RewardTransactor.Transact(new RewardData(LogData.ItemId.gold, -cost, 0), reason);
}
