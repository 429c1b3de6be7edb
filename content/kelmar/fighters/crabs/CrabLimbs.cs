using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>Where one claw is: its wrist, the way that it points, and how far it is open. All as seen from the shell.</summary>
public readonly record struct Claw(Vector3 At, Vector3 Points, float Open = 12, float Roll = 0);

/// <summary>
/// The bones of a crab, and what they need to follow its shell: the feet stay where they stand, and the claws go where they are
/// sent. The right claw is the large one.
/// </summary>
public static class CrabLimbs
{
    internal static readonly Vector3 Shell = new(0, 0.62f, 0), Head = new(0, 0.7f, 0.36f), Eye = new(0.11f, 0.78f, 0.38f);
    internal static readonly Vector3 Shoulder = new(0.33f, 0.58f, 0.3f), Elbow = new(0.72f, 0.62f, 0.4f), Wrist = new(0.8f, 0.7f, 0.78f);

    internal static readonly Leg[] Legs =
    [
        new("front", new(0.42f, 0.56f, 0.14f), new(0.78f, 0.88f, 0.26f), new(1.02f, 0, 0.42f)),
        new("middle", new(0.47f, 0.56f, -0.06f), new(0.88f, 0.9f, -0.08f), new(1.16f, 0, -0.1f)),
        new("back", new(0.41f, 0.56f, -0.25f), new(0.76f, 0.84f, -0.42f), new(0.96f, 0, -0.62f)),
    ];

    internal readonly record struct Leg(string Name, Vector3 Hip, Vector3 Knee, Vector3 Foot);

    internal static void Bones(Sculptor s, float rightClaw, float leftClaw)
    {
        s.Bone("hips", null, Shell);
        s.Bone("head", "hips", Head);
        s.Bone("jaw", "head", new(0, 0.6f, 0.44f));
        s.BothSides((side, x) =>
        {
            var mirror = new Vector3(x, 1, 1);
            s.Bone("eye" + side, "head", Eye * mirror);
            s.Bone("arm" + side, "hips", Shoulder * mirror);
            s.Bone("fore" + side, "arm" + side, Elbow * mirror);
            s.Bone("hand" + side, "fore" + side, Wrist * mirror);
            s.Bone("pincer" + side, "hand" + side, Hinge(x, x > 0 ? rightClaw : leftClaw));
            foreach (var leg in Legs)
            {
                s.Bone(leg.Name + side, "hips", leg.Hip * mirror);
                s.Bone(leg.Name + "Shin" + side, leg.Name + side, leg.Knee * mirror);
            }
        });
    }

    /// <summary>Where the moving finger of a claw of some size turns.</summary>
    internal static Vector3 Hinge(float side, float size) => Wrist * new Vector3(side, 1, 1) + new Vector3(0, 0.11f, 0.34f) * size;

    /// <summary>With both claws in their places.</summary>
    public static Posture With(this Posture posture, Claw right, Claw left) => posture with
    {
        ArmR = Arm(1, right),
        ArmL = Arm(-1, left),
        Others = [.. posture.Others, ("pincerR", -right.Open), ("pincerL", -left.Open)],
    };

    /// <summary>Both alike.</summary>
    public static Posture WithBoth(this Posture posture, Claw right) =>
        posture.With(right, right with { At = right.At * new Vector3(-1, 1, 1), Points = right.Points * new Vector3(-1, 1, 1), Roll = -right.Roll });

    /// <summary>Two stalks: how far they lean ahead and outwards, and how far they look to the left or right together.</summary>
    public static Posture Eyes(this Posture posture, float ahead = 0, float apart = 0, float aside = 0) => posture with
    {
        Others = [.. posture.Others, ("eyeR", new(ahead, aside, -apart - aside * 0.4f)), ("eyeL", new(ahead, aside, apart - aside * 0.4f))],
    };

    /// <summary>Each foot stands in its place, moved by what its step says. The places turn with the way that it goes.</summary>
    public static Posture OnLegs(this Posture posture, float yaw = 0, Vector3 at = default, Func<int, Vector3>? step = null)
    {
        var (place, turn) = (Shell + (posture.Shift ?? default), posture.Trunk is [var tilt, ..] ? Angles.Rotation(tilt) : Quaternion.Identity);
        List<(string, Bend)> bends = [.. posture.Others];
        for (var i = 0; i < 6; i++)
        {
            var (leg, side, x) = (Legs[i / 2], i % 2 == 0 ? "L" : "R", i % 2 * 2 - 1);
            var mirror = new Vector3(x, 1, 1);
            var goal = Vector3.Transform(leg.Foot * mirror, Angles.Turn(yaw)) + at + (step?.Invoke(i) ?? default);
            var way = Vector3.Transform(goal - place, Quaternion.Inverse(turn)) + Shell - leg.Hip * mirror;
            var (upper, lower) = Reach(leg.Knee * mirror - leg.Hip * mirror, leg.Foot * mirror - leg.Knee * mirror, way, new(x * 0.5f, 1, 0));
            bends.Add((leg.Name + side, upper.AsBend()));
            bends.Add((leg.Name + "Shin" + side, lower.AsBend()));
        }
        return posture with { Others = [.. bends] };
    }

    static Bend[] Arm(float x, Claw claw)
    {
        var mirror = new Vector3(x, 1, 1);
        var (upper, lower) = Reach((Elbow - Shoulder) * mirror, (Wrist - Elbow) * mirror, claw.At - Shoulder * mirror, new(x, 0.35f, -0.3f));
        var hand = Quaternion.Inverse(upper * lower) * Angles.Look(claw.Points, Vector3.Transform(Vector3.UnitY, Angles.About(claw.Points, claw.Roll)));
        return [upper.AsBend(), lower.AsBend(), hand.AsBend()];
    }

    /// <summary>Turns two bones so that the second one ends at a goal, with the joint between them towards the pole.</summary>
    static (Quaternion Upper, Quaternion Lower) Reach(Vector3 upper, Vector3 lower, Vector3 goal, Vector3 pole)
    {
        var (a, b) = (upper.Length(), lower.Length());
        var far = Math.Clamp(goal.Length(), MathF.Abs(a - b) + 0.05f, a + b - 0.01f);
        var along = Vector3.Normalize(goal);
        var outward = Vector3.Normalize(pole - along * Vector3.Dot(pole, along));
        var near = (a * a - b * b + far * far) / (2 * far);
        var joint = along * near + outward * MathF.Sqrt(MathF.Max(a * a - near * near, 0));

        var (plane, planeAtEase) = (Vector3.Cross(outward, along), Vector3.Cross(upper, lower));
        var first = Angles.Look(joint, plane) * Quaternion.Inverse(Angles.Look(upper, planeAtEase));
        var both = Angles.Look(along * far - joint, plane) * Quaternion.Inverse(Angles.Look(lower, planeAtEase));
        return (first, Quaternion.Inverse(first) * both);
    }

    static Bend AsBend(this Quaternion turn)
    {
        var angles = Angles.Of(turn);
        return (Half(angles.X), Half(angles.Y), Half(angles.Z));

        static float Half(float degrees) => degrees > 180 ? degrees - 360 : degrees;
    }
}
