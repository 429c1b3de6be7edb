using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The look of numbers and short labels: heavy letters with an edge, which can be read on anything.</summary>
public sealed record UIBitmapFont
{
    public Font Font { get; init; } = Font.Bold;
    /// <summary>In units. Capitals are 0.73 of it high.</summary>
    public float Size { get; init; } = 0.3f;
    public float LineSpacing { get; init; } = 1;
    /// <summary>The width of the edge and how far it is moved, as shares of the size.</summary>
    public float Edge { get; init; } = 0.08f;
    public Vector2 EdgeShift { get; init; } = new(0, -0.04f);
    public Colour EdgeColour { get; init; } = ((Colour)0x0B1020).WithAlpha(0.9f);
}
