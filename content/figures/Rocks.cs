/*
 * Describes stones and ice crystals as sculpts, each with a recipe that adds shapes one after
 * another. The four stones share the recipe Rock and differ by size, lumps and seed: it heaps up
 * lumps, cuts planes off them and paints snow last. The order matters, since a cut works on what
 * is already there and the snow has to lie on the broken faces too.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Stone and ice that stick out of the snow.</summary>
public static class Rocks
{
    /// <summary>
    /// Kept above the sculpts, as static fields are filled from top to bottom.
    /// </summary>
    static readonly Colour stone = 0x5F6878, darkStone = 0x474F60, snow = 0xEDF3FA, ice = 0x86D8F2, deepIce = 0x4AA6DC;

    public static readonly Sculpt Boulder = Rock("rock-boulder", new(1.15f, 0.95f, 1), lumps: 3, seed: 4);
    public static readonly Sculpt Crag = Rock("rock-crag", new(1.1f, 2.2f, 0.95f), lumps: 4, seed: 9);
    public static readonly Sculpt Slab = Rock("rock-slab", new(1.8f, 0.55f, 1.25f), lumps: 3, seed: 15);
    public static readonly Sculpt Stone = Rock("rock-stone", new(0.38f, 0.28f, 0.32f), lumps: 1, seed: 21);

    /// <summary>Blocks that lean on each other, broken along planes, with snow wherever it can lie.</summary>
    static Sculpt Rock(string name, Vector3 size, int lumps, int seed) => new(name, cell: size.Length() * 0.028f, triangles: 400, s =>
    {
        // A fixed seed gives the same rock each time. One draw more or less changes all that
        // follows it.
        var random = new Random(seed);
        float Between(float least, float most) => least + (most - least) * random.NextSingle();

        for (var i = 0; i < lumps; i++)
        {
            // Steps of 137 degrees keep lumps from lining up: 0, 137, 274, then 51.
            var around = Vector3.Transform(Vector3.UnitZ, Angles.Rotation(0, i * 137));
            // The first lump fills the whole size; the others sit 0.85 of it outwards and are
            // about half as large, so they overlap the first.
            var (middle, half) = i == 0 ? (Vector3.Zero, size) : (around * size * 0.85f, size * Between(0.45f, 0.65f));
            s.Ball("root", middle, 1, Colour.Mix(stone, darkStone, Between(0, 1))).Squashed(half.X, half.Y, half.Z).Hard(0.01f);
        }
        for (var i = 0; i < 11; i++)
        {
            var away = Vector3.Transform(Vector3.UnitZ, Angles.Rotation(Between(-75, 8), i * 137 + Between(-25, 25)));
            // The length is how far the first lump reaches that way, so a cut takes 14 to 28
            // percent off. Along x, the boulder's 1.15 ends between 0.83 and 0.99.
            Break(away, (away * size).Length() * Between(0.72f, 0.86f));
        }
        s.Ball("root", Vector3.Zero, size.Length() * 3, snow).Painting().Soft(0.01f).OnTop(0.6f);

        // Takes away all that is further than that.
        void Break(Vector3 away, float distance)
        {
            var (turn, block) = (Angles.Of(Angles.Look(away)), size.Length() * 3);
            // The middle lies a block beyond the distance, which brings the near face to the
            // distance itself.
            s.Box("root", away * (distance + block), new(block), 0, stone).Turned(turn.X, turn.Y, turn.Z).Carving().Soft(size.Y * 0.06f);
        }
    });

    public static readonly Sculpt IceCrystals = new("ice-crystals", cell: 0.03f, triangles: 400, s =>
    {
        // The height also sets the colour and the turn: 1.5 is ice at 135 degrees, while 1.0 is
        // not above 1 and gets deepIce.
        foreach (var (x, z, height, pitch, roll) in new[] { (0f, 0f, 1.5f, 4, -6), (0.3f, 0.1f, 1.0f, 8, -24), (-0.32f, 0.05f, 1.15f, -6, 20), (0.05f, -0.3f, 0.9f, -26, 4), (-0.1f, 0.32f, 0.7f, 30, 8), (0.42f, -0.2f, 0.55f, -10, -38) })
            s.Gem("root", new(x * 1.2f, height * 0.25f, z * 1.2f), height, height > 1 ? ice : deepIce).Squashed(0.2f, 1, 0.2f).Turned(pitch, height * 90, roll).Hard().Shining().Glowing(0.35f);
        s.Limb("root", new(-0.3f, -0.05f, 0), new(0.3f, -0.05f, 0), 0.32f, 0.3f, snow).Squashed(1, 0.6f, 1).Soft(0.1f);
    });
}
