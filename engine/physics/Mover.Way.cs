using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

// How a mover finds its way: it goes where it was told, is lifted onto the floor there, and pushed out of the walls sideways.
// Since the floor only ever lifts, it neither slides on slopes nor slows down uphill; since walls only push sideways, it
// can't climb them. All places here are those of the middle of its lower end.
public sealed partial class Mover
{
    const float Close = 0.001f;
    const int Tries = 10;
    const float Slip = 0.01f;

    static readonly List<Piece> around = [];

    // In the world, and how far the middle of the upper end is above that of the lower one.
    float radius, rise;
    float ground; // where it last stood

    /// <summary>A piece that it is in: the way from there to its own middle, and how long that should be.</summary>
    struct Wall { public Vector3 Apart; public float Reach; public Contact Contact; }

    /// <summary>Finds out its size and place in the world.</summary>
    Vector3 Measure()
    {
        var scale = Vector3.Abs(Owner.Scale);
        radius = MathF.Max(0.01f, Radius * MathF.Max(scale.X, scale.Z));
        rise = MathF.Max(0, Height * scale.Y - 2 * radius);
        return Owner.PointToWorld(Centre) - new Vector3(0, rise / 2, 0);
    }

    /// <summary>One part of a move: first level, then up or down.</summary>
    Vector3 Go(Vector3 from, Vector3 by)
    {
        LookAround(from, by);
        var stood = IsOnGround;
        var level = TryTo(from + by with { Y = 0 }, from.Y) ?? from;
        // Who gets from good ground onto a steep spot slides off it gently, and goes on as if he stood.
        var free = stood ? Below(level, -by.Y) : -by.Y;
        var there = TryTo(level - new Vector3(0, MathF.Min(-by.Y, free + Slip), 0), from.Y);
        if (there == null) IsOnGround = by.Y < 0; // held by what is too steep to stand on
        else if (IsOnGround) ground = there.Value.Y;
        else IsOnGround = stood && free < -by.Y && there.Value.Y > ground - StepHeight;
        return there ?? level;
    }

    /// <summary>How far it could fall before it touches anything.</summary>
    float Below(Vector3 at, float length)
    {
        foreach (ref readonly var piece in Physics.Span(around)) piece.Sweep(at, -Vector3.UnitY, radius, ref length, out _, out _);
        return length;
    }

    internal static void ForgetSurroundings() => around.Clear();

    /// <summary>Collects what can stop it near a place.</summary>
    void LookAround(Vector3 place, Vector3 by)
    {
        var reach = new Vector3(radius * 1.5f) + Vector3.Abs(by);
        Physics.Gather(place - reach, place + reach + new Vector3(0, rise + StepHeight, 0), Layers.Everything, around);
        var (kept, last, stops) = (0, default(Collider), false);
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
        if (other is Mover walker && (MakesWay || walker.MakesWay)) return false;
        for (var above = other.Owner; above != null; above = above.Parent)
            if (above == Owner) return false;
        return true;
    }

    bool IsFree(Vector3 place)
    {
        LookAround(place, default);
        return !FindWall(place, Close * Tries, out _);
    }

    /// <summary>Where it ends up when it goes somewhere, or nothing if it can't be near there.</summary>
    Vector3? TryTo(Vector3 at, float heightBefore)
    {
        var (wanted, height) = (new Vector2(at.X, at.Z), at.Y);
        Span<Limit> limits = stackalloc Limit[Tries];
        for (var i = 0; i < limits.Length; i++)
        {
            var floor = FindFloor(at with { Y = height }, heightBefore, out var floorContact);
            IsOnGround = floor > height - Close;
            at.Y = MathF.Max(height, floor);
            // Between what is just flat enough and what is just too steep one only gets nearer and nearer: that will do.
            if (!FindWall(at, Close * (i + 1), out var wall))
            {
                if (IsOnGround) Note(floorContact);
                return at;
            }
            Note(wall.Contact);
            // Out of the wall to the side, until it is just touched.
            var aside = new Vector2(wall.Apart.X, wall.Apart.Z);
            var length = aside.Length();
            if (length < wall.Reach * 0.1f) return null; // a ceiling
            var needed = MathF.Sqrt(wall.Reach * wall.Reach - wall.Apart.Y * wall.Apart.Y) - length;
            limits[i] = new(aside / length, Vector2.Dot(aside / length, new(at.X, at.Z)) + needed);
            if (Limit.Nearest(wanted, limits[..(i + 1)]) is not { } place || Vector2.Distance(place, wanted) > radius) return null;
            (at.X, at.Z) = (place.X, place.Y);
        }
        return null;
    }

