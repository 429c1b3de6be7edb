/*
 * Gives a figure small tables of states, lets frames pass, and checks three things: which state
 * the animator is in, where the top of the figure stands, and which cues were heard. Show with
 * states alone also puts the listener on the fighter; tests that need more than states build the
 * Animator themselves. The clips are shared by all tests, but each test has a listener of its own.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>What happens in an animator by itself: cues, followers, blends, what is laid over.</summary>
public class AnimatorRulesTests : FigureTest
{
    /// <summary>
    /// Cues find these methods by name, so a method and its cue must be renamed together. Reaction
    /// runs while the cue is being sent, which lets a test change the state in the midst of it.
    /// </summary>
    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        public Action? Reaction;
        void OnStep() => Hear("step");
        void OnHit(int power) => Hear($"hit {power}");
        void OnEnd() => Hear("end");
        void Hear(string what)
        {
            Heard.Add(what);
            Reaction?.Invoke();
        }
    }

    static readonly Clip walk = new("Walk", 1, loops: true)
    {
        new Key(0) { ["top"] = new(10, 0, 0) },
        new Cue(0.75f, "OnStep"), new Cue(0, "OnHit", 3),
    };
    /// <summary>
    /// The power 7.9 reaches a method that takes an int, and is heard as 7. The last cue lies on
    /// the very end of a clip that doesn't loop.
    /// </summary>
    static readonly Clip blow = new("Blow", 1) { new Key(0), new Cue(0.5f, "OnHit", 7.9f), new Cue(1, "OnEnd") };

    readonly Listener listener = new();

    void Show(AnimatorStates states)
    {
        Fighter.Add(listener);
        Show(new Animator { States = states });
    }

    [Theory]
    [InlineData(60)]
    [InlineData(12.5)]
    public void CuesReachTheFighterOnceALap(double framesPerSecond)
    {
        Show(new() { ["walk"] = walk });
        // In 2.4 seconds the walk passes 0, 0.75, 1, 1.75 and 2, which makes five cues. At 12.5
        // frames a second the steps are 0.08 s long and miss 0.75 (0.72, 0.80), so cues between
        // two frames must be found as well.
        Frames((int)(2.4 * framesPerSecond), 1 / framesPerSecond);
        Assert.Equal(["hit 3", "step", "hit 3", "step", "hit 3"], listener.Heard);
    }

    [Fact]
    public void CuesBeforeTheStartAreNotSentAndTheLastOneIs()
    {
        Show(new() { ["still"] = Still, ["blow"] = blow });
        // Starts behind the cue at 0.5, which must stay silent. The frames go on long after the
        // clip has ended, and still its last cue comes once.
        Animator.Play("blow", at: 0.6f);
        Frames(300);
        Assert.Equal(["end"], listener.Heard);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void WhoHearsACueMayPlaySomethingElse(float fade)
    {
        Show(new() { ["still"] = Still, ["blow"] = blow });
        listener.Reaction = () => Animator.Play("still");
        Animator.CrossFadeFor("blow", fade);
        // So fast that one frame can pass both cues of the blow. The reaction to the first leaves
        // the state, and the second must then not be sent, with or without a fade.
        Animator.Speed = 100;
        Frames(5);
        Assert.Equal(["hit 7"], listener.Heard);
        Assert.True(Animator.Current.Is("still") && !Animator.IsFading);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// "still" has a detour for those who come from "walk": they go through "settle", which then
    /// leads on to "still" by itself. From "blow" there is none, so it is entered directly.
    /// </summary>
    [Theory]
    [InlineData("walk", "settle")]
    [InlineData("blow", "still")]
    public void WhoComesFromOneStateDoesSomethingElseFirst(string from, string expected)
    {
        Show(new()
        {
            ["still"] = new(Still) { After = { ["walk"] = "settle" } }, ["settle"] = new(Lean) { Then = "still" }, ["walk"] = walk, ["blow"] = blow,
        });
        Animator.Play(from);
        Animator.CrossFadeFor("still", 0.1f);
        Assert.True(Animator.Next.Is(expected));
        Frames(120);
        Assert.True(Animator.Current.Is("still") && !Animator.IsFading);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Without a name, or with one that no state has, the figure begins in the first state of its
    /// table.
    /// </summary>
    [Theory]
    [InlineData(null, "still")]
    [InlineData("blow", "blow")]
    [InlineData("blwo", "still")]
    public void AFigureBeginsWhereItsSceneSays(string? begins, string state)
    {
        Show(new Animator { States = { ["still"] = Still, ["blow"] = blow }, Begins = begins });
        Assert.Equal(state, Animator.Current.Name);
    }

    [Fact]
    public void StatesFollowEachOther()
    {
        Show(new()
        {
            ["idle"] = new(Still) { On = { ["Running"] = "run" } },
            ["run"] = new(walk) { On = { ["CanStop"] = "idle" } },
            ["wave"] = new(Lean) { Then = "idle" },
        });
        Animator.Set("Running", true);
        Frames(15);
        Assert.True(Animator.Current.Is("run") && !Animator.IsFading);
        // "run" has no way out but "CanStop", so the end of "Running" alone changes nothing.
        Animator.Set("Running", false);
        Frames(15);
        Assert.True(Animator.Current.Is("run"));
        Animator.Set("CanStop", true);
        // One frame is enough to begin the change but not to finish the fade, so Current is still
        // the old state and Next the new one.
        Frames(1);
        Assert.True(Animator.Current.Is("run") && Animator.Next.Is("idle"));
        Frames(15);
        Animator.Play("wave");
        Frames(59);
        Assert.False(Animator.IsFading);
        Frames(15);
        Assert.True(Animator.Current.Is("idle"));
    }

    /// <summary>
    /// Three poses share the range from 0 to 1, so they lie at 0, 0.5 and 1. At 0.25 the figure is
    /// halfway between 0 and 90 degrees, which is 45. A number beyond the range, such as 7, stays
    /// at the last pose.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.25f, 45)]
    [InlineData(0.75f, 135)]
    [InlineData(7, 180)]
    public void ANumberBlendsPoses(float resist, float pitch)
    {
        Show(new() { ["duel"] = new("Resist", Tilted(0), Tilted(90), Tilted(180)) });
        Animator.Set("Resist", resist);
        // The lowest joint is at height 1 and the top 3 above it, so at 180 degrees the top hangs
        // at -2.
        Near(new Vector3(0, 1, 0) + Vector3.Transform(new(0, 3, 0), Angles.Rotation(pitch, 0)), Top);

        static Clip Tilted(float pitch) => new($"Tilted {pitch}", 1) { new Key(0) { ["low"] = new(pitch, 0, 0) } };
    }

    [Fact]
    public void AnOverlayMovesOnlyItsBones()
    {
        Fighter.Add(listener);
        Show(new Animator { States = { ["still"] = Still, ["both"] = both }, OverlayBones = ["midR"] });
        Animator.Overlay.Play("both", at: 1);
        Animator.Overlay.Weight = 0;
        Near(new(0, 4, 0), Top);
        Animator.Overlay.Weight = 0.5f;
        // Half the weight turns 90 degrees into 45. The top is 2 above the joint, which is itself
        // at height 2, so it moves aside by the root of 2 and stands as much above the joint.
        Near(new(-MathF.Sqrt(2), 2 + MathF.Sqrt(2), 0), Top);
        Animator.Overlay.Weight = 1;
        Near(new(-2, 2, 0), Top);
        Assert.True(Animator.Current.Is("still") && Animator.Overlay.Current.Is("both"));
    }

    /// <summary>
    /// Also tilts "low", which is not among the overlay's bones. If that came through, the top
    /// would leave the places that the test expects.
    /// </summary>
    static readonly Clip both = new("Both", 1) { new Key(0) { ["low"] = new(50, 0, 0), ["midR"] = new(0, 0, 90) } };
}
