using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// A picture for shaders to look into: the entry "textures/NAME" of a pack, or pixels that code writes. Its first row is at
/// v = 0. Each level is half as wide as the one before.
/// </summary>
public class Texture
{
    static readonly List<Texture> loaded = [];

    readonly bool isPacked;
    // For each level and face: red, green, blue and alpha.
    readonly byte[]?[] pixels;
    uint id;
    bool isSent, makesLevels;

    static Texture() => Pack.Released += UnloadAll;

    protected Texture(string name, int width, int height) : this(width, height) => (Name, isPacked, makesLevels) = (name, true, true);

    public Texture(int width, int height, bool hasAlpha = true, bool hasLevels = false)
    {
        (Name, Width, Height, HasAlpha) = ("", width, height, hasAlpha);
        Levels = hasLevels ? BitOperations.Log2((uint)Math.Max(width, height)) + 1 : 1;
        pixels = new byte[Levels * Faces][];
    }

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }
    public int Levels { get; }
    public bool HasAlpha { get; }
    /// <summary>Beyond its edge it begins again; otherwise the edge goes on.</summary>
    public bool Repeats { get; init; } = true;
    /// <summary>Mixes the two nearest levels instead of taking one.</summary>
    public bool MixesLevels { get; init; }
    /// <summary>The graphics card may keep it in less memory and less exactly.</summary>
    public bool IsCompressed { get; init; }

    private protected virtual int Faces => 1;
    internal virtual int Kind => Gl.Flat;

    /// <summary>On the graphics card, where it is sent when it is first needed.</summary>
    internal virtual uint Id => isSent ? id : Send();

    /// <summary>Beyond the edge it is the pixel at the edge.</summary>
    public Colour Pixel(int x, int y, int face = 0, int level = 0)
    {
        var (width, height) = SizeOf(level);
        var at = Bytes(face, level).AsSpan((Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)) * 4);
        return new(at[0] / 255f, at[1] / 255f, at[2] / 255f, HasAlpha ? at[3] / 255f : 1);
    }

    /// <summary>The mix of the four pixels around a place, which runs from 0 to 1.</summary>
    public Colour Between(float u, float v, int face = 0)
    {
        var (across, up) = (u * Width - 0.5f, v * Height - 0.5f);
        var (x, y) = ((int)MathF.Floor(across), (int)MathF.Floor(up));
        return Colour.Mix(Row(y), Row(y + 1), up - y);

        Colour Row(int row) => Colour.Mix(At(x, row), At(x + 1, row), across - x);
        Colour At(int column, int row) =>
            Repeats ? Pixel((column % Width + Width) % Width, (row % Height + Height) % Height, face) : Pixel(column, row, face);
    }

    public Colour[] Read(int face = 0, int level = 0)
    {
        var (width, height) = SizeOf(level);
        return [.. Enumerable.Range(0, width * height).Select(i => Pixel(i % width, i / width, face, level))];
    }

    public void Write(ReadOnlySpan<Colour> colours, int face = 0, int level = 0)
    {
        var bytes = Bytes(face, level);
        ArgumentOutOfRangeException.ThrowIfNotEqual(colours.Length, bytes.Length / 4);
        for (var i = 0; i < colours.Length; i++) colours[i].WriteTo(bytes.AsSpan(i * 4));
        isSent = false;
    }

    /// <summary>From now on the smaller levels are made from the first one, whatever was written into them.</summary>
    public void MakeLevels() => (makesLevels, isSent) = (true, false);

    public override string ToString() => Name;

    (int Width, int Height) SizeOf(int level) => (Math.Max(1, Width >> level), Math.Max(1, Height >> level));

    byte[] Bytes(int face, int level)
    {
        var (width, height) = SizeOf(level);
        return pixels[level * Faces + face] ??= (isPacked ? Pack.Read("textures/" + Name) : null) ?? new byte[width * height * 4];
    }

    unsafe uint Send()
    {
        if (id == 0) loaded.Add(this);
        id = Gl.Bind(Kind, id);
        var format = IsCompressed ? HasAlpha ? Gl.SmallRgba : Gl.SmallRgb : HasAlpha ? Gl.Rgba8 : Gl.Rgb8;
        for (var level = 0; level < Levels; level++)
            for (var face = 0; face < Faces; face++)
                Gl.Fill(Kind == Gl.Cube ? Gl.FirstFace + face : Kind, level, format, SizeOf(level), Bytes(face, level));
        var hasLevels = Levels > 1;
        // A pack's picture that lies over a whole land, and so does not repeat, is only looked at in full.
        if (makesLevels && (Repeats || !isPacked) && Kind == Gl.Flat)
        {
            int made;
            Rlgl.GenTextureMipmaps(id, Width, Height, PixelFormat.UncompressedR8G8B8A8, &made);
            Gl.Bind(Kind, id);
            hasLevels = true;
        }
        Gl.Smooth(Kind, Repeats, hasLevels, MixesLevels);
        if (isPacked) Array.Clear(pixels);
        isSent = true;
        return id;
    }

    /// <summary>Frees the graphics card's copies. What is drawn again is sent again.</summary>
    internal static void UnloadAll()
    {
        foreach (var texture in loaded)
        {
            Rlgl.UnloadTexture(texture.id);
            (texture.id, texture.isSent) = (0, false);
        }
        loaded.Clear();
    }
}
