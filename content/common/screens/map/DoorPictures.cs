/*
 * Sculpts the doors of the world map from the front: three stone arches, the opening behind them,
 * a door leaf and a padlock. Arch builds the same stonework for the three worlds and then lets an
 * adorn function decorate it, while Opening and Leaf are both cut from Doorway and so fit the same
 * hole. Front turns a description into a portrait on the common sheet. Smaller z is nearer the
 * viewer.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Orvin's doors between the worlds, sculpted in the units of the interface around the middle of their opening.</summary>
public static class DoorPictures
{
    public const float HalfWidth = 0.56f;

    /// <summary>
    /// The bottom of the opening, the height at which the arch begins to curve, and the radius on
    /// which the middles of the stones lie. The stones reach in to 0.68 - 0.14 = 0.54 and so cover
    /// the edge of the doorway.
    /// </summary>
    const float Sill = -0.72f, Spring = 0.16f, Stones = 0.68f;

    /// <summary>
    /// Has to stay above the portraits: static fields are set in the order of the text, and Front
    /// reads this one while they are made.
    /// </summary>
    internal static readonly Sheet Sheet = new("doors");

    public static readonly Portrait SnowArch = Arch("arch-snow", 0x66748C, static s =>
    {
        for (var i = -4; i <= 4; i++)
        {
            s.Ball("root", OnArch(i * 0.24f, Stones + 0.11f, -0.08f), 0.14f - i * i * 0.003f, 0xE4ECF8).Soft(0.08f);
            // Icicles hang at the odd steps only. The test is against 0 because i % 2 is -1 for
            // negative odd numbers.
            if (i % 2 != 0) Spike(s, OnArch(i * 0.24f, Stones, -0.2f), new(0, -0.22f, 0), 0.04f, 0x8FE0F6);
        }
        s.BothSides((_, side) =>
        {
            s.Ball("root", new(0.74f * side, Sill - 0.06f, -0.15f), 0.22f, 0xE4ECF8).Squashed(1, 0.6f, 1).Soft(0.06f);
            Spike(s, new(0.8f * side, Sill, -0.2f), new(0.1f * side, 0.42f, 0), 0.07f, 0x6FC8E8);
        });
    });

    public static readonly Portrait SeaArch = Arch("arch-sea", 0xA8906A, static s =>
    {
        // Five ribs spread like a fan from one point at the top of the arch; the outer ones are
        // shorter, 0.84 against 0.92.
        for (var i = -2; i <= 2; i++)
            s.Limb("root", OnArch(0, Stones - 0.08f, -0.2f), OnArch(i * 0.11f, 0.92f - i * i * 0.02f, -0.2f), 0.03f, 0.06f, 0xF0B8B0).Hard();
        s.BothSides((_, side) =>
        {
            s.Strand("root", OnArch(0.8f * side, 0.78f, -0.16f), new(0.55f * side, 0.3f, -0.24f), new(0.72f * side, 0, -0.18f), 0.06f,
                0.02f, 0x3F8A48).Hard();
            for (var i = 0; i < 3; i++)
                s.Limb("root", new(0.76f * side, Sill - 0.08f, -0.24f),
                    new((0.64f + i * 0.13f) * side, Sill + 0.2f + i % 2 * 0.14f, -0.24f), 0.04f, 0.045f, 0xE0604C).Hard();
        });
    });

    public static readonly Portrait FireArch = Arch("arch-fire", 0x3A3038, static s =>
    {
        s.Gem("root", OnArch(0, Stones + 0.03f, -0.17f), 0.17f, 0xE0300E).Squashed(0.8f, 1.1f, 0.6f).Hard().Glowing(0.5f);
        s.BothSides((_, side) =>
        {
            // The further a spike is from the top, the more it leans outwards, since its angle
            // serves as the sideways part of its direction.
            foreach (var angle in (float[])[0.42f, 0.9f])
                Spike(s, OnArch(angle * side, 0.76f, 0), new Vector3(angle * side, 1, 0) * 0.2f, 0.09f, 0x2A2228);
            s.Strand("root", new(0.7f * side, 0.2f, -0.13f), new(0.6f * side, -0.2f, -0.14f), new(0.74f * side, Sill, -0.14f), 0.015f,
                0.035f, 0xD8380E).Hard().Glowing(0.4f);
            s.Ball("root", new(0.76f * side, Sill - 0.08f, -0.2f), 0.17f, 0xD8380E).Squashed(1, 0.4f, 1).Hard().Glowing(0.4f);
        });
    });

    /// <summary>White, for each door to fill with the light of its world.</summary>
    public static readonly Portrait Opening = Front("door-opening", 2.2f, (128, 128), static s => Doorway(s, 0xC8C8C8));

    /// <summary>The left one of two.</summary>
    public static readonly Portrait Leaf = Front("door-leaf", 2.2f, (256, 384), static s =>
    {
        Doorway(s, 0x84522E);
        // A box is given by its middle and half its size, so this one cuts away x from 0 to 2 and
        // leaves the left half.
        s.Box("root", new(1, 0, 0), new(1, 2, 1), 0, 0x3A2214).Carving().Hard();
        foreach (var x in (float[])[-0.19f, -0.38f]) s.Box("root", new(x, 0, -0.06f), new(0.008f, 2, 0.03f), 0, 0x3A2214).Carving().Hard();
        foreach (var y in (float[])[-0.5f, 0.32f])
        {
            // The bands run from -0.56, the edge of the opening, to -0.02, just short of where the
            // two leaves meet.
            s.Box("root", new(-0.29f, y, -0.06f), new(0.27f, 0.04f, 0.02f), 0.015f, 0xB88A3C).Hard().Shining();
            foreach (var x in (float[])[-0.1f, -0.29f, -0.47f]) s.Ball("root", new(x, y, -0.08f), 0.022f, 0xE0B860).Hard().Shining();
        }
    });

    public static readonly Portrait Padlock = Front("padlock", 0.6f, (128, 128), static s =>
    {
        // Rings lie flat until turned, so 90 degrees stands the shackle upright. Its lower part
        // vanishes in the body.
        s.Ring("root", new(0, 0.1f, 0.02f), 0.115f, 0.035f, 0x9AA8BA).Turned(90, 0, 0).Hard().Shining();
        s.Box("root", new(0, -0.08f, 0), new(0.19f, 0.15f, 0.07f), 0.05f, 0xE0A030).Hard().Shining();
        s.Limb("root", new(0, -0.04f, -0.055f), new(0, -0.15f, -0.06f), 0.042f, 0.02f, 0x2A1A14).Hard();
    });

    /// <summary>
    /// The angle is in radians from the top of the arch, positive towards positive x. At 0 with
    /// radius 0.68 the point is (0, 0.84).
    /// </summary>
    static Vector3 OnArch(float angle, float radius, float z) => new(MathF.Sin(angle) * radius, Spring + MathF.Cos(angle) * radius, z);

    static void Spike(Sculptor s, Vector3 foot, Vector3 way, float radius, Colour colour) =>
        s.Limb("root", foot, foot + way, radius, 0.008f, colour).Hard().Shining();

    static void Doorway(Sculptor s, Colour colour)
    {
        const float thick = 0.05f, wide = HalfWidth + 0.03f;
        // Rounding by the full half width turns the top into a half circle that ends at -0.3 +
        // 1.05 = 0.75, which is Spring + wide. The box must be as deep as it is wide for that; the
        // cuts below take off the rounded foot and flatten the front at z = -0.05.
        s.Box("root", new(0, -0.3f, 0), new(wide, 1.05f, wide), wide, colour).Hard();
        s.Box("root", new(0, Sill - 1, 0), new(2, 1, 2), 0, colour).Carving().Hard();
        s.Box("root", new(0, 0, -1 - thick), new(2, 2, 1), 0, colour).Carving().Hard();
    }

    static Portrait Arch(string name, Colour stone, Action<Sculptor> adorn) => Front(name, 2.3f, (448, 512), s =>
    {
        // Three shades by turns, darkened by 0, 9 and 18 percent. Adding 9 keeps the remainder
        // from being negative for i down to -3.
        Colour Shade(int i) => Colour.Mix(stone, Colour.Black, (i + 9) % 3 * 0.09f);
        for (var i = -3; i <= 3; i++)
            s.Box("root", OnArch(i * 0.42f, Stones, 0), new(0.14f, i == 0 ? 0.18f : 0.14f, 0.14f), 0.05f, Shade(i)).Turned(0, 0, i * -24).Hard();
        s.BothSides((_, side) =>
        {
            for (var i = 0; i < 3; i++)
                s.Box("root", new(Stones * side, 0.06f - i * 0.31f, 0), new(0.14f + i % 2 * 0.015f, 0.15f, 0.14f), 0.05f, Shade(i)).Hard();
        });
        s.Box("root", new(0, Sill - 0.07f, -0.04f), new(0.86f, 0.08f, 0.2f), 0.05f, stone).Hard();
        s.Detail(0.01f, () => adorn(s));
    });

    static Portrait Front(string name, float height, (int, int) pixels, Action<Sculptor> describe) => new(name, describe)
    {
        IsFlat = true, Height = height, Pixels = pixels, ShownAt = height * 100, Sheet = Sheet,
    };
}
