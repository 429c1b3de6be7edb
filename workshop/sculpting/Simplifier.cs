using System.Numerics;

namespace Workshop;

/// <summary>
/// Takes triangles out of a mesh, always where it is least seen: two neighbouring points become one, as long as the skin
/// keeps whole, no triangle turns over and nothing loses its outline. Borders keep their line.
/// </summary>
sealed class Simplifier
{
    public const int Dimensions = 3 + Patch.Traits;

    readonly Patch[] patches;
    readonly int[] corners;
    // The corners around each point, as chains: the first of a point, and the next of each corner.
    readonly int[] firsts, nexts;
    readonly int[] marks, heirs;
    readonly bool[] isAtBorder;
    // Each point offers to join one neighbour. Only its last offer counts.
    readonly PriorityQueue<(int Point, int Number), float> offers;
    readonly (int Number, int Partner)[] offered;
    int mark;

    /// <param name="points">Ten numbers each: where the point is in metres, and its colour, joints and shade in a measure like it.</param>
    /// <param name="importance">How closely one looks at each point.</param>
    /// <param name="thickness">Half of how thick the thing is at each point. A ground has none, and can't break.</param>
    public Simplifier(float[] points, int[] corners, float[] importance, float[]? thickness = null)
    {
        this.corners = (int[])corners.Clone();
        var count = points.Length / Dimensions;
        (patches, offered, offers) = (new Patch[count], new (int, int)[count], new(count));
        (firsts, nexts, marks) = (new int[count], new int[corners.Length], new int[count]);
        heirs = [.. Enumerable.Range(0, count)];
        Array.Fill(firsts, -1);
        Triangles = corners.Length / 3;
        for (var point = 0; point < count; point++) (patches[point].Place, patches[point].Points) = (new(Point(point)), 1);
        for (var corner = 0; corner < corners.Length; corner++)
        {
            (nexts[corner], firsts[corners[corner]]) = (firsts[corners[corner]], corner);
            if (corner % 3 != 0) continue;
            var (a, b, c) = (corners[corner], corners[corner + 1], corners[corner + 2]);
            var matters = MathF.Max(importance[a], MathF.Max(importance[b], importance[c]));
            var triangle = Patch.Of(Point(a), Point(b), Point(c), matters, thickness?[a] ?? float.PositiveInfinity);
            foreach (var point in (ReadOnlySpan<int>)[a, b, c]) patches[point].Add(triangle);
        }
        isAtBorder = Array.ConvertAll(heirs, point => TrianglesAt(point).IsBorder);
        for (var point = 0; point < count; point++)
            if (isAtBorder[point]) HoldBorder(point);
        for (var point = 0; point < count; point++) Offer(point, isCareful: false);

        ReadOnlySpan<float> Point(int point) => points.AsSpan(point * Dimensions, Dimensions);
    }

    public int Triangles { get; private set; }

    /// <summary>By what share of its thickness a surface may be off. With more, what would have broken before is offered again.</summary>
    public float Slack
    {
        get;
        set
        {
            field = value;
            for (var point = 0; point < firsts.Length; point++)
                if (firsts[point] >= 0 && offered[point].Partner < 0) Offer(point, isCareful: false);
        }
    } = 1;

    /// <summary>How far, in metres, the mesh has moved from the first one where it moved most.</summary>
    public float Error { get; private set; }

    /// <summary>The corners of the triangles that are left, three by three.</summary>
    public IEnumerable<int> Corners => corners.Where((_, corner) => !IsGone(corner / 3));

    /// <summary>Where a point is now.</summary>
    public Vector3 At(int point) => patches[point].Place;

    /// <summary>The point that a first point has become.</summary>
    public int HeirOf(int point)
    {
        while (heirs[point] != point) point = heirs[point] = heirs[heirs[point]];
        return point;
    }

