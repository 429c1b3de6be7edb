using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// The description of a piece of ground: a height and a colour for each point of a square. It becomes square tiles
/// ("frisel-land/3,4"), so that what is out of sight costs nothing, and what has not changed is not made again.
/// </summary>
/// <param name="size">The length of a side in metres.</param>
/// <param name="tile">The length of a tile's side.</param>
/// <param name="step">The distance between samples; flat parts are simplified afterwards.</param>
public sealed class Land(string name, float size, float tile, float step, Func<float, float, float> height, Func<float, float,
    Colour> colour)
    : ModelName(name)
{
    public float Size { get; } = size;
    public float Tile { get; } = tile;
    public float Step { get; } = step;
    /// <summary>Of the square, in x and z.</summary>
    public Vector2 Middle { get; init; }
    /// <summary>Where there is any of it: a pond, the floor of a cave.</summary>
    public Func<float, float, bool> Reaches { get; init; } = static (_, _) => true;
    /// <summary>How closely one looks at a point, from 0 to 1. A tile that is nowhere above a quarter gets fewer samples.</summary>
    public Func<float, float, float> Importance { get; init; } = static (_, _) => 1;
    /// <summary>What shows where it is too steep for anything to lie on it.</summary>
    public Colour? Steep { get; init; }
    /// <summary>Metres up for one along, from which on that begins.</summary>
    public float Slips { get; init; } = 1;
    /// <summary>It is seen from below.</summary>
    public bool IsCeiling { get; init; }
    /// <summary>How far its edge hangs down. Without it that is deep enough to close any gap between two tiles. Clear water has none, or it would show.</summary>
    public float? Hem { get; init; }

    public float Height(float x, float z) => height(x, z);
    public Colour Colour(float x, float z) => colour(x, z);
}
