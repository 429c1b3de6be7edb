/*
 * Lays out a pirate cave, the yard before it and a lookout on the rock above. Lair, Forecourt and
 * Top carry the layout: the rooms, the gates, the furniture and the chests are measured from them
 * and follow when one is moved. The order of the levers is kept once, in LeversInTurn, and Build
 * lays out its shells from that. Static fields are filled from the top down, so Levers and Place
 * must stay below what they read.
 */
using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;
using static Content.Relief;

namespace Content.Kelmar;

/// <summary>The skull of a whale as large as a house, and what lives behind its teeth.</summary>
public static class SkullCave
{
    public static readonly Disc Cliffs = Shallows.At(70, -196).Disc(50), Ascent = Shallows.At(30, -156).Disc(24);

    /// <summary>Reefgrin's, in the cave; and that of whoever guards the mouth.</summary>
    public static readonly Clearing Lair = new(Shallows.At(75, -178, 0), 13), Forecourt = new(Shallows.At(66, -134, 60), 9);
    /// <summary>On the rock, from where one looks down on everything that the pirates own.</summary>
    public static readonly Clearing Top = new(Shallows.At(32, -179, 165), 6) { Margin = 4, Level = 18 };

    /// <summary>Before the teeth, looking in.</summary>
    public static readonly Spot Mouth = Shallows.At(75, -152, 180);
    public static readonly Spot Levers = Top.Edge(0, -1.5f);
    /// <summary>In which the levers are to be pulled, counted from the left. Somebody has laid out shells, so as not to forget it.</summary>
    public static readonly int[] LeversInTurn = [1, 3, 0, 2];

    /// <summary>
    /// Heights repeats the middles of Lair, Forecourt and Top as bare numbers, and its 18 is also
    /// the Level of Top, so change both together. "TP_SkullCave" is a gate, the point to come back
    /// to and the goal of the whirl in Hide; the three strings must agree.
    /// </summary>
    public static readonly Place Place = new("9_SkullCave")
    {
        Rooms = [Lair.Middle.Disc(19), Forecourt.Middle.Disc(14), Top.Middle.Disc(9)],
        Heights = [new(75, 8, -178), new(66, 7.8f, -134), new(32, 18, -179), new(28, 14, -190)],
        Clearings = [Lair, Forecourt, Top],
        Brinks = [(Lair.Middle.Disc(30), 13), (Top.Middle.Moved(0, 16).Disc(14), -8)],
        Vault = new("skull-cave", Lair.Middle.Disc(24), Eaves: 6, Crown: 12, Ceiling, Grounds.Rock) { HasLintels = true },
        Growth = 0.1f,
        Climate = new(Fog: 0xD0D4CC, Sky: new(0.5f, 0.5f, 0.5f), Sunlight: 0xF0D8B0, Shade: 0xA0A8C0),
        Sounds = PlaceSounds.Skull,
        Gates = [("TP_SkullCave", Forecourt.Edge(-60, 2)), ("TP_PiratesLairCaveTop", Top.Middle)],
        ComesBackTo = "TP_SkullCave",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// Turns the wave into a share for mixing the two browns: -1 gives 0, 0 gives 0.5 and 1 gives
    /// 1. The vault in Place is given the method itself, not a colour.
    /// </summary>
    static Colour Ceiling(float x, float z) => Colour.Mix(0x6A5444, 0x8C7460, 0.5f + 0.5f * Wave(x * 0.35f, z * 0.4f));

    /// <summary>
    /// Turn t gets t + 1 shells, centred on its lever. In turn 2 that is lever 0, at 1.9 * 1.5 =
    /// 2.85, so its three shells lie at 2.51, 2.85 and 3.19. The 1.5 is the middle of the indices 0
    /// to 3 and must change with the number of levers; dividing by 2f keeps the half that centres
    /// an even number of shells. Along the path, lanterns stand at -2.4 and flags at 2.4, turned
    /// opposite ways.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        .. from degrees in (float[])[-150, -95, -40, 40, 95, 150] select Light(Lair.Edge(degrees, 2)),
        Boxed(PirateThings.Throne, Lair.Edge(180, 3.2f), 2.4f, 1.8f, 1.2f), Round(PirateThings.Loot, Lair.Edge(158, 3.6f), 1.6f), Round(PirateThings.Loot, Lair.Edge(206, 3.8f), 1.4f, 0.8f),
        Trunk(PirateThings.Flag, Lair.Edge(170, 2.4f)), Trunk(PirateThings.Flag, Lair.Edge(192, 2.4f)),
        Trunk(WreckThings.Barrel, Lair.Edge(75, 2.6f), radius: 0.45f), Trunk(WreckThings.Crate, Lair.Edge(68, 3), radius: 0.6f), Trunk(WreckThings.Barrel, Lair.Edge(-70, 2.6f), radius: 0.45f),
        Light(Mouth.Moved(4.6f, -5, 180)), Light(Mouth.Moved(-4.6f, -5, 180)),
        Wall(PirateThings.Tent, Forecourt.Edge(-40, 3), 3.4f, 3.2f),
        .. Paths.CaveTop.Every(11).Select(static (spot, i) => Trunk(i % 2 == 0 ? PirateThings.Lantern : PirateThings.Flag, spot.Moved(i % 2 * 4.8f - 2.4f, 0, 90 - i % 2 * 180))),
        .. from turn in Enumerable.Range(0, LeversInTurn.Length)
           from shell in Enumerable.Range(0, turn + 1)
           select Thing(ShoreThings.Shell, Levers.Moved(1.9f * (1.5f - LeversInTurn[turn]) + 0.34f * (shell - turn / 2f), 0.85f, shell * 50), 0.7f),
        Trunk(PirateThings.Flag, Top.Edge(40, 1)), Trunk(PirateThings.Lantern, Top.Edge(-40, 1)), Trunk(WreckThings.Barrel, Top.Edge(-50, 1.4f), radius: 0.45f), Trunk(Palms.Slanting, Top.Edge(90, 1.6f), 0.9f, 0.35f),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "SkullForecourt", Nook(Forecourt.Middle.Turned(-60))),
        Chest(Chests.Big, "SkullHoard", Nook(Lair.Middle.Turned(-130), before: 3)),
        Chest(Chests.Middle, "SkullLair", Nook(Lair.Middle.Turned(110), before: 3)),
        Chest(Chests.Small, "SkullTop", Nook(Top.Middle.Turned(-60), before: 2)),
        Whirls.To("TP_SkullCave", "WayDownFromTheSkull", Top.Edge(70, -1)),
        Shelter("Kelmar_Skull", Forecourt.Edge(200, 3)),
        .. Pots(Lair.Edge(50, 3), Forecourt.Edge(100, 3), Paths.Inland.Near(Shallows.At(44, -126)).Moved(6.2f, 0)),
    ];

    internal static SceneObject Light(Spot spot, float strength = 3, float reach = 12)
    {
        var lantern = Trunk(PirateThings.Lantern, spot, 1.2f);
        // A child of the lantern, so its place is counted from there, 2.2 up and 1 ahead, and it
        // turns with the spot.
        lantern.Add(new SceneObject("Light", at: new(0, 2.2f, 1)) { new Lamp { Colour = 0xFFB050, Strength = strength, Reach = reach } });
        return lantern;
    }
}
