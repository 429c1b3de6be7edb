namespace Wyrmbinder;

/// <summary>Asks the player a question.</summary>
public interface IAlerts
{
    /// <summary>The answer comes through the <see cref="NativeDispatcher"/>, as the label of a button.</summary>
    void Open(string title, string message, string button, IReadOnlyList<string> otherButtons, bool pausesGame);
}
