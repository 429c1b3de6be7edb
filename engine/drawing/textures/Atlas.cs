/*
 * Copies textures into one square texture and tells where each landed, as shares of its side. Pack
 * has Arrange try a layout, with a larger square or a smaller scale each time it fails, and only
 * then copies pixels.
 */
namespace Engine;

/// <summary>Puts many textures on one.</summary>
public static class Atlas
{
    /// <summary>Gives the place of each in shares of the whole. If they don't fit, all are made smaller.</summary>
    public static (Texture Atlas, Area[] Places) Pack(IReadOnlyList<Texture> parts, int padding, int largest)
    {
        var (side, scale) = (Math.Min(16, largest), 1f);
        Area[]? places;
        while ((places = Arrange(parts, scale, padding, side)) == null)
        {
            // With largest at 1000 the sides run 16, 32 and so on to 512, then 1000. Only after
            // that does the scale shrink by a tenth at a time, giving up after 88 steps.
            if (side < largest) side = Math.Min(2 * side, largest);
            else if ((scale *= 0.9f) < 1e-4f)
                throw new InvalidDataException($"{parts.Count} textures don't fit into {largest} x {largest} pixels.");
        }

        var pixels = new Colour[side * side];
        // Takes the nearest pixel, measured from pixel middles: 10 pixels shrunk to 5 read 1, 3,
        // 5, 7 and 9.
        foreach (var (part, place) in parts.Zip(places))
            for (var y = 0; y < place.Height; y++)
                for (var x = 0; x < place.Width; x++)
                    pixels[((int)place.Y + y) * side + (int)place.X + x] =
                        part.Pixel((int)((x + 0.5f) * part.Width / place.Width), (int)((y + 0.5f) * part.Height / place.Height));
        var atlas = new Texture(side, side) { Repeats = false };
        atlas.Write(pixels);
        return (atlas, Array.ConvertAll(places, p => new Area(p.X / side, p.Y / side, p.Width / side, p.Height / side)));
    }

    // In rows, the highest first.
    static Area[]? Arrange(IReadOnlyList<Texture> parts, float scale, int padding, int side)
    {
        var places = new Area[parts.Count];
        var (x, y, nextRow) = (0, 0, 0);
        foreach (var (i, part) in parts.Index().OrderByDescending(p => p.Item.Height))
        {
            var (width, height) = (Math.Max(1, (int)(part.Width * scale)), Math.Max(1, (int)(part.Height * scale)));
            if (x + width > side) (x, y) = (0, nextRow);
            // A part wider than the square fails even in a fresh row. Padding isn't counted at the
            // far edges.
            if (width > side || y + height > side) return null;
            places[i] = new(x, y, width, height);
            (x, nextRow) = (x + width + padding, Math.Max(nextRow, y + height + padding));
        }
        return places;
    }
}
