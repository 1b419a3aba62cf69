namespace LadleLane.Game;

/// <summary>
/// A visitor or a game on the street that the map button can find. Write one for each, named as <see cref="HudButtons"/>
/// lists it; what opens there is the business of the thing itself.
/// </summary>
public abstract class ShortCut : Behaviour
{
    /// <summary>On the street, and open to this player.</summary>
    public abstract bool IsThere { get; }

    /// <summary>Something can be collected or played there.</summary>
    public abstract bool HasRedDot { get; }

    public abstract SceneObject? Target { get; }
}
