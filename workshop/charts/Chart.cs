using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// The description of a map: a sprite that shows a rectangle of land with north at the top, and small pictures of what stands on it.
/// It is painted when the project is built.
/// </summary>
/// <param name="land">In the world's x and z.</param>
/// <param name="survey">Looks at the land, and then knows the colour for each x and z.</param>
public sealed class Chart(string name, Area land, int pixels, Func<Func<float, float, Colour>> survey, Func<IEnumerable<Chart.Mark>> marks) : SpriteName(name)
{
    /// <summary>A thing on the land, and how many times its own size it is shown.</summary>
    public readonly record struct Mark(Sculpt Thing, Vector2 At, float Size);

    public Area Land { get; } = land;
    /// <summary>From west to east.</summary>
    public int Pixels { get; } = pixels;
    internal int Rows => (int)MathF.Round(Pixels * Land.Height / Land.Width);
    /// <summary>The colour of its edge, for those who look beyond it.</summary>
    public Colour Paper { get; init; } = Colour.White;

    internal Func<float, float, Colour> Survey() => survey();
    internal IEnumerable<Mark> Marks => marks();
}
