namespace LadleLane.Game;

/// <summary>What a cat is doing; it chooses the animation.</summary>
public enum CatState
{
    /// <summary>A scripted moment plays its own animations.</summary>
    EMPTY,
    NO_TARGET,
    GOWING_WAITTING_LINE,

    /// <summary>On the way to anywhere.</summary>
    GOWING_TABLE,
    WAIT,
    WAIT_FOR_LINE,

    /// <summary>Free staff at an idle spot.</summary>
    WAIT_NO_CUSTOMER,
    WALK_WITH_FOOD,
    RUN_WITH_FOOD,
}
