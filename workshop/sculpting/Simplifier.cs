using System.Numerics;

namespace Workshop;

/// <summary>
/// Takes triangles out of a mesh, always where it is least seen: two neighbouring points become one, as long as the mesh
/// stays closed and no triangle turns over.
/// </summary>
sealed class Simplifier
{
    const int Dimensions = Quadric.Dimensions;

    readonly float[] points;
    readonly double[] errors;
    readonly int[] corners;
    // The corners around each point, as chains: the first of a point, and the next of each corner.
    readonly int[] firsts, nexts;
    readonly int[] changes, marks;
    readonly PriorityQueue<(int A, int B, int Changes), float> edges = new();
    int mark;

    /// <param name="points">Nine numbers each: where the point is in metres, and its colour and joints in a measure like it.</param>
    /// <param name="weights">How much each triangle is seen.</param>
    public Simplifier(float[] points, int[] corners, float[] weights)
    {
        (this.points, this.corners) = ((float[])points.Clone(), (int[])corners.Clone());
        var count = points.Length / Dimensions;
        errors = new double[count * Quadric.Size];
        (firsts, nexts, changes, marks) = (new int[count], new int[corners.Length], new int[count], new int[count]);
        Array.Fill(firsts, -1);
        Triangles = corners.Length / 3;
        for (var corner = 0; corner < corners.Length; corner++)
        {
            (nexts[corner], firsts[corners[corner]]) = (firsts[corners[corner]], corner);
            if (corner % 3 != 0) continue;
            var (a, b, c) = (corners[corner], corners[corner + 1], corners[corner + 2]);
            var weight = weights[corner / 3] * Vector3.Cross(At(b) - At(a), At(c) - At(a)).Length() / 2;
            foreach (var point in (ReadOnlySpan<int>)[a, b, c]) Quadric.Add(ErrorOf(point), Point(a), Point(b), Point(c), weight);
        }
        for (var corner = 0; corner < corners.Length; corner++)
            if (corners[corner] < corners[Following(corner)]) Offer(corners[corner], corners[Following(corner)]);
    }

    public int Triangles { get; private set; }
    /// <summary>How far, in metres, the mesh has moved from the first one where it moved most.</summary>
    public float Error { get; private set; }

    /// <summary>The corners of the triangles that are left, three by three.</summary>
    public IEnumerable<int> Corners => corners.Where((_, corner) => !IsGone(corner / 3));

    /// <summary>Where a point is now.</summary>
    public Vector3 At(int point) => Place(Point(point));

    public void ReduceTo(int triangles)
    {
        Span<float> joined = stackalloc float[Dimensions];
        while (Triangles > triangles && edges.TryDequeue(out var edge, out var offered))
        {
            var (a, b, when) = edge;
            if (changes[a] + changes[b] != when || firsts[a] < 0 || firsts[b] < 0) continue;
            var error = Settle(a, b, joined);
            // What would tear the skin or fold it waits until nothing as long as this edge can be seen.
            if (!KeepsSkin(a, b) || TurnsOver(a, b, Place(joined)) || TurnsOver(b, a, Place(joined)))
                error = MathF.Max(error, Vector3.DistanceSquared(At(a), At(b)));
            if (error > offered) edges.Enqueue(edge, error);
            else
            {
                Error = MathF.Max(Error, MathF.Sqrt(error));
                Join(a, b, joined);
            }
        }
    }

    void Offer(int a, int b)
    {
        Span<float> joined = stackalloc float[Dimensions];
        edges.Enqueue((a, b, changes[a] + changes[b]), Settle(a, b, joined));
    }

    /// <summary>Where two points would best be one, and how wrong that is: a mean squared distance.</summary>
    float Settle(int a, int b, Span<float> joined)
    {
        Span<double> sum = stackalloc double[Quadric.Size];
        var errorA = ErrorOf(a);
        var errorB = ErrorOf(b);
        for (var i = 0; i < sum.Length; i++) sum[i] = errorA[i] + errorB[i];
        var pointA = Point(a);
        var pointB = Point(b);
        for (var i = 0; i < Dimensions; i++) joined[i] = (pointA[i] + pointB[i]) / 2;
        Quadric.Settle(sum, joined);
        return (float)(Quadric.Error(sum, joined) / (Quadric.Weight(sum) + 1e-12));
    }

