using System.Numerics;

namespace Engine;

/// <summary>Values at moments of a clip, and the ways between them.</summary>
sealed class Curve
{
    readonly record struct Point(float At, Vector4 Value, Ease Ease);

    readonly List<Point> points = [];

    public void Add(float at, Vector4 value, Ease ease)
    {
        var place = points.Count;
        while (place > 0 && points[place - 1].At > at) place--;
        points.Insert(place, new(at, value, ease));
    }

    public bool IsEmpty => points.Count == 0;

    /// <summary>The value at a moment. Angles are taken as written, so that 0 to 360 is a whole turn.</summary>
    public Vector4 Read(float time, float length, bool loops)
    {
        var next = 0;
        var ring = new Ring(points, length, loops);
        while (ring[next].At <= time && (loops || next < points.Count)) next++;
        var (from, to) = (ring[next - 1], ring[next]);
        var duration = to.At - from.At;
        if (duration <= 0) return to.Value;
        var part = (time - from.At) / duration;
        if (to.Ease != Ease.Flow) return from.Value + (to.Value - from.Value) * to.Ease.Apply(part);

        // A curve that passes each key as fast as its neighbours ask for, and never beyond them.
        var (leave, arrive) = (Slope(ring[next - 2], from, to) * duration, Slope(from, to, ring[next + 1]) * duration);
        var (square, cube) = (part * part, part * part * part);
        return from.Value + (to.Value - from.Value) * (3 * square - 2 * cube)
            + leave * (cube - 2 * square + part) + arrive * (cube - square);
    }

    static Vector4 Slope(Point before, Point at, Point after)
    {
        if (at.At <= before.At || after.At <= at.At) return default;
        var (into, on) = ((at.Value - before.Value) / (at.At - before.At), (after.Value - at.Value) / (after.At - at.At));
        return Vector4.ConditionalSelect(Vector4.GreaterThan(into * on, default), 2 * into * on / (into + on), default);
    }

    /// <summary>The points as they follow each other: those of a loop go on before and after it, others stand still there.</summary>
    readonly struct Ring(List<Point> points, float length, bool loops)
    {
        // A key at the very end of a loop is the one at its start, one lap later; perhaps a whole turn further on.
        readonly bool isClosed = loops && points.Count > 1 && points[0].At <= 0 && points[^1].At >= length * 0.999f;

        public Point this[int index]
        {
            get
            {
                if (!loops) return points[Math.Clamp(index, 0, points.Count - 1)];
                var count = isClosed ? points.Count - 1 : points.Count;
                var lap = (int)MathF.Floor((float)index / count);
                var place = index - lap * count;
                var point = points[place] with { At = points[place].At + lap * length };
                if (!isClosed) return point;
                return point with
                {
                    Value = point.Value + lap * (points[^1].Value - points[0].Value), Ease = points[place == 0 ? ^1 : place].Ease,
                };
            }
        }
    }
}
