using System.Numerics;

namespace Engine;

/// <summary>Finds the fewest steps that take a foot where it was drawn.</summary>
/// <param name="passes">How fast the ground goes back below it.</param>
sealed class Footfalls(Leg leg, Vector3 passes)
{
    /// <summary>So long somebody who tumbles still has his feet where they were.</summary>
    public const float Falls = 0.15f;

    /// <summary>What a step costs: as much as a foot that stands 10 cm beside its place for a fifth of a second.</summary>
    const float Step = 0.002f;
    /// <summary>What each second costs that it is in the air.</summary>
    const float Air = 0.06f;
    /// <summary>The same if no other foot is on the ground.</summary>
    const float Hop = 0.8f;
    /// <summary>Nobody steps for less.</summary>
    const float Near = 0.012f;

    readonly List<Stand> stands = [];

    public Stand[] Of(Tread[] drawn, bool loops)
    {
        if (!Array.Exists(drawn, static tread => tread.Stands)) return [];
        // A loop is best begun while the foot is in the air.
        var air = loops ? Array.FindIndex(drawn, static tread => !tread.Stands) : -1;
        if (air > 0) drawn = [.. drawn[air..^1], .. drawn[..(air + 1)].Select(tread => tread with { At = tread.At + drawn[^1].At })];
        for (int from = 0, to; from < drawn.Length; from = to + 1)
        {
            to = from;
            while (to < drawn.Length - 1
                && (drawn[to + 1].Stands, drawn[to + 1].IsUpright) == (drawn[from].Stands, drawn[from].IsUpright)) to++;
            var (begins, ends) = (air < 0 && from == 0, air < 0 && to == drawn.Length - 1);
            if (!drawn[from].IsUpright)
                Free(drawn[from] with { At = drawn[from].At + (begins ? 0 : Falls) },
                    drawn[to] with { At = drawn[to].At - (ends ? 0 : Falls) });
            else if (!drawn[from].Stands)
            {
                if (begins) Free(drawn[from], drawn[from]);
                if (ends) Free(drawn[to], drawn[to]);
            }
            // Not where it touches the ground only in passing.
            else if (begins || ends || drawn[to].At - drawn[from].At > Feet.Quickest / 2) Divide(drawn[from..(to + 1)], begins, ends);
        }
        return [.. stands];

        void Free(Tread from, Tread to)
        {
            if (from.At <= to.At) stands.Add(new(from.At, to.At, from.Place, to.Place, 0, 0) { IsFree = true, Floats = from.Floats });
        }
    }

    /// <summary>Among all ways to divide the time on the ground into stands and steps, the cheapest.</summary>
    /// <param name="begins">There it must begin where it was drawn: another clip has left it there.</param>
    /// <param name="ends">The same for its end.</param>
    void Divide(Tread[] drawn, bool begins, bool ends)
    {
        var last = drawn.Length - 1;
        var places = Array.ConvertAll(drawn, tread => tread.Place - passes * tread.At);
        var seconds = last > 0 ? (drawn[last].At - drawn[0].At) / last : 1;
        var quickest = Math.Min((int)MathF.Round(Feet.Quickest / seconds), last);
        // Up to each moment, so that those of any stretch are a difference.
        var (sums, squares, air) = (new Vector3[last + 2], new float[last + 2], new float[last + 2]);
        for (var i = 0; i <= last; i++)
            (sums[i + 1], squares[i + 1], air[i + 1]) =
                (sums[i] + places[i], squares[i] + places[i].LengthSquared(), air[i] + (drawn[i].IsLast ? Hop : Air) * seconds);

        // What it costs at least until a stand begins at a moment, or ends there, and where what was before it did.
        var (begun, ended) = (new (float Cost, int Before)[last + 1], new (float Cost, int Since)[last + 1]);
        for (var i = 0; i <= last; i++)
        {
            begun[i] = (begins ? i == 0 ? 0 : float.MaxValue : air[i], -1);
            for (var before = 0; before <= i - quickest; before++)
                if (ended[before].Cost + Step + air[i] - air[before] is var cost && cost < begun[i].Cost) begun[i] = (cost, before);
            ended[i] = (float.MaxValue, i);
            for (var since = 0; since <= i; since++)
                if (IsFirm(since, i) && begun[since].Cost + Strays(since, i) is var cost && cost < ended[i].Cost) ended[i] = (cost, since);
        }

        var (first, latest) = (stands.Count, last);
        for (var i = 0; i < last && !ends; i++)
            if (ended[i].Cost - air[i] < ended[latest].Cost - air[latest]) latest = i;
        for (int end = latest, before; end >= 0; end = before)
        {
            var (from, to) = (ended[end].Since, end);
            before = begun[from].Before;
            var place = Place(from, to);
            var leaves = IsWhole(from, to) ? places[last] : place;
            // What would be pulled along leaves the ground instead.
            for (var i = 0; i < quickest && to > from && to < last && IsPulled(to); i++) to--;
            for (var i = 0; i < quickest && from < to && from > 0 && IsPulled(from); i++) from++;
            stands.Insert(first, new(drawn[from].At, drawn[to].At, place + passes * drawn[from].At, leaves + passes * drawn[to].At,
                drawn[from].Height, drawn[to].Height) { Steps = end < latest });

            bool IsPulled(int i) => !leg.Reaches(drawn[i], place + passes * drawn[i].At);
        }

        bool IsWhole(int from, int to) => begins && ends && from == 0 && to == last;
        // Nobody dances, unless one clip ends and another begins.
        bool IsFirm(int from, int to) => to - from >= quickest || (from == 0 && begins) || (to == last && ends);
        Vector3 Place(int from, int to) =>
            begins && from == 0 ? places[0] : ends && to == last ? places[last] : (sums[to + 1] - sums[from]) / (to + 1 - from);

        // How far, and how long, it is beside its place.
        float Strays(int from, int to)
        {
            if (IsWhole(from, to) && Vector3.Distance(places[0], places[last]) > Near) return float.MaxValue;
            var (place, sum) = (Place(from, to), sums[to + 1] - sums[from]);
            return MathF.Max(squares[to + 1] - squares[from] - 2 * Vector3.Dot(place, sum) + (to + 1 - from) * place.LengthSquared(), 0)
                * seconds;
        }
    }
}
