using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Gives a battle the ways that its fire takes.</summary>
public static class Fire
{
    const float Chest = 1.15f;

    public static void Join(Battlefield field, BattleData battle) => Join(field, battle, null, null);

    /// <param name="left">Where that of a young hound comes from.</param>
    /// <param name="right">The same on the other side.</param>
    public static void Join(Battlefield field, BattleData battle, SceneObject? left, SceneObject? right)
    {
        var mouth = field.Apart + field.Fighter.Size * (FireBlows.SpringsBack - 1.25f);
        battle.usePlayerProjectilesCollider = true;
        battle.Owner.Add(new HellHoundFireballsManager
        {
            startTrCenter = field.Place(new("mouth", at: new(0, 0.62f * field.Fighter.Size, mouth))),
            startTrLeft = left, startTrRight = right,
            fireball_target_center = Target(field, "fireball_target_center", 0),
            fireball_target_left = Target(field, "fireball_target_left", -1), fireball_target_right = Target(field, "fireball_target_right", 1),
        });
    }

    static SceneObject Target(Battlefield field, string name, float side) => field.Place(new(name, at: new(side * Fireballs.Aside, Chest, 0)));
}
