/*
 * Sculpts the body that pirates have in common, piece by piece, each piece tied to a bone by name.
 * Describe lays the bones first, then trunk, limbs, belt and tail, and the head and jaw after
 * them; what is the same for other fish bodies comes from FishBody. Pieces marked Carving or
 * Painting alter a shape instead of adding one, so they follow the mass they are meant for.
 * Bandana is separate, so that a pirate can go without it.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>A round fish in a striped shirt, with lips, an underbite, and one earring.</summary>
static class PirateFigure
{
    static readonly Colour belly = 0xF4D3C4, fin = 0x6E3C9A, lips = 0xE88A9A, mouth = 0x4A1430, tooth = 0xFFF6DC;
    static readonly Colour shirt = 0xF2EEE4, cloth = 0x24518C, dots = 0xF4F0E4, breeches = 0x3A4A60, boots = 0x6E4226, leather = 0x3E2618, brass = 0xE0A934;

    /// <summary>
    /// Bones and eyeballs are both placed by this one point, so they cannot drift apart. The bulges
    /// in Head repeat its 0.105 by hand and must be moved with it.
    /// </summary>
    static readonly Vector3 eye = new(0.105f, 1.03f, 0.13f);

    /// <summary>Without what he wears on his head.</summary>
    public static void Describe(Sculptor s, Colour scales, Colour darkScales, Colour stripe)
    {
        FishBody.Bones(s, jaw: new(0, 0.84f, 0.04f), eye);
        Body(s, stripe);
        FishBody.Limbs(s, shirt, scales, breeches, boots);
        FishBody.Belt(s, 0.172f, leather);
        FishBody.Tail(s, darkScales, fin);
        Head(s, scales, darkScales);
        Jaw(s);
        FishBody.Eyes(s, eye, size: 0.066f, iris: 0xF2B020, lid: darkScales);
    }

    static void Body(Sculptor s, Colour stripe)
    {
        // The three masses overlap in height, which leaves no gap at the waist: the breeches reach
        // up to 0.58, the ball of the shirt goes from about 0.40 to 0.72, and the chest starts at
        // 0.53.
        s.Ball("hips", new(0, 0.46f, 0), 0.15f, breeches).Squashed(1.05f, 0.8f, 1).Soft(0.03f);
        s.Ball("spine", new(0, 0.56f, 0.015f), 0.175f, shirt).Squashed(1, 0.9f, 1).Soft(0.03f);
        s.Limb("chest", new(-0.05f, 0.67f, 0), new(0.05f, 0.67f, 0), 0.14f, 0.14f, shirt).Soft(0.05f);
        foreach (var y in (float[])[0.52f, 0.59f, 0.66f]) s.Box("chest", new(0, y, 0.1f), new(0.3f, 0.015f, 0.26f), 0, stripe).Painting().Hard();
    }

    // Half of him is head, and half of that is mouth.
    static void Head(Sculptor s, Colour scales, Colour darkScales)
    {
        s.Ball("head", new(0, 0.93f, 0.03f), 0.2f, scales).Squashed(0.95f, 0.92f, 1.05f).Soft(0.04f);
        s.Limb("head", new(-0.06f, 0.905f, 0.17f), new(0.06f, 0.905f, 0.17f), 0.095f, 0.095f, scales).Soft(0.06f);
        s.BothSides((_, x) => s.Ball("head", new(x * 0.105f, 1.02f, 0.09f), 0.08f, scales).Soft(0.03f));
        s.Ball("head", new(0, 1.08f, -0.08f), 0.15f, darkScales).Squashed(1.1f, 0.8f, 1.3f).Painting().Soft(0.05f);
        s.Limb("head", new(-0.2f, 0.845f, 0.24f), new(0.2f, 0.845f, 0.24f), 0.042f, 0.042f, mouth).Carving().Soft(0.01f);
        // Thicker than the cut before it, 0.058 against 0.042, so that the colour covers the walls
        // of the mouth as well. The lips come afterwards and keep their own colour.
        s.Limb("head", new(-0.2f, 0.84f, 0.21f), new(0.2f, 0.84f, 0.21f), 0.058f, 0.058f, mouth).Painting().Hard();
        s.Detail(0.008f, () => s.Strand("head", new(-0.15f, 0.865f, 0.15f), new(0, 0.9f, 0.42f), new(0.15f, 0.865f, 0.15f), 0.026f, 0.026f, lips).Soft(0.01f));
        s.BothSides((_, x) =>
        {
            FishBody.Fin(s, "head", fin, new(1, 1, 0.4f),
                (new(x * 0.17f, 0.93f, 0), new(x * 0.4f, 1.03f, -0.07f)), (new(x * 0.17f, 0.9f, 0), new(x * 0.41f, 0.93f, -0.08f)),
                (new(x * 0.17f, 0.87f, 0), new(x * 0.36f, 0.83f, -0.08f)));
            foreach (var gill in (float[])[0.09f, 0.05f])
                s.Detail(0.007f, () => s.Strand("head", new(x * 0.178f, 0.95f, gill - 0.015f), new(x * 0.205f, 0.9f, gill), new(x * 0.165f, 0.85f, gill - 0.005f), 0.009f, 0.006f, darkScales)
                    .Hard());
        });
        // Outside BothSides, since he has only one. It hangs from the lowest ray of the cheek fin:
        // that ends at a height of 0.83, and the ring has its centre at 0.8 and a radius of 0.03.
        s.Detail(0.006f, () => s.Ring("head", new(0.37f, 0.8f, -0.08f), 0.03f, 0.008f, brass).Turned(0, 0, 90).Hard().Shining());
    }

    // An underbite, with the three teeth that are left.
    static void Jaw(Sculptor s)
    {
        s.Detail(0.011f, () =>
        {
            s.Ball("jaw", new(0, 0.79f, 0.1f), 0.15f, belly).Squashed(1, 0.42f, 1.12f).Soft(0.02f);
            // This box is far wider than the jaw and overlaps the skull too. Leave it in one
            // Detail with the ball it flattens.
            s.Box("jaw", new(0, 0.93f, 0.1f), new(0.3f, 0.12f, 0.3f), 0, mouth).Carving().Hard();
            s.Box("jaw", new(0, 0.82f, 0.08f), new(0.125f, 0.02f, 0.14f), 0.02f, mouth).Painting().Hard();
        });
        // The middle point lies at 0.44, the one of the upper lip at 0.42. That bit more is the
        // underbite.
        s.Detail(0.008f, () => s.Strand("jaw", new(-0.15f, 0.815f, 0.13f), new(0, 0.81f, 0.44f), new(0.15f, 0.815f, 0.13f), 0.025f, 0.025f, lips).Soft(0.01f));
        // The depth follows the curve of the lip: the tooth nearest the middle stands furthest
        // forward, at 0.272, the outer ones at 0.235 and 0.225.
        foreach (var (x, z) in ((float, float)[])[(-0.085f, 0.235f), (0.03f, 0.272f), (0.1f, 0.225f)])
            s.Detail(0.006f, () => s.Limb("jaw", new(x, 0.82f, z), new(x, 0.872f, z - 0.005f), 0.017f, 0.007f, tooth).Hard());
    }

    public static void Bandana(Sculptor s)
    {
        s.Detail(0.01f, () =>
        {
            // Slightly smaller than the skull but set 0.07 higher, so it covers the crown and
            // leaves the lower face alone. The box after it cuts a slanting edge.
            s.Ball("head", new(0, 1.0f, -0.015f), 0.198f, cloth).Squashed(0.96f, 0.98f, 1).Soft(0.01f);
            s.Box("head", new(0, 0.88f, 0.05f), new(0.3f, 0.2f, 0.3f), 0, cloth).Turned(-24, 0, 0).Carving().Hard();
            foreach (var (x, y, z) in ((float, float, float)[])[(0, 1.2f, 0), (0.11f, 1.16f, 0.03f), (-0.11f, 1.16f, 0.03f), (0.06f, 1.15f, -0.12f), (-0.07f, 1.15f, -0.11f)])
                s.Ball("head", new(x, y, z), 0.026f, dots).Painting().Hard();
        });
        // The knot is at the back, the ends fly.
        s.Detail(0.009f, () =>
        {
            s.Ball("head", new(0.03f, 1.0f, -0.215f), 0.04f, cloth).Hard();
            s.Strand("head", new(0.04f, 1, -0.22f), new(0.12f, 1.03f, -0.3f), new(0.2f, 0.93f, -0.34f), 0.02f, 0.035f, cloth).Squashed(1, 1, 0.5f).Hard();
            s.Strand("head", new(0.04f, 0.99f, -0.22f), new(0.06f, 0.93f, -0.3f), new(0.1f, 0.82f, -0.3f), 0.02f, 0.032f, cloth).Squashed(1, 1, 0.5f).Hard();
        });
        // The roots lie between 1.1 and 1.15, below the top of the cloth at about 1.19, so the
        // crest seems to grow through it. The 0.35 makes it thin from side to side.
        FishBody.Fin(s, "head", fin, new(0.35f, 1, 1),
            (new(0, 1.15f, 0.05f), new(0, 1.37f, 0.01f)), (new(0, 1.15f, 0), new(0, 1.39f, -0.08f)),
            (new(0, 1.13f, -0.05f), new(0, 1.37f, -0.17f)), (new(0, 1.1f, -0.1f), new(0, 1.29f, -0.25f)));
    }
}
