using Engine;

namespace Wyrmbinder;

/// <summary>Asks now and then what the player thinks of the game.</summary>
public static class Wyrmbinder_RateItManager
{
    static Wyrmbinder_RateItManager() => Game.Forgotten += static () => CanShowPausePopup = true;

    /// <summary>False while the question is on the screen.</summary>
    public static bool CanShowPausePopup { get; set; } = true;
}
