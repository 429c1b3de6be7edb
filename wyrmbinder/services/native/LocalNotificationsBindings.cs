/*
 * Passes scheduling and cancelling straight to the Reminders of the current Outside, and keeps no
 * list of its own.
 */
namespace Wyrmbinder;

/// <summary>Hands reminders to the device.</summary>
public static class LocalNotificationsBindings
{
    public static void Schedule(string text, string action, int delay, string title) =>
        Outside.Current.Reminders.Schedule(text, action, delay, title);

    public static void CancelAll() => Outside.Current.Reminders.CancelAll();
}
