namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static class RiceBallMinigameUtil
{
    public static VoidDelegate? OnChangedHeart;

    public static void Initialize()
    {
    }
}
