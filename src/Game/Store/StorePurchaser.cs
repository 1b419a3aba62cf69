namespace LadleLane.Game;

/// <summary>
/// The game's only client of the store. It buys one product at a time, and no order is confirmed before its goods are saved.
/// </summary>
public sealed partial class StorePurchaser : SceneSingleton<StorePurchaser>
{
    /// <summary>Handed over by the store and not confirmed yet. Several can wait, as while saving is blocked.</summary>
    private readonly Dictionary<string, PendingOrder> heldOrders = [];

    private TaskCompletionSource<PendingOrder>? _purchaseTcs;
    private string? productBeingBought;

    /// <summary>Who sells. Another store takes its place here, before the first <see cref="Initialize"/>.</summary>
    public IStore Store { get; set; } = new LocalStore(new OrderBook(GameStart.DataFolder));

    public bool HasPendingPurchase => heldOrders.Count > 0;

    /// <summary>Buys a product. When it ends without an exception, the contents are in the mailbox.</summary>
    public static async Task PurchaseProcess(string productId)
    {
        var order = await Instance.InitiatePurchase(productId);
        if (await UserData.Shop.PurchaseOrder(productId, 1, order.Id)) Instance.CompletePurchase(order);
    }

    /// <summary>Asks the store for a product and waits until it is paid.</summary>
    public async Task<PendingOrder> InitiatePurchase(string productId)
    {
        await StoreIAPInitializer.Init();
        var product = GetProduct(productId);
        if (_purchaseTcs is { Task.IsCompleted: false })
            throw new FailedIAPProcessPurchaseException("PurchaseFailed", "another purchase is under way");
        var purchase = _purchaseTcs = new TaskCompletionSource<PendingOrder>();
        productBeingBought = product.Id;
        try
        {
            Store.Purchase(product.Id);
        }
        catch (Exception refused)
        {
            FailPurchase("PurchaseFailed", refused.Message);
        }
        if (!await AnswersInTime(purchase.Task)) FailPurchase("NoAnswer", Silence, mayBePaid: true);
        return await purchase.Task;
    }

    /// <summary>Lets the store forget the order. If that fails it comes again, and is not granted again.</summary>
    public void CompletePurchase(PendingOrder order)
    {
        if (PlatformUtil.IsEditor || !heldOrders.Remove(order.Id)) return;
        Try(() => Store.Confirm(order), $"The order {order.Id} could not be confirmed");
    }

    /// <summary>Asks for the orders that are still pending. A store that isn't running hands them over as it starts.</summary>
    public static void Restore()
    {
        var settle = Instance.AskForUnanswered();
        if (!IsInitialized) StoreIAPInitializer.TryInit().Forget();
        else Try(() => Instance.Store.RestoreTransactions((isDone, _) => { if (isDone) settle(); }), "Nothing could be restored");
    }

    private static void Try(Action call, string complaint)
    {
        try
        {
            call();
        }
        catch (Exception failed)
        {
            Log.Warn($"{complaint}: {failed.Message}");
        }
    }

    private void OnPurchasePending(PendingOrder order)
    {
        heldOrders[order.Id] = order;
        if (order.ProductIds is not [var productId, ..]) return;
        unanswered.Remove(productId);
        if (productId == productBeingBought && _purchaseTcs!.TrySetResult(order)) return;
        restores.Add(RunRestore(order));
    }

    /// <summary>A late word about an earlier purchase says nothing of the one under way.</summary>
    private void OnPurchaseFailed(FailedOrder order)
    {
        if (order.Reason != PurchaseFailureReason.Unknown) unanswered.Remove(order.ProductId);
        if (order.ProductId != productBeingBought) return;
        var message = $"Purchase failure reason: {order.Reason}\nDetails: {order.Details}";
        FailPurchase(order.Reason.ToString(), message, order.Reason == PurchaseFailureReason.Unknown);
    }

    private void FailPurchase(string reason, string message, bool mayBePaid = false)
    {
        var failure = new FailedIAPProcessPurchaseException(reason, message) { MayBePaid = mayBePaid };
        if (_purchaseTcs?.TrySetException(failure) == true && mayBePaid) unanswered.Add(productBeingBought!);
    }
}
