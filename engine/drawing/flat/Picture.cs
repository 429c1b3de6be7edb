namespace Engine;

/// <summary>Pixels: red, green, blue and alpha, row by row from the top.</summary>
public sealed record Picture(int Width, int Height, byte[] Pixels)
{
    const int Header = 2 * sizeof(int);

    public static Picture White => new(1, 1, [255, 255, 255, 255]);

    public void Write(BinaryWriter to)
    {
        to.Write(Width);
        to.Write(Height);
        to.Write(Pixels);
    }

    /// <summary>The pixels in what was written, where they lie: a sheet is too large to be copied for nothing.</summary>
    public static Span<byte> PixelsIn(byte[] written, out int width, out int height)
    {
        (width, height) = (BitConverter.ToInt32(written), BitConverter.ToInt32(written, sizeof(int)));
        return written.AsSpan(Header, width * height * 4);
    }
}
