using System.Numerics;
using Engine;
using Wyrmbinder;

namespace RNX.VFX;

/// <summary>A ribbon behind something that moves. Its mesh never grows: a new point takes the place of the oldest.</summary>
public sealed class Polyline
{
    /// <param name="tangent">Where it is going.</param>
    /// <param name="u0">The texture across the ribbon, from this edge to <paramref name="u1"/>.</param>
    /// <param name="isFirst">Nothing joins it to the point before.</param>
    public readonly record struct Point(
        Vector3 point, Vector3 tangent, Vector3 normal, float width, float u0 = 0, float u1 = 1, float v = 0, bool isFirst = false);

    readonly TimeSource timeSource;
    // Quad q joins the slots q and q + 1. To go round, the last slot is copied into the first.
    readonly Point[] points;
    int backIndex;
    float lastPointTimeStamp;
    Vector3 lastPointPosition;

    /// <summary>What <see cref="AddPoint"/> asks of a point.</summary>
    public float minDistBetweenPoints, minTimeBetweenPoints;

    public Polyline(string meshName, int numPoints, Point startPoint, TimeSource? timeSource = null)
    {
        this.timeSource = timeSource ?? TimeManager.Instance.MasterSource;
        var corners = 4 * (numPoints - 1);
        points = new Point[numPoints];
        Mesh = new(meshName)
        {
            Vertices = new Vector3[corners], Normals = new Vector3[corners], Uvs = new Vector2[corners],
            Triangles = [.. from quad in Enumerable.Range(0, numPoints - 1) from corner in (int[])[0, 1, 2, 2, 3, 0]
                select 4 * quad + corner],
        };
        Reset(startPoint);
    }

    public LiveMesh Mesh { get; }
    public int Count { get; private set; }

    public Point Front { get => this[0]; set => this[0] = value; }
    public Point Back { get => this[Count - 1]; set => this[Count - 1] = value; }

    /// <summary>The oldest is 0.</summary>
    public Point this[int index]
    {
        get => points[Slot(index)];
        set
        {
            var slot = Slot(index);
            points[slot] = value;
            if (index > 0 && slot > 0) Join(slot - 1);
            if (index < Count - 1 && slot < points.Length - 1) Join(slot);
        }
    }

    public float Length
    {
        get
        {
            var sum = 0f;
            for (var i = 1; i < Count; i++) sum += Vector3.Distance(this[i - 1].point, this[i].point);
            return sum;
        }
    }

    public void Reset(Point startPoint)
    {
        Array.Fill(points, startPoint);
        for (var quad = 0; quad < points.Length - 1; quad++) Join(quad);
        (backIndex, Count) = (1, 1);
        Flush();
    }

    /// <summary>False if it comes too soon or too near.</summary>
    public bool AddPoint(Point point)
    {
        var passed = timeSource.TotalTime - lastPointTimeStamp;
        var isEarly = minTimeBetweenPoints > 0 && passed < minTimeBetweenPoints;
        if (!point.isFirst && (isEarly || Vector3.Distance(point.point, lastPointPosition) < minDistBetweenPoints)) return false;
        PushBack(point);
        // The beat is kept, so that uneven frames give even points.
        (lastPointPosition, lastPointTimeStamp) =
            (point.point, timeSource.TotalTime - float.Min(minTimeBetweenPoints, passed - minTimeBetweenPoints));
        return true;
    }

    public void PushBack(Point point)
    {
        if (backIndex == points.Length - 1) (points[0], backIndex) = (points[^1], 0);
        points[++backIndex] = point;
        Join(backIndex - 1);
        Count = int.Min(points.Length, Count + 1);
    }

    public void FillQuad(int quadIndex, Point curPt, Point nextPt)
    {
        Fill(4 * quadIndex, curPt, side: 1);
        Fill(4 * quadIndex + 1, nextPt, side: 1);
        Fill(4 * quadIndex + 2, nextPt, side: -1);
        Fill(4 * quadIndex + 3, curPt, side: -1);
    }

    /// <summary>Shows what has changed.</summary>
    public void Flush() => Mesh.Changed();

    int Slot(int index) => (index + backIndex + 1 - Count + points.Length) % points.Length;

    // A gap shrinks to a line, or it would go on showing what lay there a round ago.
    void Join(int quad) => FillQuad(quad, points[points[quad + 1].isFirst ? quad + 1 : quad], points[quad + 1]);

    void Fill(int corner, in Point at, int side)
    {
        var across = Vector3.Cross(at.tangent, at.normal);
        Mesh.Vertices[corner] = at.point + (across == default ? default : Vector3.Normalize(across) * side * at.width / 2);
        (Mesh.Normals[corner], Mesh.Uvs[corner]) = (at.normal, new(side > 0 ? at.u0 : at.u1, at.v));
    }
}