    /// <summary>
    /// Whether the mesh stays a closed skin: two neighbours share exactly the two points beside their edge, and these keep at
    /// least three neighbours.
    /// </summary>
    bool KeepsSkin(int a, int b)
    {
        mark += 2;
        for (var corner = firsts[a]; corner >= 0; corner = nexts[corner])
            if (!IsGone(corner / 3)) marks[corners[Following(corner)]] = marks[corners[Following(Following(corner))]] = mark;
        var shared = 0;
        for (var corner = firsts[b]; corner >= 0; corner = nexts[corner])
        {
            if (IsGone(corner / 3)) continue;
            foreach (var other in (ReadOnlySpan<int>)[corners[Following(corner)], corners[Following(Following(corner))]])
                if (marks[other] == mark)
                {
                    marks[other] = mark + 1;
                    shared++;
                    if (NeighboursOf(other) <= 3) return false;
                }
        }
        return shared == 2;
    }

    int NeighboursOf(int point)
    {
        var count = 0;
        for (var corner = firsts[point]; corner >= 0; corner = nexts[corner]) if (!IsGone(corner / 3)) count++;
        return count;
    }

    /// <summary>Whether a triangle of a point, if the point moved, would face another way.</summary>
    bool TurnsOver(int point, int partner, Vector3 to)
    {
        for (var corner = firsts[point]; corner >= 0; corner = nexts[corner])
        {
            if (IsGone(corner / 3)) continue;
            var (b, c) = (corners[Following(corner)], corners[Following(Following(corner))]);
            if (b == partner || c == partner) continue;
            var before = Vector3.Cross(At(b) - At(point), At(c) - At(point));
            var after = Vector3.Cross(At(b) - to, At(c) - to);
            if (Vector3.Dot(before, after) < 0.2f * before.Length() * after.Length()) return true;
        }
        return false;
    }

    void Join(int a, int b, ReadOnlySpan<float> joined)
    {
        joined.CopyTo(Point(a));
        var errorA = ErrorOf(a);
        var errorB = ErrorOf(b);
        for (var i = 0; i < errorA.Length; i++) errorA[i] += errorB[i];

        var last = -1;
        for (var corner = firsts[b]; corner >= 0; corner = nexts[corner])
        {
            if (!IsGone(corner / 3))
            {
                corners[corner] = a;
                if (IsGone(corner / 3)) Triangles--;
            }
            last = corner;
        }
        (nexts[last], firsts[a], firsts[b]) = (firsts[a], firsts[b], -1);
        Tidy(a);

        changes[a]++;
        mark += 2;
        for (var corner = firsts[a]; corner >= 0; corner = nexts[corner])
            foreach (var other in (ReadOnlySpan<int>)[corners[Following(corner)], corners[Following(Following(corner))]])
            {
                if (marks[other] == mark) continue;
                marks[other] = mark;
                Offer(a, other);
            }
    }

    // Takes the corners of triangles that are gone out of a point's chain.
    void Tidy(int point)
    {
        ref var link = ref firsts[point];
        while (link >= 0)
        {
            if (IsGone(link / 3)) link = nexts[link];
            else link = ref nexts[link];
        }
    }

    // A triangle with a point twice is none.
    bool IsGone(int triangle)
    {
        var (a, b, c) = (corners[triangle * 3], corners[triangle * 3 + 1], corners[triangle * 3 + 2]);
        return a == b || b == c || c == a;
    }

    static int Following(int corner) => corner % 3 == 2 ? corner - 2 : corner + 1;
    Span<float> Point(int point) => points.AsSpan(point * Dimensions, Dimensions);
    Span<double> ErrorOf(int point) => errors.AsSpan(point * Quadric.Size, Quadric.Size);
    static Vector3 Place(ReadOnlySpan<float> point) => new(point[0], point[1], point[2]);
}
