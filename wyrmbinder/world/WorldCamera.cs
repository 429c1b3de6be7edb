namespace Wyrmbinder;

/// <summary>Circles whom the player steers.</summary>
public sealed class WorldCamera : CameraType
{
    /// <summary>The player may walk, look around and touch the world.</summary>
    public bool InputEnabled { get; set; } = true;
}
