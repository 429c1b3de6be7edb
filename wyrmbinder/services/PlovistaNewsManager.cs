/*
 * Keeps the last message counts read from the native side and serves them to the rest of the game.
 * It listens from its creation on: an event makes it read both counts anew, then refresh the
 * button if the start page is the active one. Until the first such event both counts are 0.
 */
namespace Wyrmbinder;

/// <summary>Knows how much news the publisher has, and tells the title page when that changes.</summary>
public sealed class PlovistaNewsManager : Service<PlovistaNewsManager>
{
    int unreadNews, totalNews;

    public int UnreadNews => unreadNews;
    public int TotalNews => totalNews;

    public void ShowNews() => PVUtilsBindings.ShowBoard();

    protected override void WhenCreated()
    {
        base.WhenCreated();
        NativeDispatcher.Instance.RegisterEvent("PVUtilsAvailabilityChanged", onAvailabilityChanged);
        NativeDispatcher.Instance.RegisterEvent("PVUtilsNewMessages", onNewMessagesChanged);
        NativeDispatcher.Instance.RegisterEvent("PVUtilsNewAppAvailable", onNewApplicationVersionAvailable);
    }

    /// <summary>
    /// A change of availability may change the counts too, so it takes the same path. The parameter
    /// is not used by either.
    /// </summary>
    void onAvailabilityChanged(string? parameter) => onNewMessagesChanged(parameter);

    void onNewMessagesChanged(string? parameter)
    {
        PVUtilsBindings.GetMessagesCount(out unreadNews, out totalNews);
        // On another page only the counts change, so that page must read them for itself when it
        // opens.
        if (UIManager.IfAny is { ActivePageName: "StartPage", ActivePage: { } title })
            title.Need<UIStartPage>().UpdateNewsfeedButton(false);
    }

    // The store tells of new versions.
    static void onNewApplicationVersionAvailable(string? parameter) { }
}
