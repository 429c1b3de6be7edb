using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>Where it all begins: a road of ash along a row of broken siege towers, and somebody up a pole.</summary>
public static class AshRoad
{
    /// <summary>Where the first hound lies across the road, and where others roam.</summary>
    public static readonly Clearing Embers = new(Cinders.At(64, 168, 200), 10), Cinderfield = new(Cinders.At(24, 128, 20), 9);

    public static readonly Spot Start = CinderRoads.Main.Near(Cinders.At(15, 158));
    /// <summary>Beside the first steps: a rock that levers open.</summary>
    static Spot Barred => Nook(Start.Turned(-110), before: 3.4f);
    /// <summary>Garrow sits on it, and the bats are around his head.</summary>
    public static readonly Spot Pole = Cinders.At(60, 137, 320);
    /// <summary>From where Ysolde shoots them off him, in the middle of the road.</summary>
    public static readonly Spot Rescue = Cinders.At(49, 149.6f).Towards(Pole);

    /// <summary>Where her arrows have come down.</summary>
    public static readonly Spot[] Arrows =
    [
        Pole.Around(20, 6), Pole.Around(75, 9), Pole.Around(130, 7), Pole.Around(-40, 6), Pole.Around(-95, 7), Pole.Around(-150, 9),
        Rescue.Moved(4, 7), Rescue.Moved(-5, 5),
    ];

    public static readonly Place Place = new("1_AshRoad")
    {
        Rooms = [Start.Disc(15), Cinderfield.Middle.Disc(13), Cinders.At(46, 146).Disc(18), Embers.Middle.Moved(0, 2).Disc(14), Pole.Moved(0, 2).Disc(17)],
        Clearings = [Embers, Cinderfield, new(Pole, 3)],
        // Over it one sees the mountain with the nest.
        Brinks = [(new Trail(width: 28, new(50, 0, 96), new(64, 0, 107), new(80, 0, 114), new(94, 0, 112)), 1.9f)],
        Bare = [(Pole.Disc(4), Soils.Soot), (Embers.Middle.Disc(5), Soils.Soot)],
        Climate = new(Fog: 0x5A3036, Sky: new(0.5f, 0.5f, 0.5f), Sunlight: 0xFFC4A4, Shade: 0x8A80AC) { Mist = 0.02f },
        Sounds = PlaceSounds.Road,
        Gates = [("TP_AshRoad", Start)],
        ComesBackTo = "TP_AshRoad",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        // A row of them stood against a wall that is no more.
        Boxed(SiegeTowers.Tower, Cinders.At(33, 165, 185), 3.8f, 3.8f, 1.1f), Firm(Boxed(SiegeTowers.Stump, Cinders.At(47, 161, 165), 3.8f, 3.8f, 1.15f)),
        Boxed(SiegeTowers.Tower, Cinders.At(78, 161, 200), 3.8f, 3.8f), Firm(Boxed(SiegeTowers.Stump, Cinders.At(90, 152, 170), 3.8f, 3.8f)),
        Fires.Smoke(Cinders.At(47, 161).OnGround(4), 1.3f),
        Trunk(SiegeTowers.Pole, Pole, radius: 0.35f),
        Firm(Trunk(WarThings.Wheel, Pole.Around(200, 4), radius: 0.6f)), Firm(Thing(WarThings.Ballista, Start.Moved(7, 7, 60))),
        Trunk(WarThings.Standard, Start.Moved(-3.4f, 5, 20), radius: 0.15f),
        Fires.BurningTree(Embers.Edge(-165, 2)), Fires.BurningTree(Embers.Edge(95, 2.4f), 0.8f),
        Trunk(CinderThings.Tree, Embers.Edge(20, 2), 1.1f, 0.5f), Trunk(CinderThings.Tree, Cinderfield.Edge(-40, 2), 1.2f, 0.5f),
        // Between black rocks the mouth of the short way from the pits would not be seen.
        .. from side in (float[])[-3.2f, 3.2f] select Fires.Brazier(CinderRoads.ColdTube.Near(Cinders.At(39, 118)).Moved(side, side)),
        .. from degrees in (float[])[-100, -30, 60, 130] select Firm(Trunk(WarThings.Shield, Embers.Edge(degrees, 1.6f), radius: 0.8f)),
        // None between Ysolde and the bats, and none right behind the heads of those whom Garrow thanks.
        .. from mark in Waymarks.Embers(CinderRoads.Main) where Rescue.Disc(13).Away(mark.Position.X, mark.Position.Z) > 0 select mark,
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "RoadStart", Nook(Start.Turned(150))),
        Chest(Chests.Small, "RoadTowers", Nook(Cinders.At(40, 156, 345))),
        Chest(Chests.Middle, "RoadEmbers", Nook(Embers, 160)),
        Chest(Chests.Small, "RoadCinderfield", Nook(Cinderfield, 200)),
        Riddle("RoadBarred", Barred, Barred.Moved(-6.8f, 4.5f, 25)),
        .. Pots(Jars.Target, Start.Moved(-6.5f, 9), Cinders.At(80, 145)),
        .. Toads(Cinderfield.Edge(60, 3), Pole.Around(160, 7)),
        .. Beetles(Cinderfield.Edge(-60, 2), Embers.Edge(-80, 2)),
        .. Mosquitoes(Embers.Edge(100, 2), Cinderfield.Edge(-120, 2)),
        Heap("Towers", Cinders.At(90, 147, 190)),
        Marks.SecretGem("Persistent_SkaeGemTower", Cinders.At(78, 161).OnGround(12.6f)),
    ];
}
