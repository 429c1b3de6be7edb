using System.Numerics;
using System.Runtime.CompilerServices;

namespace Workshop;

/// <summary>
/// The piece of the first surface that a point of a simplified mesh stands for: its shape, and how its colours, joints and shade run
/// over it. Everything is counted from the point itself, so that small numbers stay exact.
/// </summary>
struct Patch
{
    public const int Colours = 3, Traits = 7;

    /// <summary>For each part of the colour and of the joint, and for the shade: its slope along the surface, and its value here.</summary>
    [InlineArray(Traits)]
    struct Slopes { Vector4 first; }

    public Vector3 Place;
    /// <summary>How many points of the first surface have become this one.</summary>
    public int Points;
    float area, traitWeight, thinness;
    // How wrong a place is in all, and in shape alone.
    Quadric whole, shape;
    Slopes slopes;

    /// <summary>A triangle, seen from its first corner.</summary>
    public static Patch Of(ReadOnlySpan<float> a, ReadOnlySpan<float> b, ReadOnlySpan<float> c, float importance, float thickness)
    {
        var patch = new Patch { Place = new(a) };
        var (u, v) = (new Vector3(b) - patch.Place, new Vector3(c) - patch.Place);
        var across = Vector3.Cross(u, v);
        var twice = across.Length();
        if (twice < 1e-12f) return patch;

        var normal = across / twice;
        (patch.area, patch.thinness) = (twice / 2, twice / 2 / thickness);
        patch.whole.Add(new(normal, 0), patch.area * importance);
        patch.shape.Add(new(normal, 0), patch.area * MathF.Min(importance, 1));
        var (toB, toC) = (Vector3.Cross(v, normal) / twice, Vector3.Cross(normal, u) / twice);
        var steepness = 1f;
        for (var i = 0; i < Traits; i++)
        {
            var slope = toB * (b[3 + i] - a[3 + i]) + toC * (c[3 + i] - a[3 + i]);
            patch.slopes[i] = new(slope, a[3 + i]);
            steepness += slope.LengthSquared();
        }
        // A sharp border that is missed by a hair is wrong by that hair, not by the whole jump.
        patch.traitWeight = patch.area * importance / steepness;
        return patch;
    }

    /// <summary>Adds a plane through the point that it shall not leave.</summary>
    public void Hold(Vector3 normal, float weight) => whole.Add(new(normal, 0), weight);

    /// <summary>Takes another patch in, and stays where it is.</summary>
    public void Add(in Patch other)
    {
        var way = Place - other.Place;
        var share = other.traitWeight / (traitWeight + other.traitWeight + 1e-20f);
        whole.Add(other.whole.From(way));
        shape.Add(other.shape.From(way));
        for (var i = 0; i < Traits; i++)
        {
            var apart = Quadric.From(other.slopes[i], way) - slopes[i];
            whole.Add(apart, traitWeight * share * Spread(i, this, other));
            slopes[i] += apart * share;
        }
        (area, traitWeight) = (area + other.area, traitWeight + other.traitWeight);
        (thinness, Points) = (thinness + other.thinness, Points + other.Points);
    }

    public void MoveTo(Vector3 place)
    {
        var way = place - Place;
        (Place, whole, shape) = (place, whole.From(way), shape.From(way));
        for (var i = 0; i < Traits; i++) slopes[i] = Quadric.From(slopes[i], way);
    }

    /// <summary>Where two points would best be one, and how wrong that is: a mean squared distance.</summary>
    public static (Vector3 Place, float Wrong) Meet(in Patch a, in Patch b)
    {
        var half = (b.Place - a.Place) / 2;
        var sum = a.whole.From(half);
        sum.Add(b.whole.From(-half));
        var weight = a.traitWeight * b.traitWeight / (a.traitWeight + b.traitWeight + 1e-20f);
        for (var i = 0; i < Traits; i++)
            if (a.slopes[i] != b.slopes[i])
                sum.Add(Quadric.From(a.slopes[i], half) - Quadric.From(b.slopes[i], -half), weight * Spread(i, a, b));
        var best = sum.Least(a.area + b.area);
        return (a.Place + half + best, float.MaxNative(sum.From(best).Here, 0) / (a.area + b.area + 1e-12f));
    }

    // An edge of colour is an outline, too: paint that runs is as wrong as it runs wide.
    static float Spread(int trait, in Patch a, in Patch b) => trait < Colours ? (a.Points + b.Points) / 2f : 1;

    /// <summary>Whether one point for both is off by more than a share of their thickness, so that a post would become a shard.</summary>
    public static bool Breaks(in Patch a, in Patch b, Vector3 place, float slack)
    {
        var (area, thinness) = (a.area + b.area, a.thinness + b.thinness);
        var off = a.shape.From(place - a.Place).Here + b.shape.From(place - b.Place).Here;
        return off * thinness * thinness > slack * slack * area * area * area;
    }
}
