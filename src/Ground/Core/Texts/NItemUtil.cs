/*
 * Looks up an item's row; null or unknown ids give null.
 */
namespace LadleLane.Game;

public static class NItemUtil
{
    public static AllItemInfo? GetItemInfo(string? itemId) =>
        itemId is null ? null : TableDataManager.dicAllItemInfo.GetValueOrDefault(itemId);
}
