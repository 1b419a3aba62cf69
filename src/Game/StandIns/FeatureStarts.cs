namespace LadleLane.Game;

/// <summary>Stand in for features that start with the street, until each has a folder of its own.</summary>
public static class DealerCatController
{
    public static Task Spawn() => Task.CompletedTask;
}

public static class StoreIAPInitializer
{
    /// <summary>How a store is reached; there is none yet.</summary>
    public static Func<Task>? Connect { get; set; }

    public static Task Init() => Connect?.Invoke() ?? Task.CompletedTask;

    public static void Reset() => Connect = null;
}

public static class BlessUtil
{
    public static void Initialize()
    {
    }
}

public static class FountainUtil
{
    public static void Initialize()
    {
    }
}

public static class DialogUtil
{
    public static void Initialize()
    {
    }
}

public static class RiceBallMinigameUtil
{
    public static VoidDelegate? OnChangedHeart;

    public static void Initialize()
    {
    }
}

public static class RamemMiniGameUtil
{
    public static VoidDelegate? OnChangedHeart;

    public static void Initialize()
    {
    }
}

public static class DecoUtil
{
    public static void Initialize()
    {
    }
}

public static partial class SeasonEventUtil
{
    public static Task Initialize(CancellationToken token) => Task.CompletedTask;
}

public static partial class MissionUtil
{
    public static void Initialize()
    {
    }
}

public static partial class MailUtil
{
    public static Task Initialize() => Task.CompletedTask;
}

public static partial class AnimalFriendUtil
{
    public static Task Initialize(CancellationToken token) => Task.CompletedTask;
}
