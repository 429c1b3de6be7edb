using Engine;

namespace Wyrmbinder;

/// <summary>A state machine described in the scene: it sends its object a message when a state begins, runs and ends.</summary>
public sealed class FiniteStateMachine : Component
{
    public enum UpdateFunction { Frame, LateFrame, PhysicsStep }

    public sealed class StateType : IOwnedData
    {
        public int id;
        public string onEnterMessage = "", onExecMessage = "", onExitMessage = "";
    }

    public bool manualUpdate;
    public UpdateFunction updateFunction;
    public StateType[] states = [];
    public int startState;

    FSMObject<SceneObject, int> fsmObject;

    public int State { get => fsmObject.State; set => fsmObject.State = value; }
    public int PrevState => fsmObject.PrevState;
    public TimeSource? TimeSource { get => fsmObject.timeSource; set => fsmObject.timeSource = value; }

    public void ForceUpdate() => fsmObject.Update();

    protected override void WhenStarted()
    {
        fsmObject.target = Owner;
        foreach (var type in states)
            fsmObject.AddState(type.id, Sending(type.onEnterMessage), Sending(type.onExecMessage), Sending(type.onExitMessage));
        if (states.Length > 0) State = startState;
    }

    static FSMObject<SceneObject, int>.Function Sending(string message) =>
        (target, time) => target.SendNamed(message, time, required: true);

    protected override void EachFrame() => UpdateIn(UpdateFunction.Frame);
    protected override void EachFrameLate() => UpdateIn(UpdateFunction.LateFrame);
    protected override void EachStep() => UpdateIn(UpdateFunction.PhysicsStep);

    void UpdateIn(UpdateFunction moment)
    {
        if (!manualUpdate && updateFunction == moment) fsmObject.Update();
    }
}
