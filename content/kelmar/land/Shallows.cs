using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Kelmar;

/// <summary>
/// The land of the sea world, x to the east and z to the north: a long beach in the north, the valley in the west, the pirates in
/// the south, and the sea at height 0 all around. Its places shape their own ground; the <see cref="Paths"/> join them.
/// </summary>
public static class Shallows
{
    /// <summary>All that can be walked on.</summary>
    public static readonly Area Area = new(-216, -216, 432, 432);

    static readonly Polygon mainland = new(
        new(-186, 28), new(-176, 58), new(-152, 74), new(-128, 79), new(-106, 73), new(-88, 70), new(-70, 75), new(-52, 77), new(-34, 74), new(-16, 70),
        new(4, 74), new(22, 72), new(40, 73), new(58, 77), new(78, 75), new(98, 78), new(116, 70), new(134, 64), new(152, 66), new(174, 62), new(187, 48),
        new(184, 30), new(168, 10), new(142, 5), new(134, -4), new(144, -14), new(162, -30), new(170, -52), new(166, -78),
        // A bay, so that the sea is in sight inland.
        new(152, -94), new(120, -82), new(104, -70), new(80, -56), new(60, -53), new(40, -59), new(26, -52), new(19, -57), new(18, -67), new(22, -77),
        new(25, -85), new(32, -91), new(46, -95), new(74, -99), new(106, -111), new(122, -130),
        new(120, -150), new(112, -196),
        // An inlet, for the same reason.
        new(70, -210), new(26, -206), new(17, -196), new(13, -178), new(12, -160), new(9, -146), new(0, -137), new(-12, -138), new(-18, -148),
        new(-21, -165), new(-24, -188), new(-48, -187), new(-74, -188), new(-100, -170), new(-134, -118), new(-176, -80), new(-190, -68), new(-203, -69),
        new(-206, -62), new(-196, -54), new(-203, -36), new(-192, -16), new(-182, 4));

    public static readonly Terrain Terrain = new(static () => new(Places, Paths.All)
    {
        Coast = new(new Lagoons(mainland, WreckBeach.Lagoon, PalmCoast.Lagoon), QuillopIsland.Shore)
        {
            Steeps =
            [
                SnapjawSight.Rock, PiratesTotem.UnderTheTents, PiratesTotem.DownTheInlet, SkullCave.Ascent, SkullCave.Cliffs, HiddenCove.Grotto.Middle.Disc(24),
            ],
        },
        Waters = [BaseCamp.Pond, HiddenCove.Pool, CrabFlats.Mirror, CrabFlats.LittleMirror],
        Overgrown = [(new Greenery(), Greenery.Grass)],
        Swell = 0.4f,
        Cliffs = static (x, z) => 3.4f + 1.6f * Wave(x * 0.05f, z * 0.045f + 1),
        Mountains = Hills,
    });

    public static readonly Landscape Landscape = new("shallows", Terrain, Area, new([0xC09A70, 0xAE8660, 0xD0AC80], cover: 0xDAB87A))
    {
        Footing = "Sand",
        Footings = { [Greenery.Grass] = "Grass" },
        Hollows = 0xC8A66C,
        Slips = 0.62f,
        Trodden = 0xC8A468,
        Ripples = SeaWaters.Ripples,
        Scatters = [Growth.Trees, ShoreFinds.Wayside, ShoreFinds.Tideline, Growth.Undergrowth, Growth.Reef],
    };

    public static readonly Pattern Depths = Sea.Depths("shallows-depths", SeaArea, Terrain.Ground, size: 512);

    /// <summary>At its edges the sea is deep.</summary>
    public static Area SeaArea => new(-256, -256, 512, 512);

    /// <summary>In the order in which the story comes to them.</summary>
    public static Place[] Places =>
    [
        WreckBeach.Place, BaseCamp.Place, PalmCoast.Place, CrabFlats.Place, QuillopIsland.Place, SnapjawSight.Place,
        OpenSea.Place, StrandedCove.Place, ValleyOfTears.Place, PiratesTotem.Place, SkullCave.Place, HiddenCove.Place,
    ];

    public static Spot At(float x, float z, float yaw = 0) => Terrain.At(x, z, yaw);

    /// <summary>Straight ahead from a spot, where the water is so deep.</summary>
    public static Spot IntoTheSea(Spot from, float depth)
    {
        while (from.OnGround().Y > -depth) from = from.Moved(0, 0.25f);
        return from;
    }

    /// <summary>Where hills and palms would hide the water.</summary>
    internal static bool IsAView(float x, float z) => Array.Exists(Views, view => view.Away(x, z) < 3);

    // The places ask this class where they are, so it can't ask them before.
    static Region[] Views => field ??= [CrabFlats.View, PiratesTotem.OverTheBay, PiratesTotem.DownTheInlet, WreckBeach.OverTheLagoon, PalmCoast.OverTheLagoon];

    // Green hills inland, highest over the valley.
    static float Hills(float x, float z) => Views.Aggregate(1f, (share, view) => share * (1 - view.Share(x, z, 10))) *
        (5 + 4 * Wave(x * 0.05f, z * 0.06f) + Hill(x + 92, z + 96, 26, 60) + Hill(x + 98, z - 2, 18, 44) + Hill(x - 54, z + 6, 6, 40));

    static float Hill(float x, float z, float height, float radius) => height * Rise(new Vector2(x, z).Length(), radius, 0);
}
