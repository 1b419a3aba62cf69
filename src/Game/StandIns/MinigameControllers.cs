namespace LadleLane.Game;

/// <summary>Stand in until the small games can be played.</summary>
public static class RiceBallMinigameController
{
    public static Action? OnMinigameStartAction;
}

public static class RamenMiniGameController
{
    public static Action? OnMinigameStartAction;
}
