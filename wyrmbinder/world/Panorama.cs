using Engine;

namespace Wyrmbinder;

/// <summary>A flight of the camera over the land.</summary>
public sealed class Panorama : Component
{
    static Panorama() => Game.Forgotten += static () => IsInPanorama = false;

    public static bool IsInPanorama { get; set; }
}
