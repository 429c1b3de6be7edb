using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Placing;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>The woods of the valley grow by rule: never on a road, thick below the cliffs, thin where the wind blows.</summary>
public static class Woods
{
    const float Reach = 120, Apart = 4.6f;

    /// <summary>Stands on the cliffs, where nobody comes near it.</summary>
    public static readonly Sculpt FarFir = new("fir-far", cell: 0.12f, triangles: 150, s =>
    {
        Colour needles = 0x27544A, snow = 0xEDF3FA;
        // From the top down: each tier is cut off level below.
        foreach (var (y, top, reach) in ((float, float, float)[])[(4.2f, 6.6f, 0.95f), (2.6f, 5, 1.35f), (0.4f, 3.5f, 1.75f)])
        {
            s.Limb("root", new(0, y, 0), new(0, top, 0), reach, 0.05f, needles).Hard();
            s.Box("root", new(0, y - 4.8f, 0), new(4, 5, 4), 0, needles).Carving().Hard();
        }
        s.Limb("root", new(0, -0.8f, 0), new(0, 1, 0), 0.3f, 0.25f, 0x4A3428).Hard();
        s.Limb("root", new(0, 1.3f, 0), new(0, 6.5f, 0), 1.2f, 0.4f, snow).Painting().Soft(0.15f).OnTop(0.1f);
    });

    public static IEnumerable<SceneObject> Build()
    {
        var random = new Random(5);
        for (var row = -Reach; row < Reach; row += Apart)
            for (var column = -Reach; column < Reach; column += Apart)
            {
                // Never so near to each other that somebody is caught between them.
                var spot = new Spot(column + Apart * 0.55f * random.NextSingle(), row + Apart * 0.55f * random.NextSingle(), random.Next(360));
                var (chance, size, kind) = (random.NextSingle(), 0.8f + 0.7f * random.NextSingle(), random.Next(8));
                var fromCliffs = FriselValley.FromCliffs(spot.X, spot.Z);
                if ((fromCliffs < 0 ? OnTheHeights(spot, -fromCliffs, chance, size) : InTheValley(spot, fromCliffs, chance, size, kind)) is { } thing) yield return thing;
            }
        foreach (var thing in Glade()) yield return thing;
    }

    /// <summary>Firs stand in groves: from 0 between them to 1 in their middle.</summary>
    static float Grove(Spot spot) => Rise(Wave(spot.X * 0.11f + 2, spot.Z * 0.1f), -0.35f, 0.45f);

    static SceneObject? OnTheHeights(Spot spot, float behind, float chance, float size)
    {
        if (behind is < 6 or > 20 || chance > 0.75f * Grove(spot) * (1 - 0.75f * Rise(spot.Z, 40, 80))) return null;
        var hidesTheView = ValleyMap.Outlook.Away(spot.X, spot.Z) < 26 && spot.Z < ValleyMap.Outlook.Middle.Z;
        return hidesTheView || FriselValley.Steepness(spot.X, spot.Z) > 0.8f ? null : Thing(FarFir, spot, size * 1.1f);
    }

    static SceneObject? InTheValley(Spot spot, float fromCliffs, float chance, float size, int kind)
    {
        // The edge of a clearing belongs to those who live there.
        if (fromCliffs < 2.4f || ValleyMap.FromClearings(spot.X, spot.Z) < 6 || MathF.Abs(spot.Z - ValleyMap.PassGate.Z) < 4) return null;
        var fromWays = FriselValley.FromWays(spot.X, spot.Z);
        var thickness = (0.1f + 0.55f * Grove(spot) + (fromCliffs < 7 ? 0.25f : 0)) * (1 - 0.8f * Rise(spot.Z, 36, 56));
        // The firs before the camp have become its palisade; so it is seen from the outlook.
        var isFelled = Vector2.Distance(spot.Point, ValleyMap.CampGate.Moved(0, 10).Point) < 21;
        if (fromWays > 5.2f && chance < thickness && !isFelled)
            return kind switch { < 4 => Trunk(Firs.Tall, spot, size, 0.55f), < 7 => Trunk(Firs.Broad, spot, size, 0.6f), _ => Trunk(Firs.Young, spot, size, 0.4f) };
        if (fromWays < 3.8f || chance < (isFelled ? 0.45f : 0.72f)) return null;
        return kind switch
        {
            < 6 when isFelled => Trunk(SlopeThings.Stump, spot, size, 0.35f),
            < 2 => Solid(Rocks.Boulder, spot, size * 0.85f, above: -0.15f),
            < 4 => Solid(Rocks.Stone, spot, size * 1.2f),
            _ => Trunk(Firs.Young, spot, size * 0.8f, 0.4f),
        };
    }

    /// <summary>Whoever leaves the road finds a fir that is older than the stones around it.</summary>
    static IEnumerable<SceneObject> Glade() =>
    [
        Trunk(Firs.Tall, ValleyMap.Glade.Middle, 2.7f, 0.3f),
        .. from i in Enumerable.Range(0, 7) select Solid(Rocks.Crag, ValleyMap.Glade.Edge(i * 51.4f, 2).Turned(i * 70), 0.6f + i % 3 * 0.14f, above: -0.1f),
    ];
}
