/*
 * Eases a pair of camera offsets towards a goal. Begin sets the goal, Advance must run each frame
 * to move Target and Source, and Stop sets both at once.
 */
using System.Numerics;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>How far somebody has pushed the camera, and where he is pushing it to.</summary>
sealed class CameraPush
{
    Vector3 targetFrom, sourceFrom, targetTo, sourceTo;
    EasingTypes easing;
    float startTime = -1, duration;

    public Vector3 Target { get; private set; }
    public Vector3 Source { get; private set; }

    /// <summary>
    /// Starts from the present offsets, so a push that cuts into another halfway from 0 to 2 goes
    /// on from there without a jump.
    /// </summary>
    public void Begin(Vector3 target, Vector3 source, EasingTypes easing, float duration)
    {
        (targetFrom, sourceFrom, targetTo, sourceTo) = (Target, Source, target, source);
        (this.easing, this.duration, startTime) = (easing, duration, TimeManager.time);
    }

    public void Advance(CameraManager manager)
    {
        if (startTime < 0) return;
        var part = manager.GetEasingValue(easing, startTime, duration);
        (Target, Source) = (Vector3.Lerp(targetFrom, targetTo, part), Vector3.Lerp(sourceFrom, sourceTo, part));
        // The offsets stay at the goal until the next Begin or Stop.
        if (part >= 1) startTime = -1;
    }

    public void Stop(Vector3 target = default, Vector3 source = default) => (Target, Source, startTime) = (target, source, -1);
}
