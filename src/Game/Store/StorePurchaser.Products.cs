namespace LadleLane.Game;

/// <summary>What the store says about its products. Before it has started it knows none.</summary>
public sealed partial class StorePurchaser
{
    public static StoreProduct GetProduct(string productId) =>
        Find(productId) ?? throw new FailedIAPProcessPurchaseException("ProductUnavailable", "product id is invalid: " + productId);

    /// <summary>Such as "USD 4.99".</summary>
    public static string GetProductLocalizedPriceText(string productId) => Find(productId)?.PriceText ?? "";

    public static decimal GetProductLocalizedPrice(string productId) => Find(productId)?.Price ?? 0;

    public static string GetProductLocalizedTitle(string productId) =>
        Find(productId) is { } product ? TextUtil.GetLocalizingText(product.Title) : "";

    public static string GetProductCurrency(string productId) => Find(productId)?.Currency ?? "";

    public static bool IsAvailableProduct(string productId) => Find(productId)?.IsAvailable ?? false;

    public static bool TryGetStoreFromReceipt(string receipt, out string store)
    {
        var found = Receipts.Member(receipt, "Payload") is null ? null : Receipts.Member(receipt, "Store");
        store = found ?? "";
        return found is not null;
    }

    private static StoreProduct? Find(string productId) => Instance.Store.Products.FirstOrDefault(product => product.Id == productId);
}
