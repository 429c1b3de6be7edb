/*
 * Builds a sunken, dark bowl with one way in, arranged by angle round a single clearing: the cave
 * at 0, the entrance at 180, dead trees and fangs on the flanks between. Hollow is set first, Jaws
 * is derived from it, and Place and both methods use the two. Moving Hollow carries nearly
 * everything along, except the entry in Heights and the third room, which are world coordinates.
 */
using Engine;
using static Content.Frisel.LairThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>Where the black wolf lies: a bowl beside the path that the sun has given up, with a cave like a pair of jaws.</summary>
public static class MurkjawsHollow
{
    /// <summary>
    /// A negative Raised sinks the ground, here by 2.4, which makes the bowl.
    /// </summary>
    public static readonly Clearing Hollow = new(Rimewold.At(-96, 172, -5), 12) { Raised = -2.4f, Margin = 13 };

    /// <summary>
    /// A spot from Edge looks at the middle, so moving ahead from Jaws leads out of the cave into
    /// the bowl. The soot and the violet lamp rely on that.
    /// </summary>
    public static readonly Spot Jaws = Hollow.Edge(0, 6);

    /// <summary>
    /// The second and third rooms barely meet: their middles are about 26.9 apart and their radii
    /// add up to 27. A small shift of Hollow or of either disc separates them.
    /// </summary>
    public static readonly Place Place = new("10_MurkjawsHollow")
    {
        Rooms = [Hollow.Middle.Disc(23), Hollow.Edge(180, 12).Disc(17), Rimewold.At(-68, 141).Disc(10)],
        Heights = [new(-96, 22, 172)],
        Clearings = [Hollow],
        Brinks = [(Hollow.Edge(0, 10).Disc(20), 11)],
        Bare =
        [
            (Jaws.Moved(0, 4).Disc(6), Soils.Soot),
            (Hollow.Middle.Moved(-4, -3).Disc(2.4f), Soils.Soot),
            (Hollow.Middle.Moved(6, 0).Disc(1.6f), Soils.Soot),
        ],
        Tint = 0xE0E4F4,
        Growth = 0,
        Climate = new(Fog: 0x5C6CA4, Sky: new(0.22f, 0.2f, 0.28f), Sunlight: 0xA8B4C4, Shade: 0x8498C8) { Mist = 0.1f, Clouds = 0.65f },
        Sounds = PlaceSounds.Hollow,
        Gates = [("TP_MurkjawsHollow", Hollow.Edge(180, 12))],
        ComesBackTo = "TP_StoneCircle",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// MathF.Abs matters because % keeps the sign in C#. At -118 degrees the tree stands 3 + 3 = 6
    /// outside the rim in size 1.36; without Abs it would be 3 - 3 = 0 and 0.64. The lists leave
    /// the angles round 0 and 180 free for the cave and the way in.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Stony(Wall(CircleThings.Jaws, Jaws, 12, 7)),
        new("Light", Jaws.Moved(0, 4.5f).OnGround(2.5f)) { new Lamp { Colour = 0xA070FF, Strength = 3, Reach = 13 } },
        .. from degrees in (float[])[-150, -118, -84, -52, 48, 76, 112, 146]
           select Trunk(RoadThings.DeadTree, Hollow.Edge(degrees, 3 + MathF.Abs(degrees) % 5).Turned(degrees * 5),
               1 + MathF.Abs(degrees) % 4 * 0.18f, 0.5f),
        .. from degrees in (float[])[-132, -100, -68, 62, 94, 130]
           select Stony(Round(CircleThings.Fang, Hollow.Edge(degrees, 1.8f), 0.9f, 0.8f + MathF.Abs(degrees) % 3 * 0.2f)),
        Barrier(Carcass, Hollow.Edge(-36, 1.6f).Turned(20), 3.2f, 1.2f, 1.4f),
        .. from degrees in (float[])[-20, 25, 80, 200] select Thing(Bones, Hollow.Middle.Around(degrees, 8), 1.4f),
    ];

    /// <summary>
    /// HollowPath is sought outside the entrance, looking away from the bowl, so it lies on the way
    /// in and not in the wolf's ring.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "HollowJaws", Nook(Hollow, 32)),
        Chest(Chests.Small, "HollowPath", Nook(Hollow.Edge(180, 14).Turned(180))),
        .. Crows(Hollow.Edge(165, 4), Hollow.Edge(200, 6), Hollow.Edge(-40, 4)),
    ];
}
