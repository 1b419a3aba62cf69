namespace LadleLane.Game;

/// <summary>A machine whose states are the behaviours beside it.</summary>
public class StateMachineBehaviour : Behaviour
{
    private bool _hasRegistered;

    public StateMachine Machine { get; } = new();

    public void AutoRegister()
    {
        if (_hasRegistered) return;
        _hasRegistered = true;
        foreach (var state in Object.Behaviours.OfType<IState>().ToArray()) Machine.RegisterState(state.StateId, state);
    }

    protected override void Start() => AutoRegister();
}

public abstract class StateBehaviour : Behaviour, IState
{
    private StateMachineBehaviour? _stateMachineBehaviour;

    public abstract string StateId { get; }

    protected StateMachine Machine => (_stateMachineBehaviour ??= Object.AddOrGetComponent<StateMachineBehaviour>()).Machine;

    public virtual void Init() { }

    public virtual void Enter() { }

    public virtual void Exit() { }
}
