using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>The long beach: palms that lean out over the water, and among them a figurehead that has lost her ship.</summary>
public static class PalmCoast
{
    /// <summary>Where the corsair takes toll, and where the tar is boiled.</summary>
    public static readonly Clearing Toll = new(Shallows.At(70, 52, 80), 10), TarPits = new(Shallows.At(33, 50, 80), 8);
    /// <summary>Before the jetty: whatever is pulled out of the water ends up here.</summary>
    public static readonly Clearing Landing = new(Shallows.At(48, 62), 7) { Margin = 3 };

    public static readonly Spot Figurehead = Shallows.At(54, 68, 20);
    /// <summary>A palm that waits to be shaken, and one that is as good as a bench.</summary>
    public static readonly Spot CoconutPalm = Shallows.At(22, 66), LeaningPalm = Shallows.At(88, 70, 10);
    /// <summary>On the planks, looking out to sea.</summary>
    public static readonly Spot Jetty = Shallows.At(44, 75.5f).On(Floor.Level(0.85f));
    /// <summary>Where the Quillops wait, and where one stands to call them.</summary>
    public static readonly Spot Mooring = Shallows.At(98, 86), BeforeTheMooring = Mooring.Moved(0, -12);

    /// <summary>Where the beach ends in the east: a rock that levers open.</summary>
    static Spot Barred => Nook(Shallows.At(112, 66, 95), before: 3.4f);

    /// <summary>Behind the beach, where the toll is taken.</summary>
    public static readonly Polygon Lagoon = new(new(44, 29), new(60, 31), new(78, 28), new(94, 32), new(96, 20), new(82, 12), new(62, 12), new(48, 18)),
        OverTheLagoon = new(new(36, 44), new(70, 42), new(100, 48), new(102, 18), new(84, 4), new(60, 4), new(40, 14));

    public static readonly Place Place = new("1_PalmCoast")
    {
        Rooms = [new Polygon(new(15, 46), new(30, 40), new(52, 44), new(70, 38), new(90, 46), new(118, 46), new(124, 60), new(122, 94), new(15, 94))],
        Heights = [new(50, 1, 68), new(90, 1, 68), new(70, 1.3f, 46)],
        Clearings = [Toll, TarPits, Landing],
        Brinks = [(OverTheLagoon, -1.5f)],
        Growth = 0.6f,
        Climate = new(Fog: 0xBCE6F4, Sky: new(0.5f, 0.5f, 0.5f), Sunlight: 0xFFF2D8, Shade: 0xA8C4DC),
        Sounds = PlaceSounds.Palms,
        Gates = [("TP_PalmCoast", Shallows.At(20, 56, 80)), ("TP_QuillopBeach", BeforeTheMooring.Turned(180))],
        ComesBackTo = "TP_PalmCoast",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Massive(WreckThings.Figurehead, Figurehead, 1.3f),
        Boxed(Palms.Lying, LeaningPalm, 0.9f, 6, 1.1f),
        Trunk(Palms.Tall, Figurehead.Moved(-4, -2, -20), 1.3f, 0.4f), Trunk(Palms.Slanting, Figurehead.Moved(4.6f, -1, 15), 1.3f, 0.4f), Trunk(Palms.Tall, Figurehead.Moved(6, -4, 50), 1.1f, 0.4f),
        Trunk(PirateThings.Flag, Toll.Edge(40, 1.5f)), Trunk(PirateThings.Flag, Toll.Edge(140, 1.5f)),
        Wall(PirateThings.Tent, Toll.Edge(95, 3.4f), 3.4f, 3.2f), Trunk(WreckThings.Barrel, Toll.Edge(75, 2), radius: 0.45f), Trunk(WreckThings.Crate, Toll.Edge(66, 2.4f), radius: 0.6f),
        Wall(PirateThings.Tent, TarPits.Edge(22, 5.5f), 3.4f, 3.2f), .. from i in Enumerable.Range(0, 4) select Trunk(WreckThings.Barrel, TarPits.Edge(70 + i * 12, 2 + i % 2 * 0.9f), radius: 0.45f),
        Trunk(PirateThings.Lantern, BeforeTheMooring.Moved(-3, 2)), Barrier(ShoreThings.Driftwood, Shallows.At(80, 70, 20), 3, 0.5f),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        FishingSpots.Shallows("Kelmar_Shallows", Jetty.OnGround(), Jetty.Yaw),
        Chest(Chests.Middle, "PalmsFigurehead", Figurehead.Moved(1, -4.5f, 180)),
        Chest(Chests.Small, "PalmsTar", Nook(TarPits.Middle.Turned(35))),
        Chest(Chests.Small, "PalmsToll", Nook(Toll.Middle.Turned(130))),
        Buried(Chests.Middle, "PalmsLeaning", LeaningPalm.Moved(3, 4, 180)),
        DryPalms.Create("Kelmar_CoconutPalm", CoconutPalm.Turned(80)),
        Shelter("Kelmar_Palms", Shallows.At(18, 48, 40)), Shelter("Kelmar_Mooring", Shallows.At(106, 64, 300)),
        Riddle("PalmsBarred", Barred, Barred.Moved(-6.8f, 4.5f, 25)),
        .. Pots(Shallows.At(52, 52), Shallows.At(104, 50)),
        .. Crabs(Shallows.At(62, 68), Shallows.At(32, 66), Shallows.At(106, 68), Shallows.At(84, 66)),
        .. Purses(Toll.Edge(-60, 2), TarPits.Edge(170, 2), Landing.Edge(150, 2)),
        .. Gulls(Shallows.At(66, 70), Shallows.At(94, 70)),
        GullsOver(Mooring),
    ];
}
