/*
 * Gives beasts one shared way to show a heavy impact: a subclass decides the moment and calls
 * ShakeGround, which shakes the camera and spawns the effect.
 */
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
        FightFeedback.Shake(shakeType, shakeIntensity, shakeDuration, shakeSmoothStart, shakeSmoothEnd);
        // The offset turns with the beast, being local.
        Effects.AddCachedEffect(Owner.PointToWorld(effectLocalOffset), effectPrefab, EffectSeconds, cache: true);
    }
}
