/*
 * Checks how colliders that meet, part or touch are reported to the components on their objects.
 * The constructor sets up a trigger box around x = 10 and a hero with a Mover at the origin, both
 * with an Ear that writes down what it is told. Tests move, resize or switch off one of them, run
 * frames, and compare the notes. HeardBy runs one frame first and empties the list afterwards, so
 * its result holds what came since the list was last cleared.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Tests;

public class MeetingTests : GameTest
{
    sealed class Ear : Component
    {
        /// <summary>
        /// Notes in the order they came: + for entered, - for left and ! for touched, followed by
        /// the name of the other object.
        /// </summary>
        public readonly List<string> Heard = [];
        protected internal override void WhenEntered(Collider other) => Heard.Add("+" + other.Owner.Name);
        protected internal override void WhenLeft(Collider other) => Heard.Add("-" + other.Owner.Name);
        protected internal override void WhenTouched(in Contact contact) => Heard.Add("!" + contact.Other.Owner.Name);
    }

    /// <summary>
    /// The zone's ear is disabled, yet the tests expect it to hear: meetings are also told to
    /// components that are switched off.
    /// </summary>
    readonly Ear zone = new() { Enabled = false }, hero = new();
    readonly Mover mover = new();

    public MeetingTests()
    {
        Time.Step = 1 / 60f - 1e-6f; // a step in every frame
        Scenes.Add(new SceneObject("Zone", at: new(10, 0, 0)) { new BoxCollider { IsTrigger = true, Size = new(4, 4, 4) }, zone });
        Scenes.Add(new SceneObject("Player") { mover, hero });
        Frames(2);
    }

    List<string> HeardBy(Ear ear)
    {
        Frames(1);
        var heard = ear.Heard.ToList();
        ear.Heard.Clear();
        return heard;
    }

    [Fact]
    public void HoldNobodyWhoseSceneEndsWhileTheClockStandsStill()
    {
        Scenes.Register("Next", static () => []);
        // With the clock stopped before the box appears, no step comes along in which the physics
        // could notice that the box is gone.
        Time.Scale = 0;
        var gone = Meet();
        Scenes.Load("Next");
        Frames(2);
        GC.Collect();
        Assert.False(gone.IsAlive);

        // Not inlined, so that the local box lives in a stack frame of its own. Otherwise the
        // test's frame might still hold it when the garbage is collected, and the weak reference
        // would stay alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Meet()
        {
            var box = Solids.Box(default, Vector3.One);
            Frames(1);
            box.Owner.Position = Vector3.UnitX;
            return new(box);
        }
    }

    [Fact]
    public void AreFoundInStepsFromWhereEverybodyIsByThen()
    {
        mover.Owner.Position = new(10, 0, 0);
        // Moving alone tells nobody anything; the news comes with the step that HeardBy runs next.
        Assert.Empty(zone.Heard);
        Assert.Equal(["+Player"], HeardBy(zone));
        Assert.Equal(["+Zone"], hero.Heard);
        Assert.Empty(HeardBy(zone));
        mover.Owner.Position = default; // away and back between two steps: was never gone
        // The query comes while the hero is away. It must not make the physics take note of a
        // parting that is undone before the next step.
        Physics.Ray(default, Vector3.UnitY, 1, 1);
        mover.Owner.Position = new(10.5f, 0, 0);
        Assert.Empty(HeardBy(zone));
        mover.Owner.Position = default;
        // At scale 0 the hero is already outside, but the parting waits until time runs again.
        Time.Scale = 0;
        Assert.Empty(HeardBy(zone));
        Time.Scale = 1;
        Assert.Equal(["-Player"], HeardBy(zone));
    }

    [Fact]
    public void LastAllTheWayThroughALargeBall()
    {
        Scenes.Add(new SceneObject("Ball", at: new(0, 0, 30)) { new SphereCollider { IsTrigger = true, Radius = 5 } });
        // The ball reaches from z = 25 to 35 and the hero goes one metre a frame, so for several
        // frames he is deep inside, far from its surface. That must not count as having left.
        for (var z = 20; z <= 40; z++)
        {
            mover.Owner.Position = new(0, 0, z);
            Frames(1);
        }
        Assert.Equal(["+Ball", "-Ball"], hero.Heard);
    }

    [Fact]
    public void BeginAgainAfterSomebodyWasSwitchedOffWhichItselfSaysNothing()
    {
        mover.Owner.Position = new(10, 0, 0);
        Assert.Equal(["+Player"], HeardBy(zone));
        // Switches the hero's mover, the zone's object and the hero's object in turn. Switching
        // off ends the meeting without a "-", and switching on begins it anew with a "+".
        foreach (var off in new Action<bool>[] { on => mover.Enabled = on, on => zone.Owner.SetActive(on), on => mover.Owner.SetActive(on) })
        {
            off(false);
            Assert.Empty(HeardBy(zone));
            off(true);
            Assert.Equal(["+Player"], HeardBy(zone));
            // No step sees the collider switched off here, so the meeting has to be forgotten by
            // the switching itself.
            off(false);
            off(true); // also within one frame
            Assert.Equal(["+Player"], HeardBy(zone));
        }
        // A battle that is armed again while the hero is taken away must not begin.
        zone.Owner.SetActive(false);
        zone.Owner.SetActive(true);
        mover.Owner.Position = default;
        Assert.Empty(HeardBy(zone));
        mover.Owner.Position = new(10, 0, 0);
        Assert.Equal(["+Player"], HeardBy(zone));
        mover.Owner.DestroyNow();
        Assert.Empty(HeardBy(zone));
    }

    [Fact]
    public void HappenToWhoeverMoves()
    {
        // The volume comes to the hero, grows over him, and a part of him counts as he does.
        zone.Owner.Position = default;
        Assert.Equal(["+Player"], HeardBy(zone));
        zone.Owner.Position = new(10, 0, 0);
        Assert.Equal(["-Player"], HeardBy(zone));
        // Thirty wide around x = 10, the box reaches from -5 to 25 and so covers the hero at the
        // origin.
        zone.Get<BoxCollider>()!.Size = new(30, 4, 4);
        Assert.Equal(["+Player"], HeardBy(zone));
        mover.Owner.Add(new SceneObject("player_projectiles_collider") { new SphereCollider() });
        Assert.Equal(["+player_projectiles_collider"], HeardBy(zone));
        // What only stands there is nobody.
        Solids.Box(new(10, 0, 0), Vector3.One);
        Assert.Empty(HeardBy(zone));
        hero.Heard.Clear();
        Assert.Empty(HeardBy(hero)); // nor does he meet himself
    }

    sealed class Arrow : Component
    {
        public Vector3 Speed;
        protected internal override void EachStep() => Owner.Position += Speed * Time.Step;
    }

    [Theory]
    [InlineData(75, true)]
    [InlineData(75, false)]
    [InlineData(20, true)]
    public void AreNotMissedByArrows(float speed, bool isTrigger)
    {
        // At speed 75 the arrow goes 1.5 a step but is only 0.8 long, so it skips 0.7 each time,
        // and a target in that gap is found only by looking along the way. At speed 20 it goes 0.4
        // and overlaps a target in several steps, which must still give a single "+" and "-".
        Time.Step = 0.02f;
        var targets = new List<Ear>();
        for (var i = 0; i < 20; i++)
        {
            targets.Add(new());
            Scenes.Add(new SceneObject("Target", at: new(0, 5, 3 + i * 1.37f)) { new SphereCollider { Radius = 0.1f, IsTrigger = isTrigger }, targets[i] });
        }
        var ear = new Ear();
        var arrow = Scenes.Add(new SceneObject("Arrow", at: new(0.05f, 5, 0))
        {
            new RigidBody { IsKinematic = true }, new BoxCollider { Size = new(0.05f, 0.05f, 0.8f) }, new Arrow { Speed = new(0, 0, speed) }, ear,
        });
        Frames((int)(40 / speed * 60));
        // A solid target hears nothing of the arrow; the touch is told to the arrow's side alone.
        Assert.All(targets, t => Assert.Equal(isTrigger ? ["+Arrow", "-Arrow"] : [], t.Heard));
        Assert.Equal(20, ear.Heard.Count(h => h == (isTrigger ? "+Target" : "!Target")));

        // Taken back to the bow it has not flown through them again, nor while it is switched off.
        ear.Heard.Clear();
        arrow.Get<Arrow>()!.Speed = default;
        // A jump back of many metres is no flight: the targets between the two places must stay
        // silent.
        arrow.Position = new(0, 5, 2);
        Frames(3);
        arrow.SetActive(false);
        // At 3.7 the arrow covers z = 3.3 to 4.1, between the first target, which ends at 3.1, and
        // the second, which begins at 4.27. From there to 2.3 it crosses just the first.
        arrow.Position = new(0, 5, 3.7f);
        arrow.SetActive(true);
        Frames(3);
        Assert.Empty(ear.Heard);
        // One jerk through the first one, and then it rests.
        arrow.Position = new(0, 5, 2.3f);
        Frames(3);
        Assert.Equal(isTrigger ? ["+Target", "-Target"] : ["!Target"], ear.Heard);
    }

    sealed class Killer : Component
    {
        protected internal override void WhenEntered(Collider other)
        {
            // Whoever is entered first destroys the hero and then throws. The second trigger at
            // the same place must be passed over, or its Killer would add another error.
            other.Owner.DestroyNow();
            throw new InvalidOperationException("on purpose");
        }
    }

    [Fact]
    public void MayEndInTheMiddle()
    {
        foreach (var name in new[] { "One", "Two" })
            Scenes.Add(new SceneObject(name, at: new(20, 0, 0)) { new SphereCollider { IsTrigger = true }, new Killer() });
        mover.Owner.Position = new(20, 0, 0);
        Frames(3);
        Assert.Single(Errors); // the other one never met him
    }

    [Fact]
    public void CostNoMemory()
    {
        var way = 5f;
        Assert.Equal(0, Garbage(() =>
        {
            // The sign flips with each call, so the hero swings between two places however often
            // this is run.
            mover.Owner.Position += new Vector3(way = -way, 0, 0);
            Frames(1);
            zone.Heard.Clear();
            hero.Heard.Clear();
        }));
    }
}
