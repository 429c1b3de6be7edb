using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>What a world needs once for all its fights with goblins: two bodies, and two daggers that fly.</summary>
public static class GoblinBand
{
    public static IEnumerable<SceneObject> Create(FriselEffects effects)
    {
        var (left, right) = (Waiting("goblin_left"), Waiting("goblin_right"));
        (effects.leftDagger, effects.rightDagger) = (Daggers.Create("leftDagger"), Daggers.Create("rightDagger"));
        return [new("MinionPool") { new MinionPool { typeALeft = left, typeARight = right }, left, right }, effects.leftDagger, effects.rightDagger];
    }

    static SceneObject Waiting(string name)
    {
        var goblin = GoblinThrower.Create(name);
        goblin.LocalScale = new(1.15f);
        goblin.SetActive(false);
        return goblin;
    }
}
