using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

// How a mover finds its way: it goes where it was told, is lifted onto the floor there, and pushed out of the walls sideways.
// Since the floor only ever lifts, it neither slides on slopes nor slows down uphill; since walls only push sideways, it
// can't climb them.
public sealed partial class Mover
{
    const float Close = 0.001f;

    static readonly List<Piece> around = [];

    /// <summary>One part of a move. If that is impossible, only the level or only the upright half of it.</summary>
    Vector3 Go((Vector3 Low, float Rise, float Radius) body, Vector3 from, Vector3 by)
    {
        LookAround(body, from, by);
        if (TryTo(body, from, from + by) is { } there) return there;
        if (TryTo(body, from, from + by with { Y = 0 }) is { } level)
        {
            IsOnGround = by.Y < 0; // held by what is too steep to stand on
            return level;
        }
        return TryTo(body, from, from + new Vector3(0, by.Y, 0)) ?? from;
    }

    void LookAround((Vector3 Low, float Rise, float Radius) body, Vector3 from, Vector3 by)
    {
        var reach = new Vector3(body.Radius * 1.5f) + Vector3.Abs(by);
        var up = new Vector3(0, body.Rise + StepHeight, 0);
        Physics.Gather(from - reach, from + reach + up, Layers.Everything, around);
        var kept = 0;
        var (last, stops) = (default(Collider), false);
        foreach (ref readonly var piece in Physics.Span(around))
        {
            if (piece.Collider != last) (last, stops) = (piece.Collider, Stops(piece.Collider));
            if (stops) around[kept++] = piece;
        }
        CollectionsMarshal.SetCount(around, kept);
    }

    bool Stops(Collider other)
    {
        if (other.IsTrigger || other.Carrier is RigidBody { IsKinematic: false }) return false;
        for (var above = other.Owner; above != null; above = above.Parent)
            if (above == Owner) return false;
        return true;
    }

    Vector3? TryTo((Vector3 Low, float Rise, float Radius) body, Vector3 from, Vector3 at)
    {
        var (wanted, height) = (new Vector2(at.X, at.Z), at.Y);
        Span<Limit> limits = stackalloc Limit[10];
        for (var i = 0; i < limits.Length; i++)
        {
            var floor = FindFloor(body.Radius, from.Y, at with { Y = height });
            IsOnGround = floor > height - Close;
            at.Y = MathF.Max(height, floor);
            if (!FindWall(body, at, out var apart, out var reach)) return at;
            // Out of the wall to the side, until it is just touched.
            var aside = new Vector2(apart.X, apart.Z);
            var level = aside.Length();
            if (level < reach * 0.1f) return null; // a ceiling
            var outwards = aside / level;
            limits[i] = new(outwards, Vector2.Dot(outwards, new(at.X, at.Z)) + MathF.Sqrt(reach * reach - apart.Y * apart.Y) - level);
            if (Limit.Nearest(wanted, limits[..(i + 1)]) is not { } place) return null;
            (at.X, at.Z) = (place.X, place.Y);
        }
        return null;
    }

    /// <summary>How high the lower end has to be to stand on the highest floor below it, no more than a step up.</summary>
    float FindFloor(float radius, float before, Vector3 at)
    {
        var top = at with { Y = MathF.Max(before, at.Y) + StepHeight };
        var length = top.Y - at.Y + Close;
        var flat = MathF.Cos(Steepest * MathF.PI / 180);
        var (feet, floor) = (before - radius, float.MinValue);
        foreach (ref readonly var piece in Physics.Span(around))
        {
            var way = length;
            if (!piece.Sweep(top, -Vector3.UnitY, radius, ref way, out var point, out var normal)) continue;
            if (point.Y > feet + StepHeight + Close || piece.Facing(point, normal).Y < flat) continue;
            if (normal.Y < flat && point.Y > feet + 0.02f && !HasRoom(point, normal, radius, flat)) continue;
            (length, floor) = (way, top.Y - way);
            Note(new(piece.Collider, point, normal));
        }
        return floor;
    }

