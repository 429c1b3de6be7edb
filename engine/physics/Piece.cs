using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A convex piece of a collider, in the world: a ball, a rod with round ends, a triangle or a box. Nearly all questions
/// about it come down to one: which of its points is the closest?
/// </summary>
readonly struct Piece : ISupportMappable
{
    enum Kind : byte { Ball, Rod, Triangle, Box }

    readonly Vector3 a, b, c, d; // corners; of a box its centre and three half axes
    readonly Kind kind;

    public readonly Collider Collider;

    /// <summary>The distance from the core (see <see cref="Closest"/>) to the surface.</summary>
    public readonly float Radius;

    Piece(Collider collider, Kind kind, Vector3 a, Vector3 b, Vector3 c, Vector3 d, float radius) =>
        (Collider, this.kind, this.a, this.b, this.c, this.d, Radius) = (collider, kind, a, b, c, d, radius);

    public static Piece Ball(Collider of, Vector3 centre, float radius) => new(of, Kind.Ball, centre, centre, centre, default, radius);
    public static Piece Rod(Collider of, Vector3 from, Vector3 to, float radius) => new(of, Kind.Rod, from, to, to, default, radius);
    public static Piece Triangle(Collider of, Vector3 a, Vector3 b, Vector3 c) => new(of, Kind.Triangle, a, b, c, default, 0);
    public static Piece Box(Collider of, Vector3 centre, Vector3 x, Vector3 y, Vector3 z) => new(of, Kind.Box, centre, x, y, z, 0);

    /// <summary>A number by which the solver knows the piece again, the same each time the game is played.</summary>
    public ulong Mark =>
        (ulong)BitConverter.SingleToUInt32Bits(a.X + b.Y * 3 + c.Z * 7) << 32 | BitConverter.SingleToUInt32Bits(a.Z + b.X * 5 + c.Y * 9);

    public (Vector3 Min, Vector3 Max) Bounds
    {
        get
        {
            if (kind != Kind.Box)
            {
                var round = new Vector3(Radius);
                return (Vector3.Min(a, Vector3.Min(b, c)) - round, Vector3.Max(a, Vector3.Max(b, c)) + round);
            }
            var half = Vector3.Abs(b) + Vector3.Abs(c) + Vector3.Abs(d);
            return (a - half, a + half);
        }
    }

    /// <summary>The same piece as seen from a place with a rotation.</summary>
    public Piece SeenFrom(Vector3 place, Quaternion rotation)
    {
        var back = Quaternion.Conjugate(rotation);
        return kind == Kind.Box
            ? new(Collider, kind, Turned(a - place), Turned(b), Turned(c), Turned(d), Radius)
            : new(Collider, kind, Turned(a - place), Turned(b - place), Turned(c - place), d, Radius);

        Vector3 Turned(Vector3 v) => Vector3.Transform(v, back);
    }

    /// <summary>The closest point of the core: of a box or triangle all of it, of the round ones the middle.</summary>
    public Vector3 Closest(Vector3 to) => kind switch
    {
        Kind.Ball => a,
        Kind.Rod => OnEdge(to, a, b),
        Kind.Triangle => OnTriangle(to),
        _ => a + Along(to - a, b) + Along(to - a, c) + Along(to - a, d),
    };

    static Vector3 Along(Vector3 offset, Vector3 halfAxis)
    {
        var square = halfAxis.LengthSquared();
        return square == 0 ? default : halfAxis * Math.Clamp(Vector3.Dot(offset, halfAxis) / square, -1, 1);
    }

    static Vector3 OnEdge(Vector3 to, Vector3 from, Vector3 end)
    {
        var edge = end - from;
        var square = edge.LengthSquared();
        return square == 0 ? from : from + edge * Math.Clamp(Vector3.Dot(to - from, edge) / square, 0, 1);
    }

    Vector3 OnTriangle(Vector3 to)
    {
        var (ab, ac, ap) = (b - a, c - a, to - a);
        var (abap, acap) = (Vector3.Dot(ab, ap), Vector3.Dot(ac, ap));
        if (abap <= 0 && acap <= 0) return a;
        var bp = to - b;
        var (abbp, acbp) = (Vector3.Dot(ab, bp), Vector3.Dot(ac, bp));
        if (abbp >= 0 && acbp <= abbp) return b;
        var beyondAb = abap * acbp - abbp * acap;
        if (beyondAb <= 0 && abap >= 0 && abbp <= 0) return OnEdge(to, a, b);
        var cp = to - c;
        var (abcp, accp) = (Vector3.Dot(ab, cp), Vector3.Dot(ac, cp));
        if (accp >= 0 && abcp <= accp) return c;
        var beyondAc = abcp * acap - abap * accp;
        if (beyondAc <= 0 && acap >= 0 && accp <= 0) return OnEdge(to, a, c);
        var beyondBc = abbp * accp - abcp * acbp;
        if (beyondBc <= 0 && acbp - abbp >= 0 && abcp - accp >= 0) return OnEdge(to, b, c);
        var whole = beyondAb + beyondAc + beyondBc;
        return whole <= 0 ? a : a + ab * (beyondAc / whole) + ac * (beyondAb / whole);
    }

    /// <summary>
    /// Which way the surface faces at one of its points, when something touches it from the direction of <paramref name="away"/>.
    /// </summary>
    public Vector3 Facing(Vector3 point, Vector3 away)
    {
        if (kind == Kind.Triangle) return Vector3.Normalize(Vector3.Cross(b - a, c - a));
        if (kind != Kind.Box) return away;
        // At the edge of a box, the flattest of the faces that meet there.
        var best = away;
        foreach (var axis in (ReadOnlySpan<Vector3>)[b, c, d])
        {
            var along = Vector3.Dot(point - a, axis) / axis.LengthSquared();
            if (MathF.Abs(along) < 0.999f) continue;
            var face = Vector3.Normalize(axis) * MathF.Sign(along);
            if (face.Y > best.Y) best = face;
        }
        return best;
    }

    /// <summary>
    /// Moves a ball until it touches the piece, within the length, which becomes the way to there. A ball that begins inside
    /// leaves freely.
    /// </summary>
    public bool Sweep(Vector3 from, Vector3 direction, float ball, ref float length, out Vector3 point, out Vector3 normal)
    {
        (point, normal) = (default, default);
        if (kind == Kind.Triangle && Vector3.Dot(direction, Vector3.Cross(b - a, c - a)) >= 0) return false;
        // The distance to something convex is a convex function of the way, so a step along its tangent never goes too far.
        var reach = ball + Radius;
        var way = 0f;
        for (var i = 0; i < 40; i++)
        {
            var at = from + direction * way;
            var closest = Closest(at);
            var apart = at - closest;
            var distance = apart.Length();
            var gap = distance - reach;
            if (i == 0 && gap < -0.01f) return false;
            var closing = distance == 0 ? 0 : -Vector3.Dot(apart, direction) / distance;
            if (gap < 1e-4f)
            {
                if (i == 0 && closing <= 0) return false;
                length = way;
                normal = apart / distance;
                point = closest + normal * Radius;
                return true;
            }
            if (closing <= 0) return false;
            way += gap / closing;
            if (way > length) return false;
        }
        return false;
    }

    /// <summary>Like <see cref="Sweep"/>, for a ball without size.</summary>
    public bool Ray(Vector3 from, Vector3 direction, ref float length, out Vector3 normal) => kind switch
    {
        Kind.Triangle => RayTriangle(from, direction, a, b, c, ref length, out normal),
        Kind.Box => RayBox(from, direction, ref length, out normal),
        _ => Sweep(from, direction, 0, ref length, out _, out normal),
    };

    /// <summary>Only the outside of a triangle stops a ray.</summary>
    public static bool RayTriangle(Vector3 from, Vector3 direction, Vector3 a, Vector3 b, Vector3 c, ref float length, out Vector3 normal)
    {
        var (ab, ac, offset) = (b - a, c - a, from - a);
        normal = Vector3.Cross(ab, ac);
        var towards = -Vector3.Dot(direction, normal);
        if (towards <= 0) return false;
        var way = Vector3.Dot(offset, normal);
        if (way < 0 || way > length * towards) return false;
        var side = Vector3.Cross(offset, direction);
        var alongAb = Vector3.Dot(ac, side);
        var alongAc = -Vector3.Dot(ab, side);
        // A little wider than it is, so that nothing slips through between two triangles.
        var slack = towards * 1e-5f;
        if (alongAb < -slack || alongAc < -slack || alongAb + alongAc > towards + slack) return false;
        length = way / towards;
        return true;
    }

    bool RayBox(Vector3 from, Vector3 direction, ref float length, out Vector3 normal)
    {
        normal = default;
        var (enter, leave) = (float.MinValue, float.MaxValue);
        foreach (var axis in (ReadOnlySpan<Vector3>)[b, c, d])
        {
            var half = axis.Length();
            var unit = half == 0 ? default : axis / half;
            var (offset, speed) = (Vector3.Dot(from - a, unit), Vector3.Dot(direction, unit));
            if (MathF.Abs(speed) < 1e-9f)
            {
                if (MathF.Abs(offset) > half) return false;
                continue;
            }
            var near = (-half * MathF.Sign(speed) - offset) / speed;
            leave = MathF.Min(leave, (half * MathF.Sign(speed) - offset) / speed);
            if (near <= enter) continue;
            enter = near;
            normal = unit * -MathF.Sign(speed);
        }
        if (enter < 0 || enter > leave || enter > length) return false;
        length = enter;
        return true;
    }

    /// <summary>How far apart two pieces are, less than 0 where they overlap, and where and how the other one is touched.</summary>
    public float GapTo(in Piece other, out Vector3 point, out Vector3 normal)
    {
        var found = NarrowPhase.Collision(this, other, JQuaternion.Identity, JQuaternion.Identity, JVector.Zero, JVector.Zero,
            out _, out var onOther, out var towards, out var depth);
        (point, normal) = (onOther, -(Vector3)towards);
        if (found) return -depth;
        // The search gives up deep inside a large ball, where all ways out are about as long.
        point = other.Closest(Closest(other.Closest(a)));
        return Vector3.Distance(point, Closest(point)) - Radius - other.Radius is < 0 and var gap ? gap : float.MaxValue;
    }

    public void SupportMap(in JVector direction, out JVector result)
    {
        var towards = (Vector3)direction;
        if (kind == Kind.Box)
        {
            result = a + b * MathF.Sign(Vector3.Dot(b, towards)) + c * MathF.Sign(Vector3.Dot(c, towards))
                + d * MathF.Sign(Vector3.Dot(d, towards));
            return;
        }
        var (toA, toB, toC) = (Vector3.Dot(a, towards), Vector3.Dot(b, towards), Vector3.Dot(c, towards));
        var corner = toA >= toB && toA >= toC ? a : toB >= toC ? b : c;
        result = Radius == 0 ? corner : corner + Vector3.Normalize(towards) * Radius;
    }

    public void GetCenter(out JVector point) => point = kind == Kind.Box ? a : (a + b + c) / 3;
}
