namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static class RamemMiniGameUtil
{
    public static VoidDelegate? OnChangedHeart;

    public static void Initialize()
    {
    }
}
