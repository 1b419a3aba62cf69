namespace LadleLane.Game;

/// <summary>Stands in until tutorials open one part of the game after the other: the button may always be used.</summary>
public sealed class TutorialLockMainContents : Behaviour
{
    public event VoidDelegate? OnChangedEvent { add { } remove { } }

    public bool IsUnlockedContents => true;

    public bool IsLockedContents => !IsUnlockedContents;
}
