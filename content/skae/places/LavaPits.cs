/*
 * Places three clearings at height -21, a portal across the road to the eyrie, a camp on the road
 * in, and a pool of lava below them. Build and Hide measure from these spots and are handed to
 * Place as Things and Finds; Weeds adds plants beside the two lists of plant spots. Static fields
 * are filled from top to bottom, so the clearings must stay above the plant spots and Place, and
 * Pool above Lava.
 */
using Engine;
using Wyrmbinder;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>Pits that the lava has left, and a portal that feeds Skae's fire, in a ring of cold blue flames.</summary>
public static class LavaPits
{
    /// <summary>Where the Specter waits, where Skae comes for the second time, and where a hound lies.</summary>
    public static readonly Clearing Ring = new(Cinders.At(140, -98, 200), 12) { Level = -21 },
        Perch = new(Cinders.At(173, -100, 90), 13) { Level = -21 }, Den = new(Cinders.At(113, -98, 250), 9) { Level = -21 };

    /// <summary>It stands across the way to the eyrie and looks at who comes.</summary>
    public static readonly Spot Portal = CinderRoads.ToTheEyrie.Near(Cinders.At(114.6f, -125.6f)).Turned(180);
    /// <summary>
    /// Whoever comes by TP_LavaPitsCamp arrives here, so Build sets the brazier 3.4 to the side of
    /// it.
    /// </summary>
    public static readonly Spot Camp = CinderRoads.ToThePits.Near(Cinders.At(154, -75));

    /// <summary>
    /// Weeds sets another plant 1.3 to the right and 0.7 ahead of each spot, so that ground has to
    /// be free as well.
    /// </summary>
    public static readonly Spot[] CrystalWeed = [Ring.Edge(100, 3), Ring.Edge(60, 4), Perch.Edge(120, 2), Den.Edge(60, 2), Den.Edge(-60, 2)];
    public static readonly Spot[] Serpentvine = [Perch.Edge(20, -1), Perch.Edge(-60, -1), Perch.Edge(75, -1), Ring.Edge(-100, 4), Ring.Edge(-50, 4)];

    /// <summary>Beside what was picked for the story, and it grows again.</summary>
    public static IEnumerable<SceneObject> Weeds =>
    [
        .. CrystalWeed.Select(static spot => Nearby(Pickups.CrystalWeed("CrystalWeed", spot.Moved(1.3f, 0.7f).OnGround()))),
        .. Serpentvine.Select(static spot => Nearby(Pickups.Serpentvine("Serpentvine", spot.Moved(1.3f, 0.7f).OnGround()))),
    ];

    /// <summary>Under the cliffs of the eyrie, from which it falls.</summary>
    public static readonly Trail Pool = new(width: 14, new(139, -26, -122), new(152, -26, -122), new(170, -26, -124), new(186, -26, -122), new(200, -26, -112));

    /// <summary>
    /// The surface lies 1.3 below the clearings and 3.7 above the points of Pool. The ends of Pool
    /// are about 31 from the middle of Within, whose radius is 45, so a much longer pool needs a
    /// larger disc. Content.Lava is written in full because plain Lava means this field here.
    /// </summary>
    public static readonly Water Lava = new("pits-lava", Pool, Level: -22.3f, Content.Lava.Flowing(-0.4f, 0))
    {
        Glows = true,
        Shallow = new(0.24f, 0, 0),
        Deep = new(0.44f, 0, 0),
        Within = Cinders.At(170, -118).Disc(45),
    };

    /// <summary>
    /// The portal faces whoever comes, so the room 10 ahead of it lies on the near side, before the
    /// portal and not behind it.
    /// </summary>
    public static readonly Place Place = new("8_LavaPits")
    {
        Rooms = [Ring.Middle.Disc(18), Perch.Middle.Disc(17), Den.Middle.Disc(12), Camp.Disc(12), Portal.Moved(0, 10).Disc(11)],
        Clearings = [Ring, Perch, Den, new(Portal, 5) { Level = -21 }],
        Bare = [(Ring.Middle.Disc(6), Soils.Soot), (Perch.Middle.Disc(6), Soils.Cinder)],
        Climate = new(Fog: 0x262C4C, Sky: new(0.42f, 0.44f, 0.58f), Sunlight: 0xF0BCA4, Shade: 0x6472AC) { Mist = 0.03f, Volcano = 0x200A04 },
        Sounds = PlaceSounds.Pits,
        Gates = [("TP_LavaPitsCamp", Camp)],
        ComesBackTo = "TP_LavaPitsCamp",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The falls stand at -22.6, which is 0.3 under the surface of the lava, so that their feet are
    /// covered. The ring's stones stand at 22, 67, 112 and so on to 337 degrees, and those with an
    /// even i, at 22, 112, 202 and 292, give light.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        LavaThings.Falling(Cinders.At(152, -131, 5).On(Floor.Level(-22.6f)), 1.5f), LavaThings.Falling(Cinders.At(179, -132.4f, -5).On(Floor.Level(-22.6f)), 1.9f),
        .. Rockfall(Basalt.Heap, Portal, gap: 4.3f).Select(Basalt.Stony),
        .. from i in Enumerable.Range(0, 8) select OnAStone(Ring.Edge(i * 45 + 22, 2.4f), light: i % 2 == 0),
        .. from side in (float[])[-1, 1] select OnAStone(Portal.Moved(side * 5.4f, 3), light: true),
        .. from degrees in (float[])[-130, -80, 40, 100, 150] select Basalt.Stony(Round(Basalt.Columns, Perch.Edge(degrees, 3.4f), 1.2f, 1 + MathF.Abs(degrees) % 3 * 0.2f)),
        Trunk(CinderThings.Tree, Den.Edge(-90, 2), 1.2f, 0.5f), Trunk(CinderThings.Tree, Perch.Edge(-20, 3), 1.2f, 0.5f),
        Fires.Brazier(Camp.Moved(3.4f, 0)),
        .. Waymarks.ColdFlames(CinderRoads.ToThePits),
    ];

    /// <summary>
    /// Bearings here share the rims with Build and the plant spots: on Perch the sapphire at -90 is
    /// close to the column at -80. Check all of them before adding something.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "PitsPerch", Nook(Perch, 0)),
        Chest(Chests.Small, "PitsDen", Nook(Den, -20)),
        Chest(Chests.Small, "PitsCamp", Nook(Camp.Turned(90))),
        Chest(Chests.Small, "PitsRing", Nook(Ring, -150)),
        Grotto("Pits", Nook(Perch, 165)),
        .. Pots(Jars.Target, Ring.Edge(130, 3.4f), Den.Edge(150, 1.6f)),
        .. Toads(Perch.Edge(50, 2), Den.Edge(100, 1.6f)),
        .. LavaFlowers("Pits", Ring.Edge(0, 3), Perch.Edge(-45, 2), Den.Edge(20, 1.6f)),
        Heap("Pits", Ring.Edge(160, 4)),
        Sapphire("Pits", Perch.Edge(-90, 2)),
        Bats.Swarm("Pit bats", Ring.Edge(90, 4).OnGround(5), 3, Character.ID.FlameBat),
    ];

    /// <summary>
    /// The flame is a child of the stone, 0.4 above its foot, and goes where the stone goes.
    /// Without light it is still added, with 0 as its light.
    /// </summary>
    static SceneObject OnAStone(Spot spot, bool light)
    {
        var stone = Trunk(Basalt.Stone, spot, 1.5f, 0.7f);
        stone.Add(Fires.ColdFlame(PropKit.Up(0.4f), 0.62f, light ? 1 : 0));
        return Basalt.Stony(stone);
    }
}
