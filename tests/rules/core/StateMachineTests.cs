using Engine;
using Wyrmbinder;

namespace Tests;

public class StateMachineTests : GameTest
{
    [Fact]
    public void CallTheirStates()
    {
        var told = new List<string>();
        var machine = new FSMObject<List<string>, string> { target = told };
        foreach (var key in new[] { "idle", "run" })
            machine.AddState(key, (t, _) => t.Add($"+{key}"), (t, _) => t.Add(key), (t, _) => t.Add($"-{key}"));
        Assert.Throws<ArgumentException>(() => machine.AddState("run", null, null, null));

        machine.State = "idle";
        Assert.Empty(told); // no clock yet
        machine.timeSource = Scenes.Add(new SceneObject("Clock")).Add<TimeSource>();
        machine.State = "run";
        machine.Update();
        machine.State = "run";
        machine.RemoveState("run");
        machine.Update();
        machine.State = "nowhere";
        machine.Update();
        Assert.Equal(["-idle", "+run", "run", "-run", "+run", "run", "-run"], told);
        Assert.Equal((null, "run"), (machine.State, machine.PrevState));
    }

    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        void OnEnter(float _) => Heard.Add("enter");
        void OnExec() => Heard.Add("exec");
        void OnExit() => Heard.Add("exit");
    }

    [Fact]
    public void TellTheirObject()
    {
        var (machine, listener) = (new FiniteStateMachine
        {
            states = [new() { id = 4, onEnterMessage = "OnEnter", onExecMessage = "OnExec", onExitMessage = "OnExit" }],
            startState = 4,
        }, new Listener());
        Scenes.Add(new SceneObject("Machine") { machine, listener });
        machine.TimeSource = machine.Owner.Add<TimeSource>();
        Frames(2);
        machine.manualUpdate = true;
        Frames(1);
        machine.State = 4;
        Assert.Equal(["enter", "exec", "exec", "exit", "enter"], listener.Heard);
        Assert.Empty(Errors);
    }
}
