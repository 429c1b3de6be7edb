using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>Whoever has a <see cref="Publisher.StateMachine"/>.</summary>
public interface IStateable
{
    StateMachine StateMachine { get; }
}

/// <summary>States by name, of which one is current. It needs a start state before the first change.</summary>
public sealed class StateMachine
{
    readonly Dictionary<string, IState> _states = [];
    string _prevStateId = "";

    public IState? CurrentState { get; private set; }

    public void AddState(IState state)
    {
        Log.Info("-> StateMachine::AddState() - state ID: " + state.Id);
        _states.Add(state.Id, state);
    }

    /// <summary>That state is not entered.</summary>
    public void SetStartState(string stateId) => CurrentState = _states.GetValueOrDefault(stateId) ?? CurrentState;

    public bool ChangeState(string stateId) => stateId == CurrentState!.Id || ChangeState(_states[stateId]);

    public bool ChangeState(IState? state)
    {
        if (state == null) return false;
        CurrentState!.Exit();
        (_prevStateId, CurrentState) = (CurrentState.Id, state);
        state.Enter();
        return true;
    }

    public void RevertToPreviousState() => ChangeState(_prevStateId);

    public void Update() => CurrentState?.Update();
}
