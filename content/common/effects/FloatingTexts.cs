using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Numbers and words that pop up, rise and fade. They lie on a plane that is as high as the screen is: 6.4.</summary>
public static class FloatingTexts
{
    static readonly ObjectClip pop = Rising("TextPop", 0.7f, height: 0.5f, overshoot: 1.3f), slam = Rising("TextSlam", 0.7f, height: 0.25f, overshoot: 1.55f),
        linger = Rising("TextLinger", 2, height: 0.4f, overshoot: 1.2f), blink = Rising("TextBlink", 0.75f, height: 0.4f, overshoot: 1.2f),
        // Nearer to the player than what it is about.
        above = Rising("TextAbove", 0.75f, height: 0.3f, overshoot: 1.2f, from: new(0, 0.5f, -0.5f));

    public static SceneObject Number(string name, Colour colour, float size = 0.5f) => Text(name, colour, size, pop);

    /// <summary>For what the player should not miss.</summary>
    public static SceneObject BigNumber(string name, Colour colour, float size = 0.7f) => Text(name, colour, size, slam);

    public static SceneObject Words(string name, Colour colour, bool isShort = false) => Text(name, colour, 0.34f, isShort ? blink : linger);

    /// <summary>Over a thing in the world.</summary>
    public static SceneObject InWorld(string name, Colour colour)
    {
        var text = Text(name, colour, 0.21f, above, Layers.Default);
        text.Add(new BillboardObject());
        return text;
    }

    static SceneObject Text(string name, Colour colour, float size, ObjectClip clip, int layer = EffectsManager.TextLayer) => new(name)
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

    static ObjectClip Rising(string name, float length, float height, float overshoot, Vector3 from = default) => new(name, length)
    {
        ["Text"] =
        {
            Position = { { 0, from }, { length, from + new Vector3(0, height, 0), Ease.Out } },
            Scale = { { 0, 0.4f }, { 0.06f, overshoot, Ease.Out }, { 0.16f, 1 }, { length * 0.75f, 1 }, { length, 0.8f } },
            Alpha = { { 0, 1 }, { length * 0.7f, 1, Ease.Hold }, { length, 0, Ease.Linear } },
        },
    };
}
