using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>What is left of ships. Their bows look along +z.</summary>
public static class WreckThings
{
    const float Roll = 0.92f;

    static readonly Colour bleached = 0xC8B496, grey = 0xA08C74, dark = 0x6E5A48, iron = 0x4A4C54, rag = 0xC8483C, rope = 0xD8B878, cargo = 0xD4A468, tarred = 0x7C5438;

    /// <summary>Twenty metres of her, on her right side. Half of her ribs hold up the sky.</summary>
    public static readonly Sculpt Wreck = new("wreck", cell: 0.1f, triangles: 6400, s =>
    {
        for (var i = 0; i < 10; i++)
        {
            var (z, w) = (-9 + i * 2f, Beam(i));
            foreach (var side in (float[])[-1, 1])
                s.Strand("root", At(0, 0, z), At(side * w * 1.25f, 0.5f, z), At(side * w, side < 0 && i % 4 == 2 ? 3 : 4.9f, z), 0.3f, 0.17f, i % 3 == 0 ? grey : bleached).Hard();
        }
        // Planks are left where she lies, and a few where the wind has not been yet.
        for (var row = 0; row < 19; row++)
        {
            var isLow = row < 14;
            var (share, side) = isLow ? (0.04f + row * 0.068f, 1f) : (0.05f + (row - 14) * 0.075f, -1f);
            var (from, to) = isLow ? (row > 11 ? row % 3 : 0, 9 - row * 5 % 4 * (row > 5 ? 1 : 0)) : (row * 3 % 4, 9 - row * 5 % 3);
            for (var i = from; i < to; i++)
                s.Limb("root", Skin(i, share, side), Skin(i + 1, share, side), 0.31f, 0.31f, (row * 7 + i * 3) % 5 == 0 ? dark : row % 2 == 0 ? bleached : grey).Hard();
        }
        s.Strand("root", At(0, -0.15f, -10), At(0, -0.5f, 3), At(0, 4.8f, 12.4f), 0.42f, 0.3f, dark).Hard();
        s.Limb("root", At(0, 0.4f, 1), At(0.6f, 10.5f, 0), 0.32f, 0.22f, grey).Hard();
        s.Limb("root", At(-2.6f, 7.6f, 0.2f), At(3.4f, 7.2f, 0.2f), 0.14f, 0.14f, dark).Hard();
        s.Detail(0.07f, () =>
        {
            for (var i = 0; i < 4; i++)
                s.Limb("root", At(-2.2f + i * 0.9f, 7.5f, 0.2f), At(-2 + i * 0.8f, 5.2f + i % 2 * 0.9f, 0.3f), 0.4f, 0.12f, i % 2 == 0 ? rag : 0xF0E0C4u).Squashed(1, 1, 0.4f).Hard();
        });
    });

    /// <summary>She has lost her ship, but not her bearing. Up to her waist in the sand.</summary>
    public static readonly Sculpt Figurehead = new("figurehead", cell: 0.06f, triangles: 1900, s =>
    {
        s.Limb("root", new(0, -0.8f, -0.6f), new(0, 2.2f, 0.1f), 1.15f, 0.85f, 0x3E8C9C).Soft(0.1f);
        s.Ball("root", new(0, 2, 0.75f), 0.7f, 0x3E8C9C).Soft(0.25f);
        s.Ring("root", new(0, 2.85f, 0.15f), 0.68f, 0.16f, 0xE8B83C).Turned(12, 0, 0).Hard().Shining(0.3f);
        Head(s, new(0, 4.05f, 0.4f), 1, 0xE4B48C, 0xB8502C);
        s.BothSides((_, x) =>
        {
            s.Strand("root", new(x * 0.8f, 2.5f, 0), new(x * 1.5f, 1.4f, 0.5f), new(x * 0.25f, 1.25f, 1.5f), 0.32f, 0.22f, 0xE4B48C).Soft(0.05f);
            s.Strand("root", new(x * 0.6f, 4.3f, -0.1f), new(x * 1.3f, 3.4f, -0.5f), new(x * 0.9f, 1.9f, -0.7f), 0.42f, 0.2f, 0xB8502C).Soft(0.08f);
        });
        for (var i = -2; i <= 2; i++) s.Limb("root", new(i * 0.3f, 4.85f, 0.35f), new(i * 0.42f, 5.45f - Math.Abs(i) * 0.12f, 0.35f), 0.13f, 0.05f, 0xE8B83C).Hard().Shining(0.3f);
    });

    /// <summary>To hold in a hand: a loop that somebody has tied properly, and where the rest of the rope was.</summary>
    /// <summary>Ysolde's, by its strap. Her letters have seen better days.</summary>
    public static readonly Sculpt PostBag = new("post-bag", cell: 0.012f, triangles: 420, s =>
    {
        s.Strand("root", new(-0.14f, -0.36f, 0), new(0, 0.16f, 0), new(0.14f, -0.36f, 0), 0.014f, 0.014f, 0x6E4426).Hard();
        s.Box("root", new(0, -0.46f, 0), new(0.17f, 0.13f, 0.06f), 0.04f, 0x9A6234).Hard();
        s.Box("root", new(0, -0.39f, 0.01f), new(0.176f, 0.065f, 0.062f), 0.02f, 0x6E4426).Hard();
        s.Ball("root", new(0, -0.45f, 0.074f), 0.022f, 0xF0B030).Hard().Shining();
        for (var i = -1; i <= 1; i++) s.Box("root", new(i * 0.08f, -0.3f, i * 0.012f), new(0.055f, 0.06f, 0.006f), 0.003f, 0xF4ECD8).Turned(i * 9, 0, i * -14).Hard();
    });

