/*
 * Asks a yes or no question when enabled; both answers click and pop it through Signal_OnCancel,
 * and yes then quits the game.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Asks before the player leaves for the title.</summary>
public sealed class UIConfirmQuitWebPopup : Component
{
    public UITextField tfText = null!, tfYes = null!, tfNo = null!;
    public UIButton? btYes, btNo;

    public void Signal_OnConfirm(UIButton button)
    {
        // Options and pause are taken off the stack before this popup is popped, so neither is
        // left there when the game quits.
        UIManager.Instance.RemovePopupFromStack("OptionsPopup");
        UIManager.Instance.RemovePopupFromStack("PausePopup");
        Signal_OnCancel(button);
        GameManager.Instance.QuitGame();
    }

    public void Signal_OnCancel(UIButton button)
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIManager.Instance.PopPopup();
    }

    protected override void WhenEnabled()
    {
        tfText.Show(GetLocaleString("web_are_you_sure"));
        tfYes.Show(GetLocaleString("yes"));
        tfNo.Show(GetLocaleString("no"));
    }
}
