using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>A picture that many sprites share: the entry "sheets/NAME" of the pack, unless it is given.</summary>
public sealed class Sheet(string name, Picture? picture = null)
{
    /// <summary>Seconds for which one that is no longer drawn stays on the graphics card.</summary>
    const float Patience = 15;

    static readonly List<Sheet> loaded = [];
    static double tidiedAt;

    static Sheet() => Pack.Released += UnloadAll;

    uint texture;
    double drawnAt;

    public string Name { get; } = name;

    /// <summary>Loaded when it is first drawn.</summary>
    internal uint Texture
    {
        get
        {
            drawnAt = Time.Real;
            return IsLoaded ? texture : Load();
        }
    }

    internal bool IsLoaded => texture != 0;

    /// <summary>Where nothing shines through it. Known once it has been loaded.</summary>
    internal Opacity? Opacity { get; private set; }

    /// <summary>In its own pixels, by which its sprites lie in it. On the graphics card there may be fewer.</summary>
    internal Vector2 Size { get; private set; }

    /// <summary>
    /// Signs are painted for the largest screens. Until one is drawn so large that all its pixels count, half the width and height
    /// look the same, in a quarter of the memory.
    /// </summary>
    internal bool IsWhole { get; private set; }

    /// <param name="density">How many of its pixels lie side by side in one of the screen's.</param>
    internal void Show(float density)
    {
        // From there on the graphics card takes the smaller level anyway.
        if (IsWhole || density > MathF.Sqrt(2)) return;
        IsWhole = true;
        if (!IsLoaded) return;
        var stays = Stays;
        Unload();
        Stays = stays;
    }

    /// <summary>It may be needed at any moment, so it is loaded while the world is new, and stays until that is left.</summary>
    public bool Stays { get; set; }

    /// <summary>Now and then frees those that have not been seen for a while, such as those of the title or of a menu.</summary>
    internal static void Tidy()
    {
        if (Math.Abs(Time.Real - tidiedAt) < Patience / 3) return;
        tidiedAt = Time.Real;
        var before = loaded.Count;
        for (var i = loaded.Count - 1; i >= 0; i--)
            if (!loaded[i].Stays && Time.Real - loaded[i].drawnAt > Patience) loaded[i].Unload();
        if (loaded.Count < before) Memory.GiveBackDrivers();
    }

    uint Load()
    {
        // A sheet that is missing shows as white areas: the log has named it.
        if (picture != null || Pack.Read("sheets/" + Name, (from, _) => Load(from)) == null)
        {
            var (width, height, pixels) = picture ?? Picture.White;
            Send(pixels.ToArray(), width, height);
        }
        loaded.Add(this);
        return texture;
    }

    // Past the garbage collector, which would stop the game for such an amount.
    unsafe Sheet Load(Stream from)
    {
        var (width, height) = Picture.ReadSize(from);
        var memory = NativeMemory.Alloc((nuint)(width * height), 4);
        try
        {
            var pixels = new Span<byte>(memory, width * height * 4);
            from.ReadExactly(pixels);
            Send(pixels, width, height);
            return this;
        }
        finally { NativeMemory.Free(memory); }
    }

    unsafe void Send(Span<byte> pixels, int width, int height)
    {
        Size = new(width, height);
        Opacity ??= new(pixels, width, height);
        MultiplyByAlpha(pixels);
        // A small one would save little, and might have to be read again in the middle of a fight.
        IsWhole |= width * height < 60_000 || width % 2 + height % 2 > 0;
        if (!IsWhole)
        {
            Halve(pixels, width * 4);
            (width, height) = (width / 2, height / 2);
        }
        var format = PixelFormat.UncompressedR8G8B8A8;
        if (width * height > 1_000_000 && Opacity.IsEverywhere)
        {
            Thin(pixels, width);
            format = PixelFormat.UncompressedR5G6B5;
        }
        fixed (byte* first = pixels) texture = Rlgl.LoadTexture(first, width, height, format, 1);
        int levels;
        Rlgl.GenTextureMipmaps(texture, width, height, format, &levels);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
    }

    // Only so do the colours of see-through pixels stay out of the soft edges.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void MultiplyByAlpha(Span<byte> pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
        {
            var alpha = pixels[i + 3];
            if (alpha == 255 || BitConverter.ToInt32(pixels[i..]) == 0) continue;
            for (var part = i; part < i + 3; part++) pixels[part] = (byte)((pixels[part] * alpha + 127) / 255);
        }
    }

    // Each pixel becomes the mean of four, and none is written before it was read.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Halve(Span<byte> pixels, int line)
    {
        var to = 0;
        for (var row = 0; row < pixels.Length; row += 2 * line)
            for (var at = row; at < row + line; at += 8)
                for (var part = at; part < at + 4; part++)
                    pixels[to++] = (byte)((pixels[part] + pixels[part + 4] + pixels[part + line] + pixels[part + line + 4] + 2) / 4);
    }

    // A map is large, and painted: in 16 bits a pixel, each rounded up or down in turn, it looks the same.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Thin(Span<byte> pixels, int width)
    {
        ReadOnlySpan<byte> turns = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];
        var thin = MemoryMarshal.Cast<byte, ushort>(pixels);
        for (var i = 0; i < pixels.Length / 4; i++)
        {
            var turn = turns[(i / width & 3) * 4 + (i % width & 3)];
            var (red, green, blue) = (pixels[i * 4] * 31, pixels[i * 4 + 1] * 63, pixels[i * 4 + 2] * 31);
            thin[i] = (ushort)((red + turn * 16) / 255 << 11 | (green + turn * 16) / 255 << 5 | (blue + turn * 16) / 255);
        }
    }

    /// <summary>Frees the graphics card's copies, between two worlds and before its window closes.</summary>
    internal static void UnloadAll()
    {
        while (loaded.Count > 0) loaded[^1].Unload();
    }

    internal void Unload()
    {
        if (loaded.Remove(this)) Rlgl.UnloadTexture(texture);
        (texture, Stays) = (0, false);
    }

    public override string ToString() => Name;
}
