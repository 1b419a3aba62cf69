namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static partial class MissionUtil
{
    public static void Initialize()
    {
    }
}
