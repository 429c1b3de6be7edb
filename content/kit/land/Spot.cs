using System.Numerics;
using Engine;

namespace Content;

/// <summary>A point of a floor, and the way that somebody looks who stands there. Without a floor it lies at height 0.</summary>
public readonly record struct Spot(float X, float Z, float Yaw = 0, IFloor? Floor = null)
{
    public Vector2 Point => new(X, Z);

    public static Spot Facing(Vector2 point, Vector2 way) => new(point.X, point.Y, float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)));

    public Vector3 OnGround(float above = 0) => new(X, (Floor?.Height(X, Z) ?? 0) + above, Z);

    public Spot On(IFloor floor) => this with { Floor = floor };

    public Spot Turned(float degrees) => this with { Yaw = Yaw + degrees };

    public Spot Towards(Spot other) => this with { Yaw = Facing(Point, other.Point - Point).Yaw };

    public Spot Moved(float right, float ahead, float turn = 0)
    {
        var way = Vector3.Transform(new(right, 0, ahead), Angles.Turn(Yaw));
        return new(X + way.X, Z + way.Z, Yaw + turn, Floor);
    }

    /// <summary>A spot that looks at this one, from 0 degrees (straight ahead) to the right.</summary>
    public Spot Around(float degrees, float away) => Turned(degrees).Moved(0, away).Turned(180);

    public Disc Disc(float radius) => new(this, radius);

    /// <summary>A shape whose corners are seen from here: so far to the right, so far ahead.</summary>
    public Polygon Outline(params (float Right, float Ahead)[] corners)
    {
        var here = this;
        return new([.. corners.Select(corner => here.Moved(corner.Right, corner.Ahead).Point)]);
    }
}
