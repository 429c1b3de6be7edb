using System.Numerics;
using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>Who waits in the valley, in the order in which the road leads to them.</summary>
public static class ValleyBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        In(WolfDen.Lair, static (at, yaw) => HungryWolf.Duel.Roaming("first", at, yaw, easy)),
        In(FrozenLake.Golem, static (at, yaw) => IceGolem.Duel.Roaming("golem", at, yaw, easy)),
        In(UlgrotsCamp.Ring, static (at, yaw) => Ulgrot.Duel.Roaming("goblins", at, yaw, easy)),
        In(FriselsHall.Lair, static (at, yaw) => FriselDuels.Last.Once("frisel", at, yaw, easy)),
    ];

    static SceneObject In(Clearing clearing, Func<Vector3, float, SceneObject> fight) => fight(clearing.Middle.OnGround(), clearing.Middle.Yaw);
}