    /// <summary>How high it stands on the highest floor from a step above where it was down to the place.</summary>
    float FindFloor(Vector3 at, float heightBefore, out Contact contact)
    {
        var top = at with { Y = MathF.Max(heightBefore, at.Y) + StepHeight };
        var length = top.Y - at.Y + Close;
        var flat = MathF.Cos(Steepest * MathF.PI / 180);
        var feet = heightBefore - radius;
        (var floor, contact) = (float.MinValue, default);
        foreach (ref readonly var piece in Physics.Span(around))
        {
            var way = length;
            if (!piece.Sweep(top, -Vector3.UnitY, radius, ref way, out var point, out var normal)) continue;
            var facing = piece.Facing(point, normal);
            if (point.Y > feet + StepHeight + Close || facing.Y < flat) continue;
            var isStepUp = point.Y > feet + 0.02f && Vector3.Dot(normal, facing) < 0.95f;
            if (isStepUp && !HasRoom(point, normal, flat)) continue;
            (length, floor, contact) = (way, top.Y - way, new(piece.Collider, point, normal));
        }
        return floor;
    }

    /// <summary>Tells a step from a ledge in a wall: behind its edge there is free space, and floor to stand on.</summary>
    bool HasRoom(Vector3 edge, Vector3 normal, float flat)
    {
        var inwards = -Vector3.Normalize(normal with { Y = 0 });
        var (begin, depth) = (edge + new Vector3(0, radius * 0.35f, 0) - inwards * 0.01f, radius / 2);
        return !Meets(begin, inwards, depth, out _) && Meets(begin + inwards * depth, -Vector3.UnitY, StepHeight, out var facing)
            && facing.Y >= flat;
    }

    static bool Meets(Vector3 from, Vector3 direction, float length, out Vector3 facing)
    {
        (var found, facing) = (false, default);
        foreach (ref readonly var piece in Physics.Span(around))
        {
            if (!piece.Ray(from, direction, ref length, out var normal)) continue;
            (found, facing) = (true, Vector3.Normalize(normal));
        }
        return found;
    }

    /// <summary>The piece that it is deepest in, if it is deeper than allowed.</summary>
    bool FindWall(Vector3 at, float allowed, out Wall wall)
    {
        wall = default;
        var deepest = allowed;
        foreach (ref readonly var piece in Physics.Span(around))
        {
            var apart = Apart(piece, at, out var closest);
            var (distance, reach) = (apart.Length(), radius + piece.Radius);
            // Who is in the very middle of something can't tell the way out, and may leave as he likes.
            if (reach - distance <= deepest || distance < 1e-4f) continue;
            deepest = reach - distance;
            var normal = apart / distance;
            wall = new() { Apart = apart, Reach = reach, Contact = new(piece.Collider, closest + normal * piece.Radius, normal) };
        }
        return deepest > allowed;
    }

    /// <summary>The shortest way from a piece to the line between both ends.</summary>
    Vector3 Apart(in Piece piece, Vector3 low, out Vector3 closest)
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

    /// <summary>Remembers a contact, one for each collider, the latest last.</summary>
    void Note(in Contact contact)
    {
        for (var i = 0; i < touched.Count; i++)
            if (touched[i].Other == contact.Other) touched.RemoveAt(i--);
        touched.Add(contact);
    }
}
