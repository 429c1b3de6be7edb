using Engine;

namespace Wyrmbinder;

/// <summary>The hero has reached a new level.</summary>
public sealed class UILevelUpPopup : Component
{
    static UILevelUpPopup() => Game.Forgotten += static () => CanShowPausePopup = true;

    /// <summary>False from the beginning of the feast until the popup is closed.</summary>
    public static bool CanShowPausePopup { get; set; } = true;
}
