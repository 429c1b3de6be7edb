using System.Numerics;

namespace Engine;

/// <summary>A colour as one sees it on a screen (sRGB), each part from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    /// <summary>From a number such as 0xFFD45E.</summary>
    public static implicit operator Colour(uint rgb) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    internal Vector3 Rgb => new(R, G, B);

    /// <summary>The light that a surface of this colour gives back.</summary>
    internal Vector3 Linear => new(R * R, G * G, B * B);

    /// <summary>The light that looks like this colour on the screen, after the film curve of the drawing.</summary>
    internal Vector3 AsLight => new(BeforeFilm(R), BeforeFilm(G), BeforeFilm(B));

    // Undoes film() of the shaders.
    static float BeforeFilm(float seen)
    {
        var y = Math.Clamp(seen, 0, 0.95f);
        var (a, b) = (1.13f - 1.13f * y, 3.24f - 3.18f * y);
        return (MathF.Sqrt(b * b + 4 * a * 0.59f * y) - b) / (2 * a);
    }

    internal void WriteTo(Span<byte> rgba) => (rgba[0], rgba[1], rgba[2], rgba[3]) = (Byte(R), Byte(G), Byte(B), Byte(A));

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    public Colour WithAlpha(float alpha) => this with { A = alpha };

    public static Colour Mix(Colour a, Colour b, float share) => (Colour)Vector4.Lerp(a, b, Math.Clamp(share, 0, 1));

    public static implicit operator Vector4(Colour c) => new(c.R, c.G, c.B, c.A);
    public static explicit operator Colour(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
