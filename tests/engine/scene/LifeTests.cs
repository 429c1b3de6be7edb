/*
 * Checks when the engine calls a component's life methods, and in which order. Teller writes a
 * line to the shared list told from its callbacks, a test builds objects from it and runs frames,
 * and the list is then compared as a whole, so an extra or swapped call fails too. Small helper
 * components interfere from inside a callback by hiding, destroying, moving or throwing. Tests
 * clear told between steps to leave out lines that were checked before or do not matter.
 */
using Engine;

namespace Tests;

public class LifeTests : GameTest
{
    /// <summary>
    /// Static, so that nested components can write to it without knowing the test. xUnit builds a
    /// new LifeTests for each test, and the constructor empties the list left by the one before.
    /// </summary>
    static readonly List<string> told = [];

    public LifeTests() => told.Clear();

    class Teller : Component
    {
        public string Name = "";
        protected internal override void WhenCreated() => told.Add($"{Name} created");
        protected internal override void WhenEnabled() => told.Add($"{Name} enabled");
        protected internal override void WhenStarted() => told.Add($"{Name} started");
        protected internal override void EachFrame() => told.Add($"{Name} frame");
        protected internal override void WhenDisabled() => told.Add($"{Name} disabled");
        protected internal override void WhenDestroyed() => told.Add($"{Name} destroyed");
        protected internal override void WhenSceneLoaded() => told.Add($"{Name} sees {Scenes.Current}");
        protected internal override void WhenPaused(bool paused) => told.Add($"{Name} paused {paused}");
        protected internal override void WhenQuit() => told.Add($"{Name} quits");
    }

    [Order(-10)] sealed class Early : Teller;

    /// <summary>Figures breathe by their numbers. Counted on from an earlier game, the same one would go another way.</summary>
    [Fact]
    public void IsCountedAnewInEachGame()
    {
        Scenes.Register("World", static () => [new SceneObject("A"), new SceneObject("B")]);
        var numbers = new List<int>();
        for (var game = 0; game < 2; game++)
        {
            // The first round ends the game begun by the base constructor, so both numbers come
            // from a game begun here.
            Game.End();
            Game.Begin(new HeadlessHost(), "World");
            numbers.Add(Scenes.Find("B")!.Id);
        }
        Assert.Equal(numbers[0], numbers[1]);
    }

    [Fact]
    public void OfASceneBeginsInOrder()
    {
        Scenes.Register("World", () =>
        [
            new SceneObject("A") { new Teller { Name = "a" }, new SceneObject("Below") { new Teller { Name = "below" } } },
            new SceneObject("Hidden", active: false) { new Teller { Name = "hidden" } },
            new SceneObject("B") { new Teller { Name = "off", Enabled = false }, new Early { Name = "early" } },
        ]);
        Scenes.Load("World");
        Frames(1);
        // The scene is put in place at the end of this frame, so nobody has started yet. Early
        // comes first by its order although it stands in the last object, but WhenSceneLoaded
        // follows the tree instead. A disabled component is created and sees the scene without
        // being enabled; one on an inactive object hears nothing.
        Assert.Equal([
            "early created", "a created", "below created", "off created",
            "early enabled", "a enabled", "below enabled",
            "a sees World", "below sees World", "off sees World", "early sees World"], told);
        told.Clear();
        Frames(1);
        // Everyone starts before anyone gets a frame: the calls go round by kind, not component by
        // component.
        Assert.Equal(["early started", "a started", "below started", "early frame", "a frame", "below frame"], told);
        told.Clear();
        // Switching the object on creates and enables its component inside the call, without
        // waiting for a frame.
        Scenes.FindAll<Teller>(inactiveToo: true).Single(t => t.Name == "hidden").Owner.SetActive(true);
        Assert.Equal(["hidden created", "hidden enabled"], told);
    }

    // A page hides itself while it is created, and may show itself again in the same breath.
    sealed class Page : Teller
    {
        public bool ShownAtOnce;
        protected internal override void WhenCreated()
        {
            base.WhenCreated();
            Owner.SetActive(false);
            // WhenEnabled runs inside this call, which is why "enabled" is expected before
            // "ready".
            if (ShownAtOnce) Owner.SetActive(true);
            told.Add($"{Name} ready");
        }
    }

    [Fact]
    public void CanBeginHidden()
    {
        Scenes.Add(new SceneObject("Page")
        {
            new Page { Name = "page" }, new Teller { Name = "beside" },
            new SceneObject("Below") { new Teller { Name = "below" } },
        });
        // The page hides its object before anyone is enabled. Its neighbour on the same object is
        // still created, but the object below is now inactive and is not.
        Assert.Equal(["page created", "page ready", "beside created"], told);
        told.Clear();
        Scenes.Add(new SceneObject("Page") { new Page { Name = "page", ShownAtOnce = true } });
        Assert.Equal(["page created", "page enabled", "page ready"], told);
    }

