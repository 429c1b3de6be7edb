/*
 * Lays out a lonely beach with driftwood, a broken boat and a few finds. Place gathers it, with
 * Awakening as the one gate and, through the name "TP_Stranded", also the point to come back to.
 * What Build and Hide measure from LonePalm, Strand or Awakening follows when that is moved; what
 * they write with Shallows.At stays where it is.
 */
using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>A lone palm on a spit, driftwood, and nobody else. What the sea has no use for is washed up here.</summary>
public static class StrandedCove
{
    public static readonly Clearing Strand = new(Shallows.At(-172, -44, 90), 9);

    /// <summary>Where Jory wakes, looking along the water; the lone palm; and what closes the short way to the wreck.</summary>
    public static readonly Spot Awakening = Shallows.At(-189, -36, 172), LonePalm = Shallows.At(-200, -64, 60);
    /// <summary>
    /// The calls of Barrier(...) in Build do not mean this spot: a name that is called passes over
    /// a field that cannot be, and finds the method from the static usings.
    /// </summary>
    public static readonly Spot Barrier = Paths.Driftway.Near(Shallows.At(-158, -8));

    /// <summary>
    /// The second and third rooms lie round Awakening and LonePalm, with middles about 3 away, but
    /// in numbers of their own: whoever moves either spot must move its room too.
    /// </summary>
    public static readonly Place Place = new("7_StrandedCove")
    {
        Rooms = [Strand.Middle.Disc(20), Shallows.At(-192, -36).Disc(22), Shallows.At(-198, -62).Disc(14)],
        Heights = [new(-180, 1, -40)],
        Clearings = [Strand],
        Growth = 0.05f,
        Climate = new(Fog: 0xD8E4E8, Sky: new(0.5f, 0.5f, 0.52f), Sunlight: 0xFFE8CC, Shade: 0xA8BCD4),
        Sounds = PlaceSounds.Cove,
        Gates = [("TP_Stranded", Awakening)],
        ComesBackTo = "TP_Stranded",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The 2.4 by 7 for the boat fits the hull of Boats.Broken, which is about 2.3 wide and 7 long.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Trunk(Palms.Slanting, LonePalm, 1.5f, 0.5f),
        Barrier(ShoreThings.Driftwood, Awakening.Moved(-3, 4, 40), 3, 0.5f, 1.3f), Barrier(ShoreThings.Driftwood, Strand.Edge(30, 3), 3, 0.5f), Barrier(ShoreThings.Driftwood, Strand.Edge(-60, 3), 3, 0.5f, 1.5f),
        Barrier(ShoreThings.Driftwood, LonePalm.Moved(3, 5, 70), 3, 0.5f),
        Trunk(WreckThings.Barrel, Awakening.Moved(4, 3), radius: 0.45f), Firm(Boxed(Boats.Broken, Strand.Edge(-110, 5).Turned(60), 2.4f, 7)),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "CoveSpit", LonePalm.Moved(-1.6f, -2.2f, 180)),
        Chest(Chests.Small, "CoveCliff", Nook(Strand.Middle.Turned(60))),
        Buried(Chests.Middle, "CoveSand", Shallows.At(-188, -52, 30)),
        Chest(Chests.Small, "CoveDriftway", Nook(Paths.Driftway.Near(Shallows.At(-154, 18)).Turned(90), before: 2)),
        .. Pots(Strand.Edge(140, 3)),
        .. Crabs(Shallows.At(-186, -28), Shallows.At(-192, -44)),
        .. Gulls(Shallows.At(-194, -34), LonePalm.Moved(2, 3)),
    ];
}
