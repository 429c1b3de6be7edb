using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Has the main camera during cut-scenes: holds it still, or carries it from one view to the next.</summary>
[Order(910)]
public sealed class CutsceneCamera : CameraType
{
    float easingStartTime = -1, easingDuration;
    CameraManager.EasingTypes easingType;
    Vector3 startPosition, endPosition;
    Quaternion startRotation = Quaternion.Identity, endRotation;

    // Off until the first cut-scene, or it would hold a camera that others move.
    public CutsceneCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.Cutscene, false);

    /// <summary>Holds the camera where it is.</summary>
    public void OnReset() => (startPosition, startRotation) = (Owner.Position, Owner.Rotation);

    public void OnStopCutsceneCamera()
    {
        easingStartTime = -1;
        Owner.Send(Messages.OnResetSmoothdamp, required: true);
    }

    public void OnRepeatCutscene()
    {
        OnReset();
        OnStopCutsceneCamera();
        EachFrame();
    }

    /// <summary>Moves to a view; without easing it is a cut.</summary>
    public void OnSetStartTransform(SceneObject startTr, CameraManager.EasingTypes _easingType, float _easingDuration) =>
        MoveTo(startTr.Position, startTr.Rotation, _easingType, _easingDuration);

    /// <summary>Moves to where something is looked at from, as the game's own cameras do.</summary>
    /// <param name="skew">Degrees that the camera leans to one side.</param>
    public void OnSetToGameplayCamera(SceneObject sourceTr, SceneObject lookAtTr, CameraManager.EasingTypes _easingType,
        float _easingDuration, float skew) =>
        MoveTo(sourceTr.Position, Angles.Look(lookAtTr.Position - sourceTr.Position) * Angles.About(Vector3.UnitZ, skew),
            _easingType, _easingDuration);

    /// <summary>Plays a clip that the camera's own player knows.</summary>
    public void PlayLegacyAnimation(ObjectClip pAnim) => Need<ClipPlayer>().Play(pAnim.Name);

    // Clips of the camera move after this, so they have the last word.
    protected override void EachFrame()
    {
        var (position, rotation) = (startPosition, startRotation);
        var cameraManager = CameraManager.Instance;
        if (easingStartTime >= 0)
        {
            var e = cameraManager.GetEasingValue(easingType, easingStartTime, easingDuration);
            (position, rotation) = (Vector3.Lerp(startPosition, endPosition, e), Quaternion.Lerp(startRotation, endRotation, e));
            if (e >= 1) (easingStartTime, startPosition, startRotation) = (-1, endPosition, endRotation);
        }
        if (cameraManager.MustShakeSource) position += cameraManager.Noise;
        (Owner.Position, Owner.Rotation) = (position, rotation);
        if (cameraManager.MustShakeTarget) Owner.LookAt(position + Owner.Forward + cameraManager.Noise, Owner.Up);
    }

    void MoveTo(Vector3 position, Quaternion rotation, CameraManager.EasingTypes type, float duration)
    {
        if (type == CameraManager.EasingTypes.None)
        {
            (Owner.Position, Owner.Rotation, easingStartTime) = (position, rotation, -1);
            OnReset();
            return;
        }
        OnReset();
        (endPosition, endRotation) = (position, rotation);
        (easingType, easingStartTime, easingDuration) = (type, TimeManager.time, duration);
        Owner.Send(Messages.OnResetSmoothdamp, required: true);
    }
}
