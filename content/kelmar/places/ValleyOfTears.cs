using System.Numerics;
using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>Water falls on both sides, and there is always a rainbow. It is the one place that makes no jokes.</summary>
public static class ValleyOfTears
{
    /// <summary>Where somebody can sit down who believes that the others have drowned, and somebody else beside him.</summary>
    public static readonly Spot Bench = Shallows.At(-106, -51, 0), BesideHim = Bench.Moved(1.5f, 0.7f);
    public static readonly Clearing Middle = new(Shallows.At(-104, -42, 270), 8);
    /// <summary>What closes it towards the crossroad until the story opens it.</summary>
    public static readonly Spot Barrier = Paths.Valley.Near(Shallows.At(-52, -37));

    public static readonly Place Place = new("6_ValleyOfTears")
    {
        Rooms = [Middle.Middle.Disc(19), Shallows.At(-82, -50).Disc(13), Shallows.At(-124, -44).Disc(11)],
        Heights = [new(-105, 7, -56), new(-105, 7, -32)],
        Clearings = [Middle],
        Brinks = [(Middle.Middle.Disc(40), 8), (Middle.Middle.Disc(30), 13)],
        Growth = 0.4f,
        Climate = new(Fog: 0xBFE0DC, Sky: new(0.46f, 0.52f, 0.54f), Sunlight: 0xF4E8C8, Shade: 0x9CC0C4) { Mist = 0.04f },
        Sounds = PlaceSounds.Valley,
        Gates = [("TP_ValleyOfTears", Paths.Valley.Near(Shallows.At(-76, -46)).Turned(180))],
        ComesBackTo = "TP_ValleyOfTears",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Fall(Shallows.At(-113, -54)), Fall(Shallows.At(-97, -55)), Fall(Shallows.At(-104, -24, 180)), Fall(Shallows.At(-84, -61)),
        // The first that one hears.
        SeaRocks.Fall(Nook(Shallows.At(-40, -34), before: 0.2f), size: 0.5f),
        Seat(Bench.Moved(0.7f, -0.1f)),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "ValleyFall", Nook(Middle.Middle.Moved(0, 0, 112))),
        Chest(Chests.Small, "ValleyNorth", Nook(Shallows.At(-116, -40, 350))),
        Chest(Chests.Small, "ValleyEast", Nook(Shallows.At(-82, -50, 150))),
        Chest(Chests.Small, "ValleyWest", Nook(Shallows.At(-126, -44, 190))),
        Colours(Shallows.At(-108, -57)), Colours(Shallows.At(-100, -28)),
        Shelter("Kelmar_Valley", Shallows.At(-90, -54, 20)),
    ];

    // Lower than those at the camp. Its stones have sunk in.
    static SceneObject Seat(Spot spot)
    {
        var bench = Boxed(TobricsThings.Bench, spot, 2.4f, 0.3f);
        bench.Position -= 0.17f * Vector3.UnitY;
        return bench;
    }

    static SceneObject Fall(Spot spot) => SeaRocks.Fall(Nook(spot.Turned(180), before: 0.2f), size: 1.15f);

    static SceneObject Colours(Spot spot)
    {
        var colours = Thing(SeaWonders.Rainbow, spot, 1.2f);
        (colours.Get<ModelView>()!.SharedMaterial, colours.Get<ModelView>()!.CastsShadow) = (SeaWaters.Rainbow, false);
        return colours;
    }
}
