using System.Numerics;
using Engine;

namespace Content;

/// <summary>Chinese titles: too many characters to sculpt, so those of the font are laid in the same gold and blue stone.</summary>
public static class GiltLetters
{
    /// <summary>What each takes of its line.</summary>
    public const float Room = 1.02f;

    const float Size = 0.98f;

    static readonly Colour gold = 0xFFE45C, amber = 0xE07A14, light = 0xFFF8C8, stone = 0x2C4688, shade = 0x0B1026;

    public static bool CanWrite(char letter) => letter >= '\u2E80';

    public static SceneObject Write(char letter, Vector3 at) => new($"{letter}", at)
    {
        Layer(letter, 0.0004f, new() { Colour = shade, Weight = 0.12f }, down: 0.03f),
        Layer(letter, 0.0003f, new() { Colour = stone, Foot = 0x16224A, Weight = 0.1f }),
        Layer(letter, 0.0002f, new() { Colour = 0xA8560C, Weight = 0.025f }, down: 0.02f),
        Layer(letter, 0.0001f, new() { Colour = gold, Foot = amber, Weight = 0.015f }),
        Layer(letter, 0, new() { Colour = light.WithAlpha(0.5f), Foot = gold.WithAlpha(0), Weight = -0.02f }, down: -0.012f),
    };

    static SceneObject Layer(char letter, float depth, TextView view, float down = 0)
    {
        (view.Text, view.Font, view.Size, view.Anchor) = ($"{letter}", Font.Bold, Size, TextAnchor.MiddleCentre);
        return new("Layer", at: new(0, -down, depth)) { view };
    }
}
