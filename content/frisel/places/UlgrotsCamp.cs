/*
 * Describes a goblin camp astride the main road as one Place, with a practice ground behind it.
 * Totems, stakes, huts and fires are set by bearing around the ring, so they follow when it moves.
 * The fence and the gate hang on a point of the road instead and have to be moved on their own.
 * Build and Hide are handed over as methods for the scenery and the finds.
 */
using Engine;
using static Content.Frisel.LairThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The goblins have settled on the road, behind a fence: huts and stolen stores in a ring of stakes, under a great idol.</summary>
public static class UlgrotsCamp
{
    // Where the road crosses the ring, in degrees.
    const float WayIn = 183, WayOut = -4;

    /// <summary>
    /// Butts, Idol and Place read this field while the class is initialised, so it must be written
    /// before them.
    /// </summary>
    public static readonly Clearing Ring = new(Rimewold.At(74, 80, 24), 11);
    /// <summary>Behind the huts, where rangers practise.</summary>
    public static readonly Clearing Butts = new(Ring.Middle.Moved(-28, -2, -90), 9);

    /// <summary>Its gate, looking into the camp.</summary>
    public static readonly Spot Fence = Roads.Main.Near(Rimewold.At(58, 52)), Idol = Ring.Edge(48, 5.5f);

    /// <summary>
    /// The mud is reckoned from Ring, Idol and Fence, the same spots that Build uses, so soil and
    /// objects stay together.
    /// </summary>
    public static readonly Place Place = new("7_UlgrotsCamp")
    {
        Rooms = [Ring.Middle.Disc(23), Butts.Middle.Disc(13)],
        Heights = [new(50, 9.4f, 90)],
        Clearings = [Ring, Butts],
        Bare = [(Ring.Middle.Disc(7), Soils.Mud), (Idol.Moved(0, 3).Disc(4), Soils.Mud), (Fence.Disc(3), Soils.Mud)],
        Tint = 0xFAF2EA,
        Growth = 0.12f,
        Climate = new(Fog: 0xD8C4B0, Sky: new(0.62f, 0.5f, 0.42f), Sunlight: 0xF2BA74, Shade: 0x94A2C8) { Mist = 0.04f },
        Sounds = PlaceSounds.Goblins,
        Gates = [("TP_UlgrotsCamp", Fence.Moved(0, 7))],
        ComesBackTo = "TP_MaraudersBank",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// Around WayIn at 183 the totems stand at 167 and 199 and the stakes at 135, 153, 213 and 231,
    /// which leaves the road open between them. Around WayOut the totems stand at -20 and 12. The
    /// fires at 30 and 66 flank the idol at 48. For the fence, side flips both the start and the
    /// direction, so that it runs away from the road on either hand.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Round(GoblinThings.Idol, Idol, 1.5f),
        .. from side in (int[])[-1, 1] from piece in UpToTheRim(GoblinThings.Fence, Fence.Moved(side * 2.6f, 0, 180), -side, 4, 0.8f)
           select Hiding(piece),
        .. from side in (int[])[-1, 1] select Trunk(Totem, Ring.Edge(WayIn + side * 16, 1).Turned(180), 1.1f, 0.3f),
        .. from side in (int[])[-1, 1] select Trunk(Totem, Ring.Edge(WayOut + side * 16, 1), 1.1f, 0.3f),
        .. from degrees in (float[])[WayIn - 48, WayIn - 30, WayIn + 30, WayIn + 48]
           select Barrier(Stakes, Ring.Edge(degrees, 1.2f).Turned(180), 3.5f, 1.1f),
        Round(Hut, Ring.Edge(-34, 3.2f), 1.2f, 1.3f),
        Round(Hut, Ring.Edge(-58, 2.6f), 1.2f),
        Round(Hut, Ring.Edge(84, 3), 1.2f, 1.2f),
        Round(Hut, Ring.Edge(110, 2.4f), 1.2f, 0.9f),
        Campfire.Create(Ring.Edge(30, 1.6f).OnGround()),
        Campfire.Create(Ring.Edge(66, 1.6f).OnGround()),
        Trunk(CampThings.Crate, Ring.Edge(97, 1.2f), radius: 0.6f),
        Trunk(CampThings.Barrel, Ring.Edge(-46, 1.2f), radius: 0.45f),
        Trunk(GoblinThings.Scarecrow, Butts.Edge(-12, 1)),
        Trunk(GoblinThings.Scarecrow, Butts.Edge(18, 1.4f)),
        Thing(Bones, Ring.Middle.Around(30, 8)),
        Thing(Bones, Ring.Middle.Around(-100, 6)),
    ];

    /// <summary>
    /// The pots stand just past the outer huts, -70 beyond the one at -58 and 121 beyond the one at
    /// 110.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Big, "UlgrotsHoard", Nook(Ring, 64)),
        Chest(Chests.Small, "UlgrotsButts", Nook(Butts, 70)),
        Chest(Chests.Small, "UlgrotsFence", Nook(Ring, 138)),
        .. Pots(Ring.Edge(-70, 2), Ring.Edge(121, 2)),
    ];
}
