using Engine;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>Where it all begins: a sledge of rope in the storm, and a trail that winds down under an arch of rock to the camp.</summary>
public static class SnowTrail
{
    /// <summary>Where Frisel falls over the two.</summary>
    public static readonly Clearing Duel = new(Rimewold.At(-112, -165, 66), 13);
    /// <summary>Room for herbs, rabbits and a fight, a little beside the trail.</summary>
    public static readonly Clearing Meadow = new(Rimewold.At(-22, -154, 0), 10);

    public static readonly Spot Start = Duel.Edge(180, 2), Bend = Roads.Trail.Near(Rimewold.At(-68, -164)),
        End = Roads.Trail.Near(Rimewold.At(50, -161));
    public static readonly Spot Arch = Roads.Trail.Near(Rimewold.At(-56, -171)), Sledge = Duel.Edge(205, 2.4f).Turned(40);

    /// <summary>On the far side of the trail from the meadow: a rock that levers open.</summary>
    static Spot Barred => Nook(Meadow.Middle.Moved(-6, -20, 190), before: 3.4f);

    public static readonly Place Place = new("3_SnowTrail")
    {
        Rooms = [Duel.Middle.Disc(27), Bend.Moved(6, 0).Disc(17), Meadow.Middle.Moved(2, -7).Disc(28), Rimewold.At(24, -156).Disc(19)],
        Clearings = [Duel, Meadow],
        // The whole world is seen from here, up to the horned mountain.
        Brinks = [(Duel.Middle.Around(-45, 36).Disc(14), 0.5f), (Meadow.Middle.Moved(-4, 30).Disc(16), 2.5f)],
        Bare =
        [
            (Meadow.Middle.Moved(3, 2).Disc(3), Soils.Heath),
            (Bend.Moved(9, 4).Disc(3.5f), Soils.Heath),
            (Meadow.Middle.Moved(16, -22).Disc(4), Soils.Heath),
        ],
        Growth = 0.3f,
        Climate = new(Fog: 0xC4D2EA, Sky: new(0.5f, 0.48f, 0.45f), Sunlight: 0xE0C8A4, Shade: 0x94AEDA)
        {
            Mist = 0.03f, Clouds = 0.7f, IsWindy = true,
        },
        Sounds = PlaceSounds.Trail,
        Gates = [("TP_SnowTrail", Start)],
        ComesBackTo = "TP_SnowTrail",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Boxed(TrailThings.Sledge, Sledge, 1.6f, 3.2f),
        new("Lantern light", Sledge.Moved(-0.15f, -1.2f).OnGround(1.7f)) { new Lamp { Colour = 0xFFB060, Strength = 5, Reach = 9 } },
        Solid(TrailThings.Arch, Arch, above: -0.3f),
        Round(TrailThings.Cairn, Duel.Edge(10, 5), 0.8f),
        Round(TrailThings.Cairn, End.Moved(-3.5f, -22), 0.8f, 0.8f),
        Solid(Rocks.Crag, Duel.Edge(100, 5), 1.4f, above: -0.2f),
        Solid(Rocks.Boulder, Duel.Edge(114, 4), 1.2f),
        Barrier(SlopeThings.FallenLog, Meadow.Edge(-50, 2), 2.9f, 0.5f, 1.4f),
        Trunk(SlopeThings.Signpost, Roads.Woodcutters.Near(Rimewold.At(24, -146)).Moved(-2.6f, 0), 1.2f),
        Solid(Wonders.StoneKing, Nook(Meadow.Middle.Moved(14, -24, 125), before: 1.5f).Turned(-15), 1.1f),
        .. Waymarks.Stakes(Roads.Trail),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "TrailStart", Nook(Duel, 150)),
        Chest(Chests.Small, "TrailBend", Nook(Bend.Turned(75))),
        Chest(Chests.Middle, "TrailMeadow", Nook(Meadow, 25)),
        Chest(Chests.Small, "TrailEnd", Nook(Rimewold.At(24, -156, 170))),
        Riddle("TrailBarred", Barred, Barred.Moved(6.8f, 4.5f, -25)),
        .. Rabbits(Meadow.Edge(150, 16), Rimewold.At(20, -163)),
        Eagle(Arch),
    ];
}
