using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What all popups have in common: how they come and go, and what keeps fingers off everything behind them.</summary>
public static class PopupParts
{
    /// <summary>The layer of buttons in popups: above the veil, which is above the page.</summary>
    public const int Buttons = 11, Veil = 10;

    public static readonly ObjectClip
        Open = new("QuestMenuOpen@", length: 0.3f) { Scale = { { 0, 0.3f }, { 0.2f, 1.05f, Ease.Out }, { 0.3f, 1 } } },
        Close = new("QuestMenuClose@", length: 0.18f) { Scale = { { 0, 1 }, { 0.18f, 0, Ease.In } } };

    static readonly ObjectClip bursts = new("Bursts", length: 0.3f) { ["Stars"] = { Active = { { 0, false }, { 0.22f, true } } } };

    static readonly ObjectClip turns = new("Turns", length: 8, Wrap.Loop) { Angles = { { 0, default }, { 8, new Vector3(0, 0, 720f / 7), Ease.Linear } } };

    /// <summary>Darkens what is behind a popup and takes the touches that go past it.</summary>
    public static SceneObject BlockButton() => new("BlockButton", at: new(0, 0, 0.5f), scale: Skin.WholeScreen)
    {
        new FlatCollider(), new UIButton { inputLayer = Veil }, new SpriteView(Sprite.White) { Colour = ((Colour)0x0A1440).WithAlpha(0.6f) },
    };

    /// <summary>A popup that the game opens by its name: the first object is the one that grows and shrinks.</summary>
    public static SceneObject Animated(string name, int priority, Component controller, params SceneObject[] parts)
    {
        var animated = new SceneObject("AnimatedObj") { new ClipPlayer(Open, Close) };
        animated.Add(parts);
        // Popups of the game don't stop its clock, or their own clips would stand still.
        return new(name, at: new(0, 0, -1)) { new UIPopup { pausesGame = false }, new UIAnimatedPopup { Priority = priority }, controller, BlockButton(), animated };
    }

    /// <summary>The same for good news, which leaves the world bright.</summary>
    public static SceneObject Unveiled(string name, int priority, Component controller, params SceneObject[] parts)
    {
        var popup = Animated(name, priority, controller, parts);
        popup.Child("BlockButton")!.Get<SpriteView>()!.Enabled = false;
        return popup;
    }

    /// <summary>For a popup in which nothing may be lost by accident: Escape pauses the game in place of closing it.</summary>
    public static SceneObject PausingOnBack(this SceneObject popup)
    {
        popup.Get<UIPopup>()!.OnBackKey = UIPopup.BackKeys.PausesGame;
        return popup;
    }

    /// <summary>Lets its object grow out of nothing, some seconds after it was switched on.</summary>
    public static ClipPlayer PopsIn(float after = 0.01f) =>
        new(new ObjectClip("PopsIn", after + 0.3f) { Scale = { { 0, 0 }, { after, 0 }, { after + 0.3f, 1, Ease.Overshoot } } }) { StartsByItself = true };

    /// <summary>Light that turns slowly behind what was won.</summary>
    public static SceneObject Rays(Vector3 at, float size, Colour colour) =>
        new("Rays", at, scale: new(size)) { new SpriteView(Ornaments.Rays) { Colour = colour }, new ClipPlayer(turns) { StartsByItself = true } };

    /// <summary>Golden stars that burst from a banner once it is there.</summary>
    public static SceneObject Confetti(Vector3 at) => new("Confetti", at)
    {
        new ClipPlayer(bursts) { StartsByItself = true },
        new SceneObject("Stars", angles: new(-90, 0, 0), active: false)
        {
            new Particles
            {
                Burst = 50, From = Source.Box(4, 0, 0.4f), Cone = 80, Speed = (1.5f, 5), Drag = 1.6f, Gravity = 3.5f, Life = (0.9f, 1.7f), Size = (0.14f, 0.36f),
                Spin = (-200, 200), Speck = Speck.Star, Glow = 0.5f, Colour = 0xFFF3D0, LastColour = 0xFFB030, SortingOrder = 1,
            },
        },
    };
}
