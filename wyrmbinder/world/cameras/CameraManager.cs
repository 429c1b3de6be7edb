using Engine;

namespace Wyrmbinder;

/// <summary>
/// On the main camera: enables the way to move it that fits what the player does, shakes it, and eases its field of view.
/// </summary>
[Order(900)]
public sealed partial class CameraManager : Manager<CameraManager>
{
    List<CameraType> cameras = [];
    Camera cameraRef = null!;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        cameras = Owner.GetAllBelow<CameraType>();
        cameraRef = Need<Camera>();
    }

    protected override void EachFrame()
    {
        if (noiseActive) UpdateNoise();
        if (fovEasingStartTime >= 0) UpdateFov();
    }

    void OnGameplayChanged(GameplaysManager.GameplayTypes newGameplayType)
    {
        foreach (var camera in cameras) camera.Enabled = camera.gameplayType == newGameplayType;
    }
}
