/*
 * Builds a small coast and checks its heights, rim, places and recipes. The beach lies mostly at
 * negative Z, the sea covers Z from 0 to 200, and the island stands around (0, 60). Each call of
 * Coast makes a new landscape, so that a test can compare two that differ only in the ledge.
 */
using System.Numerics;
using Content;
using Engine;
using Workshop;

namespace Tests;

/// <summary>A small world that is nothing like the snow: a coast below cliffs, and an island.</summary>
public class LandKitTests
{
    static readonly Climate mild = new(Colour.White, Colour.White, Colour.White, Colour.White);
    static readonly Area area = new(-96, -96, 192, 192);
    static readonly Polygon sea = new(new(-200, 0), new(200, 0), new(200, 200), new(-200, 200));

    static Landscape Coast(float ledge = 0)
    {
        var island = new Spot(0, 60);
        Place[] places =
        [
            new("0_Beach")
            {
                Rooms = [default(Spot).Outline((-80, -40), (80, -40), (80, 4), (-80, 4))],
                Clearings = [new(new(-66, -24), 5) { Raised = ledge }],
                Shores = [sea],
                Climate = mild,
                Sounds = () => new(),
            },
            new("1_Island")
            {
                Rooms = [island.Disc(20)],
                Climate = mild,
                Sounds = () => new(),
            },
        ];
        var terrain = new Terrain(() => new(places, [new(2, new(-60, 2, -20), new(0, 2, -22), new(60, 2, -20))])
        {
            // Level 0 and Depth 2 put the sea bed at -2. The disc left out of the water is smaller
            // than the island's room, 16 against 20, so the room reaches into the sea.
            Waters = [new("sea", sea, Level: 0, Grounds.Water) { Depth = 2, Islands = [island.Disc(16)], Within = island.Disc(100) }],
        });
        return new("coast", terrain, area, new([Colour.Black], Colour.White)) { Footing = "Sand", Hollows = Colour.White, Trodden = Colour.Black };
    }

    [Fact]
    public void AShoreGoesOnUnderWaterWithoutRockAndStillStopsHim()
    {
        var terrain = Coast().Terrain;
        var rim = new Rim(terrain, area);
        Assert.InRange(terrain.Height(0, -48), 7, 11);
        Assert.Equal(-2, terrain.Height(0, 20), 0.01f);
        Assert.NotEmpty(rim.Spots);
        // The sea begins at Z = 0, so no rim spot may lie out in it; the 0.1 is tolerance.
        Assert.All(rim.Spots, spot => Assert.True(spot.Z < 0.1f));

        // Goes in as the reach of the ray and comes back as the distance to the hit. From Z = -5,
        // 7 to 11 m means that the wall stands between Z = 2 and 6, in the water.
        var length = 30f;
        Assert.True(rim.Wall().Ray(new(0, -1, -5), Vector3.UnitZ, ref length, out _));
        Assert.InRange(length, 7, 11);
    }

    [Fact]
    public void AnIslandRisesFromTheSeaAndIsAPlaceOfItsOwn()
    {
        var terrain = Coast().Terrain;
        Assert.True(terrain.Height(0, 60) > 0.5f && terrain.Height(0, 84) < -1);
        // Z = 45 is 15 m from the island's middle and so within its room of 20. Z = 10 lies
        // outside both rooms, yet belongs to the beach.
        Assert.Equal(("1_Island", "0_Beach"), (terrain.PlaceAt(0, 45).Name, terrain.PlaceAt(0, 10).Name));
    }

    [Fact]
    public void AChangedPlaceIsMadeAgainAndNothingElse()
    {
        // Compares pairs of name and recipe, so a tile remains if its recipe differs or its name
        // is missing from the other land. The upper limit of 6 shows that the change stays local.
        var changed = Recipes(Coast()).Except(Recipes(Coast(ledge: 2))).Select(static tile => tile.Name).ToList();
        Assert.Contains("coast/2,3", changed);
        Assert.InRange(changed.Count, 1, 6);

        static IEnumerable<(string Name, string Recipe)> Recipes(Landscape land) =>
            [.. LandMaker.Of(land.Ground).Select(tile => (tile.Name, tile.Recipe)), .. LandRocksMaker.Of(land.Rocks).Select(tile => (tile.Name, tile.Recipe))];
    }
}
