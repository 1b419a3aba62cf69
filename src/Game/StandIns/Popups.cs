namespace LadleLane.Game;

/// <summary>Stands in until there are popups: none is open.</summary>
public static class Popups
{
    public static bool IsAnyShowing => false;

    public static bool IsAnyVisible => false;

    public static bool IsUp(string name) => false;
}
