using Engine;

namespace Wyrmbinder;

// The open popups, the front one last.
public sealed partial class UIManager
{
    /// <summary>An open popup, and whether it stopped the game when it was opened: that may change meanwhile.</summary>
    readonly record struct OpenPopup(UIPopup Popup, bool PausesGame);

    readonly List<OpenPopup> popupsStack = [];

    public UIPopup? FrontPopup => popupsStack.Count > 0 ? popupsStack[^1].Popup : null;

    /// <summary>An open popup holds the game's clock.</summary>
    internal bool IsGameStopped => popupsStack.Exists(static open => open.PausesGame);

    public void AddPopup(UIPopup popup) => popups.Add(popup);

    public void RemovePopup(UIPopup popup)
    {
        while (RemovePopupFromStack(popup)) { }
        popups.Remove(popup);
    }

    public UIPopup? GetPopup(string name) => Find(popups, name);

    public bool IsPopupInStack(UIPopup popup) => PlaceOf(popup) >= 0;
    public bool IsPopupInStack(string name) => GetPopup(name) is { } popup && IsPopupInStack(popup);

    /// <summary>Opens a popup over all others.</summary>
    public void PushPopup(UIPopup popup)
    {
        HideFront();
        popupsStack.Add(Open(popup));
        popup.Owner.SetActive(true);
    }

    public void PushPopup(string name)
    {
        if (GetPopup(name) is { } popup) PushPopup(popup);
        else WarnOfUnknown(name);
    }

    /// <summary>Opens a popup that is seen once all others are closed.</summary>
    public void EnqueuePopup(UIPopup popup)
    {
        if (popupsStack.Count == 0) PushPopup(popup);
        else popupsStack.Insert(0, Open(popup));
    }

    public void EnqueuePopup(string name)
    {
        if (GetPopup(name) is { } popup) EnqueuePopup(popup);
        else WarnOfUnknown(name);
    }

    /// <summary>Closes the front popup.</summary>
    public bool PopPopup()
    {
        if (popupsStack.Count == 0) return false;
        Close(popupsStack.Count - 1);
        return true;
    }

    /// <summary>Closes a popup wherever it is.</summary>
    public bool RemovePopupFromStack(UIPopup popup)
    {
        var place = PlaceOf(popup);
        if (place < 0) return false;
        Close(place);
        return true;
    }

    public bool RemovePopupFromStack(string name) => GetPopup(name) is { } popup && RemovePopupFromStack(popup);

    public bool BringPopupToFront(UIPopup popup)
    {
        var place = PlaceOf(popup);
        if (place < 0) return false;
        if (place == popupsStack.Count - 1) return true;
        var entry = popupsStack[place];
        popupsStack.RemoveAt(place);
        HideFront();
        popupsStack.Add(entry);
        popup.Owner.SetActive(true);
        return true;
    }

    public bool BringPopupToFront(string name) => GetPopup(name) is { } popup && BringPopupToFront(popup);

    public void ClearPopups()
    {
        while (PopPopup()) { }
    }

    void HideFront()
    {
        // Who hears that a popup is hidden may open another one at once.
        while (FrontPopup?.Owner is { IsActiveSelf: true, IsDestroyed: false } front) front.SetActive(false);
    }

    int PlaceOf(UIPopup popup)
    {
        for (var i = popupsStack.Count - 1; i >= 0; i--)
            if (popupsStack[i].Popup == popup) return i;
        return -1;
    }

    OpenPopup Open(UIPopup popup)
    {
        if (popup.pausesGame)
        {
            TimeManager.Instance.MasterSource.Pause();
            PutFlyersAway();
        }
        return new(popup, popup.pausesGame);
    }

    void Close(int place)
    {
        var wasFront = place == popupsStack.Count - 1;
        var (popup, pausesGame) = popupsStack[place];
        popupsStack.RemoveAt(place);
        popup.OnRemoveFromStack();
        popup.Owner.SetActive(false);
        if (pausesGame) TimeManager.IfAny?.MasterSource.Resume();
        if (wasFront) FrontPopup?.Owner.SetActive(true);
    }

    static void WarnOfUnknown(string name) => Log.Warn($"There is no popup \"{name}\" to open.");
}
