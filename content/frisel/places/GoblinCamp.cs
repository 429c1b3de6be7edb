using Engine;
using static Content.Frisel.LairThings;
using static Content.Frisel.Placing;

namespace Content.Frisel;

/// <summary>The goblins have settled on the road: huts and stolen stores in a ring of stakes, with totems at both ways in.</summary>
public static class GoblinCamp
{
    // Where the road crosses the ring, in degrees.
    const float WayIn = 194, WayOut = -42;

    static Clearing Here => ValleyMap.Goblins;

    public static IEnumerable<SceneObject> Build() =>
    [
        .. from side in (int[])[-1, 1] select Trunk(Totem, Here.Edge(WayIn + side * 15, 1).Turned(180), 1.1f, 0.3f),
        .. from side in (int[])[-1, 1] select Trunk(Totem, Here.Edge(WayOut + side * 15, 1), 1.1f, 0.3f),
        .. from degrees in (float[])[WayIn - 62, WayIn - 44, WayIn - 26, WayIn + 26, WayIn + 44, WayIn + 62, WayOut - 26, WayOut - 44]
           select Barrier(Stakes, Here.Edge(degrees, 1.2f).Turned(180), 3.5f, 1.1f),
        Round(Hut, Here.Edge(-8, 2.8f), 1.8f, 1.1f), Round(Hut, Here.Edge(32, 3.4f), 1.8f, 1.4f), Round(Hut, Here.Edge(72, 2.6f), 1.8f), Round(Hut, Here.Edge(104, 2.4f), 1.8f, 0.9f),
        Campfire.Create(Here.Edge(13, 1.2f).OnGround()),
        Trunk(CampThings.Crate, Here.Edge(53, 1.2f), radius: 0.6f), Trunk(CampThings.Barrel, Here.Edge(57, 1.6f), radius: 0.45f),
        Thing(Bones, Here.Middle.Around(30, 8)), Thing(Bones, Here.Middle.Around(-100, 6)),
    ];
}
