using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Shows somebody's figure only while the player is near.</summary>
public sealed class NPC_Culler : Component
{
    public float visibleDistance = 75;
    /// <summary>A child: this object itself would never be switched on again.</summary>
    public SceneObject gfxMdl = null!;

    float nextUpdateTime;

    protected override void WhenEnabled() => nextUpdateTime = TimeManager.time;

    protected override void EachFrame()
    {
        if (TimeManager.time < nextUpdateTime) return;
        nextUpdateTime = TimeManager.time + 0.12f + 0.02f * Chance.Range(0, 6);
        gfxMdl.SetActive(Vector3.Distance(WorldGame.Instance.PlayerTransform.Position, Owner.Position) <= visibleDistance);
    }
}
