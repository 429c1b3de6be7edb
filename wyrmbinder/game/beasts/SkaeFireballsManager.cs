using Engine;

namespace Wyrmbinder;

/// <summary>Throws the flame bird's fireballs. Which one, where and how fast, the name of its blow says.</summary>
public sealed class SkaeFireballsManager : Component
{
    /// <summary>Where they leave the bird, and where they fly to: straight at the hero, or past him on a side.</summary>
    public SceneObject startTrCenter = null!, startTrLeft = null!, startTrRight = null!;
    public SceneObject fireball_target_center = null!, fireball_target_left = null!, fireball_target_right = null!;
    /// <summary>Fireballs of its own, which go when it goes. Those of the world fly on.</summary>
    public SkaeFireball?[] projectiles = [];

    protected override void WhenDisabled()
    {
        foreach (var fireball in projectiles) fireball.OrNone()?.Owner.SetActive(false);
    }

    void OnProjectileThrowRequest(Character thrower)
    {
        var (blow, effects) = (thrower.CurrentAttackMove.Needed(), SkaeEffects.Instance);
        Log.Info($"skae projectile requrst {blow}");
        var fireball = blow.name.Contains("giant") ? effects.GetGiantFireball() : effects.GetHellHoundFireball();
        var (from, to) = blow.name.Contains("LeftRight")
            ? Chance.Range(0, 2) == 0 ? (startTrLeft, fireball_target_left) : (startTrRight, fireball_target_right)
            : (startTrCenter, fireball_target_center);
        var flying = fireball.Need<SkaeFireball>();
        flying.Throw(from, to);
        fireball.SetActive(true);
        if (blow.name.Contains("wingFireballFast")) flying.currentSpeed = 20.7f;
        else if (blow.name.Contains("wingFireball")) flying.currentSpeed = 15;
    }
}
