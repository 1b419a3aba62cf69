namespace LadleLane.Game;

/// <summary>Knows the decorations on the street that a guest may go and enjoy.</summary>
public sealed class InteractiveDecoController : SceneSingletonCanDestroy<InteractiveDecoController>
{
    public List<InteractiveBase> _interactiveBases = [];

    public void Add(InteractiveBase ib) => _interactiveBases.Add(ib);

    public void Remove(InteractiveBase ib) => _interactiveBases.Remove(ib);

    public void RemoveAll() => _interactiveBases.Clear();
}
