namespace LadleLane.Game;

/// <summary>The kind of a dish, and what a hired cat is best at.</summary>
public enum FoodType
{
    NONE,
    FRIED,
    SUSHI,
    NOODLE,
    DESSERT,
    BOWL,
    SASHIMI,

    /// <summary>Street food: never ordered at a table.</summary>
    ALL_IN_ONE,

    /// <summary>How many kinds there are; not a kind.</summary>
    Max,
}
