namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static class DialogUtil
{
    public static void Initialize()
    {
    }
}
