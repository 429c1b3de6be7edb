using Engine;

namespace Wyrmbinder;

/// <summary>On a battle with hell hounds: each spits its fire along a lane of its own.</summary>
public sealed class HellHoundFireballsManager : Component
{
    public SceneObject startTrCenter = null!;
    /// <summary>The same for young hounds, if there are any.</summary>
    public SceneObject? startTrLeft, startTrRight;
    /// <summary>A fireball knows its lane by the "left" or "right" in their names.</summary>
    public SceneObject fireball_target_center = null!, fireball_target_left = null!, fireball_target_right = null!;

    public void OnProjectileThrowRequest(Character thrower)
    {
        var (from, to) = !thrower.IsMinion ? (startTrCenter, fireball_target_center)
            : thrower.IsLeftMinion ? (startTrLeft, fireball_target_left) : (startTrRight, fireball_target_right);
        var fireball = SkaeEffects.Instance.GetHellHoundFireball().Need<SkaeFireball>();
        // First it is where it begins, or its flames would show where the last one ended.
        fireball.Throw(from.Needed(), to);
        fireball.Owner.SetActive(true);
    }
}
