namespace Wyrmbinder;

/// <summary>A question with a few buttons. Whoever asks registers for <see cref="Answered"/>.</summary>
public static class AlertViewBindings
{
    public const string Answered = "alertButtonClicked";

    public static void AlertBox(string title, string message, string button, string[] otherButtons, bool pauseGame) =>
        Outside.Current.Alerts.Open(title, message, button, otherButtons, pauseGame);

    internal static void Answer(string label) => NativeDispatcher.Tell($"{Answered}|{label}");
}
