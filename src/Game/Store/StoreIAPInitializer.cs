namespace LadleLane.Game;

/// <summary>Starts the store with the shop's products, and grants the orders that no purchase waits for: those that a crash left.</summary>
public static class StoreIAPInitializer
{
    /// <summary>For a purchase: the player waits, though not for ever.</summary>
    public static async Task Init()
    {
        if (StorePurchaser.IsInitialized) return;
        LoadingIndicator.Show(LoadingIndicatorFlag.IAP);
        try
        {
            await StorePurchaser.Instance.EndStart(Start());
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.IAP);
        }
    }

    /// <summary>For whoever can do without the store: nobody is kept waiting, and the next use tries again.</summary>
    [StartsWithStreet(StreetStep.Store)]
    public static Task TryInit() => Outlive(Start());

    /// <summary>Whether it ends well or not, nobody depends on it.</summary>
    public static async Task Outlive(Task start)
    {
        try
        {
            await start;
        }
        catch (FailedIAPInitializeException failed)
        {
            Log.Warn($"The store did not start: {(failed.InnerException ?? failed).GetType().Name}, {failed.Message}");
        }
    }

    public static Task OnRestore(PendingOrder? order) => order?.ProductIds switch
    {
        [var productId, ..] when ShopUtil.IsPromotion(productId) => CheckAndRewardPlayPointProduct(order),
        [var productId, ..] => GrantPurchase(productId, order),
        _ => Task.CompletedTask,
    };

    public static async Task CheckAndRewardPlayPointProduct(PendingOrder? order)
    {
        if (order?.ProductIds is not [var productId, ..]) return;
        var orderId = Receipts.Member(order.Receipt, "orderId") is { Length: > 0 } own ? own : GetDevOrderId(order);
        if (orderId == "") Log.Warn($"The promotion order {order.Id} has no number in its receipt and stays pending");
        else if (await PlayPointUtil.CheckAndReward(productId, orderId)) StorePurchaser.Instance.CompletePurchase(order);
    }

    /// <summary>Empty when the receipt holds no number: all such orders would pass for one.</summary>
    public static string GetDevOrderId(PendingOrder order)
    {
        var build = PlatformUtil.IsQA ? "QA" : PlatformUtil.IsTideWellURL ? "TideWell" : PlatformUtil.IsDev ? "Dev" : "Live";
        if (build == "Live") Log.Info("라이브에서 영수증 없이 접근");
        return Receipts.InnerOrderId(order.Receipt) is { Length: > 0 } number ? $"{PlatformUtil.GetPlatform()}_{build}_{number}" : "";
    }

    private static Task Start() => StorePurchaser.Instance.Initialize(
        PlatformUtil.IsIOS ? ShopUtil.GetAllIOSProductIds() : ShopUtil.GetAllGoogleProductIds(),
        PlatformUtil.IsIOS ? ShopUtil.GetAllIOSSubScribeIds() : ShopUtil.GetAllGoogleSubScribeIds(),
        OnRestore);

    private static async Task GrantPurchase(string productId, PendingOrder order)
    {
        var isSaved = await UserData.Shop.PurchaseOrder(productId, 1, order.Id);
        MessagePopup.Show("success_restore");
        if (isSaved) StorePurchaser.Instance.CompletePurchase(order);
    }
}
