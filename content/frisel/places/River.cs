/*
 * Describes the river's course and water and the marauders' land on its north bank. Bridge is the
 * origin for the clearings, the room and most objects, while Gorge and the two trodden paths are
 * lists of world points that have to be kept in step with it by hand. The south bank is not in
 * this room; OldWood covers it and declares the gate there. Build also sets the waymarks of two
 * roads that lead on to other places.
 */
using Engine;
using static Content.Frisel.LairThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The river runs too fast to freeze. On its far bank the marauders take toll, and keep what they have taken.</summary>
public static class River
{
    /// <summary>Its middle, looking north.</summary>
    public static readonly Spot Bridge = Rimewold.At(5, -22);

    /// <summary>Where marauders wait: on both sides of the road, and by their stores.</summary>
    public static readonly Clearing Toll = new(Bridge.Moved(24, 23, 80), 9), Bank = new(Bridge.Moved(-12, 50, -20), 9),
        Stores = new(Bridge.Moved(54, 25, 90), 9);

    /// <summary>The scarecrow in the field of the crows.</summary>
    public static readonly Spot Scarecrow = Bridge.Moved(-34, 42, 150);

    /// <summary>
    /// The points at x = -10, 5 and 20 share z = -22, which keeps the gorge straight under Bridge
    /// at (5, -22), with its edges 7 to either side. Bend that stretch and the bridge no longer
    /// crosses it squarely. The point at (-70, -26) is where BellLedge.Ravine ends.
    /// </summary>
    public static readonly Trail Gorge = new(width: 14,
        new(-250, -3, -34), new(-205, -3, -22), new(-165, -3, -26), new(-120, -3, -30), new(-70, -3, -26), new(-34, -3, -18),
        new(-10, -3, -22), new(5, -3, -22), new(20, -3, -22), new(48, -3, -25), new(90, -3, -18), new(140, -3, -24),
        new(190, -3, -10), new(240, -3, -22));

    /// <summary>
    /// The surface lies 1.8 above the gorge's points at -3. Within has to cover the whole course:
    /// the farthest point is about 250 from its middle, and the radius of 260 leaves room for half
    /// the gorge's width.
    /// </summary>
    public static readonly Water Water = new("rimewold-river", Gorge, Level: -1.2f, Grounds.Water)
    {
        Shallow = 0x6FBCD4,
        Deep = 0x1F5684,
        Within = Rimewold.At(0, -22).Disc(260),
    };

    /// <summary>What the marauders have trodden, from the road to the toll and on to their stores, and to the bank.</summary>
    static readonly Trail toTheStores = new(width: 2.2f, new(8, 0, 3), new(18, 0, -1), new(29, 0, 1), new(44, 0, -1), new(59, 0, 5)),
        toTheBank = new(width: 2, new(-13, 0, 12), new(-11, 0, 20), new(-7, 0, 28), new(-5, 0, 38));