    /// <summary>
    /// Stops when so few triangles are left, when the next step would be wrong by more than some metres, or when any step
    /// would break something.
    /// </summary>
    public void Reduce(int triangles, float error = float.MaxValue)
    {
        while (Triangles > triangles && offers.TryPeek(out var offer, out var promised) && promised < error * error)
        {
            offers.Dequeue();
            var (a, (number, b)) = (offer.Point, offered[offer.Point]);
            if (offer.Number != number || firsts[a] < 0) continue;
            // The partner may have joined another since.
            var (place, wrong) = firsts[b] < 0 ? (default, float.MaxValue) : Patch.Meet(patches[a], patches[b]);
            if (wrong > promised) Offer(a, isCareful: false);
            else if ((wrong = WithHarm(a, b, place, wrong)) > promised) Offer(a, isCareful: true);
            else
            {
                Error = MathF.Max(Error, MathF.Sqrt(wrong));
                Join(a, b, place);
            }
        }
    }

    /// <summary>Takes away, whole, each loose piece that is no larger than some metres: an eye, a nail, an icicle.</summary>
    public void LeaveOut(float size)
    {
        mark += 2;
        var piece = new List<int>();
        foreach (var first in Corners.ToArray())
        {
            if (marks[first] == mark) continue;
            var extent = Extent.Nothing;
            piece.Clear();
            piece.Add(first);
            marks[first] = mark;
            for (var i = 0; i < piece.Count; i++)
            {
                extent = extent.With(new(At(piece[i]), At(piece[i])));
                for (var corner = firsts[piece[i]]; corner >= 0; corner = nexts[corner])
                {
                    if (IsGone(corner / 3) || marks[corners[Following(corner)]] == mark) continue;
                    piece.Add(corners[Following(corner)]);
                    marks[piece[^1]] = mark;
                }
            }
            var triangles = piece.Sum(point => TrianglesAt(point).Count) / 3;
            if (extent.Size.Length() > size || triangles == Triangles) continue;
            Triangles -= triangles;
            foreach (var point in piece)
                for (; firsts[point] >= 0; firsts[point] = nexts[firsts[point]]) corners[firsts[point]] = first;
        }
    }

    /// <summary>Adds an upright wall along a point's border, far heavier than the surface, so that no gap opens beside it.</summary>
    void HoldBorder(int a)
    {
        for (var corner = firsts[a]; corner >= 0; corner = nexts[corner])
        {
            var b = corners[Following(corner)];
            var back = firsts[b];
            while (back >= 0 && corners[Following(back)] != a) back = nexts[back];
            if (back >= 0) continue;
            var way = At(b) - At(a);
            var across = Vector3.Normalize(new(way.Z, 0, -way.X));
            patches[a].Hold(across, 1000 * way.LengthSquared());
            patches[b].Hold(across, 1000 * way.LengthSquared());
        }
    }

    /// <param name="isCareful">Looks at what each step would do to the mesh, too. That is dear and seldom matters.</param>
    void Offer(int a, bool isCareful)
    {
        var (partner, least) = (-1, float.MaxValue);
        for (var corner = firsts[a]; corner >= 0; corner = nexts[corner])
        {
            if (IsGone(corner / 3)) continue;
            // Each neighbour follows in one triangle, but at a border one only goes before.
            for (var other = Following(corner); other != corner; other = isAtBorder[a] ? Following(other) : corner)
            {
                var b = corners[other];
                var (place, wrong) = Patch.Meet(patches[a], patches[b]);
                if (isCareful && wrong < least) wrong = WithHarm(a, b, place, wrong);
                if (wrong < least) (partner, least) = (b, wrong);
            }
        }
        offered[a] = (offered[a].Number + 1, partner);
        if (partner >= 0) offers.Enqueue((a, offered[a].Number), least);
    }

    /// <summary>What would tear the skin or fold it waits until nothing as long as the edge can be seen; what would break, for ever.</summary>
    float WithHarm(int a, int b, Vector3 place, float wrong) =>
        Patch.Breaks(patches[a], patches[b], place, Slack) ? float.MaxValue
        : KeepsSkin(a, b) && !TurnsOver(a, b, place) && !TurnsOver(b, a, place) ? wrong
        : MathF.Max(wrong, Vector3.DistanceSquared(At(a), At(b)));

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
        return shared == beside && (beside == 1 || !isAtBorder[a] || !isAtBorder[b]);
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

    void Join(int a, int b, Vector3 place)
    {
        patches[a].Add(patches[b]);
        patches[a].MoveTo(place);
        (heirs[b], isAtBorder[a]) = (a, isAtBorder[a] || isAtBorder[b]);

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
        Offer(a, isCareful: false);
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
}
