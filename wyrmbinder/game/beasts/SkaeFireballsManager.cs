using Engine;

namespace Wyrmbinder;

/// <summary>Throws the flame bird's fireballs. Which one, where and how fast, the name of its blow says.</summary>
public sealed class SkaeFireballsManager : Component
{
    /// <summary>Where they leave the bird, and where they fly to: straight at the hero, or past him on a side.</summary>
    public SceneObject? startTrCenter, startTrLeft, startTrRight;
    public SceneObject? fireball_target_center, fireball_target_left, fireball_target_right;
    /// <summary>Fireballs of its own, which go when it goes. Those of the world fly on.</summary>
    public SkaeFireball?[] projectiles = [];

    protected override void WhenDisabled()
    {
        foreach (var fireball in projectiles) fireball.OrNone()?.Owner.SetActive(false);
    }

    void OnProjectileThrowRequest(Character thrower)
    {
        if (thrower.CurrentAttackMove is not { } blow || SkaeEffects.IfAny is not { } effects) return;
        Log.Info($"skae projectile requrst {blow}");
        var fireball = blow.name.Contains("giant") ? effects.GetGiantFireball() : effects.GetHellHoundFireball();
        var (from, to) = blow.name.Contains("LeftRight")
            ? Chance.Range(0, 2) == 0 ? (startTrLeft, fireball_target_left) : (startTrRight, fireball_target_right)
            : (startTrCenter, fireball_target_center);
        if (fireball?.Get<SkaeFireball>() is not { } flying || from == null || to == null) return;
        flying.Throw(from, to);
        fireball.SetActive(true);
        if (blow.name.Contains("wingFireballFast")) flying.currentSpeed = 20.7f;
        else if (blow.name.Contains("wingFireball")) flying.currentSpeed = 15;
    }
}
