namespace LadleLane.Game;

public sealed partial class StorePurchaser
{
    /// <summary>Products of which nobody knows yet whether the last purchase was paid.</summary>
    private readonly HashSet<string> unanswered = [];

    /// <summary>Fails for a product that may be paid already, since it would come twice, and asks the store for its order.</summary>
    public static void RefuseUnanswered(string productId)
    {
        if (!Instance.unanswered.Contains(productId)) return;
        Restore();
        throw new FailedIAPProcessPurchaseException("NoAnswer", Silence) { MayBePaid = true };
    }

    /// <summary>Call it with the question for all orders, and the result with the answer: what that didn't bring was never paid.</summary>
    private Action AskForUnanswered()
    {
        var asked = unanswered.ToArray();
        return () => unanswered.ExceptWith(asked);
    }
}
