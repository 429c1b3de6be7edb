using Workshop;

namespace Content;

/// <summary>A floor apart from the ground of its world: <c>spot.On(Floor.Level(12))</c>.</summary>
public sealed class Floor(Func<float, float, float> height) : IFloor
{
    public static Floor Level(float height) => new((_, _) => height);

    /// <summary>Level, and some metres above a spot.</summary>
    public static Floor Above(Spot spot, float metres) => new((_, _) => spot.OnGround(metres).Y);

    public static Floor Of(Land land) => new(land.Height);

    public float Height(float x, float z) => height(x, z);
}
