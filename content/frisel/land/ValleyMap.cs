using System.Numerics;

namespace Content.Frisel;

/// <summary>
/// Where everything lies in the valley, x to the east and z to the north: the camp in the south, the river across the middle,
/// the pass in the north. The ground, the woods, the zones and the beasts all follow from it.
/// </summary>
public static class ValleyMap
{
    public static readonly Clearing Camp = new((0, -76, 0), 16);
    public static readonly Clearing Wolf = new((21, -34, 40), 11);
    public static readonly Clearing Golem = new((-69, 5, 272), 11);
    public static readonly Clearing Goblins = new((35, 26, 50), 11);
    public static readonly Clearing Frisel = new((-17, 87, 5), 14);
    /// <summary>From here the whole valley is seen.</summary>
    public static readonly Clearing Outlook = new((-5, 51, 180), 2);
    /// <summary>Deep in the woods, around the oldest fir.</summary>
    public static readonly Clearing Glade = new((-29, -35, 270), 6);

    public static readonly Spot Start = (-0.6f, -80.5f, 4), CampGate = (0, -61, 0), Bridge = (6, 0, 0), PassGate = (36, 42, 0);

    internal static readonly Clearing[] Fights = [Wolf, Golem, Goblins, Frisel];
    internal static readonly Clearing[] Clearings = [Camp, Outlook, Glade, .. Fights];

    internal static readonly Trail Road = new(
        new(-0.6f, -85), new(-0.7f, -74), CampGate.Point, new(2, -52), new(11, -43), Wolf.Middle.Point, new(21, -25), new(12, -20), new(6.6f, -14.5f),
        Bridge.Moved(0, -9).Point, Bridge.Point, Bridge.Moved(0, 9).Point, new(7.5f, 14.5f), new(14, 18), new(25, 20), Goblins.Middle.Point, new(37, 34),
        PassGate.Point, new(33, 52), new(24, 58), new(12, 57), new(1, 53), new(-10, 53), new(-17, 60), new(-18.5f, 72), Frisel.Middle.Point);

    /// <summary>Few have gone to the golem.</summary>
    internal static readonly Trail SidePath = new(new(7, 14), new(-4, 15), new(-18, 11), new(-32, 10), new(-44, 11), new(-54, 8));

    internal static readonly Trail River = new(Golem.Middle.Point, new(-50, -2), new(-32, -5), new(-14, -3), Bridge.Point, new(26, 0), new(46, -4), new(64, 1), new(84, -1));

    internal static readonly Rim Rim = new(
        // West of the camp, and around the glade.
        new(-1, -93), new(-13, -90), new(-21, -81), new(-22, -70), new(-21, -62), new(-28, -56), new(-40, -55), new(-49, -47), new(-53, -36), new(-50, -25), new(-54, -17),
        // The lake.
        new(-64, -15), new(-76, -15), new(-85, -8), new(-89, 0), new(-89, 11), new(-83, 20), new(-72, 25), new(-60, 24), new(-50, 20), new(-39, 23), new(-28, 24),
        // Below the outlook, around its rock, and along its edge.
        new(-17, 28), new(-6, 29), new(5, 28), new(15, 31), new(22, 37), new(23, 45), new(15, 49), new(4, 46), new(-5, 43.5f), new(-14, 45.5f), new(-23, 51),
        // The pass.
        new(-29, 60), new(-30, 70), new(-37, 78), new(-39, 89), new(-35, 100), new(-26, 108), new(-15, 110), new(-4, 106), new(3, 97), new(5, 86), new(1, 77), new(-1, 69),
        new(6, 65), new(16, 68), new(27, 68), new(38, 63), new(45, 54), new(46, 43),
        // East of the goblins, and down the river.
        new(53, 35), new(55, 24), new(57, 16), new(66, 15), new(75, 12), new(82, 4), new(82, -7), new(73, -13), new(62, -13), new(52, -17), new(43, -21),
        // East of the wolf and the camp.
        new(41, -31), new(39, -41), new(32, -50), new(22, -54), new(17, -62), new(19, -72), new(18, -82), new(10, -90));

    /// <summary>How high the ground lies, as y. Between these points it takes the mean.</summary>
    internal static readonly Vector3[] Heights =
    [
        new(0, 6.5f, -78), new(0, 6.5f, -63), new(3, 5.2f, -51), new(12, 3.4f, -43), new(22, 3, -33), new(20, 2.8f, -23), new(7, 1.2f, -12), new(7, 1.2f, 11),
        new(-22, 3.2f, -33), new(-24, 5.5f, -52), new(-46, 5, -38), new(-25, 1, -12), new(-55, 1, -8), new(-80, 1, 5), new(-55, 1.5f, 18), new(50, 1, -10), new(70, 1.2f, 6),
        new(-28, 2, 20), new(-12, 2.4f, 24), new(4, 2.4f, 24), new(18, 2.6f, 19), new(35, 3.8f, 24), new(36, 4, 36),
        new(35, 5.8f, 48), new(29, 8.4f, 56), new(19, 11, 58), new(9, 13.4f, 55), new(-2, 15, 50), new(-12, 15.4f, 50), new(-18, 16.4f, 61), new(-18, 17.8f, 72), new(-17, 17.8f, 87),
    ];

    /// <summary>Metres to the nearest clearing; negative in one.</summary>
    public static float FromClearings(float x, float z)
    {
        var least = float.MaxValue;
        foreach (var clearing in Clearings) least = MathF.Min(least, clearing.Away(x, z));
        return least;
    }
}
