using Raylib_cs;

namespace Engine;

/// <summary>
/// The picture that all texts are written with. It holds for each point how far the nearest outline is, so that letters stay
/// sharp at any size and can grow an edge.
/// </summary>
sealed unsafe class GlyphAtlas
{
    /// <summary>In pixels: the picture's side, the font size in it, and how far around a letter distances are known.</summary>
    public const int Side = 2048, LetterSize = 64, Reach = 8;

    readonly record struct News(int X, int Y, int Width, int Height, byte[] Distances);

    readonly List<News> news = [];
    uint texture;
    int number = 1, x, y, rowHeight;
    bool isFull;

    /// <summary>On the graphics card, with everything that was added.</summary>
    public uint Texture
    {
        get
        {
            if (texture == 0) texture = Load();
            foreach (var (atX, atY, width, height, distances) in news)
                fixed (byte* first = distances) Rlgl.UpdateTexture(texture, atX, atY, width, height, PixelFormat.UncompressedGrayscale, first);
            news.Clear();
            return texture;
        }
    }

    /// <summary>A full picture starts afresh. Only for moments when nothing waits to be drawn with it.</summary>
    public void MakeRoom()
    {
        if (isFull) Clear();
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
        var (width, height) = (image.Width + 2 * Reach, image.Height + 2 * Reach);
        if (image.Data != null && FindRoom(width, height))
        {
            news.Add(new(x, y, width, height, DistanceField.Of(new(image.Data, image.Width * image.Height), image.Width, Reach)));
            var top = (int)(font.Ascent / pixel) - drawn->OffsetY + Reach;
            glyph.Box = new((drawn->OffsetX - Reach) * pixel, (top - height) * pixel, width * pixel, height * pixel);
            glyph.InAtlas = new(x, Side - y - height, width, height);
            x += width;
        }
        Raylib.UnloadFontData(drawn, 1);
    }

    bool FindRoom(int width, int height)
    {
        if (x + width > Side) (x, y, rowHeight) = (0, y + rowHeight, 0);
        rowHeight = Math.Max(rowHeight, height);
        isFull = y + rowHeight > Side;
        return !isFull;
    }

    void Clear()
    {
        news.Clear();
        (isFull, x, y, rowHeight) = (false, 0, 0, 0);
        number++;
    }

    static uint Load()
    {
        uint made;
        fixed (byte* nothing = new byte[Side * Side]) made = Rlgl.LoadTexture(nothing, Side, Side, PixelFormat.UncompressedGrayscale, 1);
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
