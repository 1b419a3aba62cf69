namespace LadleLane.Game;

public sealed partial class StorePurchaser
{
    private const int SecondsOfPatience = 10;
    private const string Silence = "the store does not answer";

    private readonly List<Task> restores = [];
    private Func<PendingOrder, Task> _callbackForRestore = static _ => Task.CompletedTask;
    private TaskCompletionSource? _productsFetchTcs, _purchasesFetchTcs;
    private Task? start;
    private bool isInitialized, isListening;

    /// <summary>Products and earlier orders are fetched and the connection stands. Until then every use tries to start it.</summary>
    public static bool IsInitialized => Instance.isInitialized;

    /// <param name="callbackRestore">Gets every order that no running purchase waits for.</param>
    public Task Initialize(IEnumerable<string> productIds, IEnumerable<string> subScribeIds, Func<PendingOrder, Task> callbackRestore)
    {
        if (isInitialized) return Task.CompletedTask;
        if (start is { IsCompleted: false }) return start;
        _callbackForRestore = callbackRestore;
        return start = StartStore(
        [
            .. productIds.Distinct().Select(id => new ProductDefinition(id, ProductType.Consumable)),
            .. subScribeIds.Distinct().Select(id => new ProductDefinition(id, ProductType.Subscription)),
        ]);
    }

    /// <summary>For whoever keeps the player waiting. A start that is given up may still succeed, and the next use asks anew.</summary>
    public async Task EndStart(Task starting)
    {
        if (await AnswersInTime(starting))
        {
            await starting;
            return;
        }
        StoreIAPInitializer.Outlive(starting).Forget();
        start = null;
        throw new FailedIAPInitializeException("NoAnswer", Silence);
    }

    private async Task<bool> AnswersInTime(Task answer)
    {
        for (var seconds = 0; seconds < SecondsOfPatience && !answer.IsCompleted; seconds += Store.IsAsking ? 0 : 1)
            await Task.WhenAny(answer, Wait.Real(1).AsTask());
        return answer.IsCompleted;
    }

    private async Task StartStore(List<ProductDefinition> definitions)
    {
        await Step("ServicesStartFailed", Store.StartServices);
        Listen();
        await Step("InitializationFailed", () => ConnectAndFetch(definitions));
        isInitialized = true;
        await Task.WhenAll(restores);
        restores.RemoveAll(restore => restore.IsCompleted);
    }

    private static async Task Step(string reason, Func<Task> step)
    {
        try
        {
            await step();
        }
        catch (Exception failed)
        {
            throw new FailedIAPInitializeException(reason, failed.Message, failed);
        }
    }

    private async Task ConnectAndFetch(List<ProductDefinition> definitions)
    {
        await Store.Connect();
        _productsFetchTcs = new TaskCompletionSource();
        Store.FetchProducts(definitions);
        await _productsFetchTcs.Task;
        _purchasesFetchTcs = new TaskCompletionSource();
        var settle = AskForUnanswered();
        Store.FetchPurchases();
        await _purchasesFetchTcs.Task;
        settle();
    }

    private void Listen()
    {
        if (isListening) return;
        isListening = true;
        Store.Disconnected += OnDisconnected;
        Store.ProductsFetched += () => _productsFetchTcs?.TrySetResult();
        Store.ProductsFetchFailed += reason => Fail(_productsFetchTcs, "ProductsFetchFailed", "Products Fetch 실패: " + reason);
        Store.PurchasesFetched += () => _purchasesFetchTcs?.TrySetResult();
        Store.PurchasesFetchFailed += message => Fail(_purchasesFetchTcs, "PurchasesFetchFailed", "Purchases Fetch 실패: " + message);
        Store.PurchasePending += OnPurchasePending;
        Store.PurchaseFailed += OnPurchaseFailed;
    }

    /// <summary>No answer will come any more, and whoever waits for one holds the busy indicator up.</summary>
    private void OnDisconnected(string cause)
    {
        const string reason = "StoreConnectionFailed";
        var message = "Store 연결 실패: " + cause;
        isInitialized = false;
        Fail(_productsFetchTcs, reason, message);
        Fail(_purchasesFetchTcs, reason, message);
        FailPurchase(reason, message, mayBePaid: !Store.IsAsking);
    }

    private static void Fail(TaskCompletionSource? fetch, string reason, string message) =>
        fetch?.TrySetException(new FailedIAPInitializeException(reason, message));

    private async Task RunRestore(PendingOrder order)
    {
        try
        {
            await _callbackForRestore(order);
        }
        catch (Exception failed)
        {
            Log.Error($"The order {order.Id} could not be granted and stays pending", failed);
        }
    }
}
