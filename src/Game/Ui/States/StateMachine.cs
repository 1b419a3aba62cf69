namespace LadleLane.Game;

/// <summary>Whoever a machine belongs to.</summary>
public interface IStateOwner;

public interface IState
{
    string StateId { get; }

    void Init();

    void Enter();

    void Exit();
}

public sealed class InvalidStateException(string stateKey) : Exception($"there is no state '{stateKey}'");

/// <summary>Is in one of several states at a time, and tells each when it begins and ends.</summary>
public sealed class StateMachine
{
    private readonly Dictionary<string, IState> _states = [];

    public IState? CurrentState { get; private set; }

    public IStateOwner? Owner { get; set; }

    public void RegisterState(string stateKey, IState state)
    {
        _states[stateKey] = state;
        state.Init();
    }

    public void ChangeState(string stateKey)
    {
        if (!_states.TryGetValue(stateKey, out var next)) throw new InvalidStateException(stateKey);
        if (next == CurrentState) return;
        CurrentState?.Exit();
        CurrentState = next;
        next.Enter();
    }
}
