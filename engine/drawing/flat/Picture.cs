namespace Engine;

/// <summary>Pixels: red, green, blue and alpha, row by row from the top.</summary>
public sealed record Picture(int Width, int Height, byte[] Pixels)
{
    public static Picture White => new(1, 1, [255, 255, 255, 255]);

    public void Write(BinaryWriter to)
    {
        to.Write(Width);
        to.Write(Height);
        to.Write(Pixels);
    }

    public static Picture Read(BinaryReader from)
    {
        var (width, height) = (from.ReadInt32(), from.ReadInt32());
        var pixels = new byte[width * height * 4];
        from.BaseStream.ReadExactly(pixels);
        return new(width, height, pixels);
    }
}
