using Engine;
using static Content.Placing;
using static Content.RoadThings;

namespace Content;

/// <summary>What was put by hand along the road: the bridge, the fall, the hollow of the wolf, the ruins on the pass.</summary>
public static class ValleyPlaces
{
    public static IEnumerable<SceneObject> Build() =>
    [
        BridgeOverRiver(),
        Solid(FrozenFall, -93, 12.5f, 86, 1.25f, above: -0.4f),
        Solid(IceSpires, -72, 4, 20, 0.8f), Solid(IceSpires, -64, 15, 80, 0.55f), Solid(IceSpires, 70, 8, 140, 0.7f),

        // On the way out of the camp.
        Trunk(SlopeThings.Signpost, 8.6f, -44.6f, 165), Thing(SlopeThings.Fence, 4.8f, -47.5f, 82), Thing(SlopeThings.Fence, 4.4f, -50.8f, 86), Thing(SlopeThings.Fence, -3.4f, -49.5f, 95),
        Trunk(CampThings.Lantern, -1.2f, -34.5f, 60), Trunk(CampThings.Lantern, 8.8f, -11, 210), Trunk(CampThings.Lantern, 3.2f, 11, 30),
        Thing(SlopeThings.FallenLog, -9, -30, 40, 1.2f),

        // Where the wolf waits.
        Trunk(DeadTree, 62, -31, 40, 1.15f, 0.6f), Solid(Rocks.Crag, 64, -44, 30, 1.4f), Solid(Rocks.Boulder, 48, -48, 80, 1.4f), Solid(Rocks.Crag, 66.5f, -38, 110),
        Thing(Rocks.Stone, 51, -33, 10), Thing(Rocks.Stone, 58, -46, 60, 1.3f),

        // Up to the pass.
        Solid(Rocks.Crag, 38, 34, 20, 1.6f), Solid(Rocks.Boulder, 25, 45, 70, 1.3f), Solid(Rocks.Crag, -16, 62, 200, 1.3f),
        Trunk(CampThings.Lantern, 29, 43, 250),
        Solid(Pillar, -29.5f, 66, 10, 0.9f), Solid(Pillar, -18.5f, 67.5f, 120), Solid(Pillar, -24, 78, 60, 0.8f), Solid(Pillar, -7, 76.5f, 200, 1.1f),
        Solid(Arch, -11, 88, 8, 1.1f),
        Solid(IceSpires, -2.4f, 88, 40, 1.1f), Solid(IceSpires, -21, 89, 200, 1.3f), Solid(IceSpires, -17, 97, 90, 1.5f), Solid(IceSpires, -4, 97.5f, 160, 1.2f),
    ];

    static SceneObject BridgeOverRiver()
    {
        var (south, north) = (FriselValley.At(6, -BridgeReach), FriselValley.At(6, BridgeReach));
        var bridge = new SceneObject("Bridge", (south + north) / 2) { new ModelView(Bridge) };
        bridge.LookAt(north);
        // The deck in three boards that one can run over without stumbling, and a rail on either side.
        const float third = BridgeReach * 2 / 3;
        var slope = MathF.Atan(BridgeRise / third) * 180 / MathF.PI;
        foreach (var part in (int[])[-1, 0, 1])
        {
            var height = part == 0 ? BridgeRise : BridgeRise / 2;
            bridge.Add(new SceneObject("Deck", at: new(0, height, part * third), angles: new(part * slope, 0, 0), tag: "Wood")
            {
                new BoxCollider { Size = new(3.2f, 0.4f, third + 0.3f), Centre = new(0, -0.2f, 0) },
                new BoxCollider { Size = new(0.2f, 1.6f, third + 0.3f), Centre = new(-1.7f, 0.6f, 0) },
                new BoxCollider { Size = new(0.2f, 1.6f, third + 0.3f), Centre = new(1.7f, 0.6f, 0) },
            });
        }
        return bridge;
    }
}
