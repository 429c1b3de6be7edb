namespace Wyrmbinder;

/// <summary>Asks with a dialog of the game. Where a scene has none, that is as if the player had waved it away.</summary>
sealed class GameAlerts : IAlerts
{
    public void Open(string title, string message, string button, IReadOnlyList<string> otherButtons, bool pausesGame)
    {
        if (UIManager.Instance.GetPopup("AlertPopup") is { } popup)
            popup.Need<UIAlertPopup>().Ask(title, message, [button, .. otherButtons], pausesGame);
        else AlertViewBindings.Answer(button);
    }
}
