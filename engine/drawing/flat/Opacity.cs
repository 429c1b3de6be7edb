using System.Collections;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Knows of a picture, in squares of a few pixels, where nothing shines through it.</summary>
sealed class Opacity
{
    const int Side = 8;
    // A smaller copy of the picture mixes what is near an edge with what lies beyond.
    const int Margin = Side / 2;

    readonly BitArray solid;
    readonly int columns, rows, height;

    /// <param name="pixels">Red, green, blue and alpha, row by row from the top.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Opacity(ReadOnlySpan<byte> pixels, int width, int height)
    {
        (columns, rows, this.height) = (width / Side, height / Side, height);
        solid = new(columns * rows);
        for (var square = 0; square < solid.Length; square++)
        {
            var (corner, alpha) = ((square / columns * width + square % columns) * Side, 255);
            for (var row = 0; row < Side; row++)
                for (var column = row % 2; column < Side; column += 2) alpha &= pixels[(corner + row * width + column) * 4 + 3];
            solid[square] = alpha == 255;
        }
    }

    public bool IsEverywhere => solid.HasAllSet();

    /// <summary>
    /// The part around the middle of an area through which nothing shines. Places are counted from the lower left, as sprites do.
    /// </summary>
    public Area? Within(Area area)
    {
        // As many whole squares as lie in the area.
        var (left, right) = ((int)MathF.Ceiling(area.X / Side), (int)(area.Right / Side));
        var (top, bottom) = ((int)MathF.Ceiling((height - area.Top) / Side), (int)((height - area.Y) / Side));
        var (l, t) = ((left + right) / 2, (top + bottom) / 2);
        var (r, b) = (l + 1, t + 1);
        if (l < 0 || t < 0 || r > Math.Min(right, columns) || b > Math.Min(bottom, rows) || !IsSolid(l, t, r, b)) return null;
        for (var grows = true; grows;)
        {
            grows = false;
            if (l > left && IsSolid(l - 1, t, l, b)) (l, grows) = (l - 1, true);
            if (r < Math.Min(right, columns) && IsSolid(r, t, r + 1, b)) (r, grows) = (r + 1, true);
            if (t > top && IsSolid(l, t - 1, r, t)) (t, grows) = (t - 1, true);
            if (b < Math.Min(bottom, rows) && IsSolid(l, b, r, b + 1)) (b, grows) = (b + 1, true);
        }
        return new(l * Side + Margin, height - b * Side + Margin, (r - l) * Side - 2 * Margin, (b - t) * Side - 2 * Margin);
    }

    bool IsSolid(int left, int top, int right, int bottom)
    {
        for (var row = top; row < bottom; row++)
            for (var column = left; column < right; column++)
                if (!solid[row * columns + column]) return false;
        return true;
    }
}
