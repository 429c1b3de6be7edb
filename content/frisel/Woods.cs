/*
 * Plants the valley by chance under fixed rules. Build walks a grid for the trees, then draws
 * undergrowth and fallen rocks, and skips spots too near a way, in a clearing, or on the wrong
 * side of the cliffs. One seeded Random runs through all three passes, so the order of the draws
 * decides where everything stands.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Placing;
using static Content.Relief;

namespace Content;

/// <summary>The woods of the valley grow by rule: never on a road, thick below the cliffs, thin where the wind blows.</summary>
public static class Woods
{
    const float Reach = 120, Apart = 5.2f;

    /// <summary>Places that stay open: x, z and how wide.</summary>
    static readonly (float X, float Z, float Width)[] clearings = [(0, -73, 22), (55, -38, 11), (-24, 70, 7), (-12, 86, 13), (-5, 70, 13), (0, 58, 8), (6, 0, 12), (33, 36, 9), (-13, -40, 12), (-66, 4, 10)];

    /// <summary>Stands on the cliffs, where nobody comes near it.</summary>
    public static readonly Sculpt FarFir = new("fir-far", cell: 0.12f, triangles: 150, s =>
    {
        Colour needles = 0x27544A, snow = 0xEDF3FA;
        // From the top down: each tier is cut off level below.
        foreach (var (y, top, reach) in ((float, float, float)[])[(4.2f, 6.6f, 0.95f), (2.6f, 5, 1.35f), (0.4f, 3.5f, 1.75f)])
        {
            // Each tier is carved before the next lower one is added, so that its box can't cut
            // into that one.
            s.Limb("root", new(0, y, 0), new(0, top, 0), reach, 0.05f, needles).Hard();
            s.Box("root", new(0, y - 4.8f, 0), new(4, 5, 4), 0, needles).Carving().Hard();
        }
        s.Limb("root", new(0, -0.8f, 0), new(0, 1, 0), 0.3f, 0.25f, 0x4A3428).Hard();
        s.Limb("root", new(0, 1.3f, 0), new(0, 6.5f, 0), 1.2f, 0.4f, snow).Painting().Soft(0.15f).OnTop(0.1f);
    });

    public static IEnumerable<SceneObject> Build()
    {
        // The fixed seed gives the same woods on every run.
        var random = new Random(5);
        for (var row = -Reach; row < Reach; row += Apart)
            for (var column = -Reach; column < Reach; column += Apart)
            {
                // All six numbers are drawn before the first test. A skipped spot thus uses up as
                // many as a planted one, and a new clearing leaves the trees elsewhere as they
                // were.
                var (x, z) = (column + Apart * random.NextSingle(), row + Apart * random.NextSingle());
                var (chance, size, yaw, kind) = (random.NextSingle(), 0.8f + 0.65f * random.NextSingle(), random.Next(360), random.Next(8));
                if (FriselValley.FromWays(x, z) < 4 || FriselValley.Steepness(x, z) > 0.8f || IsClear(x, z)) continue;

                var fromCliffs = FriselValley.FromCliffs(x, z);
                var isAbove = fromCliffs < -6;
                // This is the chance of a tree here, and may pass 1. Within 7 of the foot of a
                // cliff 0.25 is added.
                var thickness = 0.38f + 0.5f * Wave(x * 0.06f + 2, z * 0.055f) - Rise(z, 40, 80) * 0.3f + (fromCliffs is > 0 and < 7 ? 0.25f : 0);
                // Negative distances lie up on the cliffs: at -20 a thickness of 0.5 becomes 0.35,
                // and from -38 on it is 0.
                if (isAbove) thickness = fromCliffs > -38 ? thickness * 0.7f : 0;
                if (chance > thickness) continue;
                yield return isAbove ? Thing(FarFir, x, z, yaw, size * 1.1f) : Trunk(Kind(kind), x, z, yaw, size);
            }
        // Concat finishes the undergrowth before it starts the rocks, which keeps the order of
        // draws.
        foreach (var thing in Undergrowth(random).Concat(FallenRocks(random))) yield return thing;
    }

    /// <summary>
    /// Of the numbers 0 to 7, four give a tall fir, two a broad one and two a young one.
    /// </summary>
    static Sculpt Kind(int number) => number switch { < 4 => Firs.Tall, < 6 => Firs.Broad, _ => Firs.Young };

    static IEnumerable<SceneObject> Undergrowth(Random random)
    {
        for (var i = 0; i < 420; i++)
        {
            var (x, z, yaw, size) = (random.NextSingle() * 200 - 100, random.NextSingle() * 200 - 100, random.Next(360), 0.7f + 0.7f * random.NextSingle());
            if (FriselValley.FromWays(x, z) < 1.6f || FriselValley.FromCliffs(x, z) < 1 || FriselValley.Steepness(x, z) > 0.8f || IsClear(x, z)) continue;
            yield return (i % 7) switch
            {
                0 => Solid(Rocks.Boulder, x, z, yaw, size),
                1 => Thing(Rocks.IceCrystals, x, z, yaw, size * 0.8f),
                2 or 3 => Thing(Rocks.Stone, x, z, yaw, size),
                _ => Thing(Firs.Seedling, x, z, yaw, size),
            };
        }
    }

    /// <summary>They lean against the cliffs that they broke from.</summary>
    static IEnumerable<SceneObject> FallenRocks(Random random)
    {
        // So many tries, because the band along the cliffs is narrow and most spots miss it.
        for (var i = 0; i < 2600; i++)
        {
            var (x, z, yaw, size) = (random.NextSingle() * 210 - 105, random.NextSingle() * 204 - 102, random.Next(360), random.NextSingle());
            if (FriselValley.FromCliffs(x, z) is < -1.4f or > 0.3f || FriselValley.FromWays(x, z) < 3 || IsClear(x, z) || new Vector2(x, z + 73).Length() < 26) continue;
            // Here size runs from 0 to 1 and is no scale yet: 0.4 gives a boulder of 1.8, 0.6 a
            // crag of 1.92.
            yield return size > 0.45f ? Solid(Rocks.Crag, x, z, yaw, 0.9f + 1.7f * size, above: -0.7f) : Solid(Rocks.Boulder, x, z, yaw, 1 + 2 * size, above: -0.2f);
        }
    }

    static bool IsClear(float x, float z)
    {
        // Width is a radius, compared as squares: (60, -30) is 89 from (55, -38), less than 121,
        // so it is clear.
        foreach (var (atX, atZ, width) in clearings)
            if ((x - atX) * (x - atX) + (z - atZ) * (z - atZ) < width * width) return true;
        return false;
    }
}
