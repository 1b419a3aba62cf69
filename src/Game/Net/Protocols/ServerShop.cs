/*
 * Keeps the player's purchase counts and monthly passes as the server last sent them, and reports
 * new purchases. Parse fills both dictionaries from account data, which reaches it through
 * ServerData.SetUserData. Purchase does not touch them, so a new purchase shows up only with the
 * next account data.
 */
using System.Text.Json.Nodes;
using static LadleLane.Game.ServerJson;

namespace LadleLane.Game;

/// <summary>
/// The names travel to the server as shop_type and are the keys looked up in purchase_data, so
/// renaming one breaks both.
/// </summary>
public enum ShopType { COMMON, FASHION_BATTLE, AD_REWARD, SHOP_COSTUME, BATTLE_PASS, AD_PASS }

public static class ShopTypeExtension
{
    public static string EnumToString(this ShopType type) => type.ToString();
}

/// <summary>What the server knows of the player's purchases, and how it is told of another.</summary>
public sealed class ServerShop
{
    public Dictionary<ShopType, List<PurchasedDataSchema>> PurchaseHistories { get; } = [];

    public Dictionary<string, MonthlyPassSchema> MonthlyPassHistories { get; } = [];

    /// <summary>Replaces what the account data carries and leaves the rest.</summary>
    public void Parse(JsonObject accountData)
    {
        // Absent or JSON null leaves the old history standing, while an empty object clears it.
        if (accountData["purchase_data"] is { } purchases) ParsePurchaseData(purchases);
        if (accountData["monthly_package_data"] is { } packages) ParseMonthlyPassData(packages);
    }

    /// <summary>Gives no items: the server's answer is only a yes.</summary>
    public async Task<IEnumerable<KeyValuePair<int, int>>> Purchase(
        ShopType type, string shopIdx, int count, string receipt, string transactionId, string originalTransactionId)
    {
        await ServerCall.Require(ServerAPI.PURCHASE_SHOP, new()
        {
            ["shop_type"] = type.EnumToString(),
            ["shop_idx"] = shopIdx,
            ["purchase_count"] = count,
            ["receipt"] = receipt,
            ["transactionId"] = transactionId,
            ["originalTransactionId"] = originalTransactionId,
        });
        return [];
    }

    public Task Refresh() => ServerCall.Require(ServerAPI.REFRESH_SHOP, []);

    public static string GetOrderId(string? receipt) => Receipts.InnerOrderId(receipt);

    private void ParsePurchaseData(JsonNode purchases)
    {
        PurchaseHistories.Clear();
        // A type the server does not mention gets no entry at all, not an empty list, so readers
        // must expect a missing key. Names in the data that are not in ShopType are passed over.
        foreach (var type in Enum.GetValues<ShopType>())
            if (purchases[type.EnumToString()] is { } entries) PurchaseHistories[type] = [.. Objects(entries).Select(PurchaseOf)];
    }

    /// <summary>
    /// A purchase without a date is kept and gets the earliest possible one.
    /// </summary>
    private static PurchasedDataSchema PurchaseOf(JsonObject entry) =>
        new(Text(entry["shop_idx"]) ?? "", Int(entry["purchase_count"]), entry["createdAt"] is { } date ? Time(date) : DateTime.MinValue);

    private void ParseMonthlyPassData(JsonNode packages)
    {
        MonthlyPassHistories.Clear();
        foreach (var entry in Objects(packages))
        {
            var pass = new MonthlyPassSchema(Text(entry["monthly_shop_id"]) ?? "", Time(entry["start_date"]), Time(entry["end_date"]));
            // Assigning by key lets the later of two entries for one shop id win, where Add would
            // throw.
            MonthlyPassHistories[pass.ShopIdx] = pass;
        }
    }
}
