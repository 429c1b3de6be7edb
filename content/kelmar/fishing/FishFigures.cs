/*
 * Describes the models of the catches, six fish and a boot. Fish builds what the six have in
 * common from a girth and a few colours: two bones, body, belly, mouth, fins and eyes. It runs the
 * marks of the kind last, because they paint or touch the surface that is there by then. The boot
 * is built on its own, on the "root" bone.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>All that can hang on a hook. The hook is at the origin, and the catch lies behind it along z.</summary>
public static class FishFigures
{
    public static readonly Sculpt RiverTuna = Fish("river-tuna", girth: 0.17f, back: 0x1F4E9A, belly: 0xDCE6EE, fins: 0xF2C230, s =>
    {
        // Each spike sits 0.022 lower and 0.06 further back than the one before, to follow the
        // tail as it thins: from y 0.125 at z -0.54 to 0.059 at -0.72.
        for (var i = 0; i < 4; i++) Spike(s, "tail", 0.125f - i * 0.022f, -0.54f - i * 0.06f, 0.05f, 0xF2C230);
    });

    public static readonly Sculpt SummerBass = Fish("summer-bass", girth: 0.21f, back: 0x4E9A34, belly: 0xF6E08A, fins: 0xF07A28, s =>
    {
        // The stripes end at y -0.06, so the lower belly stays plain.
        for (var i = 0; i < 4; i++) Band(s, -0.3f - i * 0.115f, 0.022f, 0x1F5A2C, above: -0.06f);
    });

    public static readonly Sculpt StormscaleTrout = Fish("stormscale-trout", girth: 0.14f, back: 0x463C86, belly: 0xB8C4E6, fins: 0x38C8F0, s => s.BothSides((_, x) =>
    {
        // Lightning along each flank.
        Vector3 Fork(int i) => s.Touch(new(x, i % 2 == 0 ? 0.045f : -0.025f, -0.27f - i * 0.085f), new(-x, 0, 0));
        // The spread finds all five points at once, before the first limb is laid. Found one by
        // one in the loop below, a later point could land on the lightning and not on the flank.
        Vector3[] forks = [.. Enumerable.Range(0, 5).Select(Fork)];
        for (var i = 0; i < 4; i++) s.Limb("body", forks[i], forks[i + 1], 0.014f, 0.012f, 0xFFE860).Hard().Glowing(0.7f);
    }));

    public static readonly Sculpt GorgedSalmon = Fish("gorged-salmon", girth: 0.2f, back: 0xC8443A, belly: 0xFAC0A0, fins: 0x5E7A4A, s =>
    {
        s.Ball("body", new(0, -0.11f, -0.38f), 0.21f, 0xFAC0A0).Soft(0.06f);
        // Its last meal still looks out.
        s.Limb("body", new(0, -0.02f, -0.04f), new(0.07f, -0.05f, 0.07f), 0.028f, 0.014f, 0x7FB6C8).Hard().Shining();
        s.Gem("body", new(0.09f, -0.06f, 0.1f), 0.06f, 0x7FB6C8).Squashed(0.3f, 1, 0.7f).Hard();
    });

    public static readonly Sculpt RainbowSeabass = Fish("rainbow-seabass", girth: 0.23f, back: 0xE83A48, belly: 0xFF8A70, fins: 0xE060E8, s =>
    {
        Colour[] rainbow = [0xFF8A20, 0xFFDC30, 0x3CC850, 0x28A0F0, 0x7A48E0];
        // The bands stand 0.11 apart and are 0.12 wide, so they overlap by 0.01 and leave no gap.
        // An edge at -0.4 lies below the whole fish, so they go right round it.
        foreach (var (i, colour) in rainbow.Index()) Band(s, -0.28f - i * 0.11f, 0.06f, colour, above: -0.4f).Glowing(0.15f);
        for (var i = 0; i < 4; i++) Spike(s, "body", 0.22f - i * 0.015f, -0.24f - i * 0.09f, 0.17f, rainbow[i]);
    });

    public static readonly Sculpt Terrorfish = Fish("terrorfish", girth: 0.25f, back: 0x2C2440, belly: 0x6A4A78, fins: 0xB02A3A, s =>
    {
        s.Limb("body", new(0, -0.14f, -0.2f), new(0, -0.13f, 0), 0.11f, 0.07f, 0x6A4A78).Soft(0.02f);
        for (var i = -2; i <= 2; i++)
        {
            // The square sets the outer teeth back, from z 0.05 in the middle to -0.014 at either
            // end, so the row follows the round of the jaw.
            var root = new Vector3(i * 0.034f, -0.09f, 0.05f - i * i * 0.016f);
            s.Limb("body", root, root + new Vector3(i * 0.008f, 0.11f, 0.015f), 0.018f, 0.005f, 0xFFF6E0).Hard();
        }
        for (var i = 0; i < 4; i++) Spike(s, "body", 0.24f - i * 0.02f, -0.26f - i * 0.09f, 0.15f, 0xB02A3A);
        s.Strand("body", new(0, 0.16f, -0.16f), new(0, 0.42f, -0.08f), new(0, 0.3f, 0.07f), 0.018f, 0.011f, 0x2C2440).Hard();
        // Sits over the end of the stalk at (0, 0.3, 0.07), well within its radius of 0.048, so
        // the two have to be moved together.
        s.Ball("body", new(0, 0.27f, 0.08f), 0.048f, 0xA8FF70).Hard().Glowing(1);
    }, eye: 0xFFC020);

    public static readonly Sculpt WornBoot = new("worn-boot", cell: 0.01f, triangles: 800, s =>
    {
        Colour leather = 0x7A4E2C, dark = 0x3A2418;
        s.Limb("root", new(0, -0.08f, -0.06f), new(0, -0.08f, -0.42f), 0.11f, 0.09f, leather).Soft(0.04f);
        s.Limb("root", new(0, -0.08f, -0.44f), new(0, 0.18f, -0.44f), 0.095f, 0.08f, leather).Soft(0.05f);
        // Hollows the leg of the boot from the open end, which is at the hook, down to z -0.12.
        // The rim comes after it, or this would cut into the rim too.
        s.Limb("root", new(0, -0.08f, 0.06f), new(0, -0.08f, -0.12f), 0.11f, 0.07f, dark).Carving().Hard();
        s.Ring("root", new(0, -0.08f, -0.06f), 0.105f, 0.028f, 0xA87440).Turned(90, 0, 0).Hard();
        s.Box("root", new(0, -0.08f, -0.54f), new(0.085f, 0.09f, 0.03f), 0.02f, dark).Hard();
        // The sole has come off at the toe, and weed has moved in.
        s.Box("root", new(0, 0.12f, -0.57f), new(0.085f, 0.15f, 0.016f), 0.014f, dark).Turned(-22, 0, 0).Hard();
        s.BothSides((_, x) =>
        {
            s.Box("root", new(x * 0.092f, -0.08f, -0.27f), new(0.012f, 0.045f, 0.05f), 0.008f, 0xC8A060).Turned(18, 0, 0).Hard();
            s.Strand("root", new(x * 0.08f, -0.14f, -0.04f), new(x * 0.17f, -0.2f, -0.1f), new(x * 0.1f, -0.19f, -0.36f), 0.024f, 0.012f, 0x3C9A48).Hard();
        });
    });

    static Sculpt Fish(string name, float girth, Colour back, Colour belly, Colour fins, Action<Sculptor> marks, uint eye = 0xFFFFFF) =>
        new(name, cell: 0.009f, triangles: 1500, s =>
        {
            s.Bone("body", null, default);
            // The tail turns about z -0.5, which lies inside the tail's own solid (-0.4 to -0.78);
            // that solid starts at 0.92 of the girth and blends softly into the body.
            s.Bone("tail", "body", new(0, 0, -0.5f));
            s.Limb("body", new(0, 0, -0.08f), new(0, 0, -0.33f), girth * 0.45f, girth, back).Squashed(0.62f, 1, 1).Soft(0.04f).Shining(0.5f);
            s.Limb("tail", new(0, 0, -0.4f), new(0, 0, -0.78f), girth * 0.92f, 0.04f, back).Squashed(0.62f, 1, 1).Soft(0.04f).Shining(0.5f);
            // The box's upper side is at y -0.02 (-0.32 + 0.3), so the paint colours all that has
            // been laid below that line. Mouth and fins come later and keep their own colours.
            s.Box("body", new(0, -0.32f, -0.4f), new(0.3f, 0.3f, 0.5f), 0, belly).Painting().Soft(0.04f).Shining(0.5f);
            s.Ring("body", new(0, -0.005f, -0.012f), 0.036f, 0.018f, belly).Turned(90, 0, 0).Hard();
            s.Detail(0.008f, () => FinsAndEyes(s, girth, fins, eye));
            marks(s);
        });

    static void FinsAndEyes(Sculptor s, float girth, Colour fins, Colour eye)
    {
        s.Ball("body", new(0, girth * 0.95f, -0.42f), 0.16f, fins).Squashed(0.11f, 0.55f, 1).Turned(18, 0, 0).Hard();
        s.Ball("tail", new(0, -girth * 0.68f, -0.6f), 0.09f, fins).Squashed(0.18f, 0.55f, 1).Turned(-35, 0, 0).Hard();
        s.BothSides((_, x) =>
        {
            // Here x stands for up and down: the two blades of the tail fin go to y 0.095 and
            // -0.095 and turn 48 degrees opposite ways.
            s.Ball("tail", new(0, x * 0.095f, -0.87f), 0.16f, fins).Squashed(0.11f, 0.42f, 1).Turned(x * 48, 0, 0).Hard();
            s.Ball("body", new(x * girth * 0.68f, -girth * 0.42f, -0.32f), 0.085f, fins).Squashed(0.18f, 0.55f, 1).Turned(-25, x * -28, 0).Hard();
            // Looks from the side towards the middle for the skin, so the eyes sit right for any
            // girth; the body has to be there first. Measured outwards from that point the eyeball
            // reaches 0.030 and the pupil 0.039, so the pupil shows.
            var socket = s.Touch(new(x, girth * 0.2f, -0.13f), new(-x, 0, 0));
            s.Ball("body", socket - new Vector3(x * 0.012f, 0, 0), 0.042f, eye).Hard().Shining();
            s.Ball("body", socket + new Vector3(x * 0.016f, 0, 0.006f), 0.023f, 0x17131A).Hard().Shining();
        });
    }

    /// <summary>
    /// The box is 0.4 high to either side of its middle, which puts its lower edge exactly at
    /// above; only what lies over that height is dyed.
    /// </summary>
    static Shape Band(Sculptor s, float z, float halfWidth, Colour colour, float above) =>
        s.Box("body", new(0, above + 0.4f, z), new(0.3f, 0.4f, halfWidth), 0, colour).Painting().Hard();

    /// <summary>
    /// The root is sunk 0.02 below y so that the spike doesn't float, and the tip leans back by
    /// half the length: 0.05 at z -0.54 ends at -0.565.
    /// </summary>
    static void Spike(Sculptor s, string bone, float y, float z, float length, Colour colour) =>
        s.Limb(bone, new(0, y - 0.02f, z), new(0, y + length, z - length * 0.5f), 0.026f, 0.008f, colour).Hard();
}
