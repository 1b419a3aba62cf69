namespace LadleLane.Game;

public static class GoodsUtil
{
    /// <summary>Whether the inventory holds so many. If not, what was under way is cancelled, and the player may be told.</summary>
    public static bool GoodsCheck(string itemId, double requireItemCount, bool requireGoodsMessage, CancellationTokenSource? _cts = null)
    {
        if (UserData.Inventory.GetItemCount(itemId) >= requireItemCount) return true;
        _cts?.Cancel();
        if (requireGoodsMessage) ShowItemInsufficientMessage(itemId);
        return false;
    }

    /// <summary>Only a lack of gems is worth a word.</summary>
    public static void ShowItemInsufficientMessage(string itemId)
    {
        switch ((ItemType?)NItemUtil.GetItemInfo(itemId)?.ItemType)
        {
            case ItemType.GOODS when itemId == "gem":
                YesOrNoPopupAsync.Show("notice", "not_enough_dia", "move_to_shop", "Cancel");
                break;
            case ItemType.GOODS when Currencies.Find(itemId) is { IsOfMinigame: false }:
            case >= ItemType.ITEM and <= ItemType.SKIP_ADS:
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(itemId), itemId, "There is no word for a lack of it");
        }
    }
}
