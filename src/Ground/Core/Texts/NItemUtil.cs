using System.Globalization;

namespace LadleLane.Game;

public static class NItemUtil
{
    public static AllItemInfo? GetItemInfo(string? itemId) =>
        itemId is null ? null : TableDataManager.dicAllItemInfo.GetValueOrDefault(itemId);

    /// <summary>Gems are precious enough to be written out; everything else is shortened.</summary>
    public static string Write(string itemId, double amount) =>
        itemId == "gem" ? amount.ToString("0", CultureInfo.InvariantCulture) : TextUtil.ToCurrencyString(amount);
}