    sealed class Parent : Component
    {
        public Teller? Child;
        protected internal override void WhenCreated()
        {
            // The new Teller is created and enabled before Add returns, although this component is
            // still in its own WhenCreated, so Child can be used at once.
            Child = Owner.Add<Teller>();
            told.Add("added");
        }
    }

    [Fact]
    public void OfAnAddedComponentBeginsBeforeTheAddReturns()
    {
        var parent = Scenes.Add(new SceneObject("Parent")).Add<Parent>();
        Assert.Equal([" created", " enabled", "added"], told);
        Assert.True(parent.Child!.IsOn);
    }

    [Fact]
    public void EndsAtTheEndOfTheFrameAndReadsAsAbsent()
    {
        var thing = Scenes.Add(new SceneObject("Thing") { new Teller { Name = "a" }, new SceneObject("Below") { new Teller { Name = "b" } } });
        Frames(1);
        told.Clear();
        // Destroy only marks the tree: it stays alive through one more frame, and at the end of
        // that everyone is disabled before anyone is destroyed.
        thing.Destroy();
        Assert.True(thing.IsAlive());
        Frames(1);
        Assert.Equal(["a frame", "b frame", "a disabled", "b disabled", "a destroyed", "b destroyed"], told);
        Assert.False(thing.IsAlive());
        // A destroyed object may still be held and asked: lookups give null, SetActive does
        // nothing that throws, and a message reports false.
        Assert.Null(thing.Get<Teller>());
        Assert.Null(Scenes.Find("Below"));
        thing.SetActive(false);
        Assert.False(thing.SendNamed("OnHit"));

        var later = Scenes.Add(new SceneObject("Later"));
        // Half a second is 30 frames of 1/60 s. After 29 it must still live and after 32 be gone,
        // which leaves room for rounding at the limit.
        later.Destroy(after: 0.5f);
        Frames(29);
        Assert.True(later.IsAlive());
        Frames(3);
        Assert.False(later.IsAlive());
    }

    sealed class Reviver : Component
    {
        public SceneObject? Other;
        /// <summary>
        /// Switches on an object of the same tree while that tree is being destroyed.
        /// </summary>
        protected internal override void WhenDisabled() => Other!.SetActive(true);
    }

    sealed class Stubborn : Teller
    {
        protected internal override void WhenDisabled()
        {
            base.WhenDisabled();
            // Turning the owner off and on would normally disable and enable this component again;
            // while it is ending, neither may happen.
            Owner.SetActive(false);
            Owner.SetActive(true);
        }
    }

    [Fact]
    public void OfAComponentEndsOnce()
    {
        var stubborn = new Stubborn { Name = "stubborn" };
        Scenes.Add(new SceneObject("Thing") { stubborn });
        stubborn.Destroy();
        // The second frame would show any call that came after the end.
        Frames(2);
        Assert.Equal(["stubborn created", "stubborn enabled", "stubborn started", "stubborn frame", "stubborn disabled", "stubborn destroyed"], told);
    }

    [Fact]
    public void DoesNotBeginAgainWhileItEnds()
    {
        var other = new SceneObject("Other", active: false) { new Teller { Name = "other" } };
        // Other was inactive, so it has never been created. Reviver activates it in the middle of
        // the destruction, and told must stay empty because it may not begin any more.
        Scenes.Add(new SceneObject("Tree") { new Reviver { Other = other }, other }).DestroyNow();
        Assert.Empty(told);
    }

    [Fact]
    public void GoesOnAcrossScenesForThoseWhoAreKept()
    {
        Scenes.Register("Next", () => [new SceneObject("New") { new Teller { Name = "new" } }]);
        Scenes.Add(new SceneObject("Kept") { new Teller { Name = "kept" } }).KeepAcrossScenes();
        Scenes.Add(new SceneObject("Old") { new Teller { Name = "old" } });
        told.Clear();
        Scenes.Load("Next");
        // No scene has this name, so the request is logged as the one error and the waiting load
        // of Next stands.
        Scenes.Load("Nowhere");
        Assert.True(Scenes.IsLoading);
        Frames(1);
        // The old scene gets its whole last frame before the change. Then it ends, those who are
        // kept hear of the new scene, and the new objects are created before they see it.
        Assert.Equal(["kept started", "old started", "kept frame", "old frame", "old disabled", "old destroyed",
            "kept sees Next", "new created", "new enabled", "new sees Next"], told);
        Assert.Single(Errors);
        told.Clear();
        // Ending the game pauses everyone first and then tells everyone to quit. What follows is
        // left out of the comparison.
        Game.End();
        Assert.Equal(["kept paused True", "new paused True", "kept quits", "new quits"], told[..4]);
    }

    // What hangs on a figure leaves it, or is destroyed too, while the figure ends.
    sealed class Rescuer : Component
    {
        public SceneObject? Saved, Lost;
        /// <summary>
        /// Changes the tree from inside its own destruction: Saved leaves it as a root and Lost is
        /// destroyed by a nested call.
        /// </summary>
        protected internal override void WhenDisabled()
        {
            Saved!.SetParent(null);
            Lost!.DestroyNow();
        }
    }

