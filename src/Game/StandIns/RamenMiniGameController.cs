namespace LadleLane.Game;

/// <summary>Stands in until the small game can be played.</summary>
public static class RamenMiniGameController
{
    public static Action? OnMinigameStartAction;
}
