using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Lays flat shapes on a face, so that one design serves a picture and a shield. A higher layer covers a lower one.</summary>
/// <param name="right">With <paramref name="up"/>, the way from the middle to (1, 0) and (0, 1). Each lies along an axis.</param>
public sealed class Embosser(Sculptor s, Vector3 middle, Vector3 right, Vector3 up)
{
    const float LayerHeight = 0.07f, Flatness = 0.45f;

    readonly float size = right.Length();
    readonly Vector3 outward = Vector3.Normalize(Vector3.Cross(up, right));

    /// <summary>For pictures, which are seen along z.</summary>
    public static Embosser Facing(Sculptor s, float y, float z, float size) => new(s, new(0, y, z), new(size, 0, 0), new(0, size, 0));

    public Shape Line(Vector2 from, Vector2 to, float radiusFrom, float radiusTo, Colour colour, float layer = 0) =>
        Flat(s.Limb("root", At(from, layer), At(to, layer), radiusFrom * size, radiusTo * size, colour), MathF.Max(radiusFrom, radiusTo));

    public Shape Bow(Vector2 from, Vector2 towards, Vector2 to, float radiusFrom, float radiusTo, Colour colour, float layer = 0) => Flat(
        s.Strand("root", At(from, layer), At(towards, layer), At(to, layer), radiusFrom * size, radiusTo * size, colour), MathF.Max(radiusFrom, radiusTo));

    public Shape Dot(float x, float y, float radius, Colour colour, float layer = 0) => Line(new(x, y), new(x, y), radius, radius, colour, layer);

    public Shape Block(float x, float y, float halfWidth, float halfHeight, Colour colour, float layer = 0)
    {
        var half = Vector3.Abs(right * halfWidth + up * halfHeight + outward * size * LayerHeight);
        return s.Box("root", At(new(x, y), layer), half, 0.03f * size, colour).Hard(0.002f);
    }

    /// <summary>Does the same on the left (-1) and on the right (1).</summary>
    public void Mirrored(Action<float> build) => s.BothSides((_, side) => build(side));

    Vector3 At(Vector2 place, float layer) => middle + right * place.X + up * place.Y + outward * size * layer * LayerHeight;

    // However broad, nothing is much thicker than a layer.
    Shape Flat(Shape shape, float radius)
    {
        var squash = Vector3.One - Vector3.Abs(outward) * (1 - Math.Clamp(1.2f * LayerHeight / radius, Flatness / 2, 1));
        return shape.Squashed(squash.X, squash.Y, squash.Z).Hard(0.002f);
    }
}
