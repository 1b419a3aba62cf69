namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static class StoreIAPInitializer
{
    /// <summary>How a store is reached; there is none yet.</summary>
    public static Func<Task>? Connect { get; set; }

    public static Task Init() => Connect?.Invoke() ?? Task.CompletedTask;

    [FreshStart]
    public static void Reset() => Connect = null;
}
