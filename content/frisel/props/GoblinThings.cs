/*
 * Builds the goblins' wooden works as Sculpt fields: fences, gate, warning sign, shed, idol, tower
 * and scarecrow. Every field pairs a name, a cell size and a triangle figure with a recipe that
 * adds shapes to a Sculptor, nearly all of them to the bone "root". Two helpers hold the shared
 * pieces: Trunks sets a row of leaning poles for the fence and its gate, and Bang paints the
 * exploding barrel on the gate, the sign and the shed. The recipes share the colour fields and
 * change no state of the class, and their scatter comes from seeded Random objects, so the shapes
 * come out the same each time.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What goblins build when they mean to stay.</summary>
public static class GoblinThings
{
    /// <summary>
    /// Static fields are initialised from top to bottom, so the colours stand ahead of the sculpts;
    /// a recipe that ran while its Sculpt was being built would otherwise read unset colours.
    /// </summary>
    static readonly Colour wood = 0x4C382C, paleWood = 0x6E5238, cutWood = 0xC79A62, hide = 0x8A6A3C, warPaint = 0x9A2E22, moss = 0x4F7A38,
        bone = 0xD8C49C, eyes = 0xC8F03A;

    /// <summary>Four metres of crooked trunks, along x.</summary>
    public static readonly Sculpt Fence = new("goblin-fence", cell: 0.06f, triangles: 440, s =>
    {
        // Eight trunks half a metre apart put the feet at x -1.75 to 1.75; with a foot radius of
        // 0.27 on either end that fills the four metres.
        Trunks(s, 8, apart: 0.5f, height: 3.2f);
        s.Limb("root", new(-2.1f, 1.2f, 0.3f), new(2.1f, 2.1f, 0.3f), 0.11f, 0.1f, paleWood).Hard();
        s.Snowed(0.7f);
    });

    /// <summary>The piece across the road. They have painted on it what they fear: a barrel that bursts.</summary>
    public static readonly Sculpt FenceGate = new("goblin-fence-gate", cell: 0.06f, triangles: 900, s =>
    {
        Trunks(s, 11, apart: 0.5f, height: 4.1f);
        // The callback runs once per side with x as the sign, so one line gives two beams that
        // cross at x 0, y 1.9, right behind the middle of the painted disc.
        s.BothSides((_, x) => s.Limb("root", new(x * -2.5f, 0.4f, 0.32f), new(x * 2.5f, 3.4f, 0.32f), 0.13f, 0.12f, paleWood).Hard());
        Bang(s, new(0, 2, 0.45f));
    });

    /// <summary>The same warning, on the shed where the barrels are.</summary>
    public static readonly Sculpt BangSign = new("goblin-bang-sign", cell: 0.05f, triangles: 260, static s =>
    {
        s.Limb("root", new(0, -0.3f, 0), new(0.05f, 2.6f, 0), 0.12f, 0.09f, paleWood).Hard();
        Bang(s, new(0, 1.9f, 0.16f));
    });

    /// <summary>It is marked so that nobody can say afterwards that he hadn't known. Its door is at +z.</summary>
    public static readonly Sculpt BangShed = new("goblin-bang-shed", cell: 0.06f, triangles: 1300, static s =>
    {
        // One seeded generator serves the front, the back and both sides. An extra draw anywhere
        // shifts the lean of all the boards after it.
        var random = new Random(5);
        // A dark block fills the inside, so the doorway and the cracks between boards show
        // blackness instead of daylight.
        s.Box("root", new(0, 1.1f, -0.1f), new(1.7f, 1.5f, 1.15f), 0, 0x241A16).Hard();
        for (var i = 0; i < 9; i++)
        {
            // Boards are 0.42 wide and stand 0.44 apart, which leaves a crack of 0.02. The lean is
            // drawn before the door test, so the front board and the back board of one step share
            // it, and a skipped front board still uses up its draw.
            var (x, lean) = (-1.76f + i * 0.44f, random.Between(-3, 3));
            // Boards 2 to 4 are left out for the door. The gap runs from x -1.11, the edge of
            // board 1, to 0.23, the edge of board 5, and the barrels at -0.72, -0.42 and -0.12
            // stand inside it.
            if (i is < 2 or > 4) s.Box("root", new(x, 1.2f, 1.15f), new(0.21f, 1.65f, 0.06f), 0.01f, i % 2 == 0 ? wood : paleWood).Turned(0, 0, lean).Hard();
            s.Box("root", new(x, 1.2f, -1.3f), new(0.21f, 1.65f, 0.06f), 0.01f, i % 2 == 0 ? paleWood : wood).Turned(0, 0, lean).Hard();
        }
        s.BothSides((_, side) =>
        {
            for (var i = 0; i < 5; i++)
                s.Box("root", new(side * 1.84f, 1.2f, -1.08f + i * 0.5f), new(0.06f, 1.6f, 0.24f), 0.01f, i % 2 == 0 ? wood : paleWood).Turned(random.Between(-3, 3), 0, 0).Hard();
        });
        s.Box("root", new(0, 2.98f, -0.1f), new(2.25f, 0.09f, 1.75f), 0.03f, hide).Turned(13, 0, 3).Hard();
        // What it is about stands in the door.
        for (var i = 0; i < 3; i++)
            s.Limb("root", new(-0.72f + i * 0.3f, -0.1f, 0.98f - i % 2 * 0.2f), new(-0.72f + i * 0.3f, 0.85f, 0.98f - i % 2 * 0.2f), 0.14f, 0.14f, 0xD8302A).Hard().Glowing(0.1f);
        s.Snowed(0.8f);
        // The disc has a radius of 0.95, so at x 0.95 it starts at 0 and hangs mostly over the
        // planks beside the door. Its back, at z 1.19, sinks just into their front at 1.21.
        Bang(s, new(0.95f, 2.15f, 1.3f));
    });

    /// <summary>
    /// Layers a disc, a star and a barrel towards +z, so the sign is read from that side. The given
    /// point is the middle of the disc, which is 0.11 thick to either side of it; callers place it
    /// so that its back dips into whatever carries it.
    /// </summary>
    static void Bang(Sculptor s, Vector3 at)
    {
        s.Ball("root", at, 0.95f, bone).Squashed(1, 1, 0.12f).Hard();
        // A gem squashed to a narrow blade points both ways, so four of them at 0, 45, 90 and 135
        // degrees make a star of eight rays.
        for (var i = 0; i < 4; i++)
            s.Gem("root", at + new Vector3(0, 0, 0.11f), 0.85f, 0xF0A030).Squashed(0.3f, 1, 0.12f).Turned(0, 0, i * 45).Hard().Glowing(0.2f);
        s.Limb("root", at + new Vector3(-0.1f, -0.22f, 0.17f), at + new Vector3(0.1f, 0.22f, 0.17f), 0.2f, 0.2f, warPaint).Hard();
    }

    /// <summary>One of its trunks, lying along z, black at one end.</summary>
    public static readonly Sculpt BurntTrunk = new("goblin-burnt-trunk", cell: 0.05f, triangles: 90, s =>
    {
        s.Limb("root", new(0, 0.1f, -1.2f), new(0, 0.1f, 1), 0.2f, 0.24f, paleWood).Hard();
        // Starts at the point and with the radius 0.24 where the sound wood ends, so the charred
        // tip joins without a step.
        s.Limb("root", new(0, 0.1f, 1), new(0.08f, 0.14f, 1.6f), 0.24f, 0.05f, 0x201C1C).Hard();
    });

    /// <summary>Ulgrot as he would like to be, nine metres tall.</summary>
    public static readonly Sculpt Idol = new("goblin-idol", cell: 0.1f, triangles: 1300, s =>
    {
        s.Limb("root", new(0, -0.5f, 0), new(0, 6, 0), 0.9f, 0.7f, wood).Hard();
        s.Ball("root", new(0, 2.1f, 0.3f), 1.8f, hide).Squashed(1, 1.05f, 0.9f).Hard();
        // The belt is stretched slightly more than the belly in width and depth, 1.03 and 0.93
        // against 1 and 0.9, which keeps it from sinking into the hide.
        s.Ring("root", new(0, 1.7f, 0.3f), 1.68f, 0.2f, warPaint).Squashed(1.03f, 1.4f, 0.93f).Hard();
        s.Ball("root", new(0, 5.9f, 0.3f), 1.55f, moss).Squashed(1.15f, 1, 0.85f).Soft(0.2f);
        s.Limb("root", new(0, 6, 1.3f), new(0, 5.6f, 2.2f), 0.36f, 0.16f, moss).Soft(0.2f);
        s.Limb("root", new(-0.8f, 5.15f, 1.3f), new(0.8f, 5.15f, 1.3f), 0.22f, 0.22f, 0x1A1418).Hard();
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 1.5f, 6.1f, 0.2f), new(x * 4, 7.4f, 0), 0.7f, 0.08f, moss).Squashed(1, 1, 0.4f).Soft(0.2f);
            s.Gem("root", new(x * 0.68f, 6.35f, 1.45f), 0.5f, eyes).Squashed(1, 0.55f, 0.5f).Turned(0, 0, x * 20).Hard().Glowing(0.9f);
            s.Limb("root", new(x * 0.7f, 5, 1.5f), new(x * 0.95f, 5.8f, 1.75f), 0.18f, 0.04f, bone).Hard();
            s.Strand("root", new(x * 0.6f, 4, 0), new(x * 2.9f, 3.4f, 0.3f), new(x * 3, 5, 0.6f), 0.3f, 0.22f, wood).Hard();
            s.Limb("root", new(x * 2.4f, 3.5f, 0.4f), new(x * 2.5f, 1.7f, 0.4f), 0.42f, 0.08f, warPaint).Squashed(1, 1, 0.3f).Hard();
        });
        // Five spikes fan out from x i * 0.45 at the foot to i * 0.7 at the tip. The middle one
        // reaches 8.9, the outer ones 8.3.
        for (var i = -2; i <= 2; i++)
            s.Limb("root", new(i * 0.45f, 7, 0.3f), new(i * 0.7f, 8.9f - Math.Abs(i) * 0.3f, 0.3f), 0.28f, 0.05f, 0xD9A02E)
                .Hard().Shining();
        s.Snowed(0.85f);
    });

    public static readonly Sculpt TollTower = new("goblin-toll-tower", cell: 0.06f, triangles: 900, s =>
    {
        s.Limb("root", new(0.2f, 6, 0), new(0.5f, 7.8f, 0), 1.9f, 0.1f, hide).Hard();
        // Cuts away what the roof cone has below about y 6.2 and leaves a flat, tilted brim. It
        // has to come before the legs and the platform, because they stand in the space that this
        // box empties.
        s.Box("root", new(0, 4.2f, 0), new(4, 2, 4), 0, hide).Turned(0, 0, -7).Carving().Hard();
        foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
        {
            s.Strand("root", new(x * 1.4f, -0.5f, z * 1.4f), new(x * 0.7f, 3, z * 0.8f), new(x * 1.1f + 0.2f, 6.4f, z * 1.1f), 0.17f,
                0.11f, wood).Hard();
            // Each brace climbs from its own corner (x, z) to (-z, x), the next corner round: from
            // (-1, -1) to (1, -1), for example. Four corners thus give a closed ring of braces.
            s.Limb("root", new(x * 1.25f, 0.6f, z * 1.25f), new(-z * 0.95f, 3.4f, x * 0.95f), 0.07f, 0.07f, paleWood).Hard();
        }
        s.Box("root", new(0.1f, 4.2f, 0), new(1.3f, 0.5f, 1.3f), 0.08f, paleWood).Turned(0, 4, -4).Hard();
        s.Limb("root", new(0.1f, 4.2f, 1.36f), new(0, 2.7f, 1.4f), 0.55f, 0.12f, warPaint).Squashed(1, 1, 0.15f).Hard();
        s.Snowed(0.55f);
    });

    /// <summary>No crow has ever minded it.</summary>
    public static readonly Sculpt Scarecrow = new("scarecrow", cell: 0.035f, triangles: 380, s =>
    {
        s.Limb("root", new(0, -0.3f, 0), new(0.1f, 2.1f, 0), 0.06f, 0.05f, wood).Hard();
        s.Limb("root", new(-0.95f, 1.55f, 0), new(1.05f, 1.75f, 0), 0.045f, 0.045f, wood).Hard();
        s.Limb("root", new(0.08f, 1.55f, 0), new(0.05f, 1, 0), 0.26f, 0.34f, warPaint).Squashed(1.1f, 1, 0.6f).Soft(0.1f);
        // The sleeves end well short of the crossbar, so bare wood sticks out on both sides as
        // hands.
        s.Limb("root", new(-0.55f, 1.58f, 0), new(0.7f, 1.7f, 0), 0.13f, 0.13f, warPaint).Soft(0.1f);
        s.Ball("root", new(0.1f, 2.05f, 0), 0.25f, cutWood).Hard();
        s.Limb("root", new(0.1f, 2.25f, 0), new(0.25f, 2.7f, 0), 0.24f, 0.04f, wood).Hard();
        s.Ball("root", new(0.1f, 2.2f, 0), 0.45f, wood).Squashed(1, 0.12f, 1).Turned(0, 0, -12).Hard();
    });

    /// <summary>
    /// Sets a row along x, centred on the origin. The count is also the seed: rows of equal count
    /// lean alike, and changing the count reshuffles all the trunks.
    /// </summary>
    static void Trunks(Sculptor s, int count, float apart, float height)
    {
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            // Dividing by 2f keeps the half step, so eight trunks begin at -3.5 * 0.5 = -1.75.
            // Feet are sunk 0.8 into the ground, and height counts from there: 3.2 gives trunk
            // tops at 2.7 to 3.4, plus 0.65 of point.
            var foot = new Vector3((i - (count - 1) / 2f) * apart, -0.8f, 0);
            var top = foot + new Vector3(random.Between(-0.14f, 0.14f), height + random.Between(0.3f, 1), random.Between(-0.1f, 0.25f));
            s.Limb("root", foot, top, 0.27f, 0.23f, i % 2 == 0 ? wood : paleWood).Hard();
            s.Limb("root", top, top + Vector3.UnitY * 0.65f, 0.23f, 0.03f, i % 3 == 0 ? warPaint : cutWood).Hard();
        }
    }
}
