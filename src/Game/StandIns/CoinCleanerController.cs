namespace LadleLane.Game;

/// <summary>Stands in until a cat comes round that collects tips.</summary>
public static class CoinCleanerController
{
    public static void AddTarget(CatFoodGold coins)
    {
    }

    public static void RemoveTarget(CatFoodGold coins)
    {
    }
}
