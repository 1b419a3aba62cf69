namespace LadleLane.Game;

/// <summary>The looks that stations, tables and stalls can wear, and what they cost.</summary>
public static class ShapeUtil
{
    public static ShapeInfo? GetShapeData(int shapeId) => TableDataManager.dicShapeInfo.GetValueOrDefault(shapeId.ToString());

    /// <summary>Whichever currency is lacking, the answer is the same.</summary>
    public static StatusCode CanPay(ShapeInfo shape) => (ShapeBuyType)shape.ShapeBuyType switch
    {
        ShapeBuyType.Gold => Covers(UserData.Info.Gold, shape),
        ShapeBuyType.Gem => Covers(UserData.Info.Gem, shape),
        ShapeBuyType.CatLeaf => Covers(UserData.Info.CatLeaf, shape),
        ShapeBuyType.Iap => StatusCode.UNDEFINED,
        _ => StatusCode.OK,
    };

    /// <summary>What the player has of the currency that it costs.</summary>
    public static double HeldFor(ShapeInfo shape) => Currencies.Find(CurrencyOf(shape)?.ToString())?.Held ?? 0;

    public static void Pay(ShapeInfo shape, LogData reason)
    {
        if (CurrencyOf(shape) is { } currency)
            RewardTransactor.Transact(new RewardData(currency, -shape.ShapeBuyCost, 0), reason);
    }

    private static StatusCode Covers(double balance, ShapeInfo shape) =>
        balance < shape.ShapeBuyCost ? StatusCode.GOLD_LACK : StatusCode.OK;

    private static LogData.ItemId? CurrencyOf(ShapeInfo shape) => (ShapeBuyType)shape.ShapeBuyType switch
    {
        ShapeBuyType.Gold => LogData.ItemId.gold,
        ShapeBuyType.Gem => LogData.ItemId.gem,
        ShapeBuyType.CatLeaf => LogData.ItemId.cat_leaf,
        _ => null,
    };
}
