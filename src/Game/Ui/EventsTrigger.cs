namespace LadleLane.Game;

/// <summary>Tells others about the life of its object.</summary>
public sealed class EventsTrigger : Behaviour
{
    public event Action? Created, Started, Appeared, Disappeared;

    protected override void Awake() => Created?.Invoke();

    protected override void Start() => Started?.Invoke();

    protected override void OnEnabled() => Appeared?.Invoke();

    protected override void OnDisabled() => Disappeared?.Invoke();
}
