namespace LadleLane.Game;

/// <summary>What a cat does in the restaurant. The names stand in the player's saves.</summary>
public enum CatCategory
{
    None = -1,
    Customer = 0,
    Chef = 1,
    Server = 2,

    /// <summary>Cooks and serves.</summary>
    Owner = 3,
}
