using System.Numerics;

namespace Content.Skae;

/// <summary>The ways of the Cinders, and with them how high it lies.</summary>
public static class CinderRoads
{
    /// <summary>From the ash road through the camp to the ridge.</summary>
    public static readonly Way Main = new(width: 3.4f,
        new(10, 2.8f, 161), new(25, 2.4f, 153), new(42, 2, 147), new(60, 1.4f, 152), new(76, 0.8f, 149), new(90, 0.2f, 141), new(105, 0, 134),
        new(121, -0.8f, 130), new(137, -3, 121), new(152, -6, 111), new(165, -8.6f, 103), new(175, -9.5f, 97), new(184, -9.5f, 92))
    { Verge = 4.5f, Floor = Cinders.Terrain };

    /// <summary>It branches off at the ridge, and Ysolde doesn't take it.</summary>
    public static readonly Way Home = Path(verge: 4.5f,
        new(158, -7.4f, 107.5f), new(161, -6.8f, 119), new(170, -5.4f, 133), new(182, -4, 146), new(187, -3.2f, 155), new(188, -2.8f, 162));

    /// <summary>Past the sleeping knights to the siege yard.</summary>
    public static readonly Way ToTheCave = Path(verge: 3.6f,
        new(175, -9.5f, 97), new(186, -9.7f, 106), new(197, -10.1f, 112), new(209, -10.6f, 117), new(220, -11, 121), new(232, -11, 123),
        new(246, -11.3f, 123), new(258, -11.9f, 120), new(270, -12.6f, 115), new(283, -13, 112));

    /// <summary>From the siege yard to where Jory is found.</summary>
    public static readonly Way ThroughTheGate = Path(verge: 3.4f,
        new(283, -13, 112), new(290, -13, 106), new(291.5f, -13.2f, 97), new(286.5f, -13.6f, 89), new(280, -14, 82), new(274, -14.4f, 74),
        new(264, -14.8f, 66), new(252, -15, 61), new(238, -15, 59), new(226, -15, 58));

    /// <summary>The short way from the battlefield back to the ridge.</summary>
    public static readonly Way Ramp = Path(verge: 3,
        new(184, -9.5f, 92), new(194, -10.2f, 82), new(203, -12, 73), new(212, -14, 65), new(219, -15, 60), new(226, -15, 58));

    /// <summary>Over the turning platforms.</summary>
    public static readonly Way ToTheFields = Path(verge: 5,
        new(226, -15, 58), new(220, -15.8f, 47), new(214, -16.8f, 36), new(214, -17, 27), new(214, -17, 18), new(214, -17, 9), new(213, -17.1f, 0),
        new(205, -17.3f, -8), new(192, -17.4f, -12));

    public static readonly Way ToTheTomb = Path(verge: 5.5f,
        new(205, -17.3f, -8), new(217, -17.2f, -17), new(231, -16.6f, -20), new(245, -15.4f, -23), new(257, -13.8f, -30), new(267, -12.4f, -38),
        new(275, -12, -47));

    public static readonly Way ToThePits = Path(verge: 4,
        new(192, -17.4f, -12), new(184, -17.6f, -28), new(177, -17.8f, -41), new(170, -18, -53), new(161, -20, -66), new(151, -20.8f, -79),
        new(140, -21, -92));

    /// <summary>Through the portal, and up the volcano in one long bend.</summary>
    public static readonly Way ToTheEyrie = Path(verge: 4,
        new(140, -21, -92), new(131, -21, -107), new(120, -20.6f, -120), new(109, -17.6f, -131), new(101, -13.6f, -144), new(100, -10, -157),
        new(108, -6, -169), new(123, -1.8f, -176), new(139, 2.8f, -175), new(154, 8, -169), new(168, 13.2f, -166), new(182, 18.4f, -168),
        new(194, 22, -168), new(205, 22, -165));

    /// <summary>Where it has kept its roof.</summary>
    internal static readonly Vector3[] Covered =
    [
        new(98, -19, -71), new(87, -16.4f, -55), new(79, -13.4f, -37), new(71, -10.6f, -18), new(63, -8, 2), new(55, -5.6f, 24), new(48, -3.4f, 46),
    ];

    /// <summary>The short way from the pits to the ash road, where lava ran once.</summary>
    public static readonly Way ColdTube = Path(verge: 3.4f,
    [
        new(140, -21, -92), new(127, -21, -90), new(112, -20.6f, -83), .. Covered,
        new(43, -1.4f, 68), new(39, 0, 90), new(38, 1.2f, 110), new(40, 1.8f, 130), new(42, 2, 147),
    ]);

    public static Way[] All => [Main, Home, ToTheCave, ThroughTheGate, Ramp, ToTheFields, ToTheTomb, ToThePits, ToTheEyrie, ColdTube];

    static Way Path(float verge, params Vector3[] points) => new(width: 2.4f, points) { Verge = verge, Floor = Cinders.Terrain };
}
