/*
 * Checks how a ClipPlayer moves a chest, its children and their components along object clips, and
 * when it calls their cues. The constructor builds the chest with three clips: one that ends, one
 * that loops and one that holds its last pose. Tests start a clip, let frames pass or set its time
 * by hand, and then read the chest, the Label and what the Listener heard. The clips are static
 * and shared by the tests, while the player and the objects are new for each.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class ClipPlayerTests : GameTest
{
    sealed class Label : Component, IColoured
    {
        public Colour Colour { get; set; } = 0xFF8000;
        public int Size = 12;
        public float Spacing { get; set; }
    }

    /// <summary>
    /// Its methods are called by the names in the clips' cues, so renaming one here means renaming
    /// it there.
    /// </summary>
    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        public Action? AtEnd;
        void OnStep(string name) => Heard.Add(name);
        void OnEnd()
        {
            // Noted before AtEnd runs, since that may start the clip again or switch the chest
            // off.
            Heard.Add("end");
            AtEnd?.Invoke();
        }
    }

    /// <summary>
    /// The ease written with a key rules the way to that key: Spacing with Ease.Hold stays 0 until
    /// 0.5 s and then jumps to 8. The cues stand out of order on purpose of the tests' lists, which
    /// expect "half" before "end".
    /// </summary>
    static readonly ObjectClip open = new("Open@", length: 1)
    {
        Position = { { 0, new(0, 0, 0) }, { 1, new(0, 10, 0), Ease.Linear } },
        Scale = { { 0, 1 }, { 1, new Vector3(1, 3, 1), Ease.Linear } },
        ["Lid"] = { Angles = { { 0, new(0, 0, 0) }, { 1, new(0, 0, 360), Ease.Linear } }, Active = { { 0, true }, { 0.5f, false } } },
        ["Menu/Title"] =
        {
            Alpha = { { 0, 0 }, { 1, 1, Ease.Linear } },
            Fields =
            {
                new FieldTrack<Label, int>(label => label.Size) { { 0, 10 }, { 1, 20, Ease.Linear } },
                new FieldTrack<Label, float>(label => label.Spacing) { { 0, 0 }, { 0.5f, 8, Ease.Hold } },
            },
        },
        Cues = { new(1, "OnEnd"), new(0.5f, "OnStep", "half") },
    };
    static readonly ObjectClip turn = new("Turn@", 1, Wrap.Loop) { Angles = { { 0, new(0, 0, 0) }, { 1, new(0, 360, 0) } }, Cues = { new(0, "OnStep", "turn") } };
    static readonly ObjectClip hold = new("Hold@", 1, Wrap.Hold) { Position = { { 0, new(0, 0, 0) }, { 1, new(4, 0, 0) } } };

    readonly Label label = new();
    readonly Listener listener = new();
    /// <summary>
    /// Play without a name takes the first clip given here, "Open@".
    /// </summary>
    readonly ClipPlayer player = new(open, turn, hold);
    readonly SceneObject chest;

    public ClipPlayerTests()
    {
        // Lid must stay the first child, as tests reach it through Children[0]; "Menu/Title" is
        // found by its path.
        chest = new("Chest") { player, listener, new SceneObject("Lid"), new SceneObject("Menu") { new SceneObject("Title") { label } } };
        Scenes.Add(chest);
        // A frame without time brings the chest to life and leaves every clip time at 0.
        Frames(1, seconds: 0);
    }

    static void Near(Vector3 expected, Vector3 actual) => Assert.True((expected - actual).Length() < 0.01f, $"{actual} instead of {expected}");

    [Fact]
    public void MovesEverythingThatTheClipNames()
    {
        player.Play();
        Frames(15);
        Near(new(0, 2.5f, 0), chest.LocalPosition);
        Near(new(1, 1.5f, 1), chest.LocalScale);
        Near(new(0, 0, 90), chest.Children[0].LocalAngles);
        // Only the alpha is moved by the clip; red, green and blue keep the label's own 0xFF8000.
        Assert.Equal(new Colour(1, 128 / 255f, 0, 0.25f), label.Colour with { A = MathF.Round(label.Colour.A, 3) });
        // A quarter of the way from 10 to 20 is 12.5, which the whole-numbered field takes as 12.
        Assert.Equal((12, 0), (label.Size, label.Spacing));
        Assert.True(chest.Children[0].IsActiveSelf);
        // Makes 31 frames, just past 0.5 s, where the lid goes off and the spacing jumps.
        Frames(16);
        Assert.False(chest.Children[0].IsActiveSelf);
        Assert.Equal(8, label.Spacing);
    }

    [Fact]
    public void IsOverAtTheEndAndBeginsAnewWhenPlayedAgain()
    {
        player.Play();
        Frames(70);
        Assert.False(player.IsPlaying);
        Assert.True(player.Current!.Progress >= 1);
        Near(new(0, 10, 0), chest.LocalPosition);
        Assert.Equal(["half", "end"], listener.Heard);
        // A clip that has run out begins at 0 again, so half a second later the chest is at 5 and
        // not at 10.
        player.Play();
        Frames(30);
        Near(new(0, 5, 0), chest.LocalPosition);
    }

    [Fact]
    public void LoopsAndHolds()
    {
        player.Play("Turn@");
        Frames(135);
        // 135 frames are 2.25 rounds. The cue at 0 is heard as each round begins, at 0, 1 and 2 s,
        // hence three times.
        Near(new(0, 90, 0), chest.LocalAngles);
        Assert.Equal(["turn", "turn", "turn"], listener.Heard);
        player.Play("Hold@");
        Frames(120);
        Assert.True(player["Hold@"].IsPlaying);
        // A held clip goes on counting time past its end, and only its pose stops there.
        Assert.Equal(2, player["Hold@"].Progress, 0.01f);
        Near(new(4, 0, 0), chest.LocalPosition);
    }

    [Fact]
    public void FreezesAtSpeedZeroAndGoesOn()
    {
        // The speed belongs to the clip's state in the player and outlasts Play, which does not
        // set it back to 1.
        player["Open@"].Speed = 0;
        player.Play("Open@");
        Frames(30);
        Assert.True(player.IsPlaying);
        Near(default, chest.LocalPosition);
        player["Open@"].Speed = 2;
        Frames(15);
        Near(new(0, 5, 0), chest.LocalPosition);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void FollowsATimeSetByHandEvenWhileTheGameIsPaused(float timeScale)
    {
        Time.Scale = timeScale;
        player.Play();
        // Sets 0.1, 0.5, 0.9 and 1.3 s. The frame after each shows that very time: a further 1/60
        // s would put the chest at 1.17 instead of 1, beyond what Near allows. Cues that a jump
        // reaches or passes are still called, once each.
        for (var tenth = 1; tenth <= 13; tenth += 4)
        {
            Assert.True(player.IsPlaying);
            player["Open@"].Time = tenth * 0.1f;
            Frames(1);
            Near(new(0, Math.Min(tenth, 10), 0), chest.LocalPosition);
        }
        Assert.False(player.IsPlaying);
        Assert.Equal(["half", "end"], listener.Heard);
    }

    [Fact]
    public void ShowsAnyMomentWithoutPlaying()
    {
        player["Open@"].Progress = 1;
        player.Sample();
        Near(new(0, 10, 0), chest.LocalPosition);
        // Played from there it is over at once, as a finished tick is that shall not run again.
        player.Play();
        Frames(1);
        Assert.False(player.IsPlaying);
        Near(new(0, 10, 0), chest.LocalPosition);
    }

    [Fact]
    public void BeginsWhenItsObjectIsSwitchedOn()
    {
        chest.SetActive(false);
        player.Play("Hold@");
        Frames(10);
        chest.SetActive(true);
        // The 10 frames spent switched off do not count; the clip starts on activation.
        Assert.Equal(0, player["Hold@"].Time);
        Frames(20);
        Assert.True(player["Hold@"].Time > 0.3f);

        // What played is forgotten; what starts by itself starts at each activation.
        chest.SetActive(false);
        chest.SetActive(true);
        Assert.False(player.IsPlaying);
        player.StartsByItself = true;
        for (var i = 0; i < 2; i++)
        {
            chest.SetActive(false);
            chest.SetActive(true);
            // The first pose must be there on activation, before any frame, though the chest was
            // left elsewhere by the clip before.
            Near(default, chest.LocalPosition);
            Assert.True(player["Open@"].IsPlaying);
            Frames(30);
            Assert.Equal(0.5f, player["Open@"].Time, 0.02f);
        }
    }

    [Fact]
    public void TheLastCueMayPlayTheClipAgainOrSwitchTheObjectOff()
    {
        player.Play();
        listener.AtEnd = player.Play;
        // The clip ends after about 60 frames and is started again from within its own last cue,
        // so about 30 frames remain, or 0.5 s.
        Frames(90);
        Assert.Equal(0.5f, player["Open@"].Time, 0.02f);
        listener.AtEnd = () => chest.SetActive(false);
        Frames(90);
        Assert.False(chest.IsActive);
        Assert.Equal(["half", "end", "half", "end"], listener.Heard);
    }

    [Fact]
    public void CostsNoMemory()
    {
        player.Play("Open@");
        Assert.Equal(0, Garbage(() =>
        {
            // From 0.2 s two steps reach 0.4 s at most. That is short of the cue at 0.5 s, so the
            // listener's list does not grow while memory is counted.
            player["Open@"].Time = 0.2f;
            Animation.Advance(0.1f);
            Animation.Advance(0.1f);
        }));
    }
}
