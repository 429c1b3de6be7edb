namespace Engine;

/// <summary>Pixels: red, green, blue and alpha, row by row from the top.</summary>
public sealed record Picture(int Width, int Height, byte[] Pixels)
{
    public static Picture White => new(1, 1, [255, 255, 255, 255]);

    /// <summary>Each pixel is the mean of a square of so many. Nothing, if not one pixel would be left.</summary>
    public Picture? Smaller(int times)
    {
        var (width, height) = (Width / times, Height / times);
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < pixels.Length; i++)
        {
            var (corner, sum) = ((i / 4 / width * Width + i / 4 % width) * times * 4 + i % 4, 0);
            for (var part = 0; part < times * times; part++) sum += Pixels[corner + (part / times * Width + part % times) * 4];
            pixels[i] = (byte)(sum / (times * times));
        }
        return pixels.Length == 0 ? null : new(width, height, pixels);
    }

    public void Write(BinaryWriter to)
    {
        to.Write(Width);
        to.Write(Height);
        to.Write(Pixels);
    }

    /// <summary>The beginning of what was written. The pixels follow, and a sheet's are too many to be copied for nothing.</summary>
    public static (int Width, int Height) ReadSize(Stream written)
    {
        var from = new BinaryReader(written);
        return (from.ReadInt32(), from.ReadInt32());
    }
}
