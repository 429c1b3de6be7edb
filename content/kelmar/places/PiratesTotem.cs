/*
 * Sets out two linked spots, the crossroad and the pirates' ring south of it, as one place with a
 * shared room list. Most props and finds are placed by degrees around the ring or by steps from
 * the crossroad, so they follow when either moves. The polygons also serve the Shallows, which
 * keeps hills and palms out of the two views and takes the tents' ground and the inlet as steeps.
 * They have to stay above the place, which reads them while static fields are set from top to
 * bottom.
 */
using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>Figureheads of taken ships, one on the other, under a red sail: so far and no farther. Before it lies the crossroad.</summary>
public static class PiratesTotem
{
    public static readonly Clearing Ring = new(Shallows.At(10, -104, 170), 11);

    /// <summary>
    /// Inland runs through this point, Valley starts at it and CrabWalk ends at it, each with (0,
    /// 4.4, -35) written out in Paths. Move them together.
    /// </summary>
    public static readonly Spot Crossroad = Shallows.At(0, -35);
    public static readonly Spot Landmark = Ring.Edge(0, 5), Totem = Ring.Edge(28, 2.4f), Levers = Ring.Edge(90, 2.6f);

    /// <summary>From the crossroad over the bay and out to sea; and from the tents down the narrow inlet in the south.</summary>
    public static readonly Polygon OverTheBay = new(
        new(6, -54), new(20, -48), new(40, -56), new(62, -50), new(80, -53), new(98, -65),
        new(122, -64), new(130, -92), new(110, -130), new(40, -112), new(14, -90)),
        DownTheInlet = new(
        new(-22, -114), new(-6, -122), new(12, -125), new(27, -130), new(24, -146), new(21, -160), new(22, -176), new(22, -215),
        new(-34, -215), new(-28, -165), new(-27, -140));

    /// <summary>Below the crossroad one can go down to the water; on the other side the shore is steep.</summary>
    public static readonly Polygon Bay = new(new(0, -40), new(20, -40), new(31, -46), new(32, -74), new(24, -78), new(8, -70), new(3, -54)),
        UnderTheTents = new(new(4, -80), new(20, -77), new(34, -84), new(74, -92), new(112, -100), new(130, -92), new(110, -130), new(40, -112), new(4, -112));

    /// <summary>
    /// The first height repeats the ring's middle, (10, -104), by hand. The gate is looked up on
    /// the Inland way and so follows it, and ComesBackTo must match the gate's name.
    /// </summary>
    public static readonly Place Place = new("8_PiratesTotem")
    {
        Rooms = [Ring.Middle.Moved(0, -3).Disc(18), Crossroad.Disc(14), Bay],
        Heights = [new(10, 4, -104), new(8, 3.6f, -116)],
        Clearings = [Ring],
        Brinks = [(OverTheBay, -7), (DownTheInlet, -7)],
        Growth = 0.35f,
        Climate = new(Fog: 0xE0DCCC, Sky: new(0.54f, 0.5f, 0.46f), Sunlight: 0xFFE4B8, Shade: 0xB4B8CC),
        Sounds = PlaceSounds.Totem,
        Gates = [("TP_PiratesTotem", Paths.Inland.Near(Shallows.At(-3, -80)))],
        ComesBackTo = "TP_PiratesTotem",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// Three of the lanterns belong to tents, each 20 to 22 degrees beside one: -40 by -60, -84 by
    /// -105 and 128 by 150. Turn a tent and its lantern together. The fourth, at 60, stands between
    /// the totem at 28 and the levers at 90.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Round(PirateThings.Totem, Landmark, 1.6f),
        Wall(PirateThings.Tent, Ring.Edge(-60, 4), 3.4f, 3.2f), Wall(PirateThings.Tent, Ring.Edge(150, 4.4f), 3.4f, 3.2f), Wall(PirateThings.Tent, Ring.Edge(-105, 4), 3.4f, 3.2f),
        .. from degrees in (float[])[-40, -84, 128, 60] select Trunk(PirateThings.Lantern, Ring.Edge(degrees, 1.6f)),
        Trunk(PirateThings.Reminder, Levers.Moved(0.95f, -1.2f), radius: 0.2f),
        Trunk(PirateThings.Flag, Ring.Edge(-164, 2)), Trunk(WreckThings.Barrel, Ring.Edge(-72, 2), radius: 0.45f), Trunk(WreckThings.Crate, Ring.Edge(-130, 2.2f), radius: 0.6f),
        Trunk(PirateThings.Flag, Crossroad.Moved(4, -4, 30)), Stony(Round(SeaRocks.Boulder, Crossroad.Moved(-6, 6), 1.2f, 1.1f)),
    ];

    /// <summary>
    /// The last two pots start from the nearest point of the Inland way and are moved 2.6 and 3 to
    /// the side, more than its width of 2.2, so they don't stand on it.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "CrossroadNorth", Nook(Crossroad.Turned(60))),
        Chest(Chests.Small, "CrossroadSouth", Nook(Crossroad.Turned(225))),
        Chest(Chests.Middle, "TotemTents", Nook(Ring.Middle.Turned(-130))),
        Chest(Chests.Small, "TotemSail", Nook(Ring.Middle.Turned(35))),
        .. Purses(Ring.Edge(-70, 3), Ring.Edge(65, 3), Crossroad.Moved(-5, 4)),
        Shelter("Kelmar_Totem", Ring.Edge(200, 4)),
        .. Pots(Ring.Edge(110, 3), Crossroad.Moved(6, 3), Paths.Inland.Near(Shallows.At(-5, -13)).Moved(2.6f, 0), Paths.Inland.Near(Shallows.At(24, -115)).Moved(-3, 0)),
    ];
}