    /// <summary>Tells a step from a ledge in a wall: there is floor to stand on behind its edge.</summary>
    bool HasRoom(Vector3 edge, Vector3 normal, float radius, float flat)
    {
        var behind = edge - Vector3.Normalize(normal with { Y = 0 }) * (radius / 2) + new Vector3(0, radius * 0.75f, 0);
        var length = radius * 0.75f + StepHeight;
        var room = false;
        foreach (ref readonly var piece in Physics.Span(around))
            if (piece.Ray(behind, -Vector3.UnitY, ref length, out var facing)) room = Vector3.Normalize(facing).Y >= flat;
        return room;
    }

    /// <summary>The piece that it is deepest in, as the way from there to its own middle, and how long that should be.</summary>
    bool FindWall((Vector3 Low, float Rise, float Radius) body, Vector3 at, out Vector3 apart, out float reach)
    {
        (apart, reach) = (default, 0);
        var (deepest, contact) = (Close, default(Contact));
        foreach (ref readonly var piece in Physics.Span(around))
        {
            var between = Apart(piece, at, body.Rise, out var closest);
            var distance = between.Length();
            var depth = body.Radius + piece.Radius - distance;
            // Who is in the very middle of something can't tell the way out, and may leave as he likes.
            if (depth <= deepest || distance < 1e-4f) continue;
            (deepest, apart, reach) = (depth, between, body.Radius + piece.Radius);
            contact = new(piece.Collider, closest + between / distance * piece.Radius, between / distance);
        }
        if (reach == 0) return false;
        Note(contact);
        return true;
    }

    /// <summary>The shortest way from a piece to the line between both ends.</summary>
    static Vector3 Apart(in Piece piece, Vector3 low, float rise, out Vector3 closest)
    {
        closest = piece.Closest(low);
        if (closest.Y <= low.Y) return low - closest;
        var high = low + new Vector3(0, rise, 0);
        closest = piece.Closest(high);
        if (closest.Y >= high.Y) return high - closest;
        // Somewhere between, the closest point is level: below there it is above, and above there it is below.
        while (true)
        {
            var middle = (low + high) / 2;
            closest = piece.Closest(middle);
            if (MathF.Abs(closest.Y - middle.Y) < 1e-4f || high.Y - low.Y < 1e-4f) return middle - closest;
            if (closest.Y > middle.Y) low = middle;
            else high = middle;
        }
    }

    void Note(Contact contact)
    {
        for (var i = 0; i < touched.Count; i++)
        {
            if (touched[i].Other != contact.Other) continue;
            touched[i] = contact;
            return;
        }
        touched.Add(contact);
    }

    /// <summary>The line, seen from above, that a wall keeps the mover behind.</summary>
    readonly record struct Limit(Vector2 Outwards, float From)
    {
        float Beyond(Vector2 place) => Vector2.Dot(Outwards, place) - From;

        /// <summary>
        /// The place nearest to the wanted one that all walls allow: there, beside one of them, or in the corner of two. Pushing
        /// out of one wall after the other instead would tremble in corners.
        /// </summary>
        public static Vector2? Nearest(Vector2 wanted, ReadOnlySpan<Limit> limits)
        {
            Vector2? best = null;
            for (var i = 0; i < limits.Length; i++)
            {
                Try(wanted - limits[i].Outwards * limits[i].Beyond(wanted), limits, wanted, ref best);
                for (var j = 0; j < i; j++)
                {
                    var (a, b) = (limits[i], limits[j]);
                    var turn = a.Outwards.X * b.Outwards.Y - a.Outwards.Y * b.Outwards.X;
                    if (MathF.Abs(turn) < 1e-3f) continue;
                    Try(new((a.From * b.Outwards.Y - b.From * a.Outwards.Y) / turn, (b.From * a.Outwards.X - a.From * b.Outwards.X) / turn), limits, wanted, ref best);
                }
            }
            return best;
        }

        static void Try(Vector2 place, ReadOnlySpan<Limit> limits, Vector2 wanted, ref Vector2? best)
        {
            if (best is { } known && Vector2.DistanceSquared(place, wanted) >= Vector2.DistanceSquared(known, wanted)) return;
            foreach (var limit in limits)
                if (limit.Beyond(place) < -Close / 2) return;
            best = place;
        }
    }
}
