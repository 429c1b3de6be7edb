/*
 * Describes the bell's ledge, the landing on the climb to it and the ravine that cuts both off
 * from the wood. Buildings and finds are measured from the two clearings and from Crossing, while
 * Heights and the ravine's points are world coordinates typed by hand, so moving a clearing means
 * changing those as well. Place hands out Build and Hide to be called later.
 */
using Engine;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>Beyond the ravine the old watch kept a bell, high over the river, and planks for the bridge.</summary>
public static class BellLedge
{
    public static readonly Clearing Ledge = new(Rimewold.At(-144, -66, 20), 12) { Raised = 1.2f, Margin = 5 };
    /// <summary>Half way up, where something roams.</summary>
    public static readonly Clearing Landing = new(Rimewold.At(-100, -104, 130), 9);

    /// <summary>
    /// Tower, Store and View take their places from the ledge's middle, so they move with it, and
    /// Build and Hide set their smaller things relative to these three in turn.
    /// </summary>
    public static readonly Spot Tower = Ledge.Middle.Moved(-7, 5, 100), Store = Ledge.Middle.Moved(9, -8, -60),
        View = Ledge.Middle.Moved(6, 10, 15);
    /// <summary>The middle of the ravine, where the dead trunk comes to lie, looking from the wood to the ledge.</summary>
    public static readonly Spot Crossing = Rimewold.At(-76, -70, 270);

    /// <summary>
    /// The points run straight along x = -76 from z = -94 to -46, and Crossing at z = -70 lies on
    /// that stretch. The last point has the same x and z as a point of River.Gorge, so the ravine
    /// opens into the gorge there. Its -0.6 is above the river's Level of -1.2.
    /// </summary>
    public static readonly Trail Ravine = new(width: 12,
        new(-70, -0.6f, -112), new(-76, -0.6f, -94), new(-76, -0.6f, -78), new(-76, -0.6f, -62),
        new(-76, -0.6f, -46), new(-70, -0.6f, -26));

    /// <summary>
    /// The room round Crossing.Moved(0, 15) begins at the far side of the ravine: its middle is at
    /// x = -91 and its radius 9.5, so it reaches -81.5, and the ravine's edge is at -82.
    /// ComesBackTo names a gate that OldWood.Place declares; it is a plain string, so the compiler
    /// won't notice if the two drift apart.
    /// </summary>
    public static readonly Place Place = new("6_BellLedge")
    {
        Rooms =
        [
            Ledge.Middle.Moved(-1, -2).Disc(18.5f),
            Landing.Middle.Moved(0, -2).Disc(14),
            Crossing.Moved(0, 15).Disc(9.5f),
            Rimewold.At(-135, -98).Disc(10),
            Rimewold.At(-138, -116).Disc(3),
        ],
        Heights = [new(-144, 19, -62), new(-134, 19, -66), new(-100, 9.6f, -104)],
        Clearings = [Ledge, Landing],
        Brinks = [(Ledge.Middle.Moved(12, 22).Disc(24), -9), (Crossing.Moved(8, 22).Disc(10), 3)],
        Bare = [(Tower.Disc(4.5f), Soils.Flags), (Store.Moved(0, 2).Disc(3), Soils.Sawdust)],
        Growth = 0.25f,
        Climate = new(Fog: 0xB4C6E8, Sky: new(0.48f, 0.53f, 0.53f), Sunlight: 0xF0C48C, Shade: 0x94ACDA),
        Sounds = PlaceSounds.Bell,
        Gates = [("TP_BellLedge", Ledge.Edge(180, 3))],
        ComesBackTo = "TP_OldWood",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The cairns are found by taking the point of Roads.Watchmens nearest to a rough position and
    /// stepping 2.8 to its left, which keeps them beside the trail even when the trail is redrawn.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Solid(WatchThings.BellTower, Tower),
        Massive(WatchThings.PlankStore, Store),
        Trunk(CampThings.Crate, Store.Moved(3.9f, 1, 20), radius: 0.6f),
        Trunk(CampThings.Barrel, Store.Moved(-3.7f, 0.1f), radius: 0.45f),
        Stony(Wall(RuinThings.BrokenWall, Ledge.Edge(-110, 0.5f), 7, 1.3f)),
        Trunk(RoadThings.Banner, View.Moved(-5, 1, 180)),
        Trunk(RoadThings.Banner, View.Moved(6, -2, 200)),
        .. Waymarks.Stakes(Roads.ToTheBell), .. Waymarks.Stakes(Roads.Watchmens),
        .. from z in (float[])[-112, -134] select Round(TrailThings.Cairn, Roads.Watchmens.Near(Rimewold.At(-136, z)).Moved(-2.8f, 0), 0.6f),
    ];

    /// <summary>
    /// The BellTower chest is sought behind the tower, looking away from it. The one at the
    /// crossing is sought 2 from the middle of the far-bank room, so it can be had only from beyond
    /// the ravine.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "BellTower", Nook(Tower.Moved(0, -3.5f, 180))),
        Chest(Chests.Small, "BellLanding", Nook(Landing, 20)),
        Chest(Chests.Small, "BellCrossing", Nook(Crossing.Moved(2, 15, 90))),
        Viewpoint("FrostwindRiver", View.Turned(25)),
        .. Pots(Store.Moved(-4.2f, 2.4f)),
        .. Crows(Ledge.Middle.Moved(-2, -4), Ledge.Middle.Moved(1, 4)),
    ];
}
