/*
 * Describes a wolves' hollow by the main road as one Place made of three clearings: the lair
 * itself and two beside it. Both side clearings and the den's mouth are measured from the lair, so
 * moving it carries them along, but the ribs lie at their own point on the road. Build and Hide
 * are handed over as methods, and place scenery and finds around these same anchors.
 */
using Engine;
using static Content.Frisel.LairThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The hollow that the road crosses below the camp: a hole under slabs, and the ribs of something far too large to eat.</summary>
public static class WolfDen
{
    /// <summary>
    /// Prowl, Thicket, Mouth and Place are worked out from this field in written order, so it has
    /// to come first.
    /// </summary>
    public static readonly Clearing Lair = new(Rimewold.At(124, -80, -10), 11);
    /// <summary>Beside the road, where the others of the pack roam.</summary>
    public static readonly Clearing Prowl = new(Lair.Middle.Moved(16, -24, 100), 9), Thicket = new(Lair.Middle.Moved(-28, 0, -90), 9);

    /// <summary>
    /// Mouth anchors the den's wall, the trodden soil, a heap of bones and a spot for the crows, so
    /// a change here shifts them together.
    /// </summary>
    public static readonly Spot Mouth = Lair.Edge(48, 0.6f), Ribs = Roads.Main.Near(Rimewold.At(108, -62));

    /// <summary>
    /// Gates and ComesBackTo are not set here, so they keep whatever default Place gives them.
    /// </summary>
    public static readonly Place Place = new("4_WolfDen")
    {
        Rooms = [Lair.Middle.Disc(25), Prowl.Middle.Disc(17), Thicket.Middle.Moved(4, 0).Disc(19), Lair.Middle.Moved(0, 28).Disc(14)],
        Clearings = [Lair, Prowl, Thicket],
        Bare =
        [
            (Mouth.Disc(4.5f), Soils.Trodden),
            (Prowl.Middle.Moved(2, 2).Disc(2.4f), Soils.Heath),
            (Thicket.Middle.Moved(-2, 1).Disc(2), Soils.Heath),
        ],
        Growth = 0.35f,
        Climate = new(Fog: 0xC4BFE0, Sky: new(0.54f, 0.46f, 0.47f), Sunlight: 0xE0C094, Shade: 0x8EA4D2) { Mist = 0.03f, Clouds = 0.55f },
        Sounds = PlaceSounds.Den,
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The wall of the den is set 4 back from Mouth, while the bones lie at 2 on the other side of
    /// it, in front of the hole.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Stony(Wall(Den, Mouth.Moved(0, -4), 7.4f, 4.6f, 1.3f)),
        Solid(TrailThings.Ribs, Ribs),
        Trunk(RoadThings.DeadTree, Lair.Edge(14, 4.2f), 1.4f, 0.5f),
        Trunk(RoadThings.DeadTree, Prowl.Edge(20, 3).Turned(90), 1, 0.5f),
        Barrier(Carcass, Lair.Edge(85, 1.4f).Turned(15), 3.2f, 1.2f),
        Barrier(Carcass, Lair.Edge(230, 1.2f).Turned(200), 3.2f, 1.2f, 0.8f),
        .. from spot in (Spot[])[Mouth.Moved(1, 2), Lair.Middle.Around(-70, 6), Lair.Middle.Around(100, 5), Prowl.Middle.Moved(0, -1.3f),
            Thicket.Middle]
           select Thing(Bones, spot),
        Solid(Rocks.Crag, Lair.Edge(100, 4.6f), 1.2f, above: -0.2f),
        Solid(Rocks.Boulder, Lair.Edge(116, 3), 1.1f),
        Solid(Rocks.Boulder, Lair.Edge(-105, 2.8f), 1.3f, above: -0.2f),
        Barrier(SlopeThings.FallenLog, Thicket.Edge(-40, 1.6f), 2.9f, 0.5f, 1.4f),
    ];

    /// <summary>
    /// The chest DenRibs is placed by a bearing on Lair and not from Ribs, so it stays where it is
    /// when the ribs are moved.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "DenBehind", Nook(Lair, 78)),
        Chest(Chests.Small, "DenProwl", Nook(Prowl, 60)),
        Chest(Chests.Small, "DenThicket", Nook(Thicket, -75)),
        Chest(Chests.Small, "DenRibs", Nook(Lair, 2)),
        .. Pots(Roads.Main.Near(Rimewold.At(104, -115)).Moved(-4, 0)),
        .. Crows(Mouth.Moved(5, 2), Ribs.Moved(7, 5)),
    ];
}
