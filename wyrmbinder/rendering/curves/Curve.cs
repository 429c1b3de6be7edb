using System.Numerics;

namespace RNX.Math;

/// <summary>A spline through points that can be walked by distance. A closed one repeats its first point at its end.</summary>
public sealed partial class Curve(Interpolation interpolation = Interpolation.Linear, bool closed = false)
{
    readonly List<Vector3> points = [];
    readonly List<float> spaces = [], arcLenghts = [];

    public Curve(Interpolation interpolation, bool closed, IEnumerable<Vector3> points) : this(interpolation, closed) =>
        BuildFromPointsList(points);

    public int Count => points.Count;
    public int ArcCount => int.Max(0, Count - 1);
    public float Length => spaces.Count == 0 ? 0 : spaces[^1];

    /// <summary>The lengths follow at the next change.</summary>
    public bool IsClosed { get; set; } = closed;

    public Interpolation InterpolationType
    {
        get;
        set
        {
            field = value;
            BuildFromPointsList(points);
        }
    } = interpolation;

    /// <summary>How many arcs to each side a point bends.</summary>
    int Reach => InterpolationType == Interpolation.Linear ? 1 : 2;

    public Vector3 this[int index]
    {
        get => points[index];
        set
        {
            points[index] = value;
            Measure(index - Reach, index + Reach - 1);
        }
    }

    public float GetArcLenght(int arc) => arcLenghts[arc];
    public float GetSpaceAt(int point) => spaces[point];

    public void Clear() => BuildFromPointsList([]);

    public void BuildFromPointsList(IEnumerable<Vector3> list)
    {
        Vector3[] all = [.. list];
        points.Clear();
        points.AddRange(all);
        arcLenghts.Clear();
        arcLenghts.AddRange(new float[ArcCount]);
        Measure(0, ArcCount - 1);
    }

    public void Add(Vector3 point)
    {
        points.Add(point);
        if (Count > 1) arcLenghts.Add(0);
        // The first arc of a ring leans on the last one, and is the one after it.
        Measure(ArcCount - Reach, IsClosed ? ArcCount : ArcCount - 1);
    }

    public void Insert(int index, Vector3 point)
    {
        points.Insert(index, point);
        BuildFromPointsList(points);
    }

    public void RemoveAt(int index)
    {
        points.RemoveAt(index);
        if (arcLenghts.Count > 0) arcLenghts.RemoveAt(int.Min(index, arcLenghts.Count - 1));
        Measure(index - Reach, index + Reach - 1);
    }

    // Only arcs that have changed their shape are measured anew. They are counted round the ends, as a ring needs it.
    void Measure(int first, int last)
    {
        for (var i = first; i <= last && i < first + ArcCount; i++)
        {
            var arc = (i % ArcCount + ArcCount) % ArcCount;
            arcLenghts[arc] = ComputeArcLength(arc, 0, 1);
        }
        spaces.Clear();
        for (var point = 0; point < Count; point++) spaces.Add(point == 0 ? 0 : spaces[^1] + arcLenghts[point - 1]);
    }
}
