/*
 * Arranges a battlefield around a leaning tower, with clearings for Jory, for a hunter and for
 * shooting, and a raised view over the lava. Place takes Build and Hide as methods for what stands
 * there and what can be found. Both read Flame, which is worked out from Tower, so the flame and
 * the bubble around it stay together on the tower's top.
 */
using System.Numerics;
using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>Shields have grown into the ground here, and on a leaning tower burns a cold flame.</summary>
public static class OldBattlefield
{
    /// <summary>Where Skae has dropped Jory. The script knows the place, and that he looks to the lava.</summary>
    public static readonly Clearing Nest = new(Cinders.At(226, 58, 146), 9) { Level = -15 };
    /// <summary>Where a hunter waits, and where one has room to shoot.</summary>
    public static readonly Clearing Hunt = new(Cinders.At(252, 42, 290), 11) { Level = -15 }, Range = new(Cinders.At(276, 54, 90), 14) { Level = -15 };

    /// <summary>
    /// Flame, bubble, gem and bats move with this spot, and the viewpoint turns towards it. The
    /// chest FieldTower has coordinates of its own and stays behind.
    /// </summary>
    public static readonly Spot Tower = Cinders.At(238, 76, 200);
    /// <summary>
    /// It looks out over the brink. The tower is at its back, so the viewpoint in Hide turns round
    /// with Towards, while the bow spot keeps this yaw.
    /// </summary>
    public static readonly Spot View = Cinders.At(231, 37, 195);

    /// <summary>
    /// TowersTop is an offset in the model's own axes, so it is turned by the tower's yaw before it
    /// is added to the foot. The ground's height is asked for when Build or Hide runs, not while
    /// the static fields are being filled.
    /// </summary>
    static Vector3 Flame => Tower.OnGround() + Vector3.Transform(GreatThings.TowersTop, Angles.Turn(Tower.Yaw));

    public static readonly Place Place = new("5_Battlefield")
    {
        Rooms = [Nest.Middle.Disc(15), Cinders.At(244, 52).Disc(20), Hunt.Middle.Disc(14), Range.Middle.Disc(16.5f), Tower.Moved(0, 4).Disc(10), View.Disc(7)],
        Clearings = [Nest, Hunt, Range, new(View, 3) { Level = -13.4f, Margin = 5 }, new(Tower, 4) { Level = -15 }],
        Brinks = [(View.Outline((-50, 0), (40, 0), (60, 60), (-60, 60)), -2)],
        Bare = [(Hunt.Middle.Disc(6), Soils.Cinder), (Nest.Middle.Disc(4), Soils.Soot)],
        Climate = new(Fog: 0x542C38, Sky: new(0.5f, 0.46f, 0.5f), Sunlight: 0xFFBC9C, Shade: 0x807AA6),
        Sounds = PlaceSounds.Battlefield,
        Gates = [("TP_ReunitedWithJory", CinderRoads.ThroughTheGate.Near(Cinders.At(238, 59)).Turned(180))],
        ComesBackTo = "TP_ReunitedWithJory",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// Even bearings get a Shield, odd ones a Kite. The remainder keeps the sign of the bearing, so
    /// sizes go both ways from 1.2: -95 gives 1.2 - 0.2 = 1.0, and 35 gives 1.4.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Leaning(),
        Fires.ColdFlame(Flame, 4, light: 4),
        // He landed softly.
        Firm(Thing(GreatThings.Nest, Nest.Middle.Moved(-6, -3.5f), 0.26f)),
        .. from degrees in (float[])[-165, -130, -95, -60, -20, 35, 70, 110, 150]
           select Trunk(degrees % 2 == 0 ? WarThings.Shield : WarThings.Kite, Hunt.Edge(degrees, 1.8f), 1.2f + degrees % 3 * 0.1f, 0.8f),
        .. from i in Enumerable.Range(0, 8) select Trunk(WarThings.Sword, Nest.Edge(i * 45 + 20, 2.6f), 1.1f + i % 3 * 0.2f),
        Firm(Boxed(SiegeTowers.Stump, Cinders.At(262, 70, 140), 3.8f, 3.8f)),
        Trunk(CinderThings.Tree, Hunt.Edge(60, 3.4f), 1.2f, 0.5f),
        Trunk(WarThings.Standard, View.Moved(6.5f, 0, 180), radius: 0.15f),
    ];

    /// <summary>
    /// The bubble's middle is 1.8 above Flame and its radius 2.8, so it reaches 1 below the foot of
    /// the flame. The gem is about 4.3 from the tower's middle, just outside the collider's radius
    /// of 3.6.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "FieldTower", Nook(Cinders.At(230, 70, 300))),
        Chest(Chests.Small, "FieldHunt", Nook(Hunt, 200)),
        Chest(Chests.Small, "FieldRange", Nook(Range, 100)),
        Chest(Chests.Small, "FieldNest", Nook(Nest, -70)),
        .. Pots(Jars.Target, Hunt.Edge(90, 2.4f), Nest.Edge(100, 3)),
        .. Toads(Hunt.Edge(-40, 3), View.Moved(3, -5)),
        .. Mosquitoes(Hunt.Edge(130, 2)),
        Heap("Battlefield", Nest.Edge(150, 3)),
        // Somebody did not want it put out.
        Marks.Bubble(Flame + PropKit.Up(1.8f), radius: 2.8f),
        Bats.Swarm("Tower bats", Tower.Moved(2, 7).OnGround(7), 4),
        Marks.SecretGem("Persistent_SkaeGemLeaningTower", Tower.Moved(-3.8f, 2).OnGround(11)),
        BowPlaces.Spot("BowSpot_Lava", View.Moved(-2.8f, -0.6f).OnGround(), View.Yaw),
        Viewpoints.Over("BattlefieldTower", View.OnGround(), View.Towards(Tower).Yaw),
        BowPlaces.BarrelChallenge(Range.Edge(180, -1).OnGround(), Range.Middle.Yaw),
    ];

    static SceneObject Leaning()
    {
        var tower = Basalt.Stony(Thing(GreatThings.LeaningTower, Tower));
        // A height of 14 about a middle 5 up runs from 2 below the foot to 12 above it, so no gap
        // is left at the ground.
        tower.Add(new CapsuleCollider { Radius = 3.6f, Height = 14, Centre = PropKit.Up(5) });
        return Hiding(tower);
    }
}
