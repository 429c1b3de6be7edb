using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// An arrow that is only seen. It flies as slowly as the world goes, no farther than its mark, and is gone after a fixed time.
/// </summary>
public sealed class SkaeFakeArrow : Component
{
    const float Lasts = 0.7f;

    public float startSpeed = 3, acc;
    public SceneObject gfxMdl = null!;
    public TrailView[] trailRenderers = [];

    Vector3 throwDir;
    float currentSpeed, wayLeft, throwEndTime = -1;

    public void Throw(SceneObject start, Vector3 target)
    {
        gfxMdl.SetActive(true);
        var way = target - start.Position;
        (throwDir, wayLeft, currentSpeed, throwEndTime) = (Vector3.Normalize(way), way.Length(), startSpeed, Unslowed.Now + Lasts);
        (Owner.Position, Owner.Rotation) = (start.Position, Angles.Look(way));
        // No streak from where it was before.
        DisableTrails();
        EnableTrails();
    }

    public void EnableTrails() => Array.ForEach(trailRenderers, static trail => trail.Enabled = true);
    public void DisableTrails() => Array.ForEach(trailRenderers, static trail => trail.Enabled = false);

    protected override void EachFrame()
    {
        if (throwEndTime < 0) return;
        currentSpeed += acc * TimeManager.deltaTime;
        var step = Math.Min(currentSpeed * TimeManager.deltaTime, wayLeft);
        wayLeft -= step;
        Owner.Position += throwDir * step;
        if (Unslowed.Now < throwEndTime) return;
        throwEndTime = -1;
        GameAudioManager.Instance.PlaySoundRange("sword_strikes", 3);
        Owner.SetActive(false);
    }
}
