/*
 * Models the pendants in code and keeps each as a Portrait, made once when the class is
 * initialised. Each field hands Amulet a name, a metal and an action that shapes the pendant;
 * Amulet adds the cord and the ring that they share, then runs the action. The action gets two
 * tools with different coordinates: the sculptor s works in those of the whole model, the embosser
 * e in smaller ones centred on the pendant. Smaller z is nearer to the viewer.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>The seven amulets, each known by its outline, on their cords.</summary>
public static class AmuletPictures
{
    /// <summary>
    /// These have to stay above the portraits: static fields are set in the order of the text, and
    /// the metal is passed to Amulet at once. A colour declared further down would still be the
    /// default one.
    /// </summary>
    static readonly Colour gold = 0xE0A030, paleGold = 0xF8CC50, silver = 0xB4C2D4, cream = 0xF4E9CF, dark = 0x1A1C2C;

    /// <summary>An owl.</summary>
    public static readonly Portrait Wisdom = Amulet("wisdom", silver, (s, e) =>
    {
        s.Ball("root", new(0, -0.24f, 0), 0.6f, 0x6C48B8).Squashed(0.95f, 1.1f, 0.3f).Hard().Shining(0.4f);
        // Written for one side and repeated with the sign of x turned, so x * 0.29 places an eye
        // at 0.29 and one at -0.29.
        e.Mirrored(x =>
        {
            e.Line(new(x * 0.35f, 0.5f), new(x * 0.62f, 0.88f), 0.2f, 0.03f, 0x6C48B8, -2);
            e.Bow(new(x * 0.62f, 0.05f), new(x * 0.78f, -0.4f), new(x * 0.38f, -0.8f), 0.17f, 0.05f, 0x482C88, -0.5f);
            // The eye is three discs, each smaller than the last and, by its final number, further
            // forward: 0.5, 1.3, 2.2. With equal numbers the pupil could sink into the cream.
            e.Dot(x * 0.29f, 0.3f, 0.3f, cream, 0.5f);
            e.Dot(x * 0.27f, 0.3f, 0.17f, paleGold, 1.3f).Glowing(0.2f);
            e.Dot(x * 0.26f, 0.3f, 0.09f, dark, 2.2f).Shining();
        });
        e.Line(new(0, 0.12f), new(0, -0.14f), 0.1f, 0.02f, gold, 2);
        foreach (var (x, y) in ((float, float)[])[(-0.17f, -0.34f), (0.17f, -0.34f), (0, -0.55f)]) e.Line(new(x, y), new(x, y - 0.12f), 0.09f, 0.04f, 0xB8A0F0, 0.3f);
    });

    /// <summary>A ruby heart.</summary>
    public static readonly Portrait Life = Amulet("life", gold, (s, _) => s.BothSides((_, x) =>
    {
        // Each side's limb runs from a thick upper end to a point on the middle line, and the two
        // together make the heart. The gold one is wider and lies behind the ruby, at z 0.1
        // against -0.04, so it shows as a rim.
        s.Limb("root", new(x * 0.32f, 0.04f, 0.1f), new(0, -0.8f, 0.1f), 0.42f, 0.09f, gold).Squashed(1, 1, 0.3f).Hard().Shining();
        s.Limb("root", new(x * 0.31f, 0.03f, -0.04f), new(0, -0.7f, -0.04f), 0.33f, 0.05f, 0xD01E38).Squashed(1, 1, 0.55f).Hard().Shining(0.9f).Glowing(0.1f);
        // On one side only, as a single glint.
        if (x < 0) s.Strand("root", new(-0.5f, 0, -0.17f), new(-0.5f, 0.2f, -0.17f), new(-0.32f, 0.22f, -0.18f), 0.035f, 0.035f, 0xFFC0C8).Hard().Glowing();
    }));

    /// <summary>A sun with a coin for its face.</summary>
    public static readonly Portrait Gold = Amulet("gold", gold, (s, e) =>
    {
        // Long and short rays take turns, which needs an even count: with 13, rays 12 and 0 would
        // be two long ones side by side.
        for (var i = 0; i < 12; i++) e.Line(Way(i, 12) * 0.5f, Way(i, 12) * (i % 2 == 0 ? 0.98f : 0.84f), 0.19f, 0.025f, i % 2 == 0 ? gold : 0xD07820, -2).Shining();
        e.Dot(0, 0, 0.56f, paleGold, -0.6f).Shining(0.5f);
        // Fits around the disc above: 0.56 of the embosser's units is 0.56 * 0.74, about 0.41
        // here.
        s.Ring("root", new(0, -0.22f, -0.12f), 0.41f, 0.05f, gold).Turned(90, 0, 0).Hard().Shining();
        s.Gem("root", new(0, -0.22f, -0.17f), 0.28f, 0xE88818).Squashed(0.72f, 1, 0.4f).Hard().Shining(0.9f);
    });

    /// <summary>A moon that keeps a star.</summary>
    public static readonly Portrait Restoration = Amulet("restoration", silver, (s, e) =>
    {
        s.Detail(0.01f, () =>
        {
            s.Ball("root", new(0, -0.24f, 0), 0.7f, 0x9CC4F0).Squashed(1, 1, 0.3f).Hard().Shining();
            // Cut out of the ball before it, up and to the right, which leaves the crescent.
            s.Ball("root", new(0.3f, -0.1f, 0), 0.54f, 0x6C94D8).Carving().Soft(0.03f);
        });
        s.Detail(0.01f, () =>
        {
            // The star sits in the hollow: 0.4, 0.14 becomes 0.3, -0.12 in the model, next to the
            // middle of the carved ball at 0.3, -0.1.
            for (var i = 0; i < 5; i++) e.Line(new(0.4f, 0.14f), new Vector2(0.4f, 0.14f) + Way(i, 5) * 0.44f, 0.17f, 0.03f, paleGold, -1).Glowing(0.3f);
            e.Line(new(0.05f, 0.85f), new(0.4f, 0.5f), 0.03f, 0.03f, silver, -1);
        });
    });

    /// <summary>A drop of green in a cage of leaves.</summary>
    public static readonly Portrait Healer = Amulet("healer", gold, (s, e) =>
    {
        s.Limb("root", new(0, 0.36f, 0), new(0, -0.42f, 0), 0.1f, 0.49f, 0x28B45C).Squashed(1, 1, 0.35f).Hard().Shining(0.9f).Glowing(0.12f);
        // The two blocks have their sides swapped and make a cross. Its height of -0.26 becomes
        // -0.41 in the model, the middle of the drop's thick end.
        e.Block(0, -0.26f, 0.33f, 0.1f, cream, 0.6f);
        e.Block(0, -0.26f, 0.1f, 0.33f, cream, 0.6f);
        e.Mirrored(x => e.Bow(new(0, 0.72f), new(x * 0.45f, 0.85f), new(x * 0.68f, 0.36f), 0.15f, 0.03f, gold, -0.5f).Shining());
    });

    /// <summary>A compass.</summary>
    public static readonly Portrait Explorer = Amulet("explorer", 0xB87838, (s, e) =>
    {
        s.Ring("root", new(0, -0.22f, -0.06f), 0.6f, 0.09f, 0xB87838).Turned(90, 0, 0).Hard().Shining();
        e.Dot(0, 0, 0.8f, 0xE8D8A8, -3);
        // The even ones are the four long points. They begin 0.15 from the middle, which leaves
        // room for the hub of 0.1.
        for (var i = 0; i < 8; i++) e.Line(Way(i, 8) * 0.15f, Way(i, 8) * (i % 2 == 0 ? 0.64f : 0.45f), 0.1f, 0.015f, 0x24506A, -1);
        // The two halves of the needle point in opposite directions, and each is about 0.66 long,
        // just past the long points.
        e.Line(default, new(0.4f, 0.52f), 0.13f, 0.015f, 0xD8263A, 0.5f);
        e.Line(default, new(-0.4f, -0.52f), 0.13f, 0.015f, silver, 0.5f);
        e.Dot(0, 0, 0.1f, gold, 1.5f).Shining();
    });

    /// <summary>An anvil, still warm.</summary>
    public static readonly Portrait Iron = Amulet("iron", 0x7C8898, (s, e) =>
    {
        Colour iron = 0x707C90;
        s.Box("root", new(0.14f, 0.16f, 0), new(0.54f, 0.19f, 0.2f), 0.04f, iron).Hard().Shining();
        s.Limb("root", new(-0.36f, 0.16f, 0), new(-0.88f, 0.3f, 0), 0.19f, 0.03f, iron).Hard().Shining();
        // The waist reaches from -0.55 to 0.05 and so overlaps both the top and the foot; the
        // sizes count from the middle outwards.
        s.Box("root", new(0.08f, -0.25f, 0), new(0.23f, 0.3f, 0.17f), 0.04f, iron).Soft(0.14f).Shining();
        s.Box("root", new(0.08f, -0.66f, 0), new(0.52f, 0.13f, 0.22f), 0.05f, 0x545E70).Soft(0.08f).Shining();
        s.Gem("root", new(0.08f, -0.2f, -0.2f), 0.19f, 0xFF7420).Squashed(0.8f, 1.1f, 0.5f).Hard().Glowing(0.5f);
        // The rivets are placed with the embosser but belong on the foot: -0.58 becomes -0.65 in
        // the model, and the foot's middle is at -0.66.
        foreach (var x in (float[])[-0.35f, 0.55f]) e.Dot(x, -0.58f, 0.07f, silver, 1).Shining();
    });

    static Portrait Amulet(string name, Colour metal, Action<Sculptor, Embosser> pendant) => ArtifactPictures.Of("amulet-" + name, s =>
    {
        s.Detail(0.01f, () =>
        {
            // The two halves of the cord meet at x 0, inside the upper rim of the ring and behind
            // it.
            s.BothSides((_, x) => s.Strand("root", new(0, 0.58f, 0.2f), new(x * 0.5f, 0.6f, 0.2f), new(x * 0.56f, 0.9f, 0.2f), 0.045f, 0.04f, 0x8A5A34).Hard());
            s.Ring("root", new(0, 0.5f, 0.1f), 0.12f, 0.045f, metal).Turned(90, 0, 0).Hard().Shining();
        });
        // Puts the embosser's origin at y -0.22 and makes its unit 0.74 of the model's. A change
        // here moves and resizes what is embossed but not what the pendants shape with s, and the
        // two would no longer fit.
        pendant(s, Embosser.Facing(s, y: -0.22f, z: -0.16f, size: 0.74f));
    });
}
