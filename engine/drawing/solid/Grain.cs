/*
 * Builds a noise texture on the processor and uploads it with mipmaps. Open sums three layers of
 * smoothed random heights, then packs height, slopes and chance into the pixels' four channels. It
 * needs a graphics context, and Close releases the texture it made.
 */
using Raylib_cs;

namespace Engine;

/// <summary>
/// A square of soft waves that fits to itself on all sides, for everything in nature that is not quite even. Red is the
/// height, green and blue its slope, alpha pure chance.
/// </summary>
static unsafe class Grain
{
    const int Size = 128;

    public static uint Texture { get; private set; }

    public static void Open()
    {
        // The fixed seed gives the same picture at each start.
        var random = new Random(5);
        var height = new float[Size, Size];
        // The shares add up to 1, so heights stay between 0 and 1 and fit a byte below.
        foreach (var (cells, share) in (ReadOnlySpan<(int, float)>)[(8, 0.55f), (16, 0.3f), (32, 0.15f)])
            AddWaves(height, cells, share, random);
        var pixels = new byte[Size * Size * 4];
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                var at = (y * Size + x) * 4;
                pixels[at] = (byte)(height[x, y] * 255);
                // Neighbours wrap round, and adding Size - 1 keeps the index from going negative:
                // at x = 0 it reads column 127.
                pixels[at + 1] = Slope(height[(x + 1) % Size, y] - height[(x + Size - 1) % Size, y]);
                pixels[at + 2] = Slope(height[x, (y + 1) % Size] - height[x, (y + Size - 1) % Size]);
                pixels[at + 3] = (byte)random.Next(256);
            }
        fixed (byte* first = pixels) Texture = Rlgl.LoadTexture(first, Size, Size, PixelFormat.UncompressedR8G8B8A8, 1);
        var levels = 1;
        Rlgl.GenTextureMipmaps(Texture, Size, Size, PixelFormat.UncompressedR8G8B8A8, &levels);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
    }

    static void AddWaves(float[,] to, int cells, float share, Random random)
    {
        var heights = new float[cells, cells];
        for (var i = 0; i < cells * cells; i++) heights[i % cells, i / cells] = random.NextSingle();
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                var (i, u) = Cell(x, cells);
                var (j, v) = Cell(y, cells);
                // The last cell blends into the first, which makes the edges meet.
                var (i1, j1) = ((i + 1) % cells, (j + 1) % cells);
                to[x, y] += share * float.Lerp(float.Lerp(heights[i, j], heights[i1, j], u),
                    float.Lerp(heights[i, j1], heights[i1, j1], u), v);
            }
    }

    static (int, float) Cell(int pixel, int cells)
    {
        var (cell, rest) = Math.DivRem(pixel * cells, Size);
        // Pixel 20 of 8 cells gives 160 / 128: cell 1, rest 32, share 0.25, eased to about 0.16.
        // The easing is level at both ends, so no crease shows between cells.
        var share = (float)rest / Size;
        return (cell, share * share * (3 - 2 * share));
    }

    /// <summary>
    /// Level ground is 128; a rise of 0.05 gives 188, and steep ones are clamped rather than
    /// wrapping.
    /// </summary>
    static byte Slope(float rise) => (byte)Math.Clamp(128 + rise * 1200, 0, 255);

    public static void Close() => Rlgl.UnloadTexture(Texture);
}