    public static readonly Sculpt TornLine = new("torn-line", cell: 0.012f, triangles: 420, s =>
    {
        s.Strand("root", default, new(-0.17f, -0.16f, 0), new(0, -0.3f, 0), 0.017f, 0.017f, rope).Soft(0.004f);
        s.Strand("root", default, new(0.17f, -0.16f, 0), new(0, -0.3f, 0), 0.017f, 0.017f, rope).Soft(0.004f);
        s.Ring("root", new(0, -0.3f, 0), 0.03f, 0.017f, 0xC8A060).Turned(70, 20, 0).Soft(0.004f);
        s.Strand("root", new(0, -0.3f, 0), new(0.02f, -0.42f, 0.02f), new(-0.03f, -0.52f, 0), 0.017f, 0.015f, rope).Soft(0.004f);
        for (var i = -1; i <= 1; i++) s.Limb("root", new(-0.03f, -0.51f, 0), new(-0.03f + i * 0.03f, -0.58f, i * 0.012f), 0.008f, 0.004f, 0xE4CC9C).Hard();
    });

    public static readonly Sculpt Anchor = new("old-anchor", cell: 0.05f, triangles: 420, s =>
    {
        s.Limb("root", new(0, -0.4f, 0), new(0.5f, 2.4f, 0), 0.16f, 0.13f, iron).Hard().Shining(0.3f);
        s.Ring("root", new(0.56f, 2.75f, 0), 0.3f, 0.08f, iron).Turned(90, 0, 0).Hard().Shining(0.3f);
        s.Limb("root", new(-0.35f, 2.1f, 0), new(1.25f, 1.85f, 0), 0.09f, 0.09f, dark).Hard();
        s.BothSides((_, x) => s.Strand("root", Up(-0.1f), new(x * 1, -0.2f, 0), new(x * 1.35f, 0.85f, 0), 0.16f, 0.1f, iron).Hard().Shining(0.3f));
    });

    public static readonly Sculpt Crate = new("sea-crate", cell: 0.022f, triangles: 360, s =>
    {
        s.Box("root", Up(0.43f), new(0.42f), 0.01f, cargo).Hard();
        foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)]) s.Box("root", new(x * 0.4f, 0.43f, z * 0.4f), new(0.075f, 0.46f, 0.075f), 0.015f, tarred).Hard();
        foreach (var y in (float[])[0.07f, 0.8f])
            foreach (var side in (float[])[-1, 1])
            {
                s.Box("root", new(0, y, side * 0.41f), new(0.42f, 0.075f, 0.055f), 0.015f, tarred).Hard();
                s.Box("root", new(side * 0.41f, y, 0), new(0.055f, 0.075f, 0.42f), 0.015f, tarred).Hard();
            }
    });

    public static readonly Sculpt Barrel = new("sea-barrel", cell: 0.022f, triangles: 520, s =>
    {
        s.Ball("root", Up(0.48f), 0.41f, cargo).Squashed(1, 2.05f, 1).Hard();
        s.Box("root", Up(1.46f), new(1, 0.5f, 1), 0, cargo).Carving().Hard();
        s.Box("root", Up(-0.5f), new(1, 0.5f, 1), 0, cargo).Carving().Hard();
        s.Limb("root", Up(1), Up(1.2f), 0.27f, 0.27f, cargo).Squashed(1, 0.5f, 1).Carving().Hard();
        foreach (var y in (float[])[0.18f, 0.78f]) s.Ring("root", Up(y), 0.375f, 0.034f, iron).Squashed(1, 1.5f, 1).Hard().Shining(0.4f);
    });

    /// <summary>A carved head that looks out to sea.</summary>
    internal static void Head(Sculptor s, Vector3 at, float size, Colour skin, Colour hair)
    {
        Vector3 From(float x, float y, float z) => at + new Vector3(x, y, z) * size;
        s.Ball("root", at, 0.78f * size, skin).Squashed(0.88f, 1.08f, 0.92f).Soft(0.04f);
        s.Ball("root", From(0, 0.28f, -0.2f), 0.82f * size, hair).Squashed(1, 0.9f, 0.95f).Soft(0.02f);
        s.Limb("root", From(0, 0.1f, 0.68f), From(0, -0.14f, 0.86f), 0.07f * size, 0.12f * size, skin).Soft(0.04f);
        s.Limb("root", From(-0.2f, -0.42f, 0.62f), From(0.2f, -0.42f, 0.62f), 0.07f * size, 0.07f * size, 0xB84840).Hard();
        s.BothSides((_, x) =>
        {
            s.Ball("root", From(x * 0.29f, 0.08f, 0.6f), 0.16f * size, 0xFFF4E4).Squashed(1, 0.75f, 0.7f).Hard();
            s.Ball("root", From(x * 0.29f, 0.08f, 0.7f), 0.075f * size, 0x284858).Hard();
        });
    }

    // Across her, up from the keel and along her, before she fell over.
    static Vector3 At(float across, float up, float along) =>
        new(across * MathF.Cos(Roll) + up * MathF.Sin(Roll) - 1.5f, up * MathF.Cos(Roll) - across * MathF.Sin(Roll) + 0.75f, along);

    static float Beam(float rib) => 3.3f * (1 - MathF.Pow(rib / 9 - 0.42f, 2) * 2.3f);

    static Vector3 Skin(int rib, float share, float side)
    {
        var w = Beam(rib);
        var (corner, top) = (new Vector2(side * w * 1.25f, 0.5f), new Vector2(side * w, 4.9f));
        var at = Vector2.Lerp(Vector2.Lerp(default, corner, share), Vector2.Lerp(corner, top, share), share);
        return At(at.X, at.Y, -9 + rib * 2f);
    }
}
