using System.Numerics;
using System.Runtime.CompilerServices;

namespace Content;

/// <summary>How a land lies on the whole, from heights that are given at some points: the nearer one is, the more it counts.</summary>
sealed class Lie
{
    /// <summary>The square of the metres in which a point loses most of its say.</summary>
    const float Reach = 220;

    // It is asked very often, so several points are weighed at once. Those that fill the last bunch are nowhere near.
    readonly (Vector<float> X, Vector<float> Y, Vector<float> Z)[] bunches;

    public Lie(IEnumerable<Vector3> given) => bunches =
    [
        .. from points in given.Chunk(Vector<float>.Count)
           select (Bunch(points, static point => point.X), Bunch(points, static point => point.Y), Bunch(points, static point => point.Z)),
    ];

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float At(float x, float z)
    {
        var (sum, weights, reach) = (Vector<float>.Zero, Vector<float>.Zero, new Vector<float>(Reach));
        foreach (ref readonly var bunch in bunches.AsSpan())
        {
            var (east, north) = (bunch.X - new Vector<float>(x), bunch.Z - new Vector<float>(z));
            var weight = reach / (reach + east * east + north * north);
            weight *= weight;
            weight *= weight;
            (sum, weights) = (sum + bunch.Y * weight, weights + weight);
        }
        return Vector.Sum(sum) / Vector.Sum(weights);
    }

    static Vector<float> Bunch(Vector3[] points, Func<Vector3, float> part) =>
        new(Enumerable.Range(0, Vector<float>.Count).Select(i => i < points.Length ? part(points[i]) : 30_000).ToArray());
}
