using Raylib_cs;

namespace Engine;

/// <summary>Pixels: red, green, blue and alpha, row by row from the top.</summary>
public sealed record Picture(int Width, int Height, byte[] Pixels)
{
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

/// <summary>A picture that many sprites share: the entry "sheets/NAME" of the pack.</summary>
public sealed class Sheet(string name)
{
    static readonly List<Sheet> loaded = [];

    uint texture;

    public string Name { get; } = name;

    /// <summary>Loaded when it is first drawn.</summary>
    internal uint Texture => texture != 0 ? texture : Load();

    unsafe uint Load()
    {
        // A sheet that is missing shows as white areas: the log has named it.
        var picture = Pack.Read("sheets/" + Name) is { } bytes ? Picture.Read(new(new MemoryStream(bytes))) : new(1, 1, [255, 255, 255, 255]);
        MultiplyByAlpha(picture.Pixels);
        fixed (byte* first = picture.Pixels)
            texture = Rlgl.LoadTexture(first, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels;
        Rlgl.GenTextureMipmaps(texture, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        const int Shrinking = 0x2801, Growing = 0x2800, Linear = 0x2601, LinearBetweenSizes = 0x2703;
        Rlgl.TextureParameters(texture, Shrinking, LinearBetweenSizes);
        Rlgl.TextureParameters(texture, Growing, Linear);
        loaded.Add(this);
        return texture;
    }

    // Only so do the colours of see-through pixels stay out of the soft edges.
    static void MultiplyByAlpha(byte[] pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
        {
            var alpha = pixels[i + 3];
            if (alpha == 255) continue;
            for (var part = 0; part < 3; part++) pixels[i + part] = (byte)((pixels[i + part] * alpha + 127) / 255);
        }
    }

    /// <summary>Frees the graphics card's copies before its window closes.</summary>
    internal static void UnloadAll()
    {
        foreach (var sheet in loaded)
        {
            Rlgl.UnloadTexture(sheet.texture);
            sheet.texture = 0;
        }
        loaded.Clear();
    }

    public override string ToString() => Name;
}
