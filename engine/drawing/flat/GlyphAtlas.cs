using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The picture that all texts are written with. It holds for each point how far the nearest outline is, so that letters stay
/// sharp at any size and can grow an edge.
/// </summary>
sealed unsafe class GlyphAtlas
{
    /// <summary>In pixels: the font size in the picture, and how far around a letter distances are known.</summary>
    public const int LetterSize = 64, Reach = 8;

    // Half of it has room for all letters of an alphabet.
    const int Width = 2048, Highest = 2048;

    readonly record struct News(int X, int Y, int Width, int Height, byte[] Distances);

    readonly List<News> news = [];
    uint texture;
    int height = Highest / 2, number = 1, x, y, rowHeight;
    bool isFull;

    public Vector2 Size => new(Width, height);

    /// <summary>On the graphics card, with everything that was added.</summary>
    public uint Texture
    {
        get
        {
            if (texture == 0) texture = Load();
            foreach (var (atX, atY, width, height, distances) in news)
                fixed (byte* first = distances)
                    Rlgl.UpdateTexture(texture, atX, atY, width, height, PixelFormat.UncompressedGrayscale, first);
            news.Clear();
            return texture;
        }
    }

    /// <summary>A full picture starts afresh, and as high as it may be. Only for moments when nothing waits to be drawn with it.</summary>
    public void MakeRoom()
    {
        if (!isFull) return;
        if (height < Highest) Unload();
        else Clear();
        height = Highest;
    }

    /// <summary>Makes sure that a character is in the picture. False if there is no room now.</summary>
    public bool Hold(Glyph glyph)
    {
        if (glyph.AtlasNumber == number) return true;
        if (isFull) return false;
        if (glyph.Font != null) Add(glyph, glyph.Font);
        if (!isFull) glyph.AtlasNumber = number;
        return !isFull;
    }

    void Add(Glyph glyph, FontFile font)
    {
        // The library counts a font's size from its highest to its lowest point.
        var size = (int)MathF.Round(LetterSize * (font.Ascent + font.Descent));
        var pixel = (font.Ascent + font.Descent) / size;
        var character = glyph.Character.Value;
        GlyphInfo* drawn;
        fixed (byte* bytes = font.Bytes) drawn = Raylib.LoadFontData(bytes, font.Bytes.Length, size, &character, 1, FontType.Default);
        if (drawn == null) return;
        var image = drawn->Image;
        var (wide, high) = (image.Width + 2 * Reach, image.Height + 2 * Reach);
        if (image.Data != null && FindRoom(wide, high))
        {
            news.Add(new(x, y, wide, high, DistanceField.Of(new(image.Data, image.Width * image.Height), image.Width, Reach)));
            var top = (int)(font.Ascent / pixel) - drawn->OffsetY + Reach;
            glyph.Box = new((drawn->OffsetX - Reach) * pixel, (top - high) * pixel, wide * pixel, high * pixel);
            glyph.InAtlas = new(x, height - y - high, wide, high);
            x += wide;
        }
        Raylib.UnloadFontData(drawn, 1);
    }

    bool FindRoom(int wide, int high)
    {
        if (x + wide > Width) (x, y, rowHeight) = (0, y + rowHeight, 0);
        rowHeight = Math.Max(rowHeight, high);
        isFull = y + rowHeight > height;
        return !isFull;
    }

    void Clear()
    {
        news.Clear();
        (isFull, x, y, rowHeight) = (false, 0, 0, 0);
        number++;
    }

    uint Load()
    {
        uint made;
        fixed (byte* nothing = new byte[Width * height])
            made = Rlgl.LoadTexture(nothing, Width, height, PixelFormat.UncompressedGrayscale, 1);
        Rlgl.TextureParameters(made, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(made, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        return made;
    }

    public void Unload()
    {
        if (texture != 0) Rlgl.UnloadTexture(texture);
        texture = 0;
        Clear();
    }
}
