using Engine;

namespace Wyrmbinder;

/// <summary>Short cuts for those who make the game.</summary>
public static class CheatsManager
{
    static CheatsManager() => Game.Forgotten += static () => ShowTeleports = false;

    public static bool ShowTeleports { get; set; }
}
