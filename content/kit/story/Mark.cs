using System.Numerics;
using Engine;

namespace Content;

/// <summary>Where something of the story stands, and which way it looks. Any spot of a land will do for one.</summary>
public readonly record struct Mark(Vector3 At, float Yaw = 0)
{
    /// <summary>A point as seen from here: for cameras.</summary>
    public Vector3 this[float right, float up, float ahead] => At + Vector3.Transform(new(right, up, ahead), Angles.Turn(Yaw));

    public static implicit operator Mark(Vector3 at) => new(at);
    public static implicit operator Mark(Spot spot) => new(spot.OnGround(), spot.Yaw);
}
