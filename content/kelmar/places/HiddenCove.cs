/*
 * Lays out a closed, round grotto, with nearly everything in it reckoned from the middle or the
 * edge of one clearing. Static fields are set from top to bottom, so that clearing has to come
 * before the spots, the pool and the place. The place takes Build and Hide as methods, to be
 * called later; they set out the scenery, the chests and the whirl that leads out.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;
using static Content.Relief;

namespace Content.Kelmar;

/// <summary>A sunken grotto full of shells that glow. No way leads here: only the levers on the skull's rock.</summary>
public static class HiddenCove
{
    public static readonly Clearing Grotto = new(Shallows.At(-60, -154, 180), 6);

    public static readonly Spot Arrival = Grotto.Edge(200, -1), CodeStone = Grotto.Edge(60, 3), WayOut = Grotto.Edge(180, 2.4f).Turned(180);

    /// <summary>The sea comes up through the floor, and brings the light along.</summary>
    public static readonly Water Pool = new("hidden-cove-pool", Grotto.Edge(-60, 3.6f).Disc(3.2f), Level: 1.15f, SeaWaters.River)
    {
        Depth = 0.9f, Shallow = 0x40E0D0, Deep = 0x1490B8, Shelf = 2.4f, Within = Grotto.Middle.Disc(16),
    };

    /// <summary>
    /// The circles nest: the room reaches 13, the wall stands at 14.1 and the vault goes to 18, so
    /// a change to one needs a look at the others. Heights repeats the clearing's x and z by hand
    /// and must move with it; its 1.4 lies 0.25 above the pool's level. ComesBackTo names a gate
    /// that is not among this place's own.
    /// </summary>
    public static readonly Place Place = new("11_HiddenCove")
    {
        Rooms = [Grotto.Middle.Disc(13)],
        Heights = [new(-60, 1.4f, -154)],
        Clearings = [Grotto],
        Brinks = [(Grotto.Middle.Disc(26), 11)],
        Vault = new("hidden-cove", Grotto.Middle.Disc(18), Eaves: 5, Crown: 9, Ceiling, Grounds.Rock) { Walls = 0x4A8496 },
        IsSecret = true,
        Tint = 0xB4D0F0,
        Growth = 0,
        Climate = new(Fog: 0x2C6C8C, Sky: new(0.3f, 0.42f, 0.5f), Sunlight: 0x6C94A8, Shade: 0x6498B8) { IsSheltered = true },
        Sounds = PlaceSounds.Grotto,
        Gates = [("TP_SecretZone", Arrival)],
        ComesBackTo = "TP_SkullCave",
        Script = static () => new KelmarSpecificEvents(),
        WhenEntered = nameof(KelmarSpecificEvents.DiscoverRNXZone),
        Things = Build,
        Finds = Hide,
    };

    /// <summary>What one sees between the rocks around it.</summary>
    public static readonly Sculpt Wall = new("grotto-wall", cell: 0.4f, triangles: 900, static s => s.Ring("root", PropKit.Up(2.2f), 14.1f, 0.8f, 0x3C6C7C).Squashed(1, 5, 1).Hard());

    /// <summary>
    /// Halving the wave and adding 0.5 turns -1 to 1 into a share of 0 to 1 between the two
    /// colours.
    /// </summary>
    static Colour Ceiling(float x, float z) => Colour.Mix(0x2C5468, 0x4C8C98, 0.5f + 0.5f * Wave(x * 0.35f, z * 0.4f));

    /// <summary>
    /// The shell left out, i = 4, would be at 30 + 4 * 37 = 178 degrees, almost on the way out at
    /// 180. Of the eight others, 0, 3 and 6 carry lamps.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        new("Grotto wall", Grotto.Middle.OnGround()) { new ModelView(Wall) { SharedMaterial = Shallows.Landscape.Stone } },
        SkullCave.Light(WayOut.Moved(1.7f, 0.4f), strength: 1, reach: 5), SkullCave.Light(WayOut.Moved(-1.7f, 0.4f), strength: 1, reach: 5),
        // One would stand before the way out.
        .. from i in Enumerable.Range(0, 9) where i != 4 select Shell(Grotto.Edge(30 + i * 37, 2 + i % 3 * 1.4f).Turned(i * 20 - 60), 0.8f + i % 3 * 0.35f, isLamp: i % 3 == 0),
    ];

    /// <summary>
    /// Chest puts "Chest_Kelmar" before each name and the chest is saved by that, so names must
    /// stay unique and unchanged.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "GrottoPearls", Nook(Grotto.Middle.Turned(140))),
        Chest(Chests.Middle, "GrottoEast", Nook(Grotto.Middle.Turned(-100))),
        Chest(Chests.Middle, "GrottoWest", Nook(Grotto.Middle.Turned(114))),
        Content.CodeStone.For(Artifact.ArtifactTypes.EmblemOfTheCastle, CodeStone.OnGround(), CodeStone.Yaw),
        // With that the levers on the rock can be pulled again.
        Back(),
    ];

    static SceneObject Back()
    {
        // The event is passed by its name; nameof lets the compiler catch a renamed method.
        var whirl = Whirls.Calling(nameof(KelmarSpecificEvents.ReturnToCaveTopPirates), "WayOutOfTheHiddenCove", WayOut);
        whirl.Add(new OnlyWayOut { Within = 20 });
        whirl.Add(QuestMarks.Beacon());
        return whirl;
    }

    static SceneObject Shell(Spot spot, float size, bool isLamp)
    {
        var shell = Firm(Trunk(SeaWonders.GlowShell, spot, size, 0.5f));
        if (isLamp) shell.Add(new SceneObject("Light", at: new(0, 1, 0.4f)) { new Lamp { Colour = 0x80FFE8, Strength = 2.4f, Reach = 9 } });
        return shell;
    }
}
