using Engine;

namespace Wyrmbinder;

/// <summary>A way to move the main camera. It is enabled only while the player does what it is made for.</summary>
public abstract class CameraType : Component
{
    public GameplaysManager.GameplayTypes gameplayType;
}
