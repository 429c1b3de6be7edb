using Engine;

namespace Wyrmbinder;

/// <summary>
/// Makes one thing of each press of Escape, whatever is open: the front popup hears it, or the page, or the game pauses. It also
/// pauses when the window loses its focus.
/// </summary>
public sealed class Wyrmbinder_BackButtonManager : Manager<Wyrmbinder_BackButtonManager>
{
    bool hasFocus = true;

    public static Wyrmbinder_BackButtonManager? Instance => Get();

    /// <summary>Ends the program at once.</summary>
    public static void QuitGame() => Game.Quit();

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.KeepAcrossScenes();
    }

    protected override void EachFrame()
    {
        if (UIManager.Get() is not { } pages) return;
        HandleFocus(pages);
        if (Keyboard.Back.WentDown && !pages.disableInputs) HandleBackKeyPressed(pages);
    }

    void HandleFocus(UIManager pages)
    {
        var now = Game.Host?.HasFocus != false;
        if (now != hasFocus)
        {
            (hasFocus, pages.disableInputs) = (now, !now);
            if (!now) Pause();
        }
        if (!hasFocus) pages.disableInputs = true;
    }

    static void HandleBackKeyPressed(UIManager pages)
    {
        var page = pages.ActivePageName;
        if (!pages.IsPopupInStack("PausePopup") && IsTooBusy(pages, page)) Pause();
        else if (pages.FrontPopup is { } popup) popup.Owner.Send("OnBackButtonAction");
        else if (UIArtifactCollectedMenu.Shown is { } find) find.Owner.Send("OnBackButtonAction");
        else if (page == "StartPage") QuitGame();
        else if (pages.ActivePage is { Owner.IsActive: true } active) active.Owner.Send("OnBackButtonAction");
        else if (page != "") Pause();
    }

    /// <summary>Nothing may be closed by accident now, so there is a pause first.</summary>
    static bool IsTooBusy(UIManager pages, string page) => DialogsManager.Instance is { IsInDialog: true }
        || (TutorialsManager.Instance is { InTutorial: true } && page is not ("" or "TutorialComplete" or "Bow_Tutorial" or "BowIcon_Tutorial"))
        || pages.FrontPopup?.Owner.Name is "RewardPage" or "LevelUpPopup" or "FightBoostPopup";

    static void Pause() => WorldGame.Instance?.PushPausePopupIngame();
}
