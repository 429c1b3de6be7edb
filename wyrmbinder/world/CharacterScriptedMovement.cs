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
    float rotateAtTime, idleAtFinishTime;

    /// <summary>Starts a move from where the figure is.</summary>
    /// <param name="_rotateAtBeginning">It turns all the way; otherwise it looks where it goes, and turns after a share of the way.</param>
    /// <param name="_idleAtTime">The share of the way after which it walks no longer, if it is to stand idle in the end.</param>
    /// <param name="_handleRotation">False leaves it to others where the figure looks.</param>
    public void OnSetScriptedMovement(Vector3 targetPos, Quaternion targetRot, CameraManager.EasingTypes _easingType, float _easingDuration,
        bool _rotateAtBeginning, float _rotateAtTime, bool _idleAtFinish, float _idleAtTime, bool _handleRotation)
    {
        (standsIdle, turnsAtLast) = (false, false);
        if (_easingType == CameraManager.EasingTypes.None)
        {
            (Owner.Position, Owner.Rotation) = (targetPos, targetRot);
            return;
        }
        (easingType, easingStartTime, easingDuration) = (_easingType, TimeManager.time, _easingDuration);
        (rotateAtTime, idleAtFinish, idleAtFinishTime, handleRotation) = (_rotateAtTime, _idleAtFinish, _idleAtTime, _handleRotation);
        (startPosition, startRotation) = (Owner.Position, Owner.Rotation);
        (endPosition, endRotation) = (targetPos, targetRot);
        var way = endPosition - startPosition;
        startDirection = way.LengthSquared() > 1e-8f ? Vector3.Normalize(way) : Owner.Forward;
        rotateFromBeginning = _rotateAtBeginning || Angles.Apart(Owner.Forward, startDirection) < 10;
    }

    /// <summary>Puts somebody on a mark at once.</summary>
    public void OnSetScriptedMovement(SceneObject pWho, SceneObject pWhere)
    {
        (standsIdle, turnsAtLast) = (false, false);
        (pWho.Position, pWho.Rotation) = (pWhere.Position, pWhere.Rotation);
        pWho.GetBelow<LookPlayer>()?.Enabled = false;
        // The companion's body may have been left beside her.
        if (pWho.Get<Ysolde>() != null && pWho.Child("ysolde") is { } body) (body.LocalPosition, body.LocalRotation) = (default, Quaternion.Identity);
    }

    void OnStopImmediately() => easingStartTime = -1;

    protected override void EachFrame()
    {
        if (easingStartTime < 0) return;
        var cameraManager = CameraManager.Instance;
        var e = cameraManager.GetEasingValue(easingType, easingStartTime, easingDuration);
        Owner.Position = Vector3.Lerp(startPosition, endPosition, Math.Clamp(e, 0, 1));
        if (handleRotation) Turn(cameraManager, e);
        if (idleAtFinish && e >= idleAtFinishTime && !standsIdle)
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
