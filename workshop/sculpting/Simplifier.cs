using System.Numerics;

namespace Workshop;

/// <summary>
/// Takes triangles out of a mesh, always where it is least seen: two neighbouring points become one, as long as the skin
/// keeps whole and no triangle turns over. Borders keep their line.
/// </summary>
sealed class Simplifier
{
    const int Dimensions = Quadric.Dimensions;

    readonly float[] points;
    readonly double[] errors;
    readonly float[] areas;
    readonly int[] corners;
    // The corners around each point, as chains: the first of a point, and the next of each corner.
    readonly int[] firsts, nexts;
    readonly int[] changes, marks, heirs;
    readonly PriorityQueue<(int A, int B, int Changes), float> offers = new();
    int mark;

    /// <param name="points">Nine numbers each: where the point is in metres, and its colour and joints in a measure like it.</param>
    /// <param name="importance">How closely one looks at each point.</param>
    public Simplifier(float[] points, int[] corners, float[] importance)
    {
        (this.points, this.corners) = ((float[])points.Clone(), (int[])corners.Clone());
        var count = points.Length / Dimensions;
        (errors, areas) = (new double[count * Quadric.Size], new float[count]);
        (firsts, nexts, changes, marks) = (new int[count], new int[corners.Length], new int[count], new int[count]);
        heirs = [.. Enumerable.Range(0, count)];
        Array.Fill(firsts, -1);
        Triangles = corners.Length / 3;
        for (var corner = 0; corner < corners.Length; corner++)
        {
            (nexts[corner], firsts[corners[corner]]) = (firsts[corners[corner]], corner);
            if (corner % 3 != 0) continue;
            var (a, b, c) = (corners[corner], corners[corner + 1], corners[corner + 2]);
            var area = Vector3.Cross(At(b) - At(a), At(c) - At(a)).Length() / 2;
            var weight = area * MathF.Max(importance[a], MathF.Max(importance[b], importance[c]));
            foreach (var point in (ReadOnlySpan<int>)[a, b, c])
            {
                Quadric.Add(ErrorOf(point), Point(a), Point(b), Point(c), weight);
                areas[point] += area;
            }
        }
        var edges = new HashSet<(int, int)>();
        for (var corner = 0; corner < corners.Length; corner++) edges.Add((corners[corner], corners[Following(corner)]));
        foreach (var (a, b) in edges)
        {
            var isBorder = !edges.Contains((b, a));
            if (isBorder) HoldBorder(a, b);
            if (isBorder || a < b) Offer(a, b);
        }
    }

    public int Triangles { get; private set; }
    /// <summary>How far, in metres, the mesh has moved from the first one where it moved most.</summary>
    public float Error { get; private set; }

    /// <summary>The corners of the triangles that are left, three by three.</summary>
    public IEnumerable<int> Corners => corners.Where((_, corner) => !IsGone(corner / 3));

    /// <summary>Where a point is now.</summary>
    public Vector3 At(int point) => Place(Point(point));

    /// <summary>The point that a first point has become.</summary>
    public int HeirOf(int point)
    {
        while (heirs[point] != point) point = heirs[point] = heirs[heirs[point]];
        return point;
    }

    /// <summary>Stops when so few triangles are left, or when the next step would be wrong by more than some metres.</summary>
    public void Reduce(int triangles, float error = float.MaxValue)
    {
        Span<float> joined = stackalloc float[Dimensions];
        while (Triangles > triangles && offers.TryPeek(out var edge, out var offered) && offered < error * error)
        {
            offers.Dequeue();
            var (a, b, when) = edge;
            if (changes[a] + changes[b] != when || firsts[a] < 0 || firsts[b] < 0) continue;
            var wrong = Settle(a, b, joined);
            // What would tear the skin or fold it waits until nothing as long as this edge can be seen.
            if (!KeepsSkin(a, b) || TurnsOver(a, b, Place(joined)) || TurnsOver(b, a, Place(joined)))
                wrong = MathF.Max(wrong, Vector3.DistanceSquared(At(a), At(b)));
            if (wrong > offered) offers.Enqueue(edge, wrong);
            else
            {
                Error = MathF.Max(Error, MathF.Sqrt(wrong));
                Join(a, b, joined);
            }
        }
    }

    /// <summary>Adds an upright wall along the edge, far heavier than the surface, so that no gap opens beside a border.</summary>
    void HoldBorder(int a, int b)
    {
        var way = At(b) - At(a);
        var across = Vector3.Normalize(new(way.Z, 0, -way.X));
        foreach (var point in (ReadOnlySpan<int>)[a, b]) Quadric.Add(ErrorOf(point), At(a), across, 1000 * way.LengthSquared());
    }

    void Offer(int a, int b)
    {
        Span<float> joined = stackalloc float[Dimensions];
        offers.Enqueue((a, b, changes[a] + changes[b]), Settle(a, b, joined));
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
        return (float)(Quadric.Error(sum, joined) / (areas[a] + areas[b] + 1e-12));
    }

    /// <summary>
    /// Whether the skin keeps whole: two neighbours share exactly the points beside their edge (two, or one at a border),
    /// these keep at least three neighbours, and no two borders meet.
    /// </summary>
    bool KeepsSkin(int a, int b)
    {
        mark += 2;
        for (var corner = firsts[a]; corner >= 0; corner = nexts[corner])
            if (!IsGone(corner / 3)) marks[corners[Following(corner)]] = marks[corners[Following(Following(corner))]] = mark;
        var (shared, beside) = (0, 0);
        for (var corner = firsts[b]; corner >= 0; corner = nexts[corner])
        {
            if (IsGone(corner / 3)) continue;
            var (c, d) = (corners[Following(corner)], corners[Following(Following(corner))]);
            if (c == a || d == a) beside++;
            foreach (var other in (ReadOnlySpan<int>)[c, d])
                if (marks[other] == mark)
                {
                    marks[other] = mark + 1;
                    shared++;
                    var (count, isBorder) = TrianglesAt(other);
                    if (count <= (isBorder ? 1 : 3)) return false;
                }
        }
        return shared == beside && (beside == 1 || !TrianglesAt(a).IsBorder || !TrianglesAt(b).IsBorder);
    }

    (int Count, bool IsBorder) TrianglesAt(int point)
    {
        // Inside a skin each neighbour comes after one triangle and before another: the sums are equal.
        var (count, difference) = (0, 0L);
        for (var corner = firsts[point]; corner >= 0; corner = nexts[corner])
        {
            if (IsGone(corner / 3)) continue;
            count++;
            difference += corners[Following(corner)] - corners[Following(Following(corner))];
        }
        return (count, difference != 0);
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
        areas[a] += areas[b];
        heirs[b] = a;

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
