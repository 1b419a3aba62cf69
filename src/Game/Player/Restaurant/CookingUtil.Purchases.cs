namespace LadleLane.Game;

public static partial class CookingUtil
{
    public static StatusCode CanPurchase(int id)
    {
        if (GetCookingData(id) is not { } row) return StatusCode.UNDEFINED;
        if (UserData.Cooking.HasUnlocked(id)) return StatusCode.ALREADY_UNLOCK;
        return IsFree(id) || row.BuildGold <= UserData.Info.Gold ? StatusCode.OK : StatusCode.GOLD_LACK;
    }

    public static UCookingData? Purchase(int id)
    {
        if (CanPurchase(id) != StatusCode.OK) return null;
        if (!IsFree(id)) Pay(GetCookingData(id)!.BuildGold, "PURCHASE", id);
        return UserData.Cooking.Create(id);
    }

    public static StatusCode CanSkinPurchase(int id, int shapeId)
    {
        if (GetCookingData(id) is null || !UserData.Cooking.HasUnlocked(id)) return StatusCode.UNDEFINED;
        if (ShapeUtil.GetShapeData(shapeId) is not { } shape) return StatusCode.UNDEFINED;
        return UserData.Cooking.HasSkinUnlock(id, shapeId) ? StatusCode.ALREADY_UNLOCK : ShapeUtil.CanPay(shape);
    }

    /// <summary>The station keeps what it wears; putting the new look on is a step of its own.</summary>
    public static UCookingData? SkinPurchase(int id, int shapeId)
    {
        if (CanSkinPurchase(id, shapeId) != StatusCode.OK) return null;
        ShapeUtil.Pay(ShapeUtil.GetShapeData(shapeId)!, new LogData("COOKING", "COOKING_SKIN_PURCHASE", shapeId.ToString()));
        CloudServicesController.LogEvent("PURCHASE_COOKING_SKIN", [("ID", id), ("SHAPE_ID", shapeId)]);
        return UserData.Cooking.PurchaseNewSkin(id, shapeId);
    }

    public static UCookingData? Upgrade(int id)
    {
        var cost = GetNextLevelRequiredGold(id);
        if (!UserData.Cooking.HasUnlocked(id) || UserData.Info.Gold < cost) return null;
        Pay(cost, "COOKING_PURCHASE", id);
        return UserData.Cooking.Upgrade(id);
    }

    /// <summary>The first station is a gift of the tutorial.</summary>
    private static bool IsFree(int id) => id == FirstStation && PlayingFirstCookingTutorial;

    private static void Pay(double cost, string what, int id) =>
        RewardTransactor.Transact(new RewardData(LogData.ItemId.gold, -cost, 0), new LogData("COOKING", what, id.ToString()));
}