    [Fact]
    public void EndsForAllWhoAreStillThere()
    {
        var (saved, lost, left) = (Below("saved"), Below("lost"), Below("left"));
        // Two siblings stand before the Rescuer and one after it, so the walk must bear changes to
        // children on its way and still reach the last one.
        Scenes.Add(new SceneObject("Tree") { saved, lost, new SceneObject("Rescuer") { new Rescuer { Saved = saved, Lost = lost } }, left }).DestroyNow();
        Expect.All((true, false, false), (saved.IsAlive(), lost.IsAlive(), left.IsAlive()));
        told.Clear();
        Frames(1);
        // No frame has run before, so saved starts only now, which shows that it stayed in play
        // and switched on.
        Assert.Equal(["saved started", "saved frame"], told);

        static SceneObject Below(string name) => new(name) { new Teller { Name = name } };
    }

    [Fact]
    public void EndsForThoseWhoWereInPlayBeforeTheirParent()
    {
        var living = Scenes.Add(new SceneObject("Living") { new Teller { Name = "living" } });
        // These come into play after living and before its later parent, so that the two do not
        // stand side by side in the order of play.
        for (var i = 0; i < 3; i++) Scenes.Add(new SceneObject("Younger") { new Worker() });
        Frames(1);
        var parent = new SceneObject("Parent") { new Teller { Name = "parent" } };
        // The new parent is not in play yet; adding it below brings it in later than its own
        // child.
        living.SetParent(parent);
        Scenes.Add(parent);
        Frames(1);
        living.DestroyNow();
        // Drops the lines of living's end, so a frame for it afterwards would stand out beside the
        // parent's.
        told.Clear();
        Frames(1);
        Assert.Equal(["parent frame"], told);
    }

    sealed class Heap : Component
    {
        /// <summary>
        /// Adds an object while the scene is being cleared; it must go with the old scene and not
        /// turn up in the next.
        /// </summary>
        protected internal override void WhenDestroyed() => Scenes.Add(new SceneObject("Rubble"));
    }

    [Fact]
    public void LeavesNothingOfASceneInTheNext()
    {
        Scenes.Add(new SceneObject("House") { new Heap() });
        Scenes.Load("Empty");
        Frames(1);
        Assert.Null(Scenes.Find("Rubble"));
    }

    sealed class Thrower : Component
    {
        protected internal override void WhenCreated() => throw new InvalidOperationException("on purpose");
        protected internal override void EachFrame() => throw new InvalidOperationException("on purpose");
    }

    [Fact]
    public void GoesOnWhenSomebodyFails()
    {
        Scenes.Add(new SceneObject("Bad") { new Thrower(), new Teller { Name = "good" } });
        Frames(1);
        Assert.Contains("good frame", told);
        // One error comes from WhenCreated and one from EachFrame: a component that failed at its
        // creation still gets its frames.
        Assert.Equal(2, Errors.Count);
        Assert.All(Errors, e => Assert.StartsWith("Bad.Thrower", e));
    }

    sealed class Worker : Component
    {
        public float Sum;
        protected internal override void EachFrame() => Sum += Time.Delta;
        /// <summary>
        /// Moves the owner in every frame, so the memory test covers changed places as well as idle
        /// ones.
        /// </summary>
        protected internal override void EachFrameLate() => Owner.LocalPosition += System.Numerics.Vector3.UnitX * Time.Delta;
        protected internal override void EachStep() => Sum++;
    }

    [Fact]
    public void CostsNoMemoryInASteadyFrame()
    {
        for (var i = 0; i < 100; i++) Scenes.Add(new SceneObject("Worker") { new Worker(), new Worker(), new Worker() });
        Assert.Equal(0, Garbage(() => Frames(1)));
        var pooled = Scenes.Add(new SceneObject("Pooled") { new Worker(), new SceneObject("Below") { new Worker() } });
        // Going inactive and active again takes components out of play and back in, and that must
        // allocate nothing either once it is warm.
        Assert.Equal(0, Garbage(() =>
        {
            pooled.SetActive(false);
            Frames(1);
            pooled.SetActive(true);
        }));
    }

    [Fact]
    public void ComesAndGoesInAnyNumberWithoutLosingAnyone()
    {
        var random = new Random(4);
        Frames(1);
        var all = Enumerable.Range(0, 200).Select(_ => Scenes.Add(new SceneObject("Worker") { new Worker() })).ToArray();
        for (var round = 0; round < 50; round++)
        {
            // About a third of the objects switch in each round. The fixed seed makes a failure
            // repeatable.
            foreach (var one in all)
                if (random.Next(3) == 0) one.SetActive(!one.IsActiveSelf);
            foreach (var one in all) one.GetBelow<Worker>(inactiveToo: true)!.Sum = 0;
            // Even a frame of one millisecond raises Sum above its reset 0, so Sum tells exactly
            // who had a frame: the active ones and nobody else.
            Frames(1, 0.001);
            Assert.All(all, one => Assert.Equal(one.IsActive, one.GetBelow<Worker>(inactiveToo: true)!.Sum > 0));
        }
    }
}
