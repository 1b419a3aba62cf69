namespace LadleLane.Game;

/// <summary>The store could not be started.</summary>
public sealed class FailedIAPInitializeException(string reason, string message, Exception? cause = null) : Exception(message, cause)
{
    public string Reason => reason;
}

/// <summary>A purchase came to nothing, be it that the player thought better of it.</summary>
public sealed class FailedIAPProcessPurchaseException(string reason, string message) : Exception(message)
{
    public string Reason => reason;

    /// <summary>The store hasn't said how it ended. What is paid arrives as soon as it does.</summary>
    public bool MayBePaid { get; init; }
}
