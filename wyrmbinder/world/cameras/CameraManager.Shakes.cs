using System.Numerics;
using Engine;

namespace Wyrmbinder;

// One shake at a time: it rises, holds, and fades. Each way to move the camera adds the noise to where it puts it.
public sealed partial class CameraManager
{
    public enum ShakeTypes { Horizontal, MoreLeft, MoreRight, Vertical, MoreDown, MoreUp, Random, None }

    const float SecondsPerDirection = 0.1f, Fastest = 3, Unseen = 0.01f;

    Vector3 noise, noiseDir, currentVelocity;
    float noiseStrength, noiseStrengthVel, noiseTarget, smoothStartSpeed, smoothEndSpeed;
    float noiseEndTime = -1, nextNoiseDirTime = -1;
    bool noiseActive, first, shakeSource = true, shakeTarget = true;
    ShakeTypes noiseShakeType;

    /// <summary>How far the camera is off its place now.</summary>
    public Vector3 Noise => noise * noiseStrength;

    /// <summary>Whether the shake moves the camera itself, and the point that it looks at.</summary>
    public bool MustShakeSource => shakeSource;
    /// <inheritdoc cref="MustShakeSource"/>
    public bool MustShakeTarget => shakeTarget;

    /// <summary>Shakes the camera, unless a stronger shake goes on.</summary>
    /// <param name="smoothStartSpeed">Seconds in which it rises; 0 starts with a jerk.</param>
    /// <param name="smoothEndSpeed">Seconds in which it fades afterwards.</param>
    public void StartShake(ShakeTypes shakeType, float strength, float duration, float smoothStartSpeed, float smoothEndSpeed,
        bool shakeSource = true, bool shakeTarget = true)
    {
        var now = TimeManager.time;
        if (strength < noiseTarget && noiseEndTime - now > 0.1f)
        {
            Log.Info($"***************CUT NOISE!{noiseTarget}streng{strength}");
            return;
        }
        (noiseShakeType, noiseTarget, noiseEndTime) = (shakeType, strength, now + duration);
        (this.smoothStartSpeed, this.smoothEndSpeed) = (smoothStartSpeed, smoothEndSpeed);
        (this.shakeSource, this.shakeTarget) = (shakeSource, shakeTarget);
        (noiseActive, first) = (true, false);
        NewNoiseTarget();
    }

    public void EndShakeImmediately()
    {
        (noise, noiseStrength, noiseTarget) = (default, 0, 0);
        (noiseEndTime, noiseActive) = (TimeManager.time, false);
    }

    /// <summary>The shake that goes with a blow from there.</summary>
    public static ShakeTypes GetShakeForHitDir(PlayerFightLogic.HitDirections hitDir) => hitDir switch
    {
        PlayerFightLogic.HitDirections.CenterCenter => ShakeTypes.MoreDown,
        PlayerFightLogic.HitDirections.CenterLeft => ShakeTypes.MoreLeft,
        PlayerFightLogic.HitDirections.CenterRight => ShakeTypes.MoreRight,
        _ => ShakeTypes.Random,
    };

    // To and fro. A blow pushes a little further one way than the camera swings back.
    void NewNoiseTarget()
    {
        first = !first;
        noiseDir = noiseShakeType switch
        {
            ShakeTypes.Horizontal => new(first ? -1 : 1, 0, 0),
            ShakeTypes.MoreLeft => new(first ? -1.1f : 0.9f, 0, 0),
            ShakeTypes.MoreRight => new(first ? 1.1f : -0.9f, 0, 0),
            ShakeTypes.MoreDown => new(0, first ? -1.1f : 0.9f, 0),
            ShakeTypes.MoreUp => new(0, first ? 1.1f : -0.9f, 0),
            ShakeTypes.Random => Chance.OnSphere(),
            _ => noiseDir,
        };
        nextNoiseDirTime = TimeManager.time + SecondsPerDirection;
    }

    void UpdateNoise()
    {
        var (now, delta) = (TimeManager.time, TimeManager.deltaTime);
        noise = Smoothing.Towards(noise, noiseDir, ref currentVelocity, SecondsPerDirection, Time.Delta);
        if (nextNoiseDirTime > 0 && now > nextNoiseDirTime) NewNoiseTarget();

        if (now < noiseEndTime)
            noiseStrength = smoothStartSpeed > 0
                ? Smoothing.Towards(noiseStrength, noiseTarget, ref noiseStrengthVel, smoothStartSpeed, delta, Fastest) : noiseTarget;
        else if (smoothEndSpeed > 0 && noiseStrength > Unseen)
            noiseTarget = noiseStrength = Smoothing.Towards(noiseStrength, 0, ref noiseStrengthVel, smoothEndSpeed, delta, Fastest);
        else
            (noise, noiseTarget, noiseActive) = (default, 0, false);
    }
}
