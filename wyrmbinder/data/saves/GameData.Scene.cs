using Engine;

namespace Wyrmbinder;

// What the player's progress needs to know of the world around it.
public static partial class GameData
{
    /// <summary>Whether a page or popup is on the screen.</summary>
    static bool IsOpen(string page) => GameManager.IfAny?.uiGO.Child(page) is { IsActive: true };

    /// <summary>The world's page tells the player when he can pay for better equipment.</summary>
    static void RemindOfEquipment()
    {
        if (WorldGame.IfAny?.HUD is { IsOn: true } page) page.CheckForEquipmentReminder();
    }

    // The pages of a world that is still being made are not ready. They look at the amounts when they are.
    static IEnumerable<IPurseDisplay> Displays =>
        GameManager.IfAny?.uiGO.GetAllBelow<IPurseDisplay>().Where(static d => d is Component { IsOn: true }) ?? [];
}
