using Engine;
using static Wyrmbinder.Character;

namespace Wyrmbinder;

// The buttons of a fight. There are two sets of them, for two ways to hold one's hands; the player chooses one.
public sealed partial class UIIngamePage
{
    const string LayoutKey = "alternateControls";

    public UIButton? pauseButton, leftArrowButton, rightArrowButton, shieldButton, swordButton;
    public UIButton? alt_leftArrowButton, alt_rightArrowButton, alt_shieldButton, alt_swordButton;

    static UIIngamePage() => Game.Forgotten += static () => (alternateControls, NeedToSwap) = (false, false);

    public static bool alternateControls { get; private set; }

    /// <summary>The player has just chosen the other set; the page shows it as soon as it can.</summary>
    public static bool NeedToSwap { get; set; }

    UIPotions Potions => potions.Needed().GetBelow<UIPotions>(inactiveToo: true).Needed();

    /// <summary>Chooses the other set of buttons, for good.</summary>
    public static void ToggleControls()
    {
        alternateControls = !alternateControls;
        Preferences.Set(LayoutKey, alternateControls ? 1 : 0);
        Preferences.Save();
    }

    void FindButtons()
    {
        pauseButton ??= Find("TopCenterAnchor/PauseButton");
        leftArrowButton ??= Find("BottomLeftAnchor/LeftArrowButton");
        rightArrowButton ??= Find("BottomRightAnchor/RightArrowButton");
        shieldButton ??= Find("BottomLeftAnchor/ShieldButton");
        swordButton ??= Find("BottomRightAnchor/SwordButton");
        alt_leftArrowButton ??= Find("BottomLeftAnchor/Alt_LeftArrowButton");
        alt_rightArrowButton ??= Find("BottomLeftAnchor/Alt_RightArrowButton");
        alt_shieldButton ??= Find("BottomCenterAnchor/Alt_ShieldButton");
        alt_swordButton ??= Find("BottomRightAnchor/Alt_SwordButton");

        // Both hands fight at once, so no button may keep another one from being heard.
        foreach (var button in (ReadOnlySpan<UIButton?>)
            [leftArrowButton, rightArrowButton, shieldButton, swordButton, alt_leftArrowButton, alt_rightArrowButton, alt_shieldButton, alt_swordButton])
            if (button != null) (button.shouldDisablePressSignal, button.shouldDisableReleaseSignal) = (false, false);
    }

    UIButton? Find(string path) => Owner.Child(path)?.Get<UIButton>();

    public void SetHUDVisibility(bool visible)
    {
        Show(pauseButton, visible);
        SetFightButtonsVisibility(visible);
        Show(playerHealthBar, visible);
        Show(enemyHealthBar, visible);
        Show(slicesBar, visible);
        SetPotionsButtonVisibility(visible);
        gems?.SetActive(visible);
        gold?.SetActive(visible);
    }

    public void SetFightButtonsVisibility(bool visible)
    {
        ShowButtons(visible);
        Show(alternateControls ? alt_shieldButton : shieldButton, visible);
        if (visible) SetPotionsButtonVisibility(true);
    }

    /// <summary>Makes room for the blessings. The shield stays, because one of them is for it.</summary>
    public void SetVisibilityForBoosters(bool visible)
    {
        ShowButtons(visible);
        SetPotionsButtonVisibility(visible);
    }

    public void SetPotionsButtonVisibility(bool visible) => potions?.SetActive(visible);

    /// <summary>All but the shield of the chosen set, and nothing of the other one.</summary>
    void ShowButtons(bool visible)
    {
        Show(leftArrowButton, visible && !alternateControls);
        Show(rightArrowButton, visible && !alternateControls);
        Show(swordButton, visible && !alternateControls);
        Show(alt_leftArrowButton, visible && alternateControls);
        Show(alt_rightArrowButton, visible && alternateControls);
        Show(alt_swordButton, visible && alternateControls);
        Show(alternateControls ? shieldButton : alt_shieldButton, false);
        Show(combosUISystem, visible);
    }

    static void Show(Component? widget, bool visible) => widget?.Owner.SetActive(visible);

    void SwapLayout()
    {
        if (!NeedToSwap || playerHealthBar == null || !(shieldButton.IsShown() || alt_shieldButton.IsShown())) return;
        SetFightButtonsVisibility(playerHealthBar.Owner.IsActive);
        NeedToSwap = false;
    }

    /// <summary>Hands the fight back to the player after a lesson.</summary>
    public void EnableInput() => InputBlocker.SetActive(false);
    public void DisableInput() => InputBlocker.SetActive(true);

    public void Signal_OnLeftArrowButtonPressed() => playerLogics.Send(Messages.OnEvadeRequest, EvadeDirections.Left);
    public void Signal_OnLeftArrowButtonRelease() => playerLogics.Send(Messages.OnEvadeRelease, EvadeDirections.Left);
    public void Signal_OnRightArrowButtonPressed() => playerLogics.Send(Messages.OnEvadeRequest, EvadeDirections.Right);
    public void Signal_OnRightArrowButtonRelease() => playerLogics.Send(Messages.OnEvadeRelease, EvadeDirections.Right);
    public void Signal_OnShieldButtonPressed() => playerLogics.Send(Messages.OnBlockRequest);
    public void Signal_OnShieldButtonRelease() => playerLogics.Send(Messages.OnBlockRelease);
    public void Signal_OnSwordButtonPressed() => playerLogics.Send(Messages.OnSwordRequest);
    public void Signal_OnSwordButtonRelease() => playerLogics.Send(Messages.OnSwordRelease);

    public void Signal_OnPauseButtonRelease()
    {
        GameAudioManager.Instance.PlaySound("Interface/click_pause", playInPause: true);
        if (UIRoot.Instance.fader?.fadeGo is not { IsActive: true }) UIManager.Instance.PushPopup("PausePopup");
    }

    void OnBackButtonAction()
    {
        if (pauseButton.IsShown() && pauseButton!.State == UIButton.StateType.Normal) Signal_OnPauseButtonRelease();
        else if (!UIManager.Instance.IsPopupInStack("PausePopup")) WorldGame.Instance.PushPausePopupIngame();
    }
}
