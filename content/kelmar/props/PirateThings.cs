/*
 * Models the furnishings of a pirate camp, from a totem to a captain's chair, as static sculpts
 * that have only the palette in common. Their callbacks put down solids first and then carve or
 * paint them, so the order of the steps matters. Box sizes count from the middle to the side,
 * which is how the cuts and the touching parts are worked out. The totem borrows its faces from
 * WreckThings.Head, and the marks on the reminder must agree with the order of the levers in
 * SeaProps.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>What the fish pirates have taken, and what they have made of it. Everything faces +z.</summary>
public static class PirateThings
{
    static readonly Colour wood = 0x7A5638, darkWood = 0x553A28, red = 0xC83428, cloth = 0xF0DCB4, gold = 0xF0B030, lamplight = 0xFFC060, iron = 0x464A56, tar = 0x1C1A24;

    /// <summary>Figureheads of taken ships, one on the other, under a red sail.</summary>
    public static readonly Sculpt Totem = new("figurehead-totem", cell: 0.1f, triangles: 3200, s =>
    {
        s.Limb("root", Up(-0.8f), Up(12.5f), 0.42f, 0.24f, darkWood).Hard();
        (Colour Skin, Colour Hair)[] heads = [(0xD8A47C, 0x3C6C4C), (0x9CB4A4, 0xC8782C), (0xE8C4A0, 0x6C3C5C)];
        for (var i = 0; i < 3; i++)
        {
            // From the foot upwards the heads sit at 1.2, 3.7 and 6.2 and shrink from 1.55 to 1.33
            // and 1.11. The loop takes one entry of heads per turn, so another turn needs another
            // entry.
            var (y, size) = (1.2f + i * 2.5f, 1.55f - i * 0.22f);
            // The factors 1.25 and 0.8 cancel out, so the collar's first radius equals the head's
            // size.
            s.Limb("root", new(0, y - 1.1f, 0), new(0, y - 0.9f, 0.1f), 1.25f * size * 0.8f, 1.1f * size * 0.8f, i % 2 == 0 ? 0x3E8C9Cu : 0xB8502C).Squashed(1, 0.5f, 1).Soft(0.1f);
            WreckThings.Head(s, new(0, y, 0.25f), size, heads[i].Skin, heads[i].Hair);
        }
        s.Limb("root", new(-3.6f, 11, 0.3f), new(3.6f, 11.3f, 0.3f), 0.17f, 0.15f, wood).Hard();
        // The yard rises 0.3 over 7.2, a little over 2 degrees, and the sail is turned by 2 to
        // hang parallel to it. The face below is painted at z = 0.85, close to the sail's front at
        // about 0.81.
        s.Box("root", new(0, 9.9f, 0.65f), new(3.1f, 1.15f, 0.16f), 0.15f, red).Turned(-9, 0, 2).Soft(0.1f);
        s.BothSides((_, x) => s.Ball("root", new(x * 0.55f, 10.05f, 0.85f), 0.26f, cloth).Painting().Hard());
        s.Limb("root", new(-0.7f, 9.45f, 0.85f), new(0.7f, 9.45f, 0.85f), 0.14f, 0.14f, cloth).Painting().Hard();
    });

    /// <summary>Beside their levers, with as many scratches for each as its turn is. They kept forgetting.</summary>
    public static readonly Sculpt Reminder = new("pirates-reminder", cell: 0.04f, triangles: 420, s =>
    {
        s.Limb("root", Up(-0.3f), new(0.04f, 1.95f, 0), 0.1f, 0.08f, darkWood).Hard();
        // From the reader's left the board says 1, 3, 2. That is the order 0, 2, 1 which SeaProps
        // gives the sword levers: left first, right second, middle last. Change one and the other
        // must follow.
        s.Detail(0.02f, () =>
        {
            s.Box("root", new(0, 1.5f, 0.11f), new(0.66f, 0.3f, 0.04f), 0.02f, 0xB08A5C).Turned(0, 0, 4).Hard();
            // His left is the board's right.
            foreach (var (x, scratches) in ((float, int)[])[(0.42f, 1), (0, 3), (-0.42f, 2)])
                for (var i = 0; i < scratches; i++)
                {
                    // Centres the scratches on x: three stand at -0.1, 0 and 0.1 from it, two at
                    // -0.05 and 0.05. The 2f matters, since whole-number division would push a
                    // pair to 0 and 0.1.
                    var at = x + (i - (scratches - 1) / 2f) * 0.1f;
                    s.Limb("root", new(at - 0.02f, 1.34f, 0.155f), new(at + 0.03f, 1.66f, 0.155f), 0.022f, 0.014f, 0x3A2416).Hard();
                }
        });
    });

    /// <summary>Sailcloth over a spar.</summary>
    public static readonly Sculpt Tent = new("sail-tent", cell: 0.06f, triangles: 620, s =>
    {
        s.Limb("root", new(0, 2.5f, -1.7f), new(0, 2.6f, 1.8f), 0.09f, 0.09f, wood).Hard();
        s.BothSides((_, x) =>
        {
            // Leaning inwards by 36 degrees, a panel 3.2 long reaches from about x = 1.86 at the
            // ground to the middle at a height of 2.54, where the spar runs.
            s.Box("root", new(x * 0.92f, 1.25f, 0), new(0.09f, 1.6f, 1.5f), 0.05f, cloth).Turned(0, 0, x * 36).Hard();
            s.Limb("root", new(x * 0.5f, -0.3f, 1.75f), new(x * -0.14f, 2.85f, 1.75f), 0.07f, 0.06f, darkWood).Hard();
        });
        // The boxes are far wider and higher than the tent, so only their depth shows: three bands
        // 0.4 wide. They come last because they colour what already stands.
        foreach (var z in (float[])[-0.9f, 0.1f, 1.1f]) s.Box("root", new(0, 1.5f, z), new(3, 3, 0.2f), 0, red).Painting().Hard();
    });

    public static readonly Sculpt Flag = new("pirate-flag", cell: 0.04f, triangles: 330, s =>
    {
        s.Limb("root", Up(-0.4f), Up(3.9f), 0.08f, 0.05f, wood).Hard();
        // The cloth is two boxes that overlap near x = 0.76 and turn opposite ways, -14 and 16
        // degrees, which makes a wave in it.
        s.Box("root", new(0.42f, 3.35f, 0.03f), new(0.4f, 0.45f, 0.05f), 0.03f, 0x28242C).Turned(0, -14, -4).Soft(0.05f);
        s.Box("root", new(1.12f, 3.25f, 0.04f), new(0.42f, 0.36f, 0.05f), 0.03f, 0x28242C).Turned(0, 16, -10).Soft(0.05f);
        s.Ball("root", new(0.62f, 3.4f, 0), 0.22f, cloth).Painting().Hard();
        s.Limb("root", new(0.4f, 3.08f, 0), new(0.9f, 3.04f, 0), 0.07f, 0.07f, cloth).Painting().Hard();
    });

    /// <summary>A post with a light. There is one wherever a pirate might stumble.</summary>
    public static readonly Sculpt Lantern = new("pirate-lantern", cell: 0.03f, triangles: 330, s =>
    {
        s.Limb("root", Up(-0.3f), new(0, 2.5f, 0), 0.1f, 0.07f, darkWood).Hard();
        s.Strand("root", Up(2.45f), new(0, 2.85f, 0.1f), new(0, 2.6f, 0.62f), 0.06f, 0.05f, darkWood).Hard();
        // The light spans 1.94 to 2.34 in height, and the two iron rings sit at its ends, 1.93 and
        // 2.36.
        s.Ball("root", new(0, 2.14f, 0.62f), 0.2f, lamplight).Hard().Glowing(1);
        foreach (var y in (float[])[1.93f, 2.36f]) s.Ring("root", new(0, y, 0.62f), 0.13f, 0.06f, iron).Hard();
    });

    /// <summary>Over a fire. It has boiled over more than once.</summary>
    public static readonly Sculpt TarKettle = new("tar-kettle", cell: 0.03f, triangles: 760, s =>
    {
        s.Ball("root", Up(0.98f), 0.5f, iron).Squashed(1, 0.8f, 1).Hard().Shining(0.3f);
        // Cuts the kettle open at 1.2, the height of the rim. It has to come before the legs, the
        // hook and the handle, which pass through the same box.
        s.Box("root", Up(1.7f), new(1, 0.5f, 1), 0, iron).Carving().Hard();
        for (var i = 0; i < 3; i++)
        {
            var foot = Around(i * 120 + 60, 1.05f, -0.1f);
            // Taking away a tenth of foot carries the upper end about 0.1 past the axis, so the
            // three legs cross at the top.
            s.Limb("root", foot, Up(2.3f) - foot * 0.1f, 0.06f, 0.05f, darkWood).Hard();
        }
        s.Limb("root", Up(2.2f), Up(1.5f), 0.03f, 0.03f, iron).Hard();
        s.Ring("root", Up(1.2f), 0.44f, 0.06f, iron).Hard().Shining(0.3f);
        // A curve through these points is highest at its middle, (1.2 + 2 * 1.8 + 1.2) / 4 = 1.5,
        // just where the hook above ends. Rim, handle and hook have to be moved together.
        s.Strand("root", new(-0.44f, 1.2f, 0), Up(1.8f), new(0.44f, 1.2f, 0), 0.03f, 0.03f, iron).Hard();
        s.Ball("root", Up(1.17f), 0.42f, tar).Squashed(1, 0.14f, 1).Hard().Shining(0.9f);
        for (var i = 0; i < 4; i++) s.Ball("root", Around(i * 100, 0.2f, 1.2f), 0.06f + i % 2 * 0.04f, tar).Hard().Shining(0.9f);
        // Both runs of tar start at 0.47, outside the rim's 0.44, so that they show on the
        // kettle's wall.
        s.Limb("root", Around(40, 0.47f, 1.2f), Around(40, 0.49f, 0.8f), 0.07f, 0.045f, tar).Hard().Shining(0.9f);
        s.Limb("root", Around(190, 0.47f, 1.2f), Around(190, 0.5f, 0.95f), 0.06f, 0.04f, tar).Hard().Shining(0.9f);
    });

    /// <summary>One that has cut somebody's supper.</summary>
    public static readonly Sculpt Cheese = new("cheese-on-a-sword", cell: 0.012f, triangles: 160, s =>
    {
        s.Box("root", default, new(0.2f, 0.15f, 0.08f), 0.01f, 0xFFC83C).Hard();
        // The slanting cut makes a wedge of the block: it takes the top from about x = -0.07
        // onwards and the right side down to about -0.05. The fork's holes are centred at z =
        // 0.085, just off the faces at 0.08, and so become shallow pits.
        s.Box("root", new(0.1f, 0.21f, 0), new(0.4f, 0.15f, 0.3f), 0, 0xFFD860).Turned(0, 0, -36).Carving().Hard();
        // Somebody has been at it with a fork.
        foreach (var (x, y, size) in ((float, float, float)[])[(-0.13f, -0.01f, 0.04f), (-0.03f, -0.08f, 0.03f), (0.08f, -0.11f, 0.025f)])
            s.BothSides((_, z) => s.Ball("root", new(x, y, z * 0.085f), size, 0xC87E18).Carving().Hard());
    });

    public static readonly Sculpt Loot = new("pirate-loot", cell: 0.05f, triangles: 700, s =>
    {
        s.Ball("root", Up(-0.1f), 1.7f, gold).Squashed(1.1f, 0.5f, 1).Hard().Shining(0.8f).Glowing(0.12f);
        // The heap's surface is about 0.45 to 0.51 high at this distance, so jewels centred at
        // 0.38 lie more than half buried.
        for (var i = 0; i < 7; i++) s.Ball("root", Around(i * 51, 1.3f, 0.38f), 0.2f, i % 3 == 0 ? 0x3CA0E0u : i % 3 == 1 ? 0xE03C58u : 0xFFE08C).Hard().Shining();
        s.Limb("root", Up(0.7f), new(0.2f, 1.35f, 0), 0.16f, 0.32f, 0xE8C050).Hard().Shining();
        s.Box("root", new(-0.9f, 0.5f, 0.5f), new(0.5f, 0.36f, 0.36f), 0.08f, 0x9C3C2C).Turned(14, 40, 12).Hard();
    });

    /// <summary>He has taken it from an admiral, together with the admiral's hat.</summary>
    public static readonly Sculpt Throne = new("captains-chair", cell: 0.06f, triangles: 900, s =>
    {
        s.Box("root", new(0, 0.6f, 0), new(1, 0.65f, 0.8f), 0.12f, darkWood).Hard();
        s.Box("root", new(0, 1.35f, 0.05f), new(0.85f, 0.16f, 0.7f), 0.14f, red).Hard();
        s.Box("root", new(0, 2.5f, -0.72f), new(0.95f, 1.5f, 0.17f), 0.12f, darkWood).Hard();
        // The padding stands 0.12 out from the wood, whose front is at -0.55; pushed back by that
        // much it would vanish in the board.
        s.Box("root", new(0, 2.5f, -0.55f), new(0.7f, 1.1f, 0.12f), 0.1f, red).Hard();
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 1.05f, 1.9f, -0.6f), new(x * 1.05f, 1.9f, 0.8f), 0.15f, 0.18f, wood).Hard();
            s.Strand("root", new(x * 0.8f, 3.8f, -0.7f), new(x * 1.3f, 4.6f, -0.7f), new(x * 0.5f, 5, -0.6f), 0.2f, 0.07f, 0xF0E4C4).Hard();
        });
    });
}
