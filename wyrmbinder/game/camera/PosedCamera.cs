using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>Holds still where it was put, and glides when it is told to. It is on the battle's object, and moves the main camera.</summary>
public abstract class PosedCamera : CameraType
{
    (Vector3 Position, Quaternion Rotation) start, end;
    EasingTypes easingType;
    float easingStartTime = -1, easingDuration;

    // A battle is in the world long before it is fought, and must not take the camera until then.
    protected PosedCamera(GameplaysManager.GameplayTypes mode) => (gameplayType, Enabled) = (mode, false);

    protected static SceneObject Film => GameManager.Instance.cameraGO;

    /// <summary>Holds the picture as it is.</summary>
    public void OnReset()
    {
        start = (Film.Position, Film.Rotation);
        easingStartTime = -1;
    }

    public void OnSetStartTransform(SceneObject startTr, EasingTypes easing, float duration) =>
        GoTo((startTr.Position, startTr.Rotation), easing, duration);

    /// <summary>Goes to where the fight camera will take over.</summary>
    public void OnSetToGameplayCamera(SceneObject sourceTr, SceneObject lookAtTr, EasingTypes easing, float duration, float skew) =>
        GoTo((sourceTr.Position, Angles.Look(lookAtTr.Position - sourceTr.Position) * Angles.About(Vector3.UnitZ, skew)), easing, duration);

    protected override void EachFrameLate()
    {
        var (camera, manager) = (Film, CameraManager.Instance);
        var (position, rotation) = start;
        if (easingStartTime >= 0)
        {
            var part = manager.GetEasingValue(easingType, easingStartTime, easingDuration);
            (position, rotation) = (Vector3.Lerp(start.Position, end.Position, part), Quaternion.Lerp(start.Rotation, end.Rotation, part));
            if (part >= 1) (start, easingStartTime) = (end, -1);
        }
        (camera.Position, camera.Rotation) = (position + manager.Noise, rotation);
        camera.LookAt(camera.Position + camera.Forward + manager.Noise, camera.Up);
    }

    void OnStopCutsceneCamera() => StopGliding();

    void GoTo((Vector3 Position, Quaternion Rotation) pose, EasingTypes easing, float duration)
    {
        var camera = Film;
        StopGliding();
        if (easing == EasingTypes.None)
        {
            start = pose;
            (camera.Position, camera.Rotation) = pose;
            return;
        }
        start = (camera.Position, camera.Rotation);
        (end, easingType, easingDuration, easingStartTime) = (pose, easing, duration, TimeManager.time);
    }

    void StopGliding()
    {
        easingStartTime = -1;
        CameraManager.Instance.Owner.Send(Messages.OnResetSmoothdamp);
    }
}
