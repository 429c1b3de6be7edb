using Engine;

namespace Workshop;

/// <summary>
/// The description of a piece of ground: a height and a colour for each point of a square around the origin. It becomes
/// square tiles ("frisel-land/3,4"), so that what is out of sight costs nothing.
/// </summary>
/// <param name="size">The length of a side in metres.</param>
/// <param name="tile">The length of a tile's side.</param>
/// <param name="step">The distance between samples; flat parts are simplified afterwards.</param>
public sealed class Land(string name, float size, float tile, float step, Func<float, float, float> height, Func<float, float, Colour> colour) : ModelName(name)
{
    public float Size { get; } = size;
    public float Tile { get; } = tile;
    public float Step { get; } = step;
    public float Height(float x, float z) => height(x, z);
    public Colour Colour(float x, float z) => colour(x, z);
}
