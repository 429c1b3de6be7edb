using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Skae;

/// <summary>
/// The land of the fire world, x to the east and z to the north. It falls from the camp in the north to a river of lava, and rises
/// again to the shoulder of the volcano, where Skae has her nest. Its places shape their own ground; <see cref="CinderRoads"/> join them.
/// </summary>
public static class Cinders
{
    public static readonly Terrain Terrain = new(static () => new(Places, CinderRoads.All)
    {
        Gorges = [LavaFields.River, LavaFields.Lake, LavaPits.Pool],
        Waters = [LavaFields.Lava, LavaPits.Lava],
        Cliffs = static (x, z) => 5 + 2.2f * Wave(x * 0.045f, z * 0.05f + 1),
        Mountains = Mountains,
    });

    public static readonly Landscape Landscape = new("cinders", Terrain, new(-45, -226, 414, 414),
        new(Basalt.Tones, cover: Soils.Ash) { Material = Grounds.RockUnder(Soils.Ash) })
    {
        Footing = "Dirt",
        Footings = { [Soils.Soot] = "Ash", [Soils.Cinder] = "Ash", [Soils.Flags] = "Rock", [Soils.Green] = "Grass" },
        Soil = Soils.BlackSand,
        Hollows = 0x9C8078,
        Slips = 0.5f,
        Trodden = Soils.Trodden,
        Scatters = [Burnt.Trees, AshFinds.Wayside, Burnt.Undergrowth],
    };

    static readonly Polygon foothills = new(new(-10, 175), new(70, 185), new(180, 195), new(300, 150), new(330, 60), new(320, -70), new(250, -110),
        new(240, -195), new(90, -200), new(80, -120), new(20, -60), new(10, 60));

    /// <summary>In the order in which the story comes to them.</summary>
    public static Place[] Places =>
    [
        AshRoad.Place, ForgeCamp.Place, Ridge.Place, KnightsCave.Place, SiegeYard.Place, OldBattlefield.Place, LavaFields.Place,
        KingsTomb.Place, LavaPits.Place, Eyrie.Place, ColdTube.Place,
    ];

    public static Spot At(float x, float z, float yaw = 0) => Terrain.At(x, z, yaw);

    static float Mountains(float x, float z) =>
        MathF.Max(Rise(foothills.Away(x, z), -5, 80) * (9 + 1.1f * Relief.Mountains(x * 0.9f, z * 0.9f)), Volcano.Height(x, z));
}
