namespace Wyrmbinder;

/// <summary>Shows the player a line while the game is not running.</summary>
public interface IReminders
{
    /// <param name="delay">Seconds from now.</param>
    void Schedule(string text, string action, int delay, string title);
    void CancelAll();
}
