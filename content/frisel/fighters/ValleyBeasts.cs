using System.Numerics;
using Engine;

namespace Content.Frisel;

/// <summary>Who waits in the valley, in the order in which the road leads to them.</summary>
public static class ValleyBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        In(ValleyMap.Wolf, FirstFight.Create),
        In(ValleyMap.Golem, GolemBattle.Create),
        In(ValleyMap.Goblins, GoblinFight.Create),
        In(ValleyMap.Frisel, FriselBattle.Create),
    ];

    static SceneObject In(Clearing clearing, Func<Vector3, float, SceneObject> fight) => fight(clearing.Middle.OnGround(), clearing.Middle.Yaw);
}
