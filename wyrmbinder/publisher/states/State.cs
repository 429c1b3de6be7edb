using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>What a <see cref="StateMachine"/> can be in.</summary>
public interface IState
{
    string Id { get; }

    void Enter();
    void Update();
    void Exit();
}

/// <summary>A state that does nothing yet.</summary>
public class State(string id, StateMachine stateMachine) : IState
{
    protected readonly StateMachine _stateMachine = stateMachine;

    public virtual string Id => id;

    public virtual void Enter() { }
    public virtual void Update() { }
    public virtual void Exit() { }
}

/// <summary>Goes on to another state after some seconds of game time.</summary>
public sealed class WaitState(string id, StateMachine stateMachine, float waitTime, string nextStateId) : State(id, stateMachine)
{
    float _timeRemaining;

    public override void Enter() => _timeRemaining = waitTime;

    public override void Update()
    {
        if ((_timeRemaining -= Time.Delta) < 0) _stateMachine.ChangeState(nextStateId);
    }
}
