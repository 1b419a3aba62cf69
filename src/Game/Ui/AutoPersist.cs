namespace LadleLane.Game;

/// <summary>Lets its object outlive its scene.</summary>
public sealed class AutoPersist : Behaviour
{
    protected override void Awake() => Object.SetParent(Scenes.Persistent);
}
