using System.Collections;
using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>What a level of detail covers, seen from the front and from the side.</summary>
sealed class Silhouette
{
    const int Side = 128;

    readonly BitArray covered = new(2 * Side * Side);

    /// <param name="around">The box that the two pictures show.</param>
    public Silhouette(ModelLevel level, Extent around)
    {
        var places = Array.ConvertAll(level.Vertices, v => (v.Position - around.Min) / around.Size * Side);
        for (var i = 0; i < level.Indices.Length; i += 3)
        {
            var (a, b, c) = (places[level.Indices[i]], places[level.Indices[i + 1]], places[level.Indices[i + 2]]);
            Fill(new(a.X, a.Y), new(b.X, b.Y), new(c.X, c.Y), 0);
            Fill(new(a.Z, a.Y), new(b.Z, b.Y), new(c.Z, c.Y), Side * Side);
        }
    }

    /// <summary>What only one of the two covers, as a share of what this one does.</summary>
    public float Unlike(Silhouette other) => Count(new BitArray(covered).Xor(other.covered)) / (Count(covered) + 1f);

    static int Count(BitArray bits) => bits.Cast<bool>().Count(bit => bit);

    void Fill(Vector2 a, Vector2 b, Vector2 c, int first)
    {
        var (min, max) = (Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c)));
        for (var y = Math.Max(0, (int)min.Y); y < Math.Min(Side, max.Y); y++)
            for (var x = Math.Max(0, (int)min.X); x < Math.Min(Side, max.X); x++)
            {
                var at = new Vector2(x + 0.5f, y + 0.5f);
                if (Vector2.Cross(a - at, b - at) > 0 && Vector2.Cross(b - at, c - at) >= 0 && Vector2.Cross(c - at, a - at) >= 0)
                    covered[first + y * Side + x] = true;
            }
    }
}
