using Engine;

namespace Wyrmbinder;

// Opens popups one after another, each when nothing else has the player's attention.
public sealed partial class UIRoot
{
    /// <summary>Of several popups that wait, the one with the highest comes first.</summary>
    public const int QUEST_POPUP_PRIORITY = 0, REWARD_POPUP_PRIORITY = 1, EQUIPMENT_POPUP_PRIORITY = 2,
        LEVEL_UP_POPUP_PRIORITY = 3, CONGRATULATIONS_POPUP_PRIORITY = 4, SHARE_ON_FACEBOOK_POPUP_PRIORITY = 5;

    readonly Dictionary<string, UIAnimatedPopup> popups = [];
    // What waits until the current popup is closed, in the order of asking. A reward page may wait several times.
    readonly List<UIAnimatedPopup> waiting = [];
    UIAnimatedPopup? current;
    // Runs until the current popup may be seen.
    Routine? opening;

    /// <summary>Opens a popup, or has it wait, and returns its object.</summary>
    public SceneObject? OpenPopup(string name)
    {
        if (Find(name) is not { } popup)
        {
            Log.Warn($"There is no popup \"{name}\" to open.");
            return null;
        }
        if (Current == null)
        {
            // Its turn may have been about to come.
            if (!IsRewardPage(popup)) waiting.Remove(popup);
            Begin(popup);
        }
        else if (IsRewardPage(popup) || (popup != current && !waiting.Contains(popup) && !popup.Owner.IsActive))
        {
            Log.Info($"Will open {name} fDelay {popup.Delay}");
            waiting.Add(popup);
        }
        return popup.Owner;
    }

    public void ClosePopup(SceneObject popup) => ClosePopup(popup.Name);

    public void ClosePopup(string name)
    {
        if (Find(name) is not { } popup)
        {
            Log.Warn($"There is no popup \"{name}\" to close.");
            return;
        }
        if (popup != current) waiting.Remove(popup);
        else if (opening is { IsDone: false }) End(popup);
        else popup.Close();
    }

    /// <summary>A popup has played its end.</summary>
    public void PopupClosed(UIAnimatedPopup popup)
    {
        if (popup == current) End(popup);
    }

    /// <summary>A popup goes at once.</summary>
    public void PopupClosedForced(UIAnimatedPopup popup)
    {
        End(popup);
        popup.Owner.SetActive(false);
    }

    /// <summary>Makes room for the pause, or for the end of the game.</summary>
    public void CloseActivePopupOnPause()
    {
        foreach (var popup in popups.Values)
            if (popup.IsAlive() && popup.Owner.IsActive) popup.ForceClose();
    }

    /// <summary>A popup that lies below the pause would come to light on whatever page is next.</summary>
    public void CloseCoveredPopup()
    {
        if (Current is { } popup && UIManager.Instance.IsPopupInStack(popup.Need<UIPopup>())) popup.ForceClose();
    }

    public bool IsActive(string name) => Find(name) is { Owner.IsActive: true };
    public bool IsOpen(string name) => Find(name) is { } popup && (popup == current || waiting.Contains(popup));
    public bool IsAnyPopupOpen() => waiting.Count > 0 || ThereAreActivePopups();
    public bool CanShowRateIt() => !IsAnyPopupOpen();
    public bool ThereAreActivePopups() => Current != null;

    public bool ThereAreActivePopups2()
    {
        foreach (var popup in popups.Values)
            if (popup.IsAlive() && popup.Owner.IsActive) return true;
        return false;
    }

    UIAnimatedPopup? Current => current.OrNone();

    UIAnimatedPopup? Find(string name) => popups.GetValueOrDefault(name).OrNone();

    static bool IsRewardPage(UIAnimatedPopup popup) => popup.Get<IRewardPage>() != null;

    void RegisterPopups()
    {
        foreach (var popup in Owner.GetAllBelow<UIAnimatedPopup>(inactiveToo: true)) popups.TryAdd(popup.Owner.Name, popup);
    }

    void UpdatePopups()
    {
        StepAsideForTalk();
        if (waiting.Count == 0 || Current != null) return;
        var next = waiting[0];
        foreach (var popup in waiting)
            if (popup.Priority > next.Priority) next = popup;
        waiting.Remove(next);
        if (next.IsAlive()) Begin(next);
    }

    /// <summary>Whoever speaks while a popup is open is heard first.</summary>
    void StepAsideForTalk()
    {
        if (Current is not { IsClosing: false } popup || UIManager.Instance.FrontPopup.OrNone()?.Owner != popup.Owner) return;
        popup.Owner.SetActive(!Manners.AnyPopup.MustGo);
    }

    void Begin(UIAnimatedPopup popup)
    {
        current = popup;
        opening = null;
        opening = Start(OpenWhenSafe(popup));
    }

    void End(UIAnimatedPopup popup)
    {
        UIManager.IfAny?.RemovePopupFromStack(popup.Need<UIPopup>());
        if (popup != current) return;
        current = null;
        opening?.Stop();
    }

    IEnumerator<Wait> OpenWhenSafe(UIAnimatedPopup popup)
    {
        var (delay, patient) = (popup.Delay + popup.Hesitation, popup.Get<IPatientPopup>());
        // Whoever asks for a patient one may begin a scene in the same breath.
        if (patient != null) yield return Wait.FrameEnd;
        // Its delay passes only while the player is free.
        while ((patient?.MustWait ?? Manners.AnyPopup.MustWait) || (delay -= Time.Delta) > 0) yield return Wait.FrameEnd;

        if (patient?.IsCalledOff() == true)
        {
            current = null;
            yield break;
        }
        popup.Open();
        UIManager.Instance.PushPopup(popup.Need<UIPopup>());
        popup.Delay = 0;
    }
}
