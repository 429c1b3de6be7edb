/*
 * Checks how messages find their handlers, by a Message object or by a name in text. Handlers are
 * private methods of components that nothing calls directly; they write to Heard or add to Sum,
 * and the tests read that together with Errors. Some handlers change the scene or throw while a
 * message is on its way, to show who still receives it.
 */
using Engine;

namespace Tests;

public class MessageTests : GameTest
{
    /// <summary>
    /// The fields bear the names of the handlers they reach, so a field and its handlers must be
    /// renamed together.
    /// </summary>
    static readonly Message OnHit = new(), OnPlain = new();
    static readonly Message<float> OnPower = new();
    static readonly Message<Side> OnMany = new();

    public enum Side { Left, Right }

    class Listener : Component
    {
        public readonly List<string> Heard = [];
        void OnHit() => Heard.Add("hit");
        void OnPower(int power) => Heard.Add($"power {power}");
        void OnRevive(bool paid) => Heard.Add($"revive {paid}");
        void OnEvade(Side side) => Heard.Add($"evade {side}");
        void OnBattle(SceneObject? battle) => Heard.Add($"battle {battle?.Name ?? "none"}");
        bool OnAsked() { Heard.Add("asked"); return true; }
        /// <summary>
        /// Runs as a routine: the send carries it to its first yield, so with 3 steps just "step 0"
        /// is heard before a frame passes.
        /// </summary>
        IEnumerator<Wait> OnSequence(int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                Heard.Add($"step {i}");
                yield return Wait.Frame;
            }
        }
    }

    sealed class Heir : Listener;

    /// <summary>
    /// A value is dropped when the handler takes none, and a fraction is cut towards zero: 12.7
    /// becomes 12 and -12.7 becomes -12.
    /// </summary>
    [Theory]
    [InlineData("OnHit", null, "hit")]
    [InlineData("OnHit", 3, "hit")]
    [InlineData("OnPower", 12, "power 12")]
    [InlineData("OnPower", 12.7f, "power 12")]
    [InlineData("OnPower", -12.7f, "power -12")]
    [InlineData("OnEvade", Side.Right, "evade Right")]
    [InlineData("OnRevive", false, "revive False")]
    [InlineData("OnAsked", null, "asked")]
    [InlineData("OnSequence", 3, "step 0")]
    public void FitTheirHandler(string message, object? value, string heard)
    {
        // A base class's private handlers count, and so does a disabled component.
        var heir = new Heir { Enabled = false };
        var target = Scenes.Add(new SceneObject("Target") { heir });
        // Null in a row means that no value is sent at all; sending null as a value is tested with
        // OnBattle.
        if (value == null) target.SendNamed(message, required: true);
        else target.SendNamed(message, value, required: true);
        Assert.Equal([heard], heir.Heard);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ThatDoNotFitAreLoggedAndHurtNobody()
    {
        var listener = new Listener();
        var target = Scenes.Add(new SceneObject("Target") { listener });
        // A text for a number and a missing value make the two errors expected below. A name
        // without a handler passes silently unless it is required.
        target.SendNamed("OnPower", "strong");
        target.SendNamed("OnPower");
        target.SendNamed("OnNothing");
        target.SendNamed<SceneObject?>("OnBattle", null);
        target.SendNamed("OnRevive", false);
        Assert.Equal(["battle none", "revive False"], listener.Heard);
        Assert.Equal(2, Errors.Count);
        target.SendNamed("OnNothing", required: true);
        target.SendNamed("EachFrame", required: true); // not a message
        Assert.Equal(4, Errors.Count);
    }

    sealed class Destroyer : Component
    {
        public Component? Victim;
        void OnHit()
        {
            // Adds one listener and destroys another while the message is under way, then throws,
            // so one send meets all three disturbances.
            Victim?.Owner.Add(new Listener());
            if (Victim != null) Life.DestroyNow(Victim);
            throw new InvalidOperationException("on purpose");
        }
    }

    [Fact]
    public void GoToThoseWhoWereThereWhenTheyWereSent()
    {
        var (first, second, third) = (new Destroyer(), new Listener(), new Listener());
        var target = Scenes.Add(new SceneObject("Target") { first, second, third });
        first.Victim = second;
        target.Send(OnHit);
        // The victim is gone before its turn, while the third still hears the message despite the
        // exception before it.
        Assert.Empty(second.Heard);
        Assert.Equal(["hit"], third.Heard);
        Assert.Single(Errors);
        first.Victim = null;
        target.Send(OnHit);
        // The listener added during the first send heard just the second one: a single "hit".
        Assert.Equal(["hit"], target.GetAllBelow<Listener>()[^1].Heard);
        Assert.Equal(2, Errors.Count);
    }

    sealed class Opener : Component
    {
        void OnHit() => Owner.Children[0].SetActive(true);
    }

    [Fact]
    public void ReachInactiveObjectsOnlyOnceTheyAreSwitchedOn()
    {
        var below = new Listener();
        var target = Scenes.Add(new SceneObject("Target") { new SceneObject("Below", active: false) { below } });
        target.Broadcast(OnHit);
        target.Children[0].Send(OnHit);
        Assert.Empty(below.Heard);
        // Opener sits on the target, which handles the broadcast before its children do, so the
        // object below is active by the time it is reached.
        target.Add<Opener>();
        target.Broadcast(OnHit);
        Assert.Equal(["hit"], below.Heard);
    }

    sealed class Leaver : Component
    {
        void OnHit() => Owner.DestroyNow();
    }

    [Fact]
    public void ReachEveryoneBelowThoughSomeLeave()
    {
        var below = new Listener();
        var target = Scenes.Add(new SceneObject("Target") { new SceneObject("First") { new Leaver() }, new SceneObject("Second") { below } });
        // The first child removes itself during the walk, and the second must not be skipped when
        // the list of children shrinks.
        target.Broadcast(OnHit);
        Assert.Equal(["hit"], below.Heard);
    }

    sealed class Counter : Component
    {
        public int Sum;
        void OnPower(float power) => Sum += (int)power;
        void OnMany(Side side) => Sum++;
        void OnPlain() => Sum++;
    }

    [Fact]
    public void CostNoMemory()
    {
        var target = Scenes.Add(new SceneObject("Target") { new Counter(), new Counter(), new SceneObject("Below") { new Counter() } });
        // Covers a float, an enum, a value that is dropped, a name without a handler and a
        // broadcast; boxing any value on the way would show as bytes.
        Assert.Equal(0, Garbage(() => { target.Send(OnPower, 1f); target.Send(OnMany, Side.Left); target.SendNamed("OnPlain", 1f); target.SendNamed("OnNothing"); target.Broadcast(OnPlain); }));
    }
}
