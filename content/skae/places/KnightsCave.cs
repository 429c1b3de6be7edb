/*
 * Sets out a cave along the road ToTheCave. Mouth, End, Barred, the sleepers and the crystals get
 * their places from the road through Near, while columns, stalactites and several finds are
 * measured from Hall. Place is handed Build, Hide and Ceiling as methods, so assigning them builds
 * nothing yet. Static fields are filled from top to bottom, so Hall must stay above Place, which
 * reads it.
 */
using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Relief;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>Knights sleep on their swords in a cold light. Ysolde goes past them on tiptoe.</summary>
public static class KnightsCave
{
    /// <summary>
    /// Rooms, brink, columns, bats and gem follow this when it moves. The middle of the Vault, at
    /// 231, 123, is written out and has to be moved by hand.
    /// </summary>
    public static readonly Clearing Hall = new(Cinders.At(228, 124, 92), 10);

    /// <summary>Both look the way that she goes.</summary>
    public static readonly Spot Mouth = CinderRoads.ToTheCave.Near(Cinders.At(205, 115)), End = CinderRoads.ToTheCave.Near(Cinders.At(253, 121.6f));

    /// <summary>Where a barricade closes the way to it.</summary>
    public static readonly Spot Barred = CinderRoads.ToTheCave.Near(Cinders.At(202, 114));

    /// <summary>Each looks at the way.</summary>
    public static readonly Spot[] Sleepers =
    [
        .. from along in (float[])[212, 219, 226, 233, 240]
           from side in (float[])[-1, 1]
           let way = CinderRoads.ToTheCave.Near(Cinders.At(along, 122))
           select way.Moved(side * (4.6f + along % 2), 0, -side * 90),
    ];

    public static readonly Place Place = new("3_KnightsCave")
    {
        Rooms = [Hall.Middle.Disc(17), Cinders.At(243, 124).Disc(11)],
        Clearings = [Hall],
        Brinks = [(Hall.Middle.Disc(36), 13)],
        Vault = new("knights-cave", Cinders.At(231, 123).Disc(27), Eaves: 8, Crown: 14, Ceiling, Grounds.GlowingIce) { HasLintels = true },
        Climate = new(Fog: 0x24304C, Sky: new(0.3f, 0.32f, 0.4f), Sunlight: 0x8088A0, Shade: 0x8098C8) { View = 220, Mist = 0.03f, IsSheltered = true },
        Sounds = PlaceSounds.Cave,
        Gates = [("TP_KnightsCave", CinderRoads.ToTheCave.Near(Cinders.At(199, 113)))],
        ComesBackTo = "TP_KnightsCave",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The weight of the mix is 0.4 where Wave gives 0 and 0.9 where it gives 1.
    /// </summary>
    static Colour Ceiling(float x, float z) => Colour.Mix(0x2C3448, 0x5A6C90, 0.4f + 0.5f * Wave(x * 0.35f, z * 0.4f));

    /// <summary>
    /// An even number puts a crystal 7 to the left of the road, an odd one 6.4 to the right: 208
    /// and 230 left, 219, 241 and 251 right. Columns with a FromWays of 4.5 or less are dropped, so
    /// moving a road can change how many stand. The stalactites hang 5, 10, 15, 6 and 11 from the
    /// middle.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        .. from along in (float[])[208, 219, 230, 241, 251]
           let spot = CinderRoads.ToTheCave.Near(Cinders.At(along, 122))
           select Lit(spot.Moved(along % 2 > 0 ? 6.4f : -7, 1.5f)),
        .. from degrees in (float[])[-120, -62, -20, 25, 70, 118, 160]
           let spot = Hall.Edge(degrees, 5.6f)
           where Cinders.Terrain.FromWays(spot.X, spot.Z) > 4.5f
           select Basalt.Stony(Round(Basalt.Columns, spot, 1.2f, 1.1f + MathF.Abs(degrees) % 3 * 0.2f)),
        .. from i in Enumerable.Range(0, 5) select Basalt.Stony(Hanging(Hall.Middle.Around(i * 74, 5 + i * 5 % 14))),
        .. Waymarks.ColdFlames(CinderRoads.ToTheCave, apart: 14),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "CaveHall", Nook(Hall, -80)),
        Chest(Chests.Small, "CaveMouth", Nook(Mouth.Turned(-70))),
        Chest(Chests.Small, "CaveEnd", Nook(Cinders.At(245, 126, 40))),
        .. Pots(Jars.Target, Hall.Edge(130, 4)),
        Bats.Swarm("Cave bats", Hall.Middle.Moved(0, 8).OnGround(5.5f), 3),
        Marks.SecretGem("Persistent_SkaeGemCave", Hall.Middle.Moved(6, -3).OnGround(8)),
    ];

    static SceneObject Lit(Spot spot)
    {
        var crystal = Trunk(CaveThings.ColdCrystal, spot, 1.2f, 0.6f);
        crystal.Add(new SceneObject("Light", PropKit.Up(1.9f)) { new Lamp { Colour = Fires.Cold, Strength = 2.6f, Reach = 13 } });
        return crystal;
    }

    /// <summary>
    /// The vault sinks from Crown to Eaves, so what hangs farther out must hang lower: 5 from the
    /// hall's middle gives 13.2 - 0.8 = 12.4, and 15 gives 10.8.
    /// </summary>
    static SceneObject Hanging(Spot spot) => Thing(CaveThings.Stalactites, spot, 1.3f, above: 13.2f - Hall.Middle.Disc(0).Away(spot.X, spot.Z) * 0.16f);
}
