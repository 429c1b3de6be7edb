using System.Numerics;

namespace Content;

/// <summary>How a joint is turned, in degrees: <c>(pitch, yaw, roll)</c>, or one number for the pitch alone.</summary>
public readonly record struct Bend(float Pitch, float Yaw, float Roll)
{
    public Bend Mirrored => new(Pitch, -Yaw, -Roll);

    internal Bend Past(Bend from, float share) => new(Pitch + share * (Pitch - from.Pitch), Yaw + share * (Yaw - from.Yaw), Roll + share * (Roll - from.Roll));

    public static implicit operator Bend(float pitch) => new(pitch, 0, 0);
    public static implicit operator Bend((float Pitch, float Yaw, float Roll) angles) => new(angles.Pitch, angles.Yaw, angles.Roll);
    public static implicit operator Vector3(Bend bend) => new(bend.Pitch, bend.Yaw, bend.Roll);
}
