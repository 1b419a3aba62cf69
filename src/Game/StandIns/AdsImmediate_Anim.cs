namespace LadleLane.Game;

/// <summary>Stands in until a film can be offered for gold at once.</summary>
public static class AdsImmediate_Anim
{
    public static bool IsShowing => false;

    public static event VoidDelegate? OnShowStart { add { } remove { } }

    public static event VoidDelegate? OnShowEnd { add { } remove { } }
}
