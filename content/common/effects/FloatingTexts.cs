using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Numbers and words that pop up, rise and fade. Those of the world turn to the player; those of a fight lie on a plane that
/// is as high as the screen is: 6.4.
/// </summary>
public static class FloatingTexts
{
    // Nearer to the player than the one it is about, and over his head.
    static readonly Vector3 before = new(0, 0.5f, -0.5f);

    static readonly ObjectClip pop = Rising("TextPop", 0.7f, default, height: 0.5f, overshoot: 1.3f), slam = Rising("TextSlam", 0.7f, default, height: 0.25f, overshoot: 1.55f),
        linger = Rising("TextLinger", 2, before, height: 0.3f, overshoot: 1.2f), blink = Rising("TextBlink", 0.75f, before, height: 0.3f, overshoot: 1.2f),
        lowBlink = Rising("TextLowBlink", 0.75f, before with { Y = 0 }, height: 0.2f, overshoot: 1.2f);

    /// <summary>In the world, over a head or a thing.</summary>
    public static SceneObject InWorld(string name, Colour colour, bool isShort = false) => Turning(name, colour, isShort ? blink : linger);

    /// <summary>Over the hero's head while he fights. The bars of the page begin not far above it.</summary>
    public static SceneObject BelowTheBars(string name, Colour colour) => Turning(name, colour, lowBlink);

    public static SceneObject InFight(string name, Colour colour, float size = 0.5f) => Text(name, colour, size, pop, EffectsManager.TextLayer);

    /// <summary>For what the player should not miss.</summary>
    public static SceneObject BigInFight(string name, Colour colour, float size = 0.7f) => Text(name, colour, size, slam, EffectsManager.TextLayer);

    static SceneObject Turning(string name, Colour colour, ObjectClip clip)
    {
        var text = Text(name, colour, 0.21f, clip);
        text.Add(new BillboardObject());
        return text;
    }

    static SceneObject Text(string name, Colour colour, float size, ObjectClip clip, int layer = Layers.Default) => new(name)
    {
        new ClipPlayer(clip) { StartsByItself = true },
        new SceneObject("Text", layer: layer)
        {
            new TextView
            {
                Size = size, Font = Font.Bold, Anchor = TextAnchor.MiddleCentre, Colour = colour, SortingLayer = 10,
                Edge = 0.09f, EdgeColour = new(0.07f, 0.05f, 0.12f), EdgeShift = new(0, -0.04f),
            },
        },
    };

    static ObjectClip Rising(string name, float length, Vector3 from, float height, float overshoot) => new(name, length)
    {
        ["Text"] =
        {
            Position = { { 0, from }, { length, from + new Vector3(0, height, 0), Ease.Out } },
            Scale = { { 0, 0.4f }, { 0.06f, overshoot, Ease.Out }, { 0.16f, 1 }, { length * 0.75f, 1 }, { length, 0.8f } },
            Alpha = { { 0, 1 }, { length * 0.7f, 1, Ease.Hold }, { length, 0, Ease.Linear } },
        },
    };
}
