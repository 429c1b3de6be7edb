using System.Numerics;

namespace Workshop;

/// <summary>A place of a <see cref="Pattern"/>, each way from 0 to 1, and what nature has there. All of it fits to itself at the edges.</summary>
public readonly record struct PatternPlace(float U, float V)
{
    public PatternPlace Moved(float right, float up) => new(U + right, V + up);

    /// <summary>Soft hills from 0 to 1, so many from edge to edge.</summary>
    public float Waves(int cells, int seed = 0)
    {
        var (x, y) = ((int)MathF.Floor(U * cells), (int)MathF.Floor(V * cells));
        var (right, up) = (Ease(U * cells - x), Ease(V * cells - y));
        return float.Lerp(Row(y), Row(y + 1), up);

        float Row(int row) => float.Lerp(Chance(x, row, cells, seed), Chance(x + 1, row, cells, seed), right);
    }

    /// <summary>Waves with ever finer and fainter ones on them.</summary>
    public float Clouds(int cells, int octaves = 3, int seed = 0)
    {
        var (sum, whole) = (0f, 0f);
        for (var i = 0; i < octaves; i++) (sum, whole) = (sum + Waves(cells << i, seed + i) / (1 << i), whole + 1f / (1 << i));
        return sum / whole;
    }

    /// <summary>
    /// Pebbles, floes or bubbles, so many from edge to edge: how far the middle of this one and its edge are, in widths of
    /// one, and a number from 0 to 1 that is its own.
    /// </summary>
    public (float Near, float Edge, float Chance) Cells(int cells, int seed = 0)
    {
        var at = new Vector2(U, V) * cells;
        var (nearest, second, own) = (9f, 9f, 0f);
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = ((int)MathF.Floor(at.X) + i % 3 - 1, (int)MathF.Floor(at.Y) + i / 3 - 1);
            var away = Vector2.Distance(at, new(x + Chance(x, y, cells, seed), y + Chance(x, y, cells, seed + 101)));
            if (away < nearest) (nearest, second, own) = (away, nearest, Chance(x, y, cells, seed + 202));
            else second = MathF.Min(second, away);
        }
        return (nearest, (second - nearest) / 2, own);
    }

    /// <summary>By how much a height would rise from edge to edge if it went on as here, to the right and upwards.</summary>
    public Vector2 Slope(Func<PatternPlace, float> height)
    {
        const float step = 0.002f;
        return new Vector2(height(Moved(step, 0)) - height(Moved(-step, 0)), height(Moved(0, step)) - height(Moved(0, -step))) / (2 * step);
    }

    static float Ease(float share) => share * share * (3 - 2 * share);

    static float Chance(int x, int y, int cells, int seed)
    {
        var mixed = (uint)((x % cells + cells) % cells * 374761393 + (y % cells + cells) % cells * 668265263 + seed * 1274126177 + cells);
        mixed = (mixed ^ mixed >> 13) * 1103515245;
        mixed = (mixed ^ mixed >> 15) * 2246822519;
        return (mixed >> 8) / 16777216f;
    }
}
