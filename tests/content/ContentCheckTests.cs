/*
 * Builds animation content with deliberate slips in its names and checks the warnings they raise.
 * Most tests hang the content on the Fighter, let some frames pass and compare the Warnings list,
 * which must match in number and order. A clash of two moves is different: it throws while the
 * states are put together.
 */
using Content;
using Engine;

namespace Tests;

/// <summary>What the compiler can't see is said when an object starts, once for all that share the content.</summary>
public class ContentCheckTests : FigureTest
{
    /// <summary>
    /// The names must come in the order of the warnings. The copy shares the content of the first
    /// figure, so its start must add nothing to the count.
    /// </summary>
    void Finds(params string[] names)
    {
        Frames(2);
        Scenes.Add(Fighter.Copy());
        Frames(2);
        Assert.Equal(names.Length, Warnings.Count);
        foreach (var (name, warning) in names.Zip(Warnings)) Assert.Contains(name, warning);
    }

    /// <summary>
    /// Makes "OnStep" a cue that somebody hears, so that of the two cues in the clip just the
    /// misspelt one is warned of.
    /// </summary>
    sealed class Listener : Component
    {
        void OnStep() { }
    }

    [Fact]
    public void MistakesInStatesAreFound()
    {
        var clip = new Clip("Walk", 1) { new Key(0) { ["low"] = default, ["tail"] = default }, new Cue(0, "OnStep"), new Cue(1, "OnStpe") };
        Clip notThereYet = null!;
        Fighter.Add(new Listener());
        Show(new Animator
        {
            States = { ["walk"] = new(clip) { Then = "idel", On = { ["Running"] = "none" } }, ["none"] = notThereYet },
        });
        Finds("idel", "tail", "OnStpe", "none");
        // A state whose clip is null must still run: its progress has to pass 1 within these
        // frames.
        Animator.Play("none");
        Frames(70);
        Assert.True(Animator.Current.Progress > 1);
    }

    [Fact]
    public void MistakesInClipsAreFound()
    {
        var clip = new ObjectClip("Open@", 1)
        {
            Alpha = { { 0, 1 } },
            ["Lid"] = { Scale = { { 0, 1 } } },
            Fields = { new FieldTrack<Sun, float>(sun => sun.Strength) { { 0, 1 } } },
            Cues = { new(0, "OnOpnened") },
        };
        Fighter.Add(new ClipPlayer(clip) { StartsByItself = true });
        Scenes.Add(Fighter);
        Finds("colour", "Sun", "Lid", "OnOpnened");
        // Such mistakes are warnings and must not be logged as errors.
        Assert.Empty(Errors);
    }

    [Fact]
    public void TwoMovesOfOneNameAreNamed()
    {
        var clash = Assert.Throws<ArgumentException>(static () =>
            new AnimatorStates().With([new Act(Crafts.Picks.Motion, "Bite"), new Act(Crafts.Hammers.Motion, "Bite")]));
        Assert.Contains("\"Bite\"", clash.Message);
    }

    [Fact]
    public void UnknownNamesChangeNothingAndAreSaidOnce()
    {
        var player = new ClipPlayer();
        Fighter.Add(player);
        Show(new Animator { States = { ["lean"] = Lean } });
        // Three tries with each wrong name, yet one warning for each is expected below.
        for (var i = 0; i < 3; i++)
        {
            Animator.CrossFade("leen", 0.1f);
            player.Play("Opne@");
            Frames(1);
        }
        Assert.True(Animator.Current.Is("lean") && !Animator.IsFading);
        Assert.Collection(Warnings, w => Assert.Contains("leen", w), w => Assert.Contains("Opne@", w));
    }
}
