using System.Text.Json;

namespace LadleLane.Game;

/// <summary>How a package is paid, as the table numbers it.</summary>
public enum PaymentType { Free, Store, Gems, Film, Invitation }

public enum PurchaseFailReason { CAN_PURCHASE, MAX_PURCHASED, REQUIRED_PURCHASE_PRECENDANCE, AREA_LEVEL }

/// <summary>What the shop's tables and the player's purchases say about a package.</summary>
public static class ShopUtil
{
    public static ShopInfo? GetShopInfo(int shopId) => TableDataManager.dicShopInfo.GetValueOrDefault(shopId.ToLookUpString());

    public static ShopPackageInfo? GetShopPackageInfo(string packageIdx) =>
        TableDataManager.dicShopPackageInfo.GetValueOrDefault(packageIdx);

    public static ShopRewardInfo? GetShopRewardInfo(string shopRewardId) =>
        TableDataManager.dicShopRewardInfo.GetValueOrDefault(shopRewardId);

    /// <summary>The rows that a package's list names.</summary>
    public static IEnumerable<ShopRewardInfo> GetContents(string[]? shopRewardIds) =>
        (shopRewardIds ?? []).Select(id => TableDataManager.dicShopRewardInfo[id]);

    public static List<string> GetAllShopIdxesOpen(string category) =>
        [.. TableDataManager.dicShopPackageInfo.Values.Where(package => package.ShopInfoId == category).Select(package => package.Id)];

    public static int GetPurchaseCount(string packageIdx) => GetPurchaseCount(packageIdx, DateTime.MinValue);

    public static int GetPurchaseCount(string packageIdx, DateTime minDate) =>
        PurchasesSince(minDate).Where(purchase => purchase.shop_idx == packageIdx).Sum(purchase => purchase.count);

    public static bool HasRecord_Purchase(string packageIdx) => GetPurchaseCount(packageIdx) > 0;

    /// <summary>Also when its month is over.</summary>
    public static bool HasRecord_Monthly(string packageIdx) => UserData.Shop.ListMonthly.Exists(monthly => monthly.shop_idx == packageIdx);

    /// <summary>A JSON array of the passes bought since then; empty text when there are none.</summary>
    public static string GetSeasonEventPassHistories(DateTime minDate)
    {
        var passes = PurchasesSince(minDate).Select(purchase => purchase.shop_idx).Where(id => id.Contains("event_pass")).ToList();
        return passes.Count == 0 ? "" : JsonSerializer.Serialize(passes);
    }

    public static (bool canPurchase, PurchaseFailReason reason) CanPurchase(string packageIdx)
    {
        var package = GetShopPackageInfo(packageIdx) ?? throw new ArgumentException($"No shop package is called '{packageIdx}'");
        if (UserData.Info.AreaLevel < package.OpenExtendId) return (false, PurchaseFailReason.AREA_LEVEL);
        if (!string.IsNullOrWhiteSpace(package.PrecedenceId) && !HasRecord_Purchase(package.PrecedenceId))
            return (false, PurchaseFailReason.REQUIRED_PURCHASE_PRECENDANCE);
        return GetPurchaseCount(packageIdx) < package.BuyLimit
            ? (true, PurchaseFailReason.CAN_PURCHASE)
            : (false, PurchaseFailReason.MAX_PURCHASED);
    }

    private static IEnumerable<UPurchaseData> PurchasesSince(DateTime minDate) =>
        UserData.Shop.ListPurchase.Where(purchase => purchase.purchase_date >= minDate);
}
