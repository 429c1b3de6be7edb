using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Takes a figure to its mark, as a script wants it: walking there in a given time, or at once.</summary>
public sealed class CharacterScriptedMovement : Component
{
    CameraManager.EasingTypes easingType;
    float easingStartTime = -1, easingDuration, easingStartTimeRotation, easingDurationRotation;
    Vector3 startPosition, endPosition, startDirection;
    Quaternion startRotation, endRotation;
    bool rotateFromBeginning, idleAtFinish, handleRotation = true, standsIdle, turnsAtLast;
    float rotateAtTime, idleAtTime;

    /// <summary>Starts a move from where the figure is.</summary>
    /// <param name="rotateAtBeginning">It turns all the way; otherwise it looks where it goes, and turns after a share of the way.</param>
    /// <param name="idleAtTime">The share of the way after which it walks no longer, if it is to stand idle in the end.</param>
    /// <param name="handleRotation">False leaves it to others where the figure looks.</param>
    public void OnSetScriptedMovement(Vector3 targetPos, Quaternion targetRot, CameraManager.EasingTypes easingType, float easingDuration,
        bool rotateAtBeginning = true, float rotateAtTime = 0, bool idleAtFinish = false, float idleAtTime = 0, bool handleRotation = true)
    {
        (standsIdle, turnsAtLast) = (false, false);
        if (easingType == CameraManager.EasingTypes.None)
        {
            (Owner.Position, Owner.Rotation) = (targetPos, targetRot);
            return;
        }
        (this.easingType, easingStartTime, this.easingDuration) = (easingType, TimeManager.time, easingDuration);
        (this.rotateAtTime, this.idleAtFinish, this.idleAtTime, this.handleRotation) =
            (rotateAtTime, idleAtFinish, idleAtTime, handleRotation);
        (startPosition, startRotation) = (Owner.Position, Owner.Rotation);
        (endPosition, endRotation) = (targetPos, targetRot);
        var way = endPosition - startPosition;
        startDirection = way.LengthSquared() > 1e-8f ? Vector3.Normalize(way) : Owner.Forward;
        rotateFromBeginning = rotateAtBeginning || Angles.Apart(Owner.Forward, startDirection) < 10;
    }

    /// <summary>Puts somebody on a mark at once.</summary>
    public void OnSetScriptedMovement(SceneObject pWho, SceneObject pWhere)
    {
        (standsIdle, turnsAtLast) = (false, false);
        (pWho.Position, pWho.Rotation) = (pWhere.Position, pWhere.Rotation);
        pWho.GetBelow<LookPlayer>()?.Enabled = false;
        // The companion's body may have been left beside her.
        if (pWho.Get<Ysolde>() != null && pWho.Child("ysolde") is { } body)
            (body.LocalPosition, body.LocalRotation) = (default, Quaternion.Identity);
    }

    void OnStopImmediately() => easingStartTime = -1;

    protected override void EachFrame()
    {
        if (easingStartTime < 0) return;
        var cameraManager = CameraManager.Instance;
        var e = cameraManager.GetEasingValue(easingType, easingStartTime, easingDuration);
        Owner.Position = Vector3.Lerp(startPosition, endPosition, Math.Clamp(e, 0, 1));
        if (handleRotation) Turn(cameraManager, e);
        if (idleAtFinish && e >= idleAtTime && !standsIdle)
        {
            standsIdle = true;
            Owner.Send(Messages.OnIdle, required: true);
        }
        if (e >= 1) easingStartTime = -1;
    }

    void Turn(CameraManager cameraManager, float e)
    {
        if (rotateFromBeginning)
        {
            Owner.Rotation = Quaternion.Lerp(startRotation, endRotation, e);
            return;
        }
        if (e <= rotateAtTime)
        {
            Owner.Rotation = Angles.Look(startDirection);
            return;
        }
        if (!turnsAtLast)
        {
            turnsAtLast = true;
            (easingStartTimeRotation, easingDurationRotation) = (TimeManager.time, easingDuration - (TimeManager.time - easingStartTime));
            startRotation = Angles.Look(Owner.Forward);
        }
        Owner.Rotation = Quaternion.Lerp(startRotation, endRotation,
            cameraManager.GetEasingValue(easingType, easingStartTimeRotation, easingDurationRotation));
    }
}
