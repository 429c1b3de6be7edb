using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>
/// The land of the snow world, x to the east and z to the north: the camp in the south, the river across the middle, and the
/// hall under the horned mountain. Its places shape their own ground; the <see cref="Roads"/> join them.
/// </summary>
public static class Rimewold
{
    public static readonly Terrain Terrain = new(static () => new(Places, Roads.All)
    {
        Gorges = [River.Gorge, BellLedge.Ravine],
        Waters = [River.Water, FrozenLake.Ice, FriselsHall.Ice],
        Cliffs = static (x, z) => 5.2f + 2.2f * Wave(x * 0.045f, z * 0.05f + 1) + 2 * Rise(z, 40, 140),
        Mountains = Mountains,
    });

    public static readonly Landscape Landscape = new("rimewold", Terrain, new(-216, -206, 444, 444),
        new(Rocks.Tones, cover: 0xE9F0F8) { Hanging = 0x9FDFF5 })
    {
        Footing = "Snow",
        Footings =
        {
            [Soils.Mud] = "Dirt", [Soils.Sawdust] = "Dirt", [Soils.Flags] = "Rock", [Soils.Soot] = "Ash",
            [Soils.Heath] = "Grass", [Soils.Needles] = "Grass", [Soils.Moss] = "Grass",
        },
        Hollows = 0xC9D8EC,
        Trodden = Soils.Trodden,
        Scatters = [Woods.Trees, Finds.Wayside, Woods.Undergrowth],
    };

    static readonly Polygon foothills = new(new(-165, -190), new(120, -185), new(165, -90), new(125, 130), new(60, 215), new(-120, 190),
        new(-180, 110), new(-185, -60));

    /// <summary>In the order in which the story comes to them.</summary>
    public static Place[] Places =>
    [
        SnowTrail.Place, BaseCamp.Place, WolfDen.Place, OldWood.Place, BellLedge.Place, River.Place,
        UlgrotsCamp.Place, HighPass.Place, FrozenLake.Place, StoneCircle.Place, MurkjawsHollow.Place, FriselsHall.Place,
    ];

    public static Spot At(float x, float z, float yaw = 0) => Terrain.At(x, z, yaw);

    // All around, and highest in the two horns over Frisel's hall.
    static float Mountains(float x, float z) =>
        Rise(foothills.Away(x, z), -15, 85) * (12 + 1.35f * Relief.Mountains(x * 0.8f, z * 0.8f))
            + Horn(x + 18, z - 266, 98) + Horn(x - 58, z - 270, 84);

    static float Horn(float x, float z, float height)
    {
        var share = MathF.Max(0, 1 - MathF.Sqrt(x * x + z * z) / (47 + 5 * Wave(x * 0.12f, z * 0.12f)));
        return height * share * (0.7f + 0.3f * share);
    }
}
