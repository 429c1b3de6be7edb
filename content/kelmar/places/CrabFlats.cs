using Engine;
using static Content.Kelmar.SeaFound;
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
    public static readonly Spot Arch = Shallows.At(138, -46, 150);
    /// <summary>Where the Titan Crab sits on Tobric's keel.</summary>
    public static readonly Spot Keel = Reef.Edge(20, 2);

    public static readonly Place Place = new("5_CrabFlats")
    {
        Rooms = [Pools.Middle.Disc(18), Reef.Middle.Disc(22), new Polygon(new(120, -30), new(146, -22), new(182, -30), new(182, -84), new(140, -84))],
        Heights = [new(128, 0.8f, -34), new(142, 0.8f, -64), new(150, 0.7f, -50)],
        Clearings = [Reef, Pools],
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
        Solid(SeaWonders.ReefArch, Arch),
        .. from i in Enumerable.Range(0, 7) select Stony(Round(SeaRocks.Boulder, Reef.Edge(40 + i * 42, 4.6f + i % 3), 1.1f, 0.8f + i % 3 * 0.3f)),
        .. from i in Enumerable.Range(0, 12) select Thing(i % 2 == 0 ? ShoreThings.Coral : ShoreThings.BrainCoral, Reef.Edge(i * 31, 2.4f + i % 4), 0.9f + i % 3 * 0.3f),
        .. from i in Enumerable.Range(0, 6) select Thing(ShoreThings.Coral, Pools.Edge(i * 57, 2.2f + i % 3), 0.8f + i % 3 * 0.3f),
        Barrier(ShoreThings.Driftwood, Pools.Edge(250, 3), 3, 0.5f, 1.2f),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "FlatsStones", Nook(Stones.Moved(0, 12, 100))),
        Chest(Chests.Middle, "FlatsArch", Arch.Moved(-5.4f, 3, 180)),
        Chest(Chests.Big, "FlatsReef", Nook(Reef.Middle.Turned(60))),
        Buried(Chests.Small, "FlatsSand", Shallows.At(152, -38, 240)),
        Shelter("Kelmar_Flats", Pools.Edge(190, 4)),
        .. Pots(Pools.Edge(140, 3)),
        .. Crabs(Pools.Edge(0, 3), Pools.Edge(60, 5), Pools.Edge(-40, 4), Reef.Edge(-90, 3), Reef.Edge(-70, 5), Shallows.At(148, -42)),
        .. Gulls(Shallows.At(150, -32)),
    ];
}
