using Engine;
using Wyrmbinder;

namespace Tests;

public class SignalTests : GameTest
{
    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        public Action? OnFirst;
        void OnPress(string who) { Heard.Add(who); OnFirst?.Invoke(); }
        void OnPlain() => Heard.Add("plain");
    }

    readonly Signal signal = Signal.Create<string>();
    readonly Listener first = new(), second = new();
    readonly SceneObject a, b;

    public SignalTests() => (a, b) = (Scenes.Add(new SceneObject("A") { first }), Scenes.Add(new SceneObject("B") { second }));

    [Fact]
    public void ReachesTheLivingInOrder()
    {
        new Signal().Invoke();
        signal.AddTarget(a, "OnPress");
        signal.AddTarget(b, "OnPress");
        signal.AddTarget(a, "OnPress");
        signal.AddTarget(b, "OnPlain");
        signal.AddTarget(b, "OnNothing");
        signal.Invoke("x");
        Assert.Equal(["x", "x"], first.Heard);
        Assert.Equal(["x", "plain"], second.Heard);
        signal.RemoveTarget(a, "OnPress");
        b.DestroyNow();
        signal.Invoke("y");
        Assert.Equal(3, signal.targets.Count);
        signal.RemoveTarget(null);
        Assert.Empty(signal.targets);
        Assert.Empty(Errors);
    }

    [Fact]
    public void MayBeChangedByItsHandlers()
    {
        signal.AddTarget(a, "OnPress");
        signal.AddTarget(b, "OnPress");
        first.OnFirst = () =>
        {
            first.OnFirst = null;
            signal.RemoveAllTargets();
            signal.Invoke("inner"); // removals wait for the outer run too
        };
        signal.Invoke("outer");
        Assert.Equal(["outer", "inner"], first.Heard);
        Assert.Equal(["inner", "outer"], second.Heard);
        signal.Invoke("later");
        Assert.Empty(signal.targets);

        signal.AddTarget(a, "OnPress");
        first.OnFirst = () => { signal.AddTarget(b, "OnPress"); throw new InvalidOperationException("on purpose"); };
        signal.Invoke("thrown");
        first.OnFirst = null;
        signal.RemoveTarget(a);
        signal.Invoke("last");
        Assert.Equal(["inner", "outer", "last"], second.Heard);
        Assert.Contains("on purpose", Assert.Single(Errors));
    }
}
