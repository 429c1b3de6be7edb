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
        if (UIManager.IfAny is not { } pages) return;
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
        var front = pages.FrontPopup;
        // Popups lie over a find, and may have stopped the clock by which it would close.
        if (front == null && UIArtifactCollectedMenu.Shown is { } find) find.Owner.Send(Messages.OnBackButtonAction);
        else if (!pages.IsPopupInStack("PausePopup") && PausesFirst(front, pages.ActivePage)) Pause();
        else if (front != null) front.Owner.Send(Messages.OnBackButtonAction);
        else if (pages.ActivePage is not { } page) return;
        else if (WorldGame.IfWorld?.GenericHUD is { IsFacebookSharePopupActive: true } notices) notices.HideFacebookSharePopup();
        else if (page.Owner.IsActive) page.Owner.Send(Messages.OnBackButtonAction);
        else Pause();
    }

    /// <summary>Nothing may be closed by accident now.</summary>
    static bool PausesFirst(UIPopup? front, UIPage? page) => front?.OnBackKey switch
    {
        UIPopup.BackKeys.AlwaysPressesItsButton => false,
        UIPopup.BackKeys.PausesGame => true,
        _ => Attention.IsOn(Sight.Talk) || (Attention.IsOn(Sight.Teaching) && page != null && !IsReadLesson(page)),
    };

    /// <summary>A lesson that has the page, and a button to go on.</summary>
    static bool IsReadLesson(UIPage page) => page.Get<Tutorial>() != null && UIBackButton.FrontBelow(page.Owner) != null;

    static void Pause() => WorldGame.IfAny?.PushPausePopupIngame();
}
