using System.Numerics;
using Engine;
using Tread = (float Ahead, float Up);

namespace Content;

/// <summary>Puts the paws of a <see cref="Hound"/> on the ground: a posture says how the trunk is held, and the legs follow from that.</summary>
public static class Paws
{
    /// <summary>Each leg that the posture does not name stands, so many metres ahead of its place at ease.</summary>
    public static Posture OnPaws(this Posture posture, float ahead = 0) =>
        posture.OnPaws(frontL: (ahead + 0.09f, 0), frontR: (ahead - 0.02f, 0), hindL: (ahead + 0.06f, 0), hindR: (ahead - 0.08f, 0));

    /// <summary>Each paw so far ahead of its place, and so high.</summary>
    public static Posture OnPaws(this Posture posture, Tread frontL, Tread frontR, Tread hindL, Tread hindR)
    {
        var hips = new Joint(Hound.Hips, Hound.Hips + (posture.Shift ?? default), Angles.Rotation(posture.Trunk[0]));
        var chest = hips.Next(Hound.Spine, posture.Trunk[1]).Next(Hound.Chest, posture.Trunk[2]);
        return posture with
        {
            ArmL = posture.ArmL is [] ? Front(-1, frontL) : posture.ArmL,
            ArmR = posture.ArmR is [] ? Front(1, frontR) : posture.ArmR,
            LegL = posture.LegL is [] ? Hind(-1, hindL) : posture.LegL,
            LegR = posture.LegR is [] ? Hind(1, hindR) : posture.LegR,
        };

        // An elbow points back and a knee forward. A paw that is lifted hangs.
        Bend[] Front(float side, Tread paw) => Leg(chest, Hound.Shoulder, Hound.Elbow, Hound.Wrist, side, paw, bendsBack: 1, hangs: 1700 * paw.Up * paw.Up);
        Bend[] Hind(float side, Tread paw) => Leg(hips, Hound.Hip, Hound.Knee, Hound.Hock, side, paw, bendsBack: -1, hangs: 200 * paw.Up);
    }

    static Bend[] Leg(Joint trunk, Vector3 top, Vector3 middle, Vector3 end, float side, Tread paw, float bendsBack, float hangs)
    {
        var goal = new Vector3(side * (end.X + 0.03f), end.Y + paw.Up, end.Z + paw.Ahead);
        var way = Vector3.Transform(goal - trunk.PlaceOf(top with { X = side * top.X }), Quaternion.Inverse(trunk.Turn));
        var (upper, lower) = ((middle - top).Length(), (end - middle).Length());
        var far = Math.Clamp(way.Length(), 0.15f, upper + lower - 0.005f);

        var first = Pitch(way) + bendsBack * Corner(upper, far, lower) - Pitch(middle - top);
        var second = Pitch(way) - bendsBack * Corner(lower, far, upper) - Pitch(end - middle);
        var spread = float.RadiansToDegrees(MathF.Asin(way.X / way.Length()));
        var level = -Pitch(Vector3.Transform(-Vector3.UnitY, trunk.Turn));
        return [(first, 0, spread), second - first, level - second + hangs];
    }

    /// <summary>0 for straight down, and more towards the back.</summary>
    static float Pitch(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(-way.Z, -way.Y));

    /// <summary>The angle between two sides of a triangle.</summary>
    static float Corner(float a, float b, float opposite) =>
        float.RadiansToDegrees(MathF.Acos((a * a + b * b - opposite * opposite) / (2 * a * b)));

    readonly record struct Joint(Vector3 AtEase, Vector3 Place, Quaternion Turn)
    {
        public Vector3 PlaceOf(Vector3 point) => Place + Vector3.Transform(point - AtEase, Turn);
        public Joint Next(Vector3 head, Bend bend) => new(head, PlaceOf(head), Turn * Angles.Rotation(bend));
    }
}
