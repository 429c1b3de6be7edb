/*
 * Lays out the nest, its fighting ground and the ledge on the climb, and gives them to the land as
 * one Place. Most things are placed from Lair, Nest, Ledge or the way up, so they follow when
 * those move. Place takes Build and Hide as functions, and objects are made only when these are
 * called.
 */
using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>A very large nest on the volcano's shoulder, which is seen from everywhere.</summary>
public static class Eyrie
{
    /// <summary>
    /// The level of 22 is repeated in Heights, in the nest's own clearing and at the end of
    /// ToTheEyrie; they have to change together.
    /// </summary>
    public static readonly Clearing Lair = new(Cinders.At(206, -165, 92), 14) { Level = 22 };
    /// <summary>Half way up.</summary>
    public static readonly Clearing Ledge = new(Cinders.At(112, -184, 60), 9);

    /// <summary>
    /// Worked out from Lair, so it must stay below it and above Place, or it would be read before
    /// it is set.
    /// </summary>
    public static readonly Spot Nest = Lair.Edge(40, 8);

    /// <summary>Red crystals on the way up.</summary>
    public static readonly Spot[] RedCrystals =
        [.. CinderRoads.ToTheEyrie.Every(19).Skip(2).Take(6).Select(static (spot, i) => spot.Moved(i % 2 == 0 ? 2.8f : -2.8f, 0))];

    /// <summary>
    /// Heights holds the middles of Lair and Ledge as plain numbers, which don't follow if the
    /// clearings are moved. ComesBackTo must match the name in Gates.
    /// </summary>
    public static readonly Place Place = new("9_Eyrie")
    {
        Rooms = [Lair.Middle.Disc(20), Nest.Disc(11), Ledge.Middle.Disc(11)],
        Heights = [new(206, 22, -165), new(112, -5, -184)],
        Clearings = [Lair, Ledge, new(Nest, 7) { Level = 22 }],
        Brinks = [(Lair.Middle.Outline((-70, -40), (0, -24), (0, 50), (-70, 50)), -12)],
        Bare = [(Lair.Middle.Disc(8), Soils.Cinder)],
        // Up here the ash lies thick, and pale.
        Tint = new(1.3f, 1.25f, 1.35f),
        Climate = new(Fog: 0x7A3024, Sky: new(0.6f, 0.44f, 0.42f), Sunlight: 0xFFB084, Shade: 0xB49CB4) { IsWindy = true, Volcano = 0x501C08 },
        Sounds = PlaceSounds.Eyrie,
        Gates = [("TP_Eyrie", CinderRoads.ToTheEyrie.Near(Cinders.At(178, -167.6f)))],
        ComesBackTo = "TP_Eyrie",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The columns vary in size by the remainder of their angle: 140 and 95 leave 2 and give 1.2,
    /// 85 and 130 leave 1 and give 1. Abs is needed because the remainder of a negative number is
    /// negative, which would shrink -140 to 0.4.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Wide(Thing(GreatThings.Nest, Nest, 1.25f)),
        new("Glow", Nest.OnGround(3.5f)) { new Lamp { Colour = 0xFF9458, Strength = 2.6f, Reach = 16 } },
        Strewn(Thing(StrawNest.Bedding, Nest, above: 0.93f)),
        .. from degrees in (float[])[-160, -120, -70, 110, 150] select Trunk(CinderThings.Tree, Lair.Edge(degrees, 2.6f), 1.1f, 0.5f),
        .. from degrees in (float[])[-140, -95, 85, 130] select Basalt.Stony(Round(Basalt.Columns, Lair.Edge(degrees, 3), 1.2f, 0.8f + MathF.Abs(degrees) % 3 * 0.2f)),
        .. from degrees in (float[])[-45, -20, 8, 62] select LavaThings.Smoking(Lair.Edge(degrees, 3)),
        .. from spot in (Spot[])[Ledge.Edge(100, 1.6f), Ledge.Edge(-60, 1.6f)] select Trunk(CinderThings.Snag, spot, 1.2f, 0.4f),
        .. Waymarks.Feathers(CinderRoads.ToTheEyrie),
        // No other light reaches the slope behind the portal.
        .. from foot in (Spot[])[Climb(110, -129.6f).Moved(3.2f, 0, 30), Climb(105.4f, -136).Moved(-3.4f, 0, -50)] select LostFeather.Burning(foot, 1.1f),
    ];

    /// <summary>
    /// The climb's chest and the mosquitoes are set from points on the way, the rest from Lair and
    /// Ledge.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "EyrieNest", Nook(Lair, 100)),
        Chest(Chests.Middle, "EyrieLedge", Nook(Ledge, 20)),
        Chest(Chests.Small, "EyrieClimb", Nook(CinderRoads.ToTheEyrie.Near(Cinders.At(149, -171)).Turned(-90), before: 1.8f)),
        .. Pots(Jars.Target, Ledge.Edge(150, 1.6f)),
        .. Mosquitoes(CinderRoads.ToTheEyrie.Near(Cinders.At(101, -146)).Moved(3, 0)),
    ];

    static Spot Climb(float x, float z) => CinderRoads.ToTheEyrie.Near(Cinders.At(x, z));

    /// <summary>It lies too flat to cast a shadow worth all its straws.</summary>
    static SceneObject Strewn(SceneObject straw)
    {
        // Changes the object it was given and hands the same one back, so it fits into the list in
        // Build. It relies on the straw having a ModelView and would throw without one.
        straw.Get<ModelView>()!.CastsShadow = false;
        return straw;
    }

    static SceneObject Wide(SceneObject nest)
    {
        // Centred 1 above the nest's origin, with 8 either way, it reaches from -7 to 9, so its
        // rounded foot lies below the origin. The radius of 6.2 stays within the nest's clearing
        // of 7.
        nest.Add(new CapsuleCollider { Radius = 6.2f, Height = 16, Centre = PropKit.Up(1) });
        return Hiding(nest);
    }
}
