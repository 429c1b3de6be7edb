/*
 * Sets up a siege yard in two groups. Gate is the anchor of the first: Catapult is set back from
 * it by Siege.Range, and Barrel, GarrowsPlace and some of the wood and iron are measured from
 * Catapult. Yard and Dump have coordinates of their own and carry the rest. Place reads these
 * spots while the static fields are filled from top to bottom, so it has to stay below them, and
 * it takes Build and Hide as methods.
 */
using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>The siege that ended long ago, and the catapult that never got to fire. Before it is the gate that it was meant for.</summary>
public static class SiegeYard
{
    /// <summary>In its middle, looking out of the yard.</summary>
    public static readonly Spot Gate = Cinders.At(280, 82, 190);
    /// <summary>It looks at the gate, and the road leads past it.</summary>
    public static readonly Spot Catapult = Gate.Moved(0, -Siege.Range);
    /// <summary>
    /// Neither follows Gate. If the gate moves, these two must be moved by hand, or the catapult's
    /// spots may run into theirs.
    /// </summary>
    public static readonly Clearing Yard = new(Cinders.At(284, 113, 180), 11), Dump = new(Cinders.At(302, 122, 230), 8);

    /// <summary>
    /// Both are behind the catapult and to its left, about 2 apart. The 160 is added to the
    /// catapult's yaw, so Garrow looks almost backwards.
    /// </summary>
    public static readonly Spot Barrel = Catapult.Moved(-4.4f, -4), GarrowsPlace = Catapult.Moved(-3, -5.6f, 160);

    /// <summary>What the siege has left of itself: wood on the ground, and iron that the bats sit on.</summary>
    public static readonly Spot[] Wood =
    [
        Yard.Middle.Around(20, 8), Yard.Middle.Around(80, 9), Yard.Middle.Around(140, 9.4f), Yard.Middle.Around(-60, 9), Yard.Middle.Around(-90, 8),
        Dump.Middle.Around(40, 5), Dump.Middle.Around(-60, 6), Catapult.Moved(7, -7),
    ];
    /// <summary>
    /// Their bearings keep clear of those in Wood: around the yard 175, -150 and 110 here, against
    /// 20, 80, 140, -60 and -90 there. They also stand farther out, at 11 or 12 where the wood is
    /// at 8 to 9.4.
    /// </summary>
    public static readonly Spot[] Iron =
    [
        Yard.Middle.Around(175, 11), Yard.Middle.Around(-150, 11), Yard.Middle.Around(110, 12), Dump.Middle.Around(120, 6), Dump.Middle.Around(-140, 6),
        Catapult.Moved(-8, 2),
    ];

    public static readonly Place Place = new("4_SiegeYard")
    {
        Rooms = [Yard.Middle.Disc(17), Dump.Middle.Disc(11), Catapult.Moved(-1, 0).Disc(13)],
        Clearings = [Yard, Dump, new(Catapult, 5), new(Gate, 5)],
        Bare = [(Catapult.Disc(4), Soils.Trodden), (Dump.Middle.Disc(5), Soils.Slag)],
        Climate = new(Fog: 0x6A3630, Sky: new(0.54f, 0.48f, 0.46f), Sunlight: 0xFFC09C, Shade: 0x8A7C9C),
        Sounds = PlaceSounds.Yard,
        Gates = [("TP_SiegeYard", CinderRoads.ToTheCave.Near(Cinders.At(272, 114.4f)))],
        ComesBackTo = "TP_SiegeYard",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The two rows of palisade begin 4.2 to either side of Gate, so the opening between those
    /// points is 8.4 wide, and run outwards. Gate looks out of the yard, so the braziers at -3
    /// stand on the inner side.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        .. from side in (float[])[-1, 1] from piece in UpToTheRim(WarThings.Palisade, Gate.Moved(side * 4.2f, 0), side, length: 4, depth: 0.6f) select Hiding(piece),
        Boxed(SiegeTowers.Tower, Yard.Edge(150, 2.6f).Turned(20), 3.8f, 3.8f, 1.1f), Firm(Boxed(SiegeTowers.Stump, Dump.Edge(20, 3.2f), 3.8f, 3.8f)),
        Firm(Thing(WarThings.Ballista, Yard.Edge(-60, 2).Turned(60))), Firm(Thing(WarThings.Ballista, Dump.Edge(-100, 2.4f))),
        .. from degrees in (float[])[-20, 45, 150, -130] select Firm(Trunk(WarThings.Wheel, Dump.Edge(degrees, 1), 1.1f, 0.6f)),
        Trunk(ForgeThings.Stores, Catapult.Moved(-6, -5, 60), radius: 1),
        Fires.Brazier(Yard.Edge(160, 0)), Fires.Brazier(Yard.Edge(-25, 1)), Fires.Brazier(Gate.Moved(5.4f, -3)), Fires.Brazier(Gate.Moved(-5.4f, -3)),
    ];

    /// <summary>
    /// The catapult faces the gate, so its spot is turned by 80 to look for a nook at its side and
    /// not in the line of fire. YardGate is measured from the road beyond the gate, outside the
    /// yard.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "YardDump", Nook(Dump, 180)),
        Chest(Chests.Small, "YardTower", Nook(Yard, 125)),
        Chest(Chests.Small, "YardCatapult", Nook(Catapult.Turned(80))),
        Chest(Chests.Small, "YardGate", Nook(CinderRoads.ThroughTheGate.Near(Cinders.At(269, 70)).Turned(-90), before: 1.8f)),
        .. Pots(Jars.Target, Yard.Edge(60, 3), Dump.Edge(85, 1.1f)),
        .. from spot in (Spot[])[Yard.Edge(-140, 2.6f), Dump.Edge(-110, 1.2f), Dump.Edge(60, 1.4f)] select Barrels.Target(spot.OnGround()),
        .. Toads(Yard.Edge(-90, 1)),
        .. Beetles(Yard.Edge(20, 2), Dump.Edge(-40, 1)),
    ];
}
