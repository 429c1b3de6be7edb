using System.Drawing;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;

namespace Engine;

/// <summary>
/// What is drawn on in every frame, as it is looked up. A software renderer waits for all that it has still to draw as soon as
/// something is looked up that it has drawn on lately. So it gets a copy; a graphics card looks at the thing itself.
/// </summary>
sealed class Offprint(uint drawn, int size, Func<uint> make)
{
    // The copy of a larger one would take more memory than it is worth.
    const int Largest = 1024;

    // At first nothing is known of what it shows.
    Rectangle changed = new(0, 0, size, size), filled;

    public uint Texture { get; } = Gl.IsSoftware && size <= Largest ? make() : drawn;

    /// <summary>Something has been drawn there.</summary>
    public void Add(Rectangle part) => (changed, filled) = (Union(changed, part), Union(filled, part));

    /// <summary>All that was drawn is gone.</summary>
    public void Clear() => (changed, filled) = (Union(changed, filled), default);

    /// <summary>Shows what has been drawn. It costs least when nothing waits to be drawn.</summary>
    public void Renew()
    {
        var part = Rectangle.Intersect(changed, new(0, 0, size, size));
        if (Texture != drawn && part is { Width: > 0, Height: > 0 }) Gl.Copy(drawn, Texture, part);
        changed = default;
    }

    static Rectangle Union(Rectangle a, Rectangle b) => a.IsEmpty ? b : b.IsEmpty ? a : Rectangle.Union(a, b);

    public void Unload()
    {
        if (Texture != drawn) Rlgl.UnloadTexture(Texture);
    }
}
