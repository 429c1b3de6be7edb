/*
 * Sculpts boulders, a heap of fallen stone, snow for a grotto and ice crystals, and holds the
 * stone colours that other props use too. Three of the stones come from one recipe that differs
 * only in size and seed: a stretched ball is cut by big boxes, levelled at the bottom and painted
 * with snow.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Stone and ice that stick out of the snow.</summary>
public static class Rocks
{
    /// <summary>What the mountains are made of.</summary>
    public static readonly Colour Slate = 0x48505C;
    /// <summary>Of the layers of the cliffs.</summary>
    public static readonly Colour[] Tones = [0x3C4858, 0x4C5660, 0x5E584E];
    /// <summary>
    /// The ring further down gets Tones and snow as arguments while the class is being initialised,
    /// so both must be declared above it.
    /// </summary>
    static readonly Colour snow = 0xEDF3FA, ice = 0x86D8F2, deepIce = 0x4AA6DC;

    public static readonly Sculpt Boulder = Rock("rock-boulder", new(1.4f, 1.25f, 1.2f), seed: 4);
    public static readonly Sculpt Crag = Rock("rock-crag", new(1.5f, 3.4f, 1.2f), seed: 13);
    public static readonly Sculpt Stone = Rock("rock-stone", new(0.5f, 0.4f, 0.42f), seed: 21);

    /// <summary>A lump broken along planes, with snow wherever it can lie.</summary>
    static Sculpt Rock(string name, Vector3 size, int seed) => new(name, cell: size.Length() * 0.02f, triangles: 250, s =>
    {
        // Each cut draws pitch, yaw and share in that order, so changing the number of cuts
        // reshapes the stone from there on, even with the same seed.
        var random = new Random(seed);
        float Between(float least, float most) => least + (most - least) * random.NextSingle();

        s.Ball("root", Vector3.Zero, 1, Slate).Squashed(size.X, size.Y, size.Z).Soft(0.02f);
        // Seven cuts go round the sides, 51 degrees apart with up to 15 of jitter, and the next
        // four are steeper. A smaller share cuts deeper.
        for (var i = 0; i < 7; i++) Break(Between(-28, 6), i * 51 + Between(-15, 15), Between(0.62f, 0.78f));
        for (var i = 0; i < 4; i++) Break(Between(-75, -38), i * 95 + Between(-30, 30), Between(0.68f, 0.84f));
        // The top of this box is at -0.25 whatever the size: for the boulder, -1.5 + 1.25. That
        // leaves a flat base a little below the ground.
        s.Box("root", new(0, -size.Y - 0.25f, 0), new(10, size.Y, 10), 0, Slate).Carving().Hard();
        s.Ball("root", Vector3.Zero, 10, snow).Painting().Soft(0.01f).OnTop(0.62f);

        void Break(float pitch, float yaw, float share)
        {
            // The box is 10 from centre to face, so adding 10 puts its near face at the given
            // share of the stretched radius. Straight along z, a boulder of 1.2 with share 0.7
            // loses everything beyond 0.84.
            var away = Vector3.Transform(Vector3.UnitZ, Angles.Rotation(pitch, yaw));
            s.Box("root", away * ((away * size).Length() * share + 10), new(10), 0, Slate)
                .Turned(pitch, yaw, 0).Carving().Soft(size.X * 0.16f);
        }
    });

    public static readonly Sculpt Ring = Viewpoints.Ring("snow-viewpoint", Tones, snow);

    /// <summary>Four metres of what has come down on a path, along x.</summary>
    public static readonly Sculpt Heap = new("rock-heap", cell: 0.09f, triangles: 420, s =>
    {
        // Position decides tone and tilt: stones above 1 take the third tone, and the lower ones
        // the second or first by the sign of x. The one at x 1.1 is turned by 44 degrees.
        foreach (var (x, y, z, size) in
            ((float, float, float, float)[])[(-1.2f, 0.4f, 0.1f, 1.15f), (1.1f, 0.5f, -0.1f, 1.25f), (0, 1.8f, 0, 1),
                (1.7f, 1.9f, 0, 0.6f), (0, 0, 1, 0.55f), (-0.2f, 0, -1, 0.6f)])
            s.Box("root", new(x, y, z), new Vector3(1, 0.85f, 0.85f) * size, size * 0.55f, Tones[y > 1 ? 2 : x > 0 ? 1 : 0])
                .Turned(x * 9, x * 40, y * 12).Hard();
        s.Snowed(0.75f);
    });

    public static readonly Sculpt SnowOnTheGrotto = new("grotto-snow", cell: 0.08f, triangles: 220, s =>
    {
        s.Box("root", new(0, 3, 0.35f), new(1.5f, 0.26f, 1.15f), 0.25f, snow).Turned(0, 0, 4).Soft(0.2f);
        s.Ball("root", new(0, 2.55f, -0.9f), 1.4f, snow).Squashed(1, 0.55f, 0.95f).Soft(0.3f);
        s.BothSides((_, x) => s.Ball("root", new(x * 2.2f, 0, 0), 1, snow).Squashed(0.7f, 0.6f, 1.5f).Soft(0.2f));
    });

    public static readonly Sculpt IceCrystals = new("ice-crystals", cell: 0.03f, triangles: 400, s =>
    {
        // Only heights above 1 are pale, so the crystal of exactly 1.0 is deepIce. The yaw comes
        // from the height: 1.5 gives 135 degrees.
        foreach (var (x, z, height, pitch, roll) in new[] { (0f, 0f, 1.5f, 4, -6), (0.3f, 0.1f, 1.0f, 8, -24), (-0.32f, 0.05f, 1.15f, -6, 20), (0.05f, -0.3f, 0.9f, -26, 4), (-0.1f, 0.32f, 0.7f, 30, 8), (0.42f, -0.2f, 0.55f, -10, -38) })
            s.Gem("root", new(x * 1.2f, height * 0.25f, z * 1.2f), height, height > 1 ? ice : deepIce)
                .Squashed(0.2f, 1, 0.2f).Turned(pitch, height * 90, roll).Hard().Shining().Glowing(0.35f);
        s.Limb("root", new(-0.3f, -0.05f, 0), new(0.3f, -0.05f, 0), 0.32f, 0.3f, snow).Squashed(1, 0.6f, 1).Soft(0.1f);
    });
}
