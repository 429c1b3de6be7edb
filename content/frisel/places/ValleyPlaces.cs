using Engine;
using Wyrmbinder;
using static Content.Frisel.Placing;
using static Content.Frisel.RoadThings;

namespace Content.Frisel;

/// <summary>What lies along the road, and what keeps a stranger on it.</summary>
public static class ValleyPlaces
{
    public static IEnumerable<SceneObject> Build() =>
    [
        new("Cliffs") { Cliffs.Build() },
        new("Wolf den") { WolfDen.Build() },
        new("Frozen lake") { FrozenLake.Build() },
        new("Goblin camp") { GoblinCamp.Build() },
        new("High pass") { HighPass.Build() },
        new("Waymarks") { Waymarks() },
        BridgeOverRiver(),

        // The first bend, and the fork behind the bridge.
        .. from fence in (Spot[])[(-1.6f, -52.5f, 110), (-0.2f, -49.6f, 122), (1.8f, -47.1f, 135)] select Barrier(SlopeThings.Fence, fence, 2.8f, 0.3f),
        Trunk(SlopeThings.Signpost, (5.6f, 17.6f, 175), 1.2f),
        // Ice has shut the river's way out.
        Round(IceSpires, (79, -2, 20), 1.5f, 1.7f), Round(IceSpires, (77, 4, 140), 1.5f, 1.1f), Round(IceSpires, (75, -7, 250), 1.5f, 0.8f),
    ];

    /// <summary>Lanterns and banners take turns beside the road, so that from each the next is seen.</summary>
    static IEnumerable<SceneObject> Waymarks() => ValleyMap.Road.Every(9)
        .Where(static spot => ValleyMap.FromClearings(spot.X, spot.Z) > 1.5f && MathF.Abs(spot.Z - ValleyMap.Bridge.Z) > BridgeReach)
        .Select(static (spot, i) => i % 2 == 0 ? Trunk(Banner, spot.Moved(2.6f, 0).Turned(180)) : Trunk(CampThings.Lantern, spot.Moved(-2.6f, 0)));

    static SceneObject BridgeOverRiver()
    {
        var (south, north) = (ValleyMap.Bridge.Moved(0, -BridgeReach).OnGround(), ValleyMap.Bridge.Moved(0, BridgeReach).OnGround());
        var bridge = new SceneObject("Bridge", (south + north) / 2) { new ModelView(Bridge) };
        bridge.LookAt(north);
        // The deck in three boards that one can run over without stumbling, and a rail on either side that the view passes.
        const float third = BridgeReach * 2 / 3;
        var slope = float.RadiansToDegrees(MathF.Atan(BridgeRise / third));
        foreach (var part in (int[])[-1, 0, 1])
        {
            var height = part == 0 ? BridgeRise : BridgeRise / 2;
            bridge.Add(new SceneObject("Deck", at: new(0, height, part * third), angles: new(part * slope, 0, 0), tag: "Wood", layer: WorldCamera.GroundLayer)
            {
                new BoxCollider { Size = new(3.2f, 0.4f, third + 0.3f), Centre = new(0, -0.2f, 0) },
                new SceneObject("Rails")
                {
                    new BoxCollider { Size = new(0.2f, 1.6f, third + 0.3f), Centre = new(-1.7f, 0.6f, 0) },
                    new BoxCollider { Size = new(0.2f, 1.6f, third + 0.3f), Centre = new(1.7f, 0.6f, 0) },
                },
            });
        }
        // On an object of their own, or the whole bridge would fade when one of them is before the camera.
        var piers = new SceneObject("Piers");
        bridge.Add(piers);
        foreach (var x in (float[])[-1.35f, 1.35f])
            foreach (var z in (float[])[-third / 2, third / 2]) piers.Add(new CapsuleCollider { Radius = 0.18f, Height = 3, Centre = new(x, -1.3f, z) });
        return bridge;
    }
}
