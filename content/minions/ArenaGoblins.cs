using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The clearing with the goblins in it: round after round against the chief and his throwers.</summary>
public static class ArenaGoblins
{
    public static IEnumerable<SceneObject> Build()
    {
        var scene = Arena.Around(static at => GoblinFight.Create(at)).ToArray();
        return [.. scene, .. Goblins(scene.Select(static o => o.GetBelow<FriselEffects>(inactiveToo: true)).First(static e => e != null)!)];
    }

    /// <summary>What a world needs once for all its fights with goblins: two bodies, and two daggers.</summary>
    public static IEnumerable<SceneObject> Goblins(FriselEffects effects)
    {
        var (left, right) = (GoblinThrower.Create("goblin_left"), GoblinThrower.Create("goblin_right"));
        foreach (var goblin in (SceneObject[])[left, right])
        {
            goblin.SetActive(false);
            goblin.LocalScale = new(1.15f);
        }
        (effects.leftDagger, effects.rightDagger) = (Daggers.Create("leftDagger"), Daggers.Create("rightDagger"));
        return [new("MinionPool") { new MinionPool { typeALeft = left, typeARight = right }, left, right }, effects.leftDagger, effects.rightDagger];
    }
}
