namespace LadleLane.Game;

public enum InteractiveObjectType { None, Sofa, ClawMachine, VendingMachine, Paint, Fountain, Aquarium, DanceStage, MusicStation }

/// <summary>Stands in until there are decorations that cats play with: there are none.</summary>
public sealed class InteractiveDecoController
{
    public static InteractiveDecoController? Instance { get; } = new();

    public List<InteractiveBase> _interactiveBases = [];
}

public abstract class InteractiveBase : Behaviour
{
    public InteractiveObjectType interactiveType;
}

public abstract class InteractiveDeco_Sofa : InteractiveBase
{
    public bool isBusy;

    public abstract Task PlayInteractive(Cat cat, CancellationToken token);
}

public interface IInteractiveDeco_WatchType
{
    int? CanShowing();

    Task PlayInteractive(Cat cat, int spot, CancellationToken token);
}
