namespace LadleLane.Game;

/// <summary>Stands in until the lucky cat saves gold.</summary>
public static class LuckyCatUtil
{
    public static double MaxCollectGold => 0;
}
