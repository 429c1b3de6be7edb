using System.Numerics;

namespace Content.Frisel;

/// <summary>The ways of Rimewold, and with them how high it lies: the land climbs from the river to the north.</summary>
public static class Roads
{
    /// <summary>From where the storm ends to the camp.</summary>
    public static readonly Way Trail = Path(verge: 8,
        new(-136, 14.4f, -176), new(-112, 14, -165), new(-90, 13, -156), new(-68, 11.6f, -164), new(-45, 10, -176), new(-20, 8.8f, -170),
        new(0, 8, -154), new(24, 7.4f, -150), new(46, 6.8f, -161), new(62, 6.5f, -160), new(76, 6.5f, -159), new(94, 6.5f, -158));

    /// <summary>From the camp past the wolves, over the bridge and through the goblins to the hall.</summary>
    public static readonly Way Main = new(width: 3.4f,
        new(94.4f, 6.5f, -161), new(94.3f, 6.5f, -150), new(95, 6.5f, -137), new(97, 6, -124), new(108, 5, -110), new(122, 4.3f, -96),
        new(124, 4, -80), new(112, 4, -64), new(92, 4, -60), new(72, 3.8f, -70), new(50, 3.6f, -78), new(28, 3.4f, -72),
        new(10, 3.2f, -62), new(5, 2.4f, -46), new(5, 2, -34), new(5, 2, -22), new(5, 2, -10), new(7, 2.2f, 0),
        new(14, 2.6f, 11), new(24, 3.2f, 23), new(36, 4.4f, 33), new(48, 6, 42), new(58, 7.4f, 52), new(66, 8.6f, 64),
        new(74, 9, 80), new(80, 10, 96), new(86, 12.5f, 111), new(81, 16, 127), new(64, 20, 134), new(46, 24, 128),
        new(30, 27.5f, 120), new(14, 30, 121), new(7, 30.6f, 136), new(13, 32, 150), new(19, 34.2f, 161), new(20, 35, 172),
        new(20, 35, 184), new(20, 35, 204))
    { Verge = 4.5f, Floor = Rimewold.Terrain };

    /// <summary>Past Corwen's hut, over the dead trunk and up to the bell.</summary>
    public static readonly Way ToTheBell = Path(verge: 5,
        new(10, 3.2f, -62), new(-12, 3.4f, -60), new(-34, 4, -68), new(-52, 5, -71), new(-64, 5.6f, -70), new(-76, 5.6f, -70),
        new(-83, 5.6f, -70), new(-88, 5.6f, -70), new(-100, 7.4f, -79), new(-111, 10.4f, -95), new(-128, 14, -100), new(-144, 17.4f, -90),
        new(-147, 19, -70));

    public static readonly Way ToTheLake = Path(verge: 7,
        new(14, 2.6f, 11), new(-8, 2.4f, 12), new(-34, 2, 6), new(-58, 1.6f, 14), new(-84, 1.2f, 20));

    /// <summary>The other half of the ring: from the lake over the stone circle and past the hollow to the pass.</summary>
    public static readonly Way OverTheHeights = Path(verge: 5.5f,
        new(-106, 1.4f, 50), new(-99, 3.8f, 63), new(-108, 7.6f, 77), new(-126, 11.6f, 84), new(-140, 13.8f, 102), new(-142, 15.5f, 120),
        new(-130, 18.5f, 136), new(-112, 21, 144), new(-92, 22, 146), new(-70, 24, 140), new(-48, 27, 146), new(-28, 29.5f, 139),
        new(-10, 30.4f, 135), new(7, 30.6f, 136));

    /// <summary>The short way from the wood back to the camp.</summary>
    public static readonly Way Woodcutters = Path(verge: 4,
        new(28, 3.4f, -72), new(24, 3.8f, -92), new(16, 5, -110), new(22, 6.4f, -130), new(24, 7.4f, -150));

    /// <summary>The short way from the bell back to the trail.</summary>
    public static readonly Way Watchmens = Path(verge: 4,
        new(-128, 14, -100), new(-138, 14.2f, -115), new(-133, 14.2f, -132), new(-121, 14, -146), new(-112, 14, -165));

    public static Way[] All => [Main, Trail, ToTheBell, ToTheLake, OverTheHeights, Woodcutters, Watchmens];

    static Way Path(float verge, params Vector3[] points) => new(width: 2.2f, points) { Verge = verge, Floor = Rimewold.Terrain };
}
