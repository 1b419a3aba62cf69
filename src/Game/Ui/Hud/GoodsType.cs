namespace LadleLane.Game;

/// <summary>What the player can be rich in. The first six have counters on the main screen.</summary>
public enum GoodsType
{
    CatPoint, Gold, Dia, RecipePoint, FishingPoint, CatLeaf,
    GoldTicket, RecipePointTicket, AdTicket, RiceBall_Heart, RiceBall_GachaCoin,
}
