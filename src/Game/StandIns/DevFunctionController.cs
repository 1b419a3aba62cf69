namespace LadleLane.Game;

/// <summary>Stands in for the developers' tools.</summary>
public static class DevFunctionController
{
    public static float ChefSpeedBuffSec;
}
