using System.Numerics;

namespace Engine;

/// <summary>
/// Rotations in degrees, in the game's space: x right, y up, z forward. Positive yaw turns right, positive pitch looks
/// down. Roll is applied first, then pitch, then yaw.
/// </summary>
public static class Angles
{
    const float Radians = MathF.PI / 180;

    public static Quaternion Rotation(Vector3 pitchYawRoll) => Rotation(pitchYawRoll.X, pitchYawRoll.Y, pitchYawRoll.Z);

    public static Quaternion Rotation(float pitch, float yaw, float roll = 0) =>
        Quaternion.CreateFromYawPitchRoll(yaw * Radians, pitch * Radians, roll * Radians);

    public static Quaternion Turn(float yaw) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * Radians);

    /// <summary>The yaw of who looks in a direction.</summary>
    public static float Heading(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z));

    public static Quaternion About(Vector3 axis, float degrees)
    {
        var length = axis.Length();
        return length < 1e-6f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(axis / length, degrees * Radians);
    }

    /// <summary>Pitch, yaw and roll of a rotation, each from 0 to 360.</summary>
    public static Vector3 Of(Quaternion q)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, q);
        var pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        // Looking straight up or down, yaw and roll are one and the same turn: call it yaw.
        if (MathF.Abs(forward.Y) > 0.99999f)
        {
            var right = Vector3.Transform(Vector3.UnitX, q);
            return new(Circle(pitch), Circle(MathF.Atan2(-right.Z, right.X)), 0);
        }
        var yaw = MathF.Atan2(forward.X, forward.Z);
        var side = Vector3.Transform(Vector3.UnitX, q);
        var up = Vector3.Transform(Vector3.UnitY, q);
        return new(Circle(pitch), Circle(yaw), Circle(MathF.Atan2(side.Y, up.Y)));
    }

    /// <summary>The rotation that faces a direction with its head towards <paramref name="up"/>.</summary>
    public static Quaternion Look(Vector3 direction, Vector3 up)
    {
        if (direction.LengthSquared() < 1e-12f) return Quaternion.Identity;
        var z = Vector3.Normalize(direction);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-10f) x = Vector3.Cross(MathF.Abs(z.Y) > 0.9f ? Vector3.UnitZ * -MathF.Sign(z.Y) : Vector3.UnitY, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }

    public static Quaternion Look(Vector3 direction) => Look(direction, Vector3.UnitY);

    /// <summary>The shortest turn from one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        (from, to) = (Vector3.Normalize(from), Vector3.Normalize(to));
        var dot = Vector3.Dot(from, to);
        if (dot > 0.999999f) return Quaternion.Identity;
        if (dot < -0.999999f)
            return About(Vector3.Cross(MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY, from), 180);
        return Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + dot));
    }

    /// <summary>The angle between two directions, 0 to 180.</summary>
    public static float Apart(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-12f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) / Radians;
    }

    public static float Apart(Quaternion a, Quaternion b) =>
        2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(a, b)))) / Radians;

    /// <summary>Turns towards another rotation by no more than some degrees.</summary>
    public static Quaternion Towards(Quaternion from, Quaternion to, float most)
    {
        var apart = Apart(from, to);
        return apart <= most ? to : Quaternion.Slerp(from, to, most / apart);
    }

    static float Circle(float radians)
    {
        var degrees = radians / Radians % 360;
        if (degrees < 0) degrees += 360;
        return degrees >= 360 ? 0 : degrees;
    }
}
