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
    static readonly ObjectClip pop = Rising("TextPop", 0.7f, height: 0.5f, overshoot: 1.35f), slam = Rising("TextSlam", 0.7f, height: 0.25f, overshoot: 1.9f),
        linger = Rising("TextLinger", 2, height: 0.55f, overshoot: 1.2f), blink = Rising("TextBlink", 0.5f, height: 0.2f, overshoot: 1.2f);

    /// <summary>In the world, over a head or a thing.</summary>
    public static SceneObject InWorld(string name, Colour colour, float size = 0.26f, bool isShort = false)
    {
        var text = Text(name, colour, size, isShort ? pop : linger);
        text.Add(new Billboard());
        return text;
    }

    public static SceneObject InFight(string name, Colour colour, float size = 0.62f) => Text(name, colour, size, pop, EffectsManager.TextLayer);

    /// <summary>For what the player should not miss.</summary>
    public static SceneObject BigInFight(string name, Colour colour, float size = 0.95f) => Text(name, colour, size, slam, EffectsManager.TextLayer);

    public static SceneObject Brief(string name, Colour colour) => Text(name, colour, 0.3f, blink);

    static SceneObject Text(string name, Colour colour, float size, ObjectClip clip, int layer = Layers.Default) => new(name)
    {
        new ClipPlayer(clip) { StartsByItself = true },
        new SceneObject("Text", layer: layer)
        {
            new TextView
            {
                Size = size, Font = Font.Bold, Anchor = TextAnchor.MiddleCentre, Colour = colour, SortingLayer = 10,
                Edge = 0.1f, EdgeColour = new(0.07f, 0.05f, 0.12f), EdgeShift = new(0, -0.04f),
            },
        },
    };

    static ObjectClip Rising(string name, float length, float height, float overshoot) => new(name, length)
    {
        ["Text"] =
        {
            Position = { { 0, default }, { length, new Vector3(0, height, 0), Ease.Out } },
            Scale = { { 0, 0.4f }, { 0.07f, overshoot, Ease.Out }, { 0.17f, 1 }, { length * 0.75f, 1 }, { length, 0.8f } },
            Alpha = { { 0, 1 }, { length * 0.7f, 1, Ease.Hold }, { length, 0, Ease.Linear } },
        },
    };
}
