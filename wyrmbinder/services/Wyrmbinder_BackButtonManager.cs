using Engine;

namespace Wyrmbinder;

/// <summary>
/// Makes one thing of each press of Escape, whatever is open: the front popup hears it, or the page, or the game pauses. It also
/// pauses when the window loses its focus.
/// </summary>
public sealed class Wyrmbinder_BackButtonManager : Service<Wyrmbinder_BackButtonManager>
{
    bool hasFocus = true;

    /// <summary>Ends the program as closing its window does.</summary>
    public static void QuitGame() => Game.Quit();

    protected override void EachFrame()
    {
        if (UIManager.Get() is not { } pages) return;
        HandleFocus(pages);
        if (!Controls.Back.WentDown) return;
        Log.Info("*********************BackButton***********************");
        if (!pages.IsLocked) HandleBackKeyPressed(pages);
    }

    void HandleFocus(UIManager pages)
    {
        var hadFocus = hasFocus;
        hasFocus = AndroidUtils.HasFocus();
        pages.LacksFocus = !hasFocus;
        if (hadFocus && !hasFocus) Pause();
    }

    static void HandleBackKeyPressed(UIManager pages)
    {
        var page = pages.ActivePageName;
        // Popups lie over a find, and may have stopped the clock by which it would close.
        if (pages.FrontPopup == null && UIArtifactCollectedMenu.Shown is { } find) find.Owner.Send(Messages.OnBackButtonAction);
        // No pause comes while the player is asked, so the key would do nothing.
        else if (pages.FrontPopup?.Get<UIAlertPopup>() is { } alert) alert.Owner.Send(Messages.OnBackButtonAction);
        else if (!pages.IsPopupInStack("PausePopup") && IsTooBusy(pages, page)) Pause();
        else if (pages.FrontPopup is { } popup) popup.Owner.Send(Messages.OnBackButtonAction);
        else if (page == "") return;
        else if (page == "StartPage") QuitGame();
        else if (WorldGame.Instance?.GenericHUD is { IsFacebookSharePopupActive: true } notices) notices.HideFacebookSharePopup();
        else if (pages.ActivePage is { Owner.IsActive: true } active) active.Owner.Send(Messages.OnBackButtonAction);
        else Pause();
    }

    /// <summary>Nothing may be closed by accident now, so there is a pause first.</summary>
    static bool IsTooBusy(UIManager pages, string page) => DialogsManager.Instance is { IsInDialog: true }
        || (TutorialsManager.Instance is { InTutorial: true } && page is not ("" or "TutorialComplete" or "Bow_Tutorial" or "BowIcon_Tutorial"))
        || pages.FrontPopup?.Owner.Name is "RewardPage" or "LevelUpPopup" or "FightBoostPopup";

    static void Pause() => WorldGame.Instance?.PushPausePopupIngame();
}
