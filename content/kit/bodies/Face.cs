using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Eyes, brows and mouths, laid on a head that faces +z. Places are given as seen from the front, for the right half.</summary>
public static class Face
{
    static readonly Colour white = 0xFBF7F0, black = 0x17131A;

    // Each eye looks a little to its side.
    const float outward = 14;

    /// <param name="lid">How far the upper lid has sunk: 0.2 is wide awake, 0.5 calm, 1 asleep.</param>
    public static void Eyes(Sculptor s, float apart, float height, float size, Colour iris, Colour skin, float lid = 0.25f) => s.BothSides((_, x) =>
    {
        var middle = OnFace(s, x * apart, height) - Vector3.UnitZ * size * 0.28f;
        s.Detail(size * 0.12f, () =>
        {
            // Each disc stands out a little from the one below, so that its edge is its own.
            Layer(0, 1, white).Squashed(0.95f, 1.06f, 0.62f).Shining();
            Layer(0.49f, 0.66f, iris).Squashed(1, 1.12f, 0.28f).Shining();
            Layer(0.645f, 0.4f, black).Squashed(1, 1.12f, 0.12f).Shining();
            s.Ball("head", middle + new Vector3(x * 0.16f + 0.16f, 0.27f, 0.66f) * size, size * 0.17f, white).Squashed(1, 1, 0.5f).Hard(0.001f).Glowing();
        });
        Lid(s, "head", middle, x, size, skin, lid);

        Shape Layer(float forward, float radius, Colour colour) =>
            s.Ball("head", middle + Vector3.Transform(new(0, 0, size * forward), Angles.Rotation(0, x * outward)), size * radius, colour)
                .Turned(0, x * outward, 0).Hard(0.001f);
    });

    /// <summary>An upper lid over the eye with this middle, on one side of a face.</summary>
    public static void Lid(Sculptor s, string bone, Vector3 middle, float x, float size, Colour skin, float lid)
    {
        // Its dark edge gives the look its direction.
        s.Detail(size * 0.12f, () => Arched(1.1f, black, 1.12f - 1.8f * lid));
        s.Detail(size * 0.15f, () => Arched(1.17f, skin, 1.32f - 1.8f * lid));

        void Arched(float radius, Colour colour, float edge)
        {
            s.Ball(bone, middle, size * radius, colour).Turned(0, x * outward, 0).Hard(0.001f).Squashed(0.95f, 1.03f, 0.66f);
            // What lies below an arch is cut away.
            const float arch = 1.25f;
            var below = middle + new Vector3(-x * 0.12f, edge - arch, 0) * size;
            s.Limb(bone, below - Vector3.UnitZ, below + Vector3.UnitZ, arch * size, arch * size, colour).Carving().Hard(0.001f);
        }
    }

    /// <summary>A positive tilt lifts the inner ends, as worry does; a negative one frowns.</summary>
    public static void Brows(Sculptor s, float apart, float height, float halfLength, float tilt, float thickness, Colour colour, bool moves = false) => s.BothSides((side, x) =>
    {
        var rise = halfLength * MathF.Tan(tilt * MathF.PI / 180);
        var inner = OnFace(s, x * (apart - halfLength), height + rise);
        var middle = OnFace(s, x * apart, height + halfLength * 0.6f);
        var outer = OnFace(s, x * (apart + halfLength), height - rise);
        s.Detail(thickness * 0.5f, () => s.Strand(moves ? "brow" + side : "head", inner, middle, outer, thickness, thickness * 0.4f, colour).Hard());
    });

    public static void Mouth(Sculptor s, float height, float halfWidth, float smile, float thickness, Colour lips, string bone = "head")
    {
        var (left, right) = (OnFace(s, -halfWidth, height + smile), OnFace(s, halfWidth, height + smile));
        var middle = OnFace(s, 0, height - smile);
        // The curve passes half way between the corners and the point that it is drawn to.
        var drawnTo = middle * 2 - (left + right) / 2;
        s.Detail(thickness * 0.6f, () => s.Strand(bone, left, drawnTo, right, thickness, thickness, lips).Hard());
    }

    /// <summary>Where one meets what was sculpted so far, coming from the front.</summary>
    internal static Vector3 OnFace(Sculptor s, float x, float y) => s.Touch(new(x, y, 2), -Vector3.UnitZ);
}
