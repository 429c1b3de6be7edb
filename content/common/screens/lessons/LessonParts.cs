using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>What lessons are made of: a banner that says what to do, the button to do it with, and a hand that shows it.</summary>
static class LessonParts
{
    // Above what blocks the battle page, below the veil of the pause.
    const int InputLayer = 7;

    /// <summary>A lesson that takes the place of the page, so that nothing else can be pressed.</summary>
    /// <param name="isCard">There is only something to read.</param>
    public static SceneObject Page(string name, Tutorial lesson, bool isCard = false) =>
        new(name) { new UIPage { showOnAwake = true, IsMenu = isCard }, lesson };

    /// <summary>One that lies over what it explains.</summary>
    public static SceneObject Overlay(string name, Tutorial lesson, bool overPopups = false) => new(name, at: new(0, 0, overPopups ? -2 : -0.6f)) { lesson };

    public static Tutorial Showing(this Tutorial lesson, params SceneObject[] parts)
    {
        lesson.Owner.Add(parts);
        lesson.Owner.SetLayerBelow(Layers.Interface);
        return lesson;
    }

    public static SceneObject Words(out UITextField text) => Paragraph("Text", out text, 26, Skin.Ink);

    public static SceneObject Banner(params SceneObject[] parts) =>
        Row("Banner", parts).On(Frames.Parchment).Gap(0.2f).Padded(0.28f, 0.17f).Centred().AtMost(7.6f).Anchored(0, 1).Having(new PopsUp());

    /// <summary>Something to read, and a button to go on. The game waits meanwhile.</summary>
    public static SceneObject Card(UIButton onward, out UITextField label, params SceneObject[] parts)
    {
        onward.inputLayer = InputLayer;
        var button = MainButton("ContinueButton", onward, Line("Text", out label, 26)).AsBack().Silent();
        button.Add(FightButtons.KeyCap(Keyboard.Space, radius: 0.36f));
        return Panel("CenterAnchor", [.. parts, button.AtLeast(2.2f, 0.56f)]).Gap(0.16f).Padded(0.3f).Centred().AtLeast(3.6f).AtMost(5.4f).Having(new PopsUp());
    }

    /// <summary>Studs, on which a tick appears for each success.</summary>
    public static SceneObject Steps(int count, out SceneObject[] ticks)
    {
        ticks = [.. Enumerable.Range(0, count).Select(static i => Picture($"TutorialStep_{i}", FightSigns.Check, 0.42f).Having(new PopsUp()).Hidden())];
        return Row("Steps", [.. ticks.Select(static tick => Stack("Step", Picture("Stud", Frames.Button, 0.44f), tick))]).Gap(0.04f).Wide(0.48f * count);
    }

    public static UIButton Calling(SceneObject lesson, string? pressed, string? released = null)
    {
        var button = new UIButton { inputLayer = InputLayer, shouldDisablePressSignal = false, shouldDisableReleaseSignal = false };
        if (pressed != null) button.onPressedEvent.Add(lesson, pressed);
        if (released == null) return button;
        button.onReleaseEvent.Add(lesson, released);
        button.onReleaseOutsideEvent.Add(lesson, released);
        return button;
    }

    /// <summary>A button with its key. While it can be pressed, rings spread from it.</summary>
    public static SceneObject Taught(string name, UIButton button, SpriteName sign, float size, Keyboard key, out SceneObject hint, bool isRed = false)
    {
        var round = Skin.RoundButton(name, default, sign, size, isRed, button, sound: null);
        round.Add(new UIButtonKey { Key = key });
        round.Add(FightButtons.KeyCap(key, size / 2));
        button.normal!.Add(new SceneObject("Ring", at: new(0, 0, -Skin.Above)) { new SpriteView(Icons.Ring) { Colour = Skin.Gold }, new Spreads() });
        round.Add(hint = Hand(new Beckons()).At(0.26f * size, 0.02f * size));
        return round;
    }

    /// <summary>A hand that taps a thing of the interface or of the world.</summary>
    public static SceneObject Pointing(Func<SceneObject?> target) => Hand(new Beckons { Target = target });

    /// <summary>A hand that drags over the middle of the screen.</summary>
    public static SceneObject Dragging(Vector2 halfWay) => Hand(new Beckons { HalfWay = halfWay });

    /// <summary>The bottom left or right corner of the screen.</summary>
    public static SceneObject Corner(float side, SceneObject thing) => Stack("Corner", thing).Anchored(side, -1, margin: 0);

    public static SceneObject At(this SceneObject thing, float x, float y)
    {
        thing.LocalPosition = new(x, y, thing.LocalPosition.Z);
        return thing;
    }

    // Its object is at the tip of the finger.
    static SceneObject Hand(Beckons movement) => new("Hint", at: new(0, 0, -0.1f), active: false)
    {
        new SceneObject("Hand") { movement, new SceneObject("Sprite", at: new(0.3f, -0.42f, 0), scale: new(1.6f)) { new SpriteView(MenuIcons.Hand) } },
    };
}
