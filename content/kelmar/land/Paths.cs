using System.Numerics;

namespace Content.Kelmar;

/// <summary>The ways of the Shallows, and with them how high it lies.</summary>
public static class Paths
{
    /// <summary>Along the northern beaches, from the wreck over the camp to the rock with the view.</summary>
    public static readonly Way Shore = new(width: 3,
        new(-140, 1.2f, 52), new(-122, 1.3f, 48), new(-104, 1.5f, 51), new(-89.5f, 1.7f, 52), new(-75, 1.9f, 51), new(-58, 2.1f, 44), new(-42, 2.2f, 37),
        new(-25, 2.1f, 42), new(-12, 1.8f, 54), new(2, 1.5f, 57), new(15, 1.4f, 57.5f), new(28, 1.3f, 58), new(44, 1.2f, 61), new(60, 1.2f, 57), new(76, 1.2f, 60),
        new(92, 1.2f, 57), new(108, 1.4f, 57), new(122, 2.4f, 53), new(134, 5, 47), new(146, 8.6f, 43), new(156, 12, 45), new(164, 14, 44))
    { Verge = 7, Floor = Shallows.Terrain };

    /// <summary>From the camp over the crossroad and past the totem into the skull.</summary>
    public static readonly Way Inland = Path(verge: 4.5f,
        new(-25, 2.1f, 42), new(-31, 2.8f, 26), new(-24, 4.6f, 9), new(-11, 6.4f, -6), new(-3, 5.6f, -20), new(0, 4.4f, -35), new(8, 2.6f, -50),
        new(4, 3.4f, -64), new(-2, 5.2f, -76), new(4, 5.4f, -90), new(14, 4.4f, -106), new(28, 4.2f, -118), new(44, 5.2f, -126), new(60, 6.8f, -131),
        new(73, 8, -140), new(75, 8, -152), new(75, 8, -176));

    /// <summary>From the crossroad through the valley to the cove.</summary>
    public static readonly Way Valley = Path(verge: 5,
        new(0, 4.4f, -35), new(-20, 4.9f, -40), new(-40, 6.4f, -34), new(-60, 7, -40), new(-82, 7, -48), new(-105, 7, -45), new(-126, 6, -40),
        new(-144, 3.6f, -46), new(-158, 1.8f, -42), new(-174, 1.2f, -38));

    /// <summary>Between the magic stones to the flats.</summary>
    public static readonly Way ToTheFlats = Path(verge: 5,
        new(108, 1.4f, 57), new(112, 1.9f, 42), new(106, 2.4f, 28), new(112, 2.2f, 14), new(112, 2, 2), new(114, 1.5f, -12), new(122, 0.9f, -25), new(130, 0.8f, -42));

    /// <summary>The short way from the flats back to the crossroad.</summary>
    public static readonly Way CrabWalk = Path(verge: 4,
        new(130, 0.8f, -42), new(116, 1, -56), new(98, 2.4f, -58), new(80, 3.8f, -46), new(60, 4.4f, -44), new(40, 3.6f, -50), new(20, 3.6f, -42), new(0, 4.4f, -35));

    /// <summary>The short way from the cove back to the wreck.</summary>
    public static readonly Way Driftway = Path(verge: 4,
        new(-174, 1.2f, -38), new(-168, 1.8f, -22), new(-158, 3.4f, -8), new(-150, 4.4f, 6), new(-154, 3.8f, 20), new(-146, 2.2f, 34), new(-140, 1.2f, 52));

    /// <summary>Up onto the skull's rock.</summary>
    public static readonly Way CaveTop = Path(verge: 3.5f,
        new(44, 5.2f, -126), new(35, 7.8f, -137), new(27, 10.4f, -146), new(23, 13, -157), new(26, 15.6f, -167), new(32, 18, -178));

    public static Way[] All => [Shore, Inland, Valley, ToTheFlats, CrabWalk, Driftway, CaveTop];

    static Way Path(float verge, params Vector3[] points) => new(width: 2.2f, points) { Verge = verge, Floor = Shallows.Terrain };
}
