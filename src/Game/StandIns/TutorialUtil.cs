namespace LadleLane.Game;

/// <summary>Stands in until there are tutorials that can begin.</summary>
public static partial class TutorialUtil
{
    public static void OnCatPointUpdated(int catPoint)
    {
    }
}
