using Engine;
using Wyrmbinder;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>The river of lava, the three stones that turn over it, and the black fields on its other bank.</summary>
public static class LavaFields
{
    /// <summary>The northern end of the stone bridge, looking south.</summary>
    public static readonly Spot Bridge = Cinders.At(214, 18 + TurningPlatforms.Length / 2, 180);

    public static readonly Clearing Field = new(Cinders.At(186, -14, 220), 11) { Level = -17.4f }, Den = new(Cinders.At(206, -32, 0), 9) { Level = -17.4f };
    public static readonly Spot View = Cinders.At(199, 4.5f, 190);
    /// <summary>Closed until an arrow with a fuse comes.</summary>
    public static readonly Spot Rocks = CinderRoads.ToThePits.Near(Cinders.At(172.6f, -49)).Turned(180);

    /// <summary>Smoking stones for arrows.</summary>
    public static readonly Spot[] Brimstone =
        [Field.Edge(20, 3), Field.Edge(80, 4), Field.Edge(150, 3), Field.Edge(-60, 4), Field.Edge(-120, 3), Den.Edge(90, 2)];

    /// <summary>Out in the lava, each looking at the shore. What is there comes up when an arrow finds the eye behind it.</summary>
    public static Spot[] Isles => [Out(Cinders.At(193, 0, 350)), Out(Cinders.At(228, 40, 175)), Out(Cinders.At(170, -18, 285))];

    public static readonly Trail River = new(width: 16.4f,
        new(430, -24, 46), new(390, -24, 30), new(350, -24, 34), new(318, -24, 26), new(290, -24, 15), new(262, -24, 12), new(238, -24, 17.6f),
        new(222, -24, 18), new(206, -24, 18), new(188, -24, 20), new(168, -24, 22),
        new(153, -24, 12), new(149, -24, 0), new(149, -24, -16), new(153, -24, -32), new(164, -24, -43));

    /// <summary>The whole hollow under the ridge is full of it.</summary>
    public static readonly Trail Lake = new(width: 52, new(108, -24, 16), new(122, -24, 36), new(146, -24, 43), new(164, -24, 41), new(180, -24, 37));

    public static readonly Water Lava = new("cinders-lava", new Together(River, Lake), Level: -18.5f, Content.Lava.Flowing(0.5f, 0))
    {
        Glows = true,
        Shallow = new(0.24f, 0, 0),
        Deep = new(0.44f, 0, 0),
        Within = Cinders.At(258, 5).Disc(180),
    };

    public static readonly Place Place = new("6_LavaFields")
    {
        Rooms = [Field.Middle.Disc(19), Cinders.At(205, -6).Disc(14), Den.Middle.Disc(13), Cinders.At(168, -24).Disc(13)],
        Heights = [new(206, -17.4f, -32), new(166, -17.4f, -24)],
        // Where something comes up out of the lava, no rock hides it, and none is in the way of the turning stones.
        Shores =
        [
            Cinders.At(191.9f, 6).Disc(5), Cinders.At(229.4f, 29.6f).Disc(5), Cinders.At(158.8f, -13.4f).Disc(5),
            Bridge.Moved(0, 1).Disc(5), Bridge.Moved(0, TurningPlatforms.Length - 1).Disc(5),
        ],
        Clearings = [Field, Den, new(View, 3) { Level = -15.8f, Margin = 5 }],
        Bare = [(Field.Middle.Disc(5), Soils.Cinder)],
        Climate = new(Fog: 0x742E20, Sky: new(0.56f, 0.46f, 0.42f), Sunlight: 0xFFB48C, Shade: 0x8A7890) { Mist = 0.02f },
        Sounds = PlaceSounds.Fields,
        Gates = [("TP_LavaFields", CinderRoads.ToTheFields.Near(Cinders.At(208, -5)))],
        ComesBackTo = "TP_LavaFields",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        .. from degrees in (float[])[-168, -75, 10, 60, 125]
           select Basalt.Stony(Round(Basalt.Columns, Field.Edge(degrees, 3.8f + MathF.Abs(degrees) % 3), 1.2f, 0.9f + MathF.Abs(degrees) % 4 * 0.2f)),
        .. from spot in (Spot[])[Field.Edge(-110, 4), Field.Edge(35, 5), Den.Edge(60, 2.4f), Den.Edge(-130, 2), Cinders.At(166, -30)] select LavaThings.Smoking(spot),
        .. Rockfall(Basalt.Heap, Rocks, gap: 2.9f).Select(Basalt.Stony),
        // What the eyes of the isles stand on.
        .. Isles.Select(static isle => Basalt.Stony(Thing(Basalt.Columns, isle.Moved(2.6f, -2), above: -3.5f))),
        // They stand in the lava, and it parts before them.
        .. from place in ((float X, float Z, float Size)[])
               [(120, 44, 2.6f), (134, 30, 1.8f), (150, 52, 2.2f), (166, 36, 1.6f), (112, 22, 2), (180, 46, 1.7f), (262, 12, 1.5f), (292, 17, 2)]
           select Basalt.Stony(Thing(Basalt.Columns, Cinders.At(place.X, place.Z, place.X * 7).On(Floor.Level(-20.5f)), place.Size)),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "FieldsDen", Nook(Den, 180)),
        Chest(Chests.Middle, "FieldsWest", Nook(Cinders.At(172, -28, 215))),
        Chest(Chests.Small, "FieldsRocks", Nook(CinderRoads.ToThePits.Near(Cinders.At(166, -58)).Turned(90), before: 1.8f)),
        Chest(Chests.Small, "FieldsTombRoad", Nook(CinderRoads.ToTheTomb.Near(Cinders.At(224, -19)).Turned(90))),
        .. Isles.Select(static (spot, i) => Marks.Secret($"SkaeIsle{i + 1}", spot.OnGround(), spot.Yaw, Chests.Middle($"Chest_SkaeIsle{i + 1}", default))),
        .. Pots(Jars.Target, Field.Edge(100, 2.6f)),
        .. Toads(Field.Edge(-30, 3), Den.Edge(-85, 2)),
        .. LavaFlowers("Fields", Field.Edge(-95, 1), Field.Edge(-12, 3), Den.Edge(100, 2)),
        .. Mosquitoes(Field.Edge(70, 2), Den.Edge(30, 2)),
        Sapphire("LavicFields", View.Moved(2, -6)),
        Bats.Swarm("Lava bats", Cinders.At(176, 2).OnGround(5), 4, Character.ID.FlameBat),
        Viewpoints.Over("LavicFields", View.OnGround(), View.Yaw),
        BowPlaces.BatChallenge(Cinders.At(163, -22).OnGround(), 240),
    ];

    /// <summary>Straight ahead of a spot, as far out as one can reach from the shore.</summary>
    static Spot Out(Spot from)
    {
        var isle = Nook(from, before: -3);
        return isle.On(Floor.Level(MathF.Min(isle.Moved(0, 4.6f).OnGround(0.1f).Y, -16)));
    }
}
