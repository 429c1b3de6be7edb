using Engine;
using static Content.Frisel.LairThings;
using static Content.Frisel.Placing;

namespace Content.Frisel;

/// <summary>The hollow that the road crosses below the camp: a hole under slabs, and what the wolf has left of its meals.</summary>
public static class WolfDen
{
    static Clearing Here => ValleyMap.Wolf;

    public static Spot Mouth => Here.Edge(18, 0.6f);

    public static IEnumerable<SceneObject> Build() =>
    [
        Stony(Wall(Den, Mouth.Moved(0, -3), 7.4f, 4.6f)),
        Trunk(RoadThings.DeadTree, Here.Edge(-14, 3.2f), 1.1f, 0.6f),
        Barrier(Carcass, Here.Edge(-8, 1).Turned(15), 3.2f, 1.2f), Barrier(Carcass, Here.Edge(150, 1.2f).Turned(200), 3.2f, 1.2f, 0.8f),
        Thing(Bones, Mouth.Moved(1, 2)), Thing(Bones, Here.Middle.Around(-25, 6)), Thing(Bones, Here.Middle.Around(70, 5).Turned(50)), Thing(Bones, Here.Middle.Around(165, 7)),
        Solid(Rocks.Crag, Here.Edge(48, 2.6f), 1.2f, above: -0.2f), Solid(Rocks.Boulder, Here.Edge(62, 2), 1.1f), Solid(Rocks.Boulder, Here.Edge(-105, 2.4f), 1.3f, above: -0.2f),
        Barrier(SlopeThings.FallenLog, Here.Edge(105, 1.2f), 2.9f, 0.5f, 1.4f),
    ];
}
