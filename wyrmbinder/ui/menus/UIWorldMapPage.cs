using Engine;

namespace Wyrmbinder;

/// <summary>The map of all worlds.</summary>
public sealed class UIWorldMapPage : Component
{
    static UIWorldMapPage() => Game.Forgotten += static () => IsFading = false;

    /// <summary>It fades towards another screen.</summary>
    public static bool IsFading { get; set; }
}
