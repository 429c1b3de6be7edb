/*
 * Lays out the wood around the trapper's hut, from which the room's outline, the dooryard, the
 * great firs and most of the finds are measured. Glade and Windfall have world positions of their
 * own, and the stumps follow Roads.Woodcutters. Giants is read twice, by Place for the needles on
 * the ground and by Build for the trees, so that both agree. This place also declares the gate on
 * the near side of the river's bridge.
 */
using Engine;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The oldest firs of the world, and among them the hut of its last trapper. It reaches down to the river.</summary>
public static class OldWood
{
    /// <summary>
    /// It looks along +z, so offsets from it add straight to world x and z: Moved(0, 16) is z =
    /// -78. Turning the hut would swing the room's whole outline and all the giants round with it.
    /// </summary>
    public static readonly Spot Hut = Rimewold.At(-10, -94, 0);
    /// <summary>Before the hut, where the runic wolf waits.</summary>
    public static readonly Clearing Dooryard = new(Hut.Moved(0, 16, 180), 10);
    /// <summary>Around the oldest fir, and by the road, where wolves roam.</summary>
    public static readonly Clearing Glade = new(Rimewold.At(-40, -47, 315), 6), Windfall = new(Rimewold.At(44, -56, 0), 9);

    /// <summary>Where Corwen sits on the ridge, and where he stands when he has come down.</summary>
    public static readonly Spot Roof = Hut.Moved(0, 2.2f).On(Floor.Above(Hut, WoodThings.Ridge));

    /// <summary>With its back to the oldest fir.</summary>
    public static readonly Spot CodeStone = Glade.Middle.Around(180, 2.9f).Turned(180);

    /// <summary>
    /// TP_BaseCampBridge is measured from River.Bridge, not from Hut. It comes out 15.2 right and
    /// 59 ahead of the hut, only 6 short of the outline's corner at (15, 65), so moving the hut or
    /// the bridge alone can push the gate out of the room.
    /// </summary>
    public static readonly Place Place = new("5_OldWood")
    {
        Rooms = [Hut.Outline((-52, 8), (-24, -10), (10, -12), (44, -2), (68, 8), (72, 40), (62, 64), (15, 65), (-20, 70), (-48, 62),
            (-60, 44), (-60, 14))],
        Clearings = [new(Hut, 5), Dooryard, Glade, Windfall],
        Bare =
        [
            (Hut.Moved(0, 4).Disc(3), Soils.Trodden),
            (Glade.Middle.Disc(5), Soils.Needles),
            .. from fir in Giants select ((Region)fir.Disc(3.6f), Soils.Needles),
        ],
        Tint = 0xEAF6F6,
        Growth = 0.8f,
        Climate = new(Fog: 0xAFCFD2, Sky: new(0.46f, 0.52f, 0.47f), Sunlight: 0xEBCB92, Shade: 0x8FB2C8) { Mist = 0.07f },
        Sounds = PlaceSounds.Wood,
        Gates = [("TP_OldWood", Rimewold.At(10, -62, 270)), ("TP_BaseCampBridge", River.Bridge.Moved(0.2f, -13))],
        ComesBackTo = "TP_OldWood",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// A property, not a field: Place reads it while the static fields are being set, and a field
    /// declared down here would still be null then. Each read makes a new array. The oldest fir is
    /// not among them; it stands at Glade's middle with its own size and its own patch of needles.
    /// </summary>
    static Spot[] Giants => [Hut.Moved(-11, 1), Hut.Moved(12, -3, 80), Hut.Moved(48, 8, 160), Hut.Moved(28, 44, 30),
        Hut.Moved(-38, 12, 220), Hut.Moved(2, 46)];

    /// <summary>
    /// The seven crags close a ring round the glade, 7 * 51.4 being nearly 360, at 8 from the fir,
    /// and are sunk by 0.1. The stumps change sides with i % 2, 3 to the right or 2.6 to the left
    /// of the woodcutters' road, and shift along it by -1, 0 or 1, so the road stays open and the
    /// row looks uneven. The smoke is turned by -90 about x to send it upwards.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Wall(WoodThings.Hut, Hut, 5.6f, 6.2f),
        new("Smoke", Hut.Moved(-1.7f, -1.4f).OnGround(5.6f), angles: new(-90, 0, 0)) { Campfire.Smoke() },
        new("Window light", Hut.Moved(-1.5f, 4).OnGround(1.8f)) { new Lamp { Colour = 0xFFB060, Strength = 2, Reach = 6 } },
        Barrier(WoodThings.Woodpile, Hut.Moved(4.6f, 0, 90), 3, 1.4f),
        Barrier(WoodThings.PeltRack, Hut.Moved(-6.5f, 4.4f, 30), 3, 0.4f),
        Trunk(CampThings.Barrel, Hut.Moved(3.5f, 3.4f), radius: 0.45f),
        Trunk(SlopeThings.Stump, Hut.Moved(6.4f, 4), 1.2f, 0.35f),

        .. from fir in Giants select Trunk(WoodThings.OldFir, fir, radius: 0.9f),
        Trunk(WoodThings.OldFir, Glade.Middle, 1.45f, 0.9f),
        .. from i in Enumerable.Range(0, 7)
           select Solid(Rocks.Crag, Glade.Edge(i * 51.4f, 2).Turned(i * 70), 0.6f + i % 3 * 0.14f, above: -0.1f),
        .. from degrees in (float[])[-60, 30, 100]
           select Barrier(SlopeThings.FallenLog, Windfall.Edge(degrees, 2.2f).Turned(20), 2.9f, 0.5f, 1.8f),
        Trunk(SlopeThings.Signpost, Rimewold.At(12.5f, -58, 120), 1.2f),
        // What the woodcutters have left.
        .. Roads.Woodcutters.Every(7).Select(static (spot, i) => Trunk(SlopeThings.Stump, spot.Moved(i % 2 == 0 ? 3 : -2.6f, i % 3 - 1), 1 + i % 3 * 0.2f, 0.35f)),
        Barrier(WoodThings.Woodpile, Roads.Woodcutters.Near(Rimewold.At(17, -108)).Moved(3.2f, 0, 90), 3, 1.4f),
    ];

    /// <summary>
    /// WoodGlade has a fixed spot 2.8 before the oldest fir, opposite CodeStone, which is 2.9
    /// behind it; the trunk's radius of 0.9 stands between the two.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "WoodBehindHut", Nook(Hut.Moved(4, -5, 180))),
        Chest(Chests.Middle, "WoodGlade", Glade.Middle.Moved(0, 2.8f)),
        Chest(Chests.Small, "WoodRavine", Nook(Hut.Moved(-44, 50, -50))),
        Chest(Chests.Small, "WoodBank", Nook(Windfall, 20)),
        Chest(Chests.Small, "WoodThicket", Nook(Hut.Moved(-36, 6, 200))),
        Grotto("Wood", Nook(Hut.Moved(56, 12, 160), before: 3.4f)),
        .. Pots(Hut.Moved(-3.6f, 3.8f)),
        .. Rabbits(Glade.Edge(150, 8), Windfall.Edge(-100, 8), Hut.Moved(22, 10)),
    ];
}
