namespace LadleLane.Game;

/// <summary>A purchase as the server tells it.</summary>
public sealed record PurchasedDataSchema(string ShopIdx, int Count, DateTime PurchaseDate);

/// <summary>A monthly package as the server tells it.</summary>
public sealed record MonthlyPassSchema(string ShopIdx, DateTime StartTime, DateTime EndTime)
{
    public TimeSpan RemainTime => EndTime - TimeUtil.Now;
}
