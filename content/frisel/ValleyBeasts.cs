using Engine;

namespace Content;

/// <summary>Who waits in the valley, in the order in which the road leads to them.</summary>
public static class ValleyBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        FirstFight.Create(FriselValley.At(55, -38), yaw: 90),
        GolemBattle.Create(FriselValley.At(-62, 1), yaw: 290),
        GoblinFight.Create(FriselValley.At(32, 34), yaw: 10),
        FriselBattle.Create(FriselValley.At(-13, 81), yaw: 20),
    ];
}