    /// <summary>
    /// The paths laid bare here don't follow Bridge, though the clearings do. They meet only
    /// because the numbers agree: Toll is at (29, 1) and Bank at (-7, 28), each a point of its
    /// path, and Stores at (59, 3) is 2 from the end of the other. The outline starts 4 to 14 ahead
    /// of the bridge's middle, so it keeps to the north bank.
    /// </summary>
    public static readonly Place Place = new("1_FrostwindRiver")
    {
        Rooms = [Bridge.Outline((-52, 10), (-15, 6), (15, 6), (46, 4), (70, 14), (68, 38), (44, 44), (30, 56), (4, 64), (-24, 66),
            (-46, 52))],
        Clearings = [Toll, Bank, Stores],
        Bare =
        [
            (toTheStores, Soils.Trodden), (toTheBank, Soils.Trodden),
            (Toll.Middle.Disc(3.5f), Soils.Mud),
            (Stores.Edge(0, 1).Disc(5), Soils.Trodden),
            (Bridge.Moved(7, 14).Disc(3.5f), Soils.Trodden),
            (Scarecrow.Disc(5), Soils.Heath),
        ],
        Growth = 0.25f,
        Climate = new(Fog: 0xAEC6EE, Sky: new(0.44f, 0.48f, 0.51f), Sunlight: 0xE2C69C, Shade: 0x8CACDC),
        Sounds = PlaceSounds.River,
        Gates = [("TP_MaraudersBank", Bridge.Moved(0.4f, 14, 10))],
        ComesBackTo = "TP_MaraudersBank",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The four fences form one arc: at 6.5 from the scarecrow, steps of 25 degrees are 2.81 apart,
    /// and a piece is 2.8 long, so their ends meet. Change radius, step or length together. The
    /// sign stands 2 to the left of a path 2.2 wide, so it is beside it and not on it. Waymarks get
    /// Roads.Main and Roads.ToTheLake whole; setting them again in HighPass or FrozenLake, which
    /// also build along these roads, would double them.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        GoblinBridge.Ramps(Bridge),
        Boxed(GoblinThings.TollTower, Bridge.Moved(8, 13, 250), 3, 3),
        .. from side in (int[])[-1, 1] select Trunk(Totem, Bridge.Moved(side * 3.2f, 11, 180), 1.1f, 0.3f),
        Trunk(SlopeThings.Signpost, Bridge.Moved(5, 37, 175), 1.2f),
        .. from i in Enumerable.Range(0, 4) select Barrier(SlopeThings.Fence, Scarecrow.Around(130 + i * 25, 6.5f), 2.8f, 0.3f),

        Wall(GoblinThings.BangShed, Stores.Edge(-33, 2.4f), 4, 2.8f),
        Round(Hut, Bank.Edge(10, 2.8f), 1.2f, 1.1f),
        Trunk(GoblinThings.BangSign, toTheStores.Near(Stores.Edge(180, 3)).Moved(-2, 0, 180), radius: 0.2f),
        Campfire.Create(Stores.Edge(0, 1.4f).OnGround()),
        Boxed(TrailThings.Sledge, Stores.Edge(50, 2.4f).Turned(80), 1.6f, 3.2f),
        .. from i in Enumerable.Range(0, 5)
           select Trunk(i % 2 == 0 ? CampThings.Crate : CampThings.Barrel, Stores.Edge(14 + i * 6, 1.4f + i % 3 * 0.9f), radius: 0.55f),
        .. from degrees in (float[])[-50, -28, 44] select Barrier(Stakes, Bank.Edge(degrees, 1.5f), 3.5f, 1.1f),
        .. from degrees in (float[])[28, 150, -125] select Barrier(Stakes, Toll.Edge(degrees, 1.5f), 3.5f, 1.1f),
        .. from i in Enumerable.Range(0, 3) select Trunk(i == 1 ? CampThings.Crate : CampThings.Barrel, Toll.Edge(-50 + i * 7, 1.6f + i % 2), radius: 0.55f),
        Thing(Bones, Toll.Edge(60, -1)), Thing(Bones, Bank.Edge(150, -1)),
        Solid(Wonders.StoneKing, Nook(Bridge.Moved(26, 40, 40), before: 1).Turned(10), 1.1f),
        Trunk(Wonders.SnowGoblin, Toll.Edge(-20, 2), 1.2f, 0.5f),
        Trunk(Wonders.SnowGoblin, Bridge.Moved(-5, 22, 140), radius: 0.5f),
        .. Waymarks.Lights(Roads.Main),
        .. Waymarks.Stakes(Roads.ToTheLake),
    ];

    /// <summary>
    /// The angles are chosen against those in Build: RiverStores at -14 falls between the shed at
    /// -33 and the fire at 0, and RiverBehindHut at 22 is close to the hut at 10. Move one of these
    /// things and look at its chest too.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "RiverStores", Nook(Stores, -14)),
        Chest(Chests.Small, "RiverWestBank", Nook(Bridge.Moved(-42, 17, -120))),
        Chest(Chests.Small, "RiverBehindHut", Nook(Bank, 22)),
        Chest(Chests.Small, "RiverToll", Nook(Toll, 100)),
        .. Pots(Stores.Edge(-16, 1), Bridge.Moved(11, 15)),
        .. Crows(Scarecrow.Around(20, 2.5f)),
    ];
}
