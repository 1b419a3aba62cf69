namespace LadleLane.Game;

/// <summary>The packages as the store knows them, and the one road by which a screen sells them.</summary>
public static class StoreFront
{
    private const string Consumable = "general", Subscription = "regular";

    extension(ShopUtil)
    {
        public static string GetPlatformPid(string packageIdx) =>
            (ShopUtil.GetShopPackageInfo(packageIdx) is { } package ? PlatformUtil.IsIOS ? package.ApplePid : package.GooglePid : null) ?? "";

        /// <summary>The tables say "none" by an empty id or by "0".</summary>
        public static bool IsStoreId(string? productId) => !string.IsNullOrWhiteSpace(productId) && productId != "0";

        public static bool IsPromotion(string productId) => productId.Contains(".rew");

        /// <summary>Empty as long as the store hasn't told its prices.</summary>
        public static string GetPriceText(string packageIdx) => GetPlatformPid(packageIdx) is var productId && IsStoreId(productId)
            ? StorePurchaser.GetProductLocalizedPriceText(productId)
            : "유료 상품 아님!";

        /// <summary>For a button that says nothing else. The store's own sheet will tell the price.</summary>
        public static string GetPriceOrBuy(string packageIdx) => GetPriceText(packageIdx) is { Length: > 0 } price ? price : "store_buy";

        public static IEnumerable<string> GetAllGoogleProductIds() => ProductIds(Consumable, package => package.GooglePid);

        public static IEnumerable<string> GetAllGoogleSubScribeIds() => ProductIds(Subscription, package => package.GooglePid);

        public static IEnumerable<string> GetAllIOSProductIds() => AppleIds(Consumable);

        public static IEnumerable<string> GetAllIOSSubScribeIds() => AppleIds(Subscription);

        /// <summary>
        /// Buys a product under the busy indicator and tells the player how it went. True when the contents are in the mailbox.
        /// </summary>
        /// <param name="onPurchased">Comes after the grant, before the player is asked to look at the mail.</param>
        public static async Task<bool> PurchaseByPaying(
            string productId, LoadingIndicatorFlag flag = LoadingIndicatorFlag.IAP, Action? onPurchased = null)
        {
            try
            {
                StorePurchaser.RefuseUnanswered(productId);
                // Before the flag is raised: the store's start lowers its own, which may be the same.
                await StoreIAPInitializer.Init();
                LoadingIndicator.Show(flag);
                await StorePurchaser.PurchaseProcess(productId);
                onPurchased?.Invoke();
                YesOrNoPopupAsync.Show("payment_complete", "payment_notice", "shortcut", "Cancel", () =>
                {
                    ScreenList.Open("Mail Popup");
                    return Task.CompletedTask;
                });
                return true;
            }
            catch (Exception failed) when (
                failed is FailedIAPProcessPurchaseException or FailedIAPInitializeException or ServerRequestFailedException)
            {
                Log.Info($"'{productId}' was not bought: {failed.Message}");
                TellFailure(failed);
                return false;
            }
            finally
            {
                LoadingIndicator.Hide(flag);
            }
        }

        public static void TellFailure(Exception failed)
        {
            if (failed is FailedIAPProcessPurchaseException { MayBePaid: true }) OkPopup.Show("payment_open", "OK");
            else MessagePopup.Show("payment_cancel");
        }

        /// <summary>The paid road as the shop's own screens take it.</summary>
        public static Task<bool> BuyInShop(string packageIdx, Action onPurchased) =>
            PurchaseByPaying(GetPlatformPid(packageIdx), LoadingIndicatorFlag.Shop, () =>
            {
                SoundController.PlaySfx(eSFX.SFX_Shop_Purchase, true);
                onPurchased();
            });
    }

    private static IEnumerable<string> AppleIds(string kind) => ProductIds(kind, package => package.ApplePid).Where(id => !IsPromotion(id));

    private static IEnumerable<string> ProductIds(string kind, Func<ShopPackageInfo, string?> column)
    {
        var sold = TableDataManager.dicShopPackageInfo.Values.Select(column).Where(IsStoreId).ToHashSet();
        return TableDataManager.dicPid.Values.Where(row => row.PidType == kind && sold.Contains(row.Pid)).Select(row => row.Pid);
    }
}
