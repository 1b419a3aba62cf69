namespace LadleLane.Game;

/// <summary>What the game asks of whoever sells its products. Questions are answered by the events, on the game's thread.</summary>
public interface IStore
{
    event Action<string>? Disconnected;
    event Action? ProductsFetched, PurchasesFetched;
    event Action<string>? ProductsFetchFailed, PurchasesFetchFailed;

    /// <summary>Something is paid for. The store hands the order over again and again until it is confirmed.</summary>
    event Action<PendingOrder>? PurchasePending;

    event Action<FailedOrder>? PurchaseFailed;

    /// <summary>Those that were fetched.</summary>
    IReadOnlyList<StoreProduct> Products { get; }

    /// <summary>Its own question lies before the player. That takes as long as it takes, and nothing is paid yet.</summary>
    bool IsAsking { get; }

    Task StartServices();

    Task Connect();

    void FetchProducts(IReadOnlyList<ProductDefinition> definitions);

    /// <summary>Hands over every order that is still pending before it answers.</summary>
    void FetchPurchases();

    void Purchase(string productId);

    void Confirm(PendingOrder order);

    void RestoreTransactions(Action<bool, string> done);
}

public enum ProductType { Consumable, Subscription }

public sealed record ProductDefinition(string Id, ProductType Type);

/// <param name="Title">The id of a text, or a ready one.</param>
/// <param name="Currency">Its ISO 4217 code.</param>
public sealed record StoreProduct(string Id, string Title, decimal Price, string Currency, bool IsAvailable = true)
{
    public string PriceText => $"{Currency} {TextUtil.ToComma(Price)}";
}

public sealed record PendingOrder(string Id, string[] ProductIds, string Receipt);

public enum PurchaseFailureReason { UserCancelled, PaymentDeclined, Unknown }

public sealed record FailedOrder(string ProductId, PurchaseFailureReason Reason, string Details);
