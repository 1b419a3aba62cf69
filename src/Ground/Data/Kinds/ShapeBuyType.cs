namespace LadleLane.Game;

/// <summary>What a look of a station, a table or a stall costs.</summary>
public enum ShapeBuyType
{
    Free = 1,
    Gold = 2,
    Gem = 3,
    Iap = 4,
    CatLeaf = 5,
    Event = 6,
}
