/*
 * Sets out a frozen lake as an arena: one disc gives the ice, the clearings, the cliffs and nearly
 * all the objects their positions. The lake faces west, so angle 0 is the fall, 180 the way in
 * from the east and -90 the south. A second number in Edge counts outwards from the shore, and a
 * negative one lands on the ice. Lake must be set first, since the fields after it are computed
 * from it.
 */
using Engine;
using static Content.Frisel.RoadThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The golem's ice: a lake in a ring of spires, below the fall that fed it.</summary>
public static class FrozenLake
{
    public static readonly Disc Lake = Rimewold.At(-118, 22, 275).Disc(28);
    /// <summary>
    /// Both lie wholly on the ice, whose radius is 28: Golem reaches 22 from the lake's middle and
    /// Shallows about 24. About 4 of free ice stays between them.
    /// </summary>
    public static readonly Clearing Golem = new(Lake.Middle.Moved(0, 11), 11), Shallows = new(Lake.Middle.Moved(-10, -11, -120), 9);

    public static readonly Water Ice = new("rimewold-lake", Lake, Level: 0.7f, Grounds.Ice)
    {
        Depth = 0.6f,
        IsFrozen = true,
        Shallow = 0xA8D6EE,
        Deep = 0x5AA2D4,
        Shelf = 14,
        Within = Lake.Middle.Disc(48),
    };

    /// <summary>
    /// The second room carries the way in: its middle is 38 from the lake's, and the gate stands 1
    /// from that middle.
    /// </summary>
    public static readonly Place Place = new("8_FrozenLake")
    {
        Rooms = [Lake.Middle.Moved(1, -3).Disc(35), Lake.Edge(180, 10).Disc(14)],
        Heights = [new(-118, 1.4f, 22), new(-146, 1.6f, 26), new(-122, 1.4f, -6), new(-130, 1.8f, 48)],
        Clearings = [Golem, Shallows],
        // The fall needs a height to fall from; to the south the sun comes in.
        Brinks = [(Lake.Edge(0, 10).Disc(12), 12), (Lake.Edge(-90, 14).Disc(22), 2.6f)],
        Tint = 0xECF8FF,
        Growth = 0.3f,
        Climate = new(Fog: 0xBFE6F4, Sky: new(0.4f, 0.56f, 0.55f), Sunlight: 0xE6D4B8, Shade: 0xB0C6E2),
        Sounds = PlaceSounds.Lake,
        Gates = [("TP_FrozenLake", Lake.Edge(180, 9))],
        ComesBackTo = "TP_FrozenLake",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The spires ring Golem, not the lake: 14.6 from its middle, so at most 25.6 from the lake's
    /// and still on the ice. They leave gaps before the fall and towards the way in. Skip comes
    /// before Select, so the crystals' i starts at 0 and the first is 0.7 in size, each next one
    /// 0.25 more; a longer road ends in bigger ones. The reeds' i * 37 % 250 keeps them between 60
    /// and 310 degrees, clear of the fall.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Fall(),
        .. from spire in ((float Degrees, float Size)[])[(-48, 1.5f), (-78, 0.8f), (-112, 1.1f), (46, 1.7f), (76, 0.9f), (120, 1.2f)]
           select Stony(Round(IceSpires, Golem.Edge(spire.Degrees, 3.6f), 1.5f, spire.Size)),
        Boxed(TrailThings.Boat, Lake.Edge(135, -7).Turned(50), 1.8f, 4.6f),
        // Smaller ones lead here.
        .. Roads.ToTheLake.Every(11).Skip(4)
            .Select(static (spot, i) => Stony(Trunk(Rocks.IceCrystals, spot.Moved(i % 2 == 0 ? 3.4f : -3.4f, 2), 0.7f + i * 0.25f, 0.45f))),
        .. from i in Enumerable.Range(0, 26)
           select Thing(GroundThings.Reeds, Lake.Edge(60 + i * 37 % 250, i % 3 - 0.5f).Turned(i * 50), 0.8f + i % 4 * 0.15f),
    ];

    /// <summary>
    /// LakeBoat is given its exact spot, about 3 from the boat and on the ice, where the other two
    /// chests are left to Nook.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "LakeFall", Nook(Lake.Edge(-20, -4).Turned(180))),
        Chest(Chests.Small, "LakeBoat", Lake.Edge(141, -5)),
        Chest(Chests.Small, "LakeSouth", Nook(Lake, -100)),
        .. Pots(Roads.ToTheLake.Near(Rimewold.At(-52, 12)).Moved(3, 0)),
        Shelter("Lake", Lake.Edge(164, 11)),
        .. Rabbits(Lake.Edge(160, 6), Lake.Edge(-150, 5)),
    ];

    static SceneObject Fall()
    {
        var fall = Stony(Hiding(Thing(FrozenFall, Lake.Edge(0, 1.6f), 1.2f)));
        // Thing is given no footprint, so the fall gets its box by hand. The box runs from 2 below
        // the fall's origin to 12 above, in the fall's own measure.
        fall.Add(new BoxCollider { Size = new(13, 14, 6), Centre = new(0, 5, -0.2f) });
        // As a child of the fall the lamp moves with it. At z = 5 it hangs before the box, whose
        // front is at 2.8, on the side of the lake.
        fall.Add(new SceneObject("Light", at: new(0, 3, 5)) { new Lamp { Colour = 0x7FD8FF, Strength = 2, Reach = 15 } });
        return fall;
    }
}
