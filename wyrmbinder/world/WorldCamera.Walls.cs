using System.Numerics;
using Engine;

namespace Wyrmbinder;

// With a wall right behind him there is no room for the eye. Then it slides along the wall and up, and looks at him from there.
// Who aims wants to look along his arrow, whatever is behind him.
public sealed partial class WorldCamera
{
    /// <summary>With less room behind him the eye begins to give way, and with so little it is beside the wall.</summary>
    const float Roomy = 1.75f, Tight = 1.1f;
    /// <summary>How far from him it is then.</summary>
    const float Aside = 2.7f;
    /// <summary>The part of the picture, from its middle to its edges, to which his face is soon brought back, and that which it never leaves.</summary>
    const float Good = 0.5f, Safe = 0.8f;

    /// <summary>What the eye needs around it to slide along a wall.</summary>
    const float SmallBall = 0.12f;
    /// <summary>Seconds in which the eye and its view follow what the walls ask of them.</summary>
    const float Softness = 0.07f;
    /// <summary>Degrees that it turns in a second for that.</summary>
    const float Fastest = 540;

    Vector3 bend, bendSpeed;
    Quaternion aim = Quaternion.Identity;

    /// <summary>The arm as the walls let it be.</summary>
    /// <param name="isOpen">There is nothing behind him.</param>
    Vector3 BesideWalls(Vector3 head, Vector3 arm, bool isOpen, float delta)
    {
        var (length, rest) = (Math.Max(arm.Length(), 0.01f), RestOfTurn());
        if (length < Roomy) return arm;
        var (way, wanted) = (arm / length, default(Vector3));
        if (!Ysolde.BowEnabled && (!isOpen || MathF.Abs(rest) > 1))
        {
            // What a turn leads it to counts as if it were there.
            var next = Vector3.Transform(way, Angles.Turn(rest * 0.6f));
            wanted = FreeWay(head, Vector3.Normalize(way + FreeWay(head, next) - next)) - way;
        }
        bend = Smoothing.Towards(bend, wanted, ref bendSpeed, wanted.LengthSquared() > bend.LengthSquared() ? Softness : 0.25f, delta);
        if (bend.LengthSquared() < 1e-6f) return arm;
        // Along a wall a few degrees decide whether there is room, so the last of them can't wait.
        return FreeWay(head, Vector3.Normalize(way + bend)) * float.Lerp(length, Aside, Math.Min(1, bend.Length()));
    }

    /// <summary>What would lead into a near wall leads up along it instead, the more the nearer it is.</summary>
    Vector3 FreeWay(Vector3 head, Vector3 way)
    {
        for (var walls = 0; walls < 5; walls++)
        {
            if (Physics.Sphere(head, 1.25f * SmallBall, way, Roomy, groundLayer) is not { Normal: var wall, Distance: var room }) return way;
            var into = Math.Max(0, -Vector3.Dot(way, wall)) * Math.Clamp((Roomy - room) / (Roomy - Tight), 0, 1);
            way = Vector3.Normalize(way + wall * (into * 1.05f) + new Vector3(0, wall.Y < -0.3f ? 0 : into, 0));
        }
        // In a corner only the way up is left.
        var up = Vector3.Normalize(way * 0.2f + Vector3.UnitY);
        return Room(head, way * Tight, SmallBall) < Tight * 0.8f && Room(head, up * Tight, SmallBall) >= Tight ? up : way;
    }

    /// <summary>The view, turned softly to where it has somebody well in the picture.</summary>
    /// <param name="to">The way to his face.</param>
    Quaternion Aim(Quaternion turn, Vector3 to, float delta)
    {
        if (Ysolde.BowEnabled)
        {
            aim = Quaternion.Identity;
            return turn;
        }
        to = Vector3.Normalize(to);
        var back = Quaternion.Conjugate(turn);
        var soft = Quaternion.Slerp(aim, KeepWithin(Good, turn, to) * back, 1 - MathF.Exp(-delta / Softness));
        var wanted = KeepWithin(Safe, soft * turn, to) * back;
        // Rather half a moment without him than a jolt.
        var way = 2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(aim, wanted)))) * (180 / MathF.PI);
        aim = Quaternion.Slerp(aim, wanted, way > Fastest * delta ? Fastest * delta / way : 1);
        return aim * turn;
    }

    /// <summary>Turns a view by no more than it takes to have something in that part of the picture.</summary>
    Quaternion KeepWithin(float part, Quaternion turn, Vector3 to)
    {
        var up = part * MathF.Tan(float.DegreesToRadians(eye.FieldOfView / 2));
        var across = up * eye.Aspect;
        if (IsSeen(turn)) return turn;
        var (forward, low, high) = (Vector3.Transform(Vector3.UnitZ, turn), 0f, 1f);
        for (var i = 0; i < 8; i++)
            if (IsSeen(Towards((low + high) / 2))) high = (low + high) / 2;
            else low = (low + high) / 2;
        return Towards(high);

        Quaternion Towards(float share) => Angles.Look(Vector3.Lerp(forward, to, share));

        bool IsSeen(Quaternion view)
        {
            var seen = Vector3.Transform(to, Quaternion.Conjugate(view));
            return seen.Z > 0.1f && MathF.Abs(seen.X) < across * seen.Z && MathF.Abs(seen.Y) < up * seen.Z;
        }
    }
}
