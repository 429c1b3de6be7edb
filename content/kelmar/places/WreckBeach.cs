using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>Where it all begins: a door a yard above the water, and a ship on its side that shows its ribs to the sky.</summary>
public static class WreckBeach
{
    /// <summary>Level sand before the wreck, for the first fights.</summary>
    public static readonly Clearing Sands = new(Shallows.At(-114, 49, 300), 10);

    /// <summary>Where those come ashore who fall out of Orvin's door, and where that opens.</summary>
    public static readonly Spot Start = Shallows.At(-146, 62, 125);
    public static Spot Door => Shallows.IntoTheSea(Start.Turned(180), depth: 1.25f).Turned(180);
    /// <summary>In the middle of its hull, whose bow looks ahead; and where the borrowed gear lies.</summary>
    public static readonly Spot Wreck = Shallows.At(-126, 68, 70), Gear = Shallows.At(-130, 58, 0);
    public static readonly Spot Totem = Shallows.At(-95, 65, 205);

    /// <summary>Behind the beach, so that there is water wherever one looks.</summary>
    public static readonly Polygon Lagoon = new(new(-134, 23), new(-122, 25), new(-106, 23), new(-99, 18), new(-108, 8), new(-122, 6), new(-131, 13)),
        OverTheLagoon = new(new(-142, 40), new(-98, 40), new(-92, 16), new(-108, -2), new(-140, 0));

    public static readonly Place Place = new("2_WreckBeach")
    {
        Rooms = [new Polygon(new(-192, 44), new(-158, 38), new(-130, 32), new(-104, 34), new(-90, 42), new(-90, 94), new(-192, 94))],
        Heights = [new(-132, 1, 66), new(-150, 1, 58), new(-160, 1, 50)],
        Clearings = [Sands],
        Brinks = [(OverTheLagoon, -1.5f)],
        Growth = 0.3f,
        Climate = new(Fog: 0xC4E6F4, Sky: new(0.5f, 0.5f, 0.5f), Sunlight: 0xFFF0D4, Shade: 0xA8C0D8),
        Sounds = PlaceSounds.Wreck,
        Gates = [("TP_WreckBeach", Start)],
        ComesBackTo = "TP_WreckBeach",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Massive(WreckThings.Wreck, Wreck),
        Firm(Trunk(WreckThings.Anchor, Wreck.Moved(-9, -6, 40), 1.1f, 0.5f)),
        .. Flotsam(Gear.Moved(2.6f, 0.6f, 20)), .. Flotsam(Wreck.Moved(7, -10, 70)),
        Barrier(ShoreThings.Driftwood, Start.Moved(-6, 5, 30), 3, 0.5f, 1.3f), Barrier(ShoreThings.Driftwood, Sands.Edge(-70, 2.6f), 3, 0.5f),
        Firm(Boxed(Boats.Broken, Shallows.At(-166, 52, 30), 2, 6, 0.8f)),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "WreckHold", Wreck.Moved(-2.6f, -5, 270)),
        Chest(Chests.Small, "WreckWest", Nook(Shallows.At(-160, 52, 205))),
        Chest(Chests.Small, "WreckCliff", Nook(Shallows.At(-128, 46, 172))),
        Buried(Chests.Small, "WreckSand", Shallows.At(-170, 60, 120)),
        .. Pots(Sands.Edge(150, 3), Wreck.Moved(8, 3)),
        .. Crabs(Shallows.At(-148, 66), Shallows.At(-112, 64), Shallows.At(-106, 66)),
        .. Purses(Sands.Edge(60, 2), Sands.Edge(-150, 2)),
        .. Gulls(Shallows.At(-140, 70), Shallows.At(-120, 61)),
        GullsOver(Wreck, 16),
    ];

    /// <summary>What has swum ashore.</summary>
    static SceneObject[] Flotsam(Spot spot) =>
    [
        Trunk(WreckThings.Crate, spot, radius: 0.6f), Trunk(WreckThings.Barrel, spot.Moved(1.2f, -0.3f), radius: 0.45f), Thing(WreckThings.Crate, spot.Turned(30), 0.7f, above: 0.88f),
    ];
}
