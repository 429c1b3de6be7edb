using Engine;

namespace Workshop;

/// <summary>
/// The description of a square texture: a colour for each place of it. It is painted when the project is built.
/// <code>public static readonly Pattern Foam = new("foam", size: 128, p => new Colour(1, 1, 1, 1 - 6 * p.Cells(8).Edge));</code>
/// </summary>
public sealed class Pattern(string name, int size, Func<PatternPlace, Colour> colour) : Texture(name, size, size)
{
    internal byte[] Paint()
    {
        var pixels = new byte[Width * Height * 4];
        Parallel.For(0, Height, y =>
        {
            for (var x = 0; x < Width; x++) colour(new((x + 0.5f) / Width, (y + 0.5f) / Height)).WriteTo(pixels.AsSpan((y * Width + x) * 4));
        });
        return pixels;
    }
}
