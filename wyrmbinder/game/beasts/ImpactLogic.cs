using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Shakes the ground where a beast's fists meet it.</summary>
public abstract class ImpactLogic : Component
{
    const float EffectSeconds = 2.25f;

    public SceneObject? effectPrefab;
    public Vector3 effectLocalOffset;
    public CameraManager.ShakeTypes shakeType = CameraManager.ShakeTypes.None;
    public float shakeIntensity, shakeDuration, shakeSmoothStart, shakeSmoothEnd;

    protected void ShakeGround()
    {
        CameraManager.Instance?.StartShake(shakeType, shakeIntensity, shakeDuration, shakeSmoothStart, shakeSmoothEnd, true, true);
        Effects.AddCachedEffect(Owner.PointToWorld(effectLocalOffset), effectPrefab, EffectSeconds, cache: true);
    }
}

/// <summary>The snow beast strikes with both fists. Its clip says when they land.</summary>
public sealed class FriselLogic : ImpactLogic
{
    public void OnDoubleAttackImpact() => ShakeGround();
}

/// <summary>The golem's uppercut tears up the ground a moment after it began, unless it was stopped.</summary>
public sealed class IceGolemLogic : ImpactLogic
{
    public float uppercutFxDelay;

    float upperCutStartTime = -1;

    public void OnUpperCutStart() => upperCutStartTime = TimeManager.time + uppercutFxDelay;

    protected override void WhenEnabled() => upperCutStartTime = -1;

    protected override void EachFrame()
    {
        if (upperCutStartTime.IsDue() && Get<Character>() is { IsDead: false, IsAttackingReturn: true }) ShakeGround();
    }
}
