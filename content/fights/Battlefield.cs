using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A place where a beast waits: who comes near has to fight it.</summary>
public static class Battlefield
{
    /// <param name="places">Where everybody stands, seen from the hero. They are moved to where he meets the beast.</param>
    /// <param name="things">The beast and the cut-scenes.</param>
    public static SceneObject Create(string name, Vector3 at, float yaw, MonsterSpawner.SpawnDifficulty difficulty, BattleData battle, SceneObject[] places, params SceneObject[] things)
    {
        var trigger = new SceneObject("trigger", layer: Layers.Volumes) { new BattleTrigger(), new SphereCollider { Radius = 5, IsTrigger = true } };
        var positions = new SceneObject("positions") { places };
        battle.positionsContainer = positions;
        return new($"MonsterSpawner({name})", at, yaw)
        {
            new MonsterSpawner { battleTrigger = trigger, difficulty = difficulty, lockBeast = true },
            new MapIcon { Sprite = MapSigns.Beast },
            trigger,
            new SceneObject($"battle_{name}") { new LogicsManager(), battle, positions, things },
        };
    }
}
