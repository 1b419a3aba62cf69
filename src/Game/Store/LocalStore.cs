namespace LadleLane.Game;

/// <summary>Our own store: it shows a sheet and keeps orders as a real one would, and takes no money.</summary>
public sealed class LocalStore(OrderBook orders) : IStore
{
    private const string NoWay = "the store can't be reached";

    private List<StoreProduct> products = [];
    private bool connected;

    public event Action<string>? Disconnected;
    public event Action? ProductsFetched, PurchasesFetched;
    public event Action<string>? ProductsFetchFailed, PurchasesFetchFailed;
    public event Action<PendingOrder>? PurchasePending;
    public event Action<FailedOrder>? PurchaseFailed;

    public OrderBook Orders => orders;

    public IReadOnlyList<StoreProduct> Products => products;

    public bool IsAsking => Popups.IsUp(StoreSheet.popupName);

    /// <summary>For tests and scripts, as the next two: switched off, it hangs up.</summary>
    public bool IsReachable
    {
        get;
        set
        {
            field = value;
            if (!value && connected) HangUp();
        }
    } = true;

    /// <summary>It lets the game in, and then refuses whatever it is asked.</summary>
    public bool Fails { get; set; }

    /// <summary>Seconds that every answer takes.</summary>
    public double Delay { get; set; }

    public Task StartServices() => Task.CompletedTask;

    public Task Connect()
    {
        connected = IsReachable;
        return connected ? Task.CompletedTask : Task.FromException(new IOException(NoWay));
    }

    public void FetchProducts(IReadOnlyList<ProductDefinition> definitions)
    {
        var catalogue = StoreCatalogue.Read();
        Answer(() =>
        {
            products =
                [.. definitions.Where(wanted => catalogue.ContainsKey(wanted.Id)).Select(wanted => Offer(wanted.Id, catalogue[wanted.Id]))];
            ProductsFetched?.Invoke();
        }, () => ProductsFetchFailed?.Invoke("refused")).Forget();
    }

    public void FetchPurchases()
    {
        var waiting = orders.Pending.ToList();
        Answer(() => HandOver(waiting, PurchasesFetched), () => PurchasesFetchFailed?.Invoke("refused")).Forget();
    }

    public void RestoreTransactions(Action<bool, string> done)
    {
        var waiting = orders.Pending.ToList();
        Answer(() => HandOver(waiting, () => done(true, "")), () => done(false, "refused")).Forget();
    }

    public void Purchase(string productId)
    {
        if (!connected) throw new IOException(NoWay);
        Sell(products.First(product => product.Id == productId)).Forget();
    }

    public void Confirm(PendingOrder order)
    {
        if (connected) orders.Remove(order);
    }

    private static StoreProduct Offer(string id, StoreCatalogue.Entry entry) => new(id, entry.Title, entry.Price, StoreCatalogue.Currency);

    private async Task Sell(StoreProduct product)
    {
        try
        {
            if (!await StoreSheet.Ask(product)) Refuse(product, PurchaseFailureReason.UserCancelled, "the sheet was closed");
            else if (Fails) Refuse(product, PurchaseFailureReason.PaymentDeclined, "refused");
            else await Deliver(orders.Add(product.Id));
        }
        catch (Exception failed)
        {
            Log.Error("The store could not take an order", failed);
            Refuse(product, PurchaseFailureReason.Unknown, failed.Message);
        }
    }

    private void Refuse(StoreProduct product, PurchaseFailureReason reason, string details) =>
        PurchaseFailed?.Invoke(new FailedOrder(product.Id, reason, details));

    private async Task Deliver(PendingOrder order)
    {
        if (Delay > 0) await Wait.Real(Delay);
        if (connected) PurchasePending?.Invoke(order);
    }

    private void HandOver(List<PendingOrder> waiting, Action? then)
    {
        foreach (var order in waiting) PurchasePending?.Invoke(order);
        then?.Invoke();
    }

    private async Task Answer(Action yes, Action no)
    {
        if (Delay > 0) await Wait.Real(Delay);
        if (connected) (Fails ? no : yes)();
    }

    private void HangUp()
    {
        connected = false;
        Disconnected?.Invoke(NoWay);
        Popups.Hide(StoreSheet.popupName).Forget();
    }
}
