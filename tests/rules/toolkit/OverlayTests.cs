/*
 * Checks the fades, text flyers, flying buttons and blinking prompt that UIRoot launches. The
 * constructor builds one small interface around the shared root and veil, with clips of known
 * length, and runs a frame before a test begins. The tests then launch something, let frames pass
 * and read the outcome from the scene, mostly through Flying, Buttons or the veil. Frame counts
 * are matched to the clip lengths at about 60 frames a second, so a change to one needs a change
 * to the other.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What flies, blinks and fades over the screen.</summary>
public class OverlayTests : ToolkitTest
{
    readonly UIRoot root;
    /// <summary>
    /// Kept in a field because the fader switches and colours it, while the fade test reads its
    /// alpha.
    /// </summary>
    readonly SceneObject veil = new("Veil") { new SpriteView { Colour = Colour.Black } };

    public OverlayTests()
    {
        root = new() { FlyingButtonPrefab = FlyingButton(), BlinkFlyerPrefab = Prompt() };
        // The lengths differ on purpose: a place name (2 s) has to outlast a block message by far.
        // The names matter too, since Flying looks up active flyers by the name of their owner.
        foreach (var name in (string[])["SvolazRed", "SvolazCyan", "SvolazGreen", "LocationFlyer"]) root.flyers.Add(Flyer(name, name switch { "LocationFlyer" => 2, "SvolazCyan" => 1.5f, _ => 0.5f }));
        Scenes.Add(new SceneObject("Slow motion") { new InterpolatedTimeEffects() });
        Scenes.Add(new SceneObject("Eye", at: new(0, 0, -10)) { new Camera() });
        Root.Add(new SceneObject("UI") { root, new SceneObject("Fader") { new UIFader { fadeGo = veil }, veil } });
        Frames(1);
    }

    static UIFlyer Flyer(string name, float length)
    {
        var flyer = new UIFlyer();
        _ = new SceneObject(name)
        {
            flyer, new SceneObject("AnimatedObj") { new ClipPlayer(new ObjectClip("Fly", length)), new SceneObject("TfFlyerLabel") { new UITextField() } },
        };
        return flyer;
    }

    static SceneObject FlyingButton() => new("Flying button", layer: Layers.Interface)
    {
        new FlatCollider(), new UIButton(), new UIFlyingButton(),
        new ClipPlayer(new("UiObjectFastEnter", 0.2f), new("UiObjectFastExit", 0.3f) { Cues = { new(0.3f, "FlyingButtonAnimEvent") } }),
        new SceneObject("FlashLight") { new ClipPlayer(new ObjectClip("TapFlashLight", 0.2f)) },
    };

    static SceneObject Prompt()
    {
        var (light, text) = (new SceneObject("Light"), new UITextField());
        return new("Prompt") { new UIPumpFlyer { blinkObject = light, pumpText = text }, light, new SceneObject("Text") { text } };
    }

    /// <summary>
    /// Grouped by the order of root.flyers, not by the time of launch, so an expected string has to
    /// follow that order.
    /// </summary>
    string Flying => string.Join(", ", root.flyers.SelectMany(f => Manager.GetActiveFlyers(f.Owner.Name)!).Select(f => f.Owner.GetBelow<UITextField>()!.text));
    string Buttons => string.Join(", ", root.Owner.Children.Where(c => c.IsActive && c.Name.StartsWith("FlyingObject")));

    /// <summary>
    /// The master clock stands still here, so the veil can only change if the fade runs on time of
    /// its own. 15 frames are about 0.25 s, half of the 0.5 s fade, hence an alpha near 0.5.
    /// </summary>
    [Fact]
    public void AFadeGoesOnWhileTheGameIsPaused()
    {
        float Darkness() => veil.IsActive ? veil.Get<SpriteView>()!.Colour.A : 0;
        TimeManager.Instance.MasterSource!.Pause();
        root.FadeToBlack(0.5f);
        Frames(15);
        Assert.InRange(Darkness(), 0.4f, 0.6f);
        root.FadeToTransparent(0.5f);
        // Fading out starts from full black at once, even though the fade to black was only half
        // done.
        Assert.Equal(1, Darkness());
        Frames(15);
        Assert.InRange(Darkness(), 0.4f, 0.6f);
        Frames(20);
        Assert.False(veil.IsActive);
        // A duration of zero must give full black in the same call, with no frame in between, and
        // must hold afterwards.
        root.FadeToBlack(0);
        Assert.Equal(1, Darkness());
        Frames(1);
        Assert.Equal(1, Darkness());
    }

    /// <summary>
    /// "Ouch" is dropped about 0.5 s after "Well done" but accepted after about 1.2 s. Block
    /// messages keep no such distance: two in the same frame both fly.
    /// </summary>
    [Fact]
    public void FightFeedbackLeavesOutWhatComesTooSoon()
    {
        root.LaunchFightFeedbackFlyer("Well done", bad: false);
        Frames(30);
        root.LaunchFightFeedbackFlyer("Ouch", bad: true);
        root.LaunchBlockFlyer("Blocked", default);
        root.LaunchBlockFlyer("Again", default);
        Assert.Equal("Well done, Blocked, Again", Flying);
        Frames(40);
        root.LaunchFightFeedbackFlyer("Ouch", bad: true);
        Assert.Equal("Ouch", Flying);
    }

    [Fact]
    public void OnlyTheNameOfAPlaceSaysThatItIsOver()
    {
        root.LaunchLocationFlyer("Base camp", default);
        root.LaunchBlockFlyer("Blocked", default);
        // After 60 frames the block message has ended and the place name has not, so the end of
        // the former must leave FlyerActive set. The next 70 frames bring the total to 130, past
        // the 2 s of the place name.
        Frames(60);
        Assert.Equal((true, "Base camp"), (UIGenericHUD.FlyerActive, Flying));
        Frames(70);
        Assert.Equal((false, ""), (UIGenericHUD.FlyerActive, Flying));
        root.LaunchLocationFlyer("Old wood", default);
        // The flag is read through the type and outlives the scene, so loading another scene in
        // mid-flight has to clear it.
        Scenes.Load("Empty");
        Frames(1);
        Assert.False(UIGenericHUD.FlyerActive);
    }

    [Fact]
    public void ATappedFlyingButtonTellsWhoeverAskedAndGoes()
    {
        var ear = Listen("");
        root.SpawnFlyingButton(default, ear, "Pressed", lifeTime: 2);
        // 15 frames let the 0.2 s entry clip finish before the tap. The button is still there just
        // after it, because the exit clip takes 0.3 s; 25 more frames cover that.
        Frames(15);
        Tap(0);
        Assert.Equal(("pressed", "FlyingObject0"), (News(), Buttons));
        Frames(25);
        Assert.Equal("", Buttons);
        root.SpawnFlyingButton(default, ear, "Released", lifeTime: 2);
        Frames(15);
        Tap(0);
        Assert.Equal("released", News());
    }

    [Fact]
    public void SixFlyingButtonsAreAllThereAre()
    {
        for (var i = 0; i < 8; i++) root.SpawnFlyingButton(new(i * 10, 0, 0), Root, "Nothing", lifeTime: 1);
        // Eight are asked for and six appear; the two left over raise no error here.
        Assert.Equal(6, Buttons.Split(", ").Length);
        // Those far to the side stay on the screen.
        Assert.All(root.Owner.Children.Where(c => c.IsActive), c => Assert.InRange(c.Position.X, 0, 0.851f * 4.8f));
        // At a tenth of the speed, 70 frames are only about 0.12 s of game time, so a life of 1 s
        // can only run out on unscaled time.
        TimeManager.Instance.MasterSource!.TimeMultiplier = 0.1f;
        Frames(70);
        Assert.Equal("", Buttons);
    }

    /// <summary>
    /// A second launch while the prompt is up adds no second object. One blink takes 0.3 s, so 30
    /// frames see the light both on and off, and 70 frames in all exceed the total of 1 s.
    /// </summary>
    [Fact]
    public void ThePromptBlinksUntilItsTimeIsOver()
    {
        void Launch() => root.LaunchBlinkFlyer(new(0, 1, 0), visibleDuration: 0.2f, invisibleDuration: 0.1f, totalDuration: 1, changeAtTime: 10, changeOf: 0, changesTimes: 0);
        Launch();
        Launch();
        var prompt = Assert.Single(root.Owner.Children, c => c.Name == "Prompt");
        var blinks = new HashSet<bool>();
        for (var i = 0; i < 30; i++, Frames(1)) blinks.Add(prompt.Child("Light")!.IsActive);
        Assert.Equal(2, blinks.Count);
        Frames(40);
        Assert.True(prompt.IsDestroyed);
    }
}
