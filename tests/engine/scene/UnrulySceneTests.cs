/*
 * Runs random changes on a scene, from outside and from within its callbacks, and checks after
 * each frame that the counts still agree. Rebel counts its own callbacks and calls Act in them,
 * which may call DoAnything, which triggers further callbacks. The static random, depth and all
 * are shared by these, and the seed of each round makes its run repeatable.
 */
using Engine;

namespace Tests;

/// <summary>Everyone switches, moves, adds and destroys others at any moment of his life, as the handlers of a game do.</summary>
public class UnrulySceneTests : GameTest
{
    static readonly Message OnCall = new();
    static readonly List<Rebel> all = [];
    static Random random = new();
    static int depth;

    sealed class Rebel : Component
    {
        public int Created, Switched, Destroyed;

        public Rebel() => all.Add(this);

        protected internal override void WhenCreated() { Created++; Act(); }
        protected internal override void WhenEnabled() { Switched++; Act(); }
        protected internal override void WhenDisabled() { Switched--; Act(); }
        protected internal override void WhenDestroyed() { Destroyed++; Act(); }
        /// <summary>
        /// A failed assertion here is caught and logged by the engine, so it shows up in the check
        /// that Errors is empty.
        /// </summary>
        protected internal override void EachFrame() { Assert.True(IsOn); Act(); }
        void OnCall() => Act();

        static void Act()
        {
            // One call in four acts, and at most three acts nest, so that callbacks cannot set
            // each other off without end.
            if (depth > 2 || random.Next(4) > 0) return;
            depth++;
            DoAnything();
            depth--;
        }
    }

    /// <summary>
    /// Null when nobody is there or the one picked is destroyed or not in play, so many turns do
    /// nothing.
    /// </summary>
    static SceneObject? Someone() => all.Count == 0 ? null : all[random.Next(all.Count)].OwnerOrNone is { IsDestroyed: false, IsLive: true } found ? found : null;

    static void DoAnything()
    {
        var (one, other) = (Someone(), Someone());
        switch (random.Next(8))
        {
            // The limit counts destroyed rebels as well, since all is emptied only between seeds;
            // once it is reached, 0 and 1 do nothing.
            case 0 or 1 when all.Count < 60:
                var made = new SceneObject("Thing", active: random.Next(4) > 0) { new Rebel(), new SceneObject("Below", active: random.Next(3) > 0) { new Rebel() } };
                if (other == null) Scenes.Add(made);
                else other.Add(made);
                break;
            case 2: one?.SetActive(!one.IsActiveSelf); break;
            case 3: one?.DestroyNow(); break;
            case 4: one?.SetParent(null); break;
            case 5 when one?.Get<Rebel>() is { } rebel: rebel.Enabled = !rebel.Enabled; break;
            case 6: one?.Get<Rebel>()?.Destroy(); break;
            case 7: one?.Broadcast(OnCall); break;
        }
    }

    [Fact]
    public void KeepsItsOrder()
    {
        for (var seed = 0; seed < 300; seed++)
        {
            random = new(seed);
            all.Clear();
            // The load takes effect during the first frame, so what is made before that ends with
            // the old scene and is checked as destroyed.
            Scenes.Load("Empty");
            for (var frame = 0; frame < 12; frame++)
            {
                for (var i = 0; i < 5; i++) DoAnything();
                Frames(1);
                Assert.All(all, Check);
            }
        }
        Assert.Empty(Errors);
    }

    static void Check(Rebel rebel)
    {
        var owner = rebel.OwnerOrNone!;
        Assert.Equal(owner.IsActive && rebel.Enabled && !rebel.IsDestroyed, rebel.IsOn);
        // Switched goes up and down by one, so any other value means a doubled or missing call.
        Assert.Equal(rebel.IsOn ? 1 : 0, rebel.Switched);
        // An active, living rebel must have been created once; for others 0 or 1 is right, but
        // never 2.
        Assert.InRange(rebel.Created, owner.IsActive && !rebel.IsDestroyed ? 1 : 0, 1);
        // The end is told once, and just to those whose creation was told.
        Assert.Equal(rebel.IsDestroyed ? rebel.Created : 0, rebel.Destroyed);
        Assert.True(rebel.IsDestroyed || !owner.IsDestroyed);
    }
}
