using System.Numerics;
using Engine;

namespace Content.Frisel;

/// <summary>A place on the map of the valley, and the way that somebody looks who stands there.</summary>
public readonly record struct Spot(float X, float Z, float Yaw = 0)
{
    public Vector2 Point => new(X, Z);

    public static implicit operator Spot((float X, float Z, float Yaw) spot) => new(spot.X, spot.Z, spot.Yaw);

    public static Spot Facing(Vector2 point, Vector2 way) => new(point.X, point.Y, float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)));

    public Vector3 OnGround(float above = 0) => FriselValley.At(X, Z, above);

    public Spot Turned(float degrees) => this with { Yaw = Yaw + degrees };

    public Spot Moved(float right, float ahead)
    {
        var way = Vector3.Transform(new(right, 0, ahead), Angles.Turn(Yaw));
        return new(X + way.X, Z + way.Z, Yaw);
    }

    /// <summary>A spot that looks at this one, from 0 degrees (straight ahead) to the right.</summary>
    public Spot Around(float degrees, float away) => Turned(degrees).Moved(0, away).Turned(180);
}
