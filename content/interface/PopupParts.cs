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

    /// <summary>Darkens what is behind a popup and takes the touches that go past it.</summary>
    public static SceneObject BlockButton() => new("BlockButton", at: new(0, 0, 0.5f), scale: new(20, 7, 1))
    {
        new FlatCollider(), new UIButton { inputLayer = Veil }, new SpriteView(Sprite.White) { Colour = ((Colour)0x0A1020).WithAlpha(0.55f) },
    };

    /// <summary>A popup that the game opens by its name: the first object is the one that grows and shrinks.</summary>
    public static SceneObject Animated(string name, int priority, Component controller, params SceneObject[] parts)
    {
        var animated = new SceneObject("AnimatedObj") { new ClipPlayer(Open, Close) };
        animated.Add(parts);
        // Popups of the game don't stop its clock, or their own clips would stand still.
        return new(name, at: new(0, 0, -1)) { new UIPopup { pausesGame = false }, new UIAnimatedPopup { Priority = priority }, controller, BlockButton(), animated };
    }
}
