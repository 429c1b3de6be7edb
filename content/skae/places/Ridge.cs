using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>A bent standard over the edge, from which the whole land is seen. The road home branches off here.</summary>
public static class Ridge
{
    /// <summary>Where Skae comes down for the first time.</summary>
    public static readonly Clearing Duel = new(Cinders.At(184, 92, 150), 13) { Level = -9.5f };
    /// <summary>Where Ysolde finds herself when she has gone.</summary>
    public static readonly Spot LeftAlone = Cinders.At(182.1f, 95.9f, 152);
    /// <summary>Where a sentry stands before the view.</summary>
    public static readonly Clearing Watch = new(Cinders.At(143, 97, 160), 9) { Level = -7.6f };
    public static readonly Clearing Outlook = new(Cinders.At(152, 81, 165), 3) { Level = -5.4f, Margin = 5 };

    /// <summary>On the road, where the way home begins: it looks home.</summary>
    public static readonly Spot Fork = CinderRoads.Home.Near(Cinders.At(159, 110));
    public static readonly Spot HomesEnd = CinderRoads.Home.Near(Cinders.At(188, 161.6f));
    /// <summary>What lies behind the gate there.</summary>
    static readonly Disc green = HomesEnd.Moved(0, 11).Disc(9);
    /// <summary>The bent standard, at the edge.</summary>
    public static readonly Spot Standard = Outlook.Middle.Moved(4, 2.4f);

    /// <summary>On the way to the battlefield, looking down it.</summary>
    public static readonly Spot RampGate = CinderRoads.Ramp.Near(Cinders.At(204.5f, 71.7f));

    public static readonly Place Place = new("2_Ridge")
    {
        Rooms = [Duel.Middle.Disc(17), Watch.Middle.Disc(12), Outlook.Middle.Disc(8), Cinders.At(163, 98).Disc(12), HomesEnd.Disc(6), green, Cinders.At(172, 136).Disc(9)],
        Clearings = [Duel, Watch, Outlook, new(green.Middle, 9)],
        Bare = [(green, Soils.Green)],
        Brinks = [(Duel.Middle.Outline((-24, 2), (18, 2), (30, 60), (-30, 60)), -9), (Outlook.Middle.Outline((-22, -2), (16, -2), (30, 50), (-40, 50)), -9)],
        Climate = new(Fog: 0x5C3440, Sky: new(0.54f, 0.52f, 0.56f), Sunlight: 0xFFC4A4, Shade: 0xA29AC8),
        Sounds = PlaceSounds.Ridge,
        Gates = [("TP_Ridge", CinderRoads.Main.Near(Cinders.At(160, 106)))],
        ComesBackTo = "TP_Ridge",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Basalt.Stony(Trunk(GreatThings.BentStandard, Standard, radius: 0.8f)),
        Barrier(WarThings.Barricade, Watch.Edge(60, 2.2f), 4, 1.6f), Trunk(WarThings.Shield, Watch.Edge(-50, 1.4f), radius: 0.8f),
        Fires.Brazier(Watch.Edge(-95, 1.6f)), Fires.Brazier(Watch.Edge(178, 1.4f)),
        Trunk(ForgeThings.Signpost, Fork.Moved(-2.4f, -1, -60), 1.2f),
        .. from degrees in (float[])[-150, 40] select Trunk(WarThings.Sword, Duel.Edge(degrees, 2), 1.2f),
        Trunk(CinderThings.Tree, Duel.Edge(-75, 2.6f), 1.2f, 0.5f), Trunk(CinderThings.Tree, Cinders.At(171, 146), 1.1f, 0.5f),
        .. Homewards(),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "RidgeWatch", Nook(Watch, 110)),
        Chest(Chests.Small, "RidgeDuel", Nook(Duel, 110)),
        Chest(Chests.Middle, "RidgeHome", Nook(Cinders.At(172, 136, 280))),
        Chest(Chests.Small, "RidgeRamp", Nook(CinderRoads.Ramp.Near(Cinders.At(212, 65)).Turned(90), before: 1.6f)),
        .. Pots(Jars.Target, Watch.Edge(150, 2)),
        .. Toads(Cinders.At(166, 128)),
        .. Mosquitoes(Cinders.At(176, 139), Watch.Edge(20, 2)),
        Bats.Swarm("Ridge bats", Cinders.At(163, 92).OnGround(5), 3),
    ];

    /// <summary>Nothing has burnt there. Behind the gate there is grass, and a lantern that somebody lights each evening.</summary>
    static IEnumerable<SceneObject> Homewards() =>
    [
        .. from side in (float[])[-1, 1] from piece in UpToTheRim(ForgeThings.Fence, HomesEnd.Moved(side * WayHome.Half, 0), side, length: 3, depth: 0.4f) select piece,
        .. WayHome.Beyond(HomesEnd),
        Trunk(ForgeThings.Lantern, HomesEnd.Moved(2.4f, -0.8f), radius: 0.2f),
        new("Evening", HomesEnd.Moved(0.5f, 8).OnGround(6)) { new Lamp { Colour = 0xFFF0C8, Strength = 4.5f, Reach = 19 } },
        .. from i in Enumerable.Range(0, 70)
           let spot = HomesEnd.Moved(i * 7 % 17 - 8, 1 + i * 5 % 23 * 0.55f, i * 50)
           where MathF.Abs(spot.X - HomesEnd.X) > 1.6f
           select Thing(i % 4 == 0 ? ForgeThings.Flowers : ForgeThings.Grass, spot, 1.1f + i % 3 * 0.3f),
    ];
}
