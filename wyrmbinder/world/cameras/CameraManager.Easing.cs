namespace Wyrmbinder;

// How far along a move is, for cameras and for those who walk on a stage; and one such move of the manager's own, its field of view.
public sealed partial class CameraManager
{
    public enum EasingTypes
    {
        EaseInOutQuad, EaseInOutCubic, EaseOutQuad, EaseOutCubic, EaseInQuad, EaseInCubic, Lerp,
        /// <summary>Never quite arrives. All who use it at the same time share one progress.</summary>
        SmoothDamp,
        /// <summary>At once.</summary>
        None,
    }

    const float DefaultFov = 45;

    float easingSmoothDamp, easingsmoothDampVel;
    float fovEasingStartTime = -1, fovEasingDuration, fovStart, fovTarget;
    EasingTypes fovEasingType;

    /// <summary>The share of a move that is done, from 0 to 1, by the game's clock.</summary>
    public float GetEasingValue(EasingTypes easingType, float easingStartTime, float easingDuration)
    {
        if (easingType == EasingTypes.SmoothDamp)
            return easingSmoothDamp = Smoothing.Towards(easingSmoothDamp, 1, ref easingsmoothDampVel, easingDuration,
                TimeManager.deltaTime, fastest: 6);
        var t = TimeManager.time - easingStartTime;
        if (t >= easingDuration) return 1;
        return easingType switch
        {
            EasingTypes.EaseInOutQuad => RNXEasing.EaseInOutQuad(t, 0, 1, easingDuration),
            EasingTypes.EaseInOutCubic => RNXEasing.EaseInOutCubic(t, 0, 1, easingDuration),
            EasingTypes.EaseOutQuad => RNXEasing.EaseOutQuad(t, 0, 1, easingDuration),
            EasingTypes.EaseOutCubic => RNXEasing.EaseOutCubic(t, 0, 1, easingDuration),
            EasingTypes.EaseInQuad => RNXEasing.EaseInQuad(t, 0, 1, easingDuration),
            EasingTypes.EaseInCubic => RNXEasing.EaseInCubic(t, 0, 1, easingDuration),
            EasingTypes.Lerp => Math.Clamp(t / easingDuration, 0, 1),
            _ => 0,
        };
    }

    /// <summary>Eases the field of view from where it is.</summary>
    public void OnStartFovEasing(float target, EasingTypes easeType, float duration)
    {
        (fovStart, fovTarget) = (cameraRef.FieldOfView, target);
        (fovEasingType, fovEasingStartTime, fovEasingDuration) = (easeType, TimeManager.time, duration);
    }

    void OnResetSmoothdamp() => (easingSmoothDamp, easingsmoothDampVel) = (0, 0);

    void OnResetFov() => cameraRef.FieldOfView = DefaultFov;

    void UpdateFov()
    {
        var progress = GetEasingValue(fovEasingType, fovEasingStartTime, fovEasingDuration);
        cameraRef.FieldOfView = fovStart + (fovTarget - fovStart) * Math.Clamp(progress, 0, 1);
        if (progress >= 1) fovEasingStartTime = -1;
    }
}
