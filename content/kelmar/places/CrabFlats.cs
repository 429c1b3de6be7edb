using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>Behind the magic stones the land is almost sea: mirror pools under an arch of old reef, and crabs everywhere.</summary>
public static class CrabFlats
{
    /// <summary>The Titan Crab's, and that of the lesser ones.</summary>
    public static readonly Clearing Reef = new(Shallows.At(142, -64, 130), 13), Pools = new(Shallows.At(128, -34, 150), 9);

    /// <summary>In the middle between the stones, looking to the flats.</summary>
    public static readonly Spot Stones = Paths.ToTheFlats.Near(Shallows.At(112, 2));
    public static readonly Spot Totem = Stones.Moved(6, -15, 180);
    public static readonly Spot Arch = Paths.ToTheFlats.Near(Shallows.At(121, -24));

    /// <summary>So still that the clouds swim in them.</summary>
    public static readonly Water Mirror = Still("flats-mirror", Shallows.At(152, -41).Disc(6.5f)), LittleMirror = Still("flats-little-mirror", Shallows.At(145, -27).Disc(4));

    /// <summary>What the tide has left on his reef.</summary>
    static readonly Colour weed = 0x5C8A74;

    /// <summary>From the way to the stones over a little bay and out to sea.</summary>
    public static readonly Polygon View = new(new(121, 42), new(146, 34), new(160, 16), new(140, 0), new(124, 7));

    public static readonly Place Place = new("5_CrabFlats")
    {
        Rooms = [Pools.Middle.Disc(18), Reef.Middle.Disc(22), new Polygon(new(120, -30), new(146, -22), new(182, -30), new(182, -84), new(140, -84))],
        Heights = [new(128, 0.8f, -34), new(142, 0.8f, -64), new(150, 0.7f, -50)],
        Clearings = [Reef, Pools],
        Brinks = [(View, -2)],
        Bare = [.. from i in Enumerable.Range(0, 8) select ((Region)Reef.Edge(i * 45, i % 3 - 1).Disc(2.6f + i * 3 % 4 * 0.5f), weed)],
        Growth = 0,
        Climate = new(Fog: 0xD4ECF0, Sky: new(0.5f, 0.5f, 0.5f), Sunlight: 0xFFF4DC, Shade: 0xB0CCDC),
        Sounds = PlaceSounds.Flats,
        Gates = [("TP_CrabsCamp", Paths.ToTheFlats.Near(Shallows.At(115, -14)))],
        ComesBackTo = "TP_CrabsCamp",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        .. Rockfall(SeaRocks.Heap, Stones, gap: 4.2f),
        Solid(SeaWonders.ReefArch, Arch),
        .. from i in Enumerable.Range(0, 5) select Stony(Round(SeaRocks.Boulder, Reef.Edge(40 + i * 50, 4.6f + i % 3), 1.1f, 0.8f + i % 3 * 0.3f)),
        .. from i in Enumerable.Range(0, 14)
           let spot = Reef.Edge(i / 2 * 51 + i % 2 * 9, 2 + i % 4)
           select i % 3 == 1 ? Thing(ShoreThings.BrainCoral, spot) : Firm(Trunk(ShoreThings.Coral, spot, 1.1f + i * 5 % 4 * 0.3f, 0.4f)),
        // He has been collecting for a while.
        Firm(Boxed(Boats.Broken, Reef.Edge(-28, 4.4f).Turned(70), 2.4f, 7)), Firm(Trunk(WreckThings.Anchor, Reef.Edge(18, 3).Turned(30), 1.4f, 0.5f)),
        .. from i in Enumerable.Range(0, 6) select Thing(ShoreThings.Coral, Pools.Edge(i * 40 + 130, 2.2f + i % 3), 0.8f + i % 3 * 0.3f),
        Barrier(ShoreThings.Driftwood, Pools.Edge(250, 3), 3, 0.5f, 1.2f),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "FlatsStones", Nook(Stones.Moved(0, 12, 100))),
        Chest(Chests.Middle, "FlatsArch", Nook(Pools.Middle.Turned(-60))),
        Chest(Chests.Big, "FlatsReef", Nook(Reef.Middle.Turned(60))),
        Buried(Chests.Small, "FlatsSand", Shallows.At(138, -47, 240)),
        Shelter("Kelmar_Flats", Shallows.At(115, -43, 50)),
        .. Pots(Pools.Edge(140, 3), Paths.CrabWalk.Near(Shallows.At(74, -45)).Moved(2.6f, 0)),
        .. Crabs(Pools.Edge(0, 3), Pools.Edge(60, 5), Pools.Edge(-40, 4), Shallows.At(136, -21)),
        .. Gulls(Shallows.At(150, -32)),
    ];

    static Water Still(string name, Disc pool) =>
        new(name, pool, Level: 0.55f, SeaWaters.River) { Depth = 0.45f, Shallow = 0xA4E0EC, Deep = 0x5CB4DC, Shelf = 3, Within = pool.Middle.Disc(pool.Radius + 6) };
}
