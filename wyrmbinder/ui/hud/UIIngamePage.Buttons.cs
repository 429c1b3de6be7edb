using Engine;
using static Wyrmbinder.Character;

namespace Wyrmbinder;

// The buttons of a fight. There are two sets of them, for two ways to hold one's hands; the player chooses one.
public sealed partial class UIIngamePage
{
    const string LayoutKey = "alternateControls";

    public UIButton pauseButton { get => field ??= Owner.Need<UIButton>("TopCenterAnchor/PauseButton"); set; }
    public UIButton leftArrowButton { get => field ??= Owner.Need<UIButton>("BottomLeftAnchor/LeftArrowButton"); set; }
    public UIButton rightArrowButton { get => field ??= Owner.Need<UIButton>("BottomRightAnchor/RightArrowButton"); set; }
    public UIButton shieldButton { get => field ??= Owner.Need<UIButton>("BottomLeftAnchor/ShieldButton"); set; }
    public UIButton swordButton { get => field ??= Owner.Need<UIButton>("BottomRightAnchor/SwordButton"); set; }
    public UIButton alt_leftArrowButton { get => field ??= Owner.Need<UIButton>("BottomLeftAnchor/Alt_LeftArrowButton"); set; }
    public UIButton alt_rightArrowButton { get => field ??= Owner.Need<UIButton>("BottomLeftAnchor/Alt_RightArrowButton"); set; }
    public UIButton alt_shieldButton { get => field ??= Owner.Need<UIButton>("BottomCenterAnchor/Alt_ShieldButton"); set; }
    public UIButton alt_swordButton { get => field ??= Owner.Need<UIButton>("BottomRightAnchor/Alt_SwordButton"); set; }

    static UIIngamePage()
    {
        Scenes.Ended += static () => NeedToSwap = false;
        Game.Forgotten += static () => alternateControls = false;
    }

    public static bool alternateControls { get; private set; }

    /// <summary>The player has just chosen the other set; the page shows it as soon as it can.</summary>
    public static bool NeedToSwap { get; set; }

    UIPotions Potions => potions.GetBelow<UIPotions>(inactiveToo: true).Needed();

    /// <summary>Chooses the other set of buttons, for good.</summary>
    public static void ToggleControls()
    {
        alternateControls = !alternateControls;
        Preferences.Set(LayoutKey, alternateControls ? 1 : 0);
        Preferences.Save();
    }

    /// <summary>Both hands fight at once, so no button may keep another one from being heard.</summary>
    void FreeBothHands()
    {
        foreach (var button in (ReadOnlySpan<UIButton>)
            [leftArrowButton, rightArrowButton, shieldButton, swordButton, alt_leftArrowButton, alt_rightArrowButton,
                alt_shieldButton, alt_swordButton])
            (button.shouldDisablePressSignal, button.shouldDisableReleaseSignal) = (false, false);
    }

    public void SetHUDVisibility(bool visible)
    {
        Show(pauseButton, visible);
        SetFightButtonsVisibility(visible);
        Show(playerHealthBar, visible);
        Show(enemyHealthBar, visible);
        Show(slicesBar, visible);
        SetPotionsButtonVisibility(visible);
        gems.SetActive(visible);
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

    public void SetPotionsButtonVisibility(bool visible) => potions.SetActive(visible);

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

    static void Show(Component widget, bool visible) => widget.Owner.SetActive(visible);

    void SwapLayout()
    {
        if (!NeedToSwap || !(shieldButton.IsShown() || alt_shieldButton.IsShown())) return;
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
        if (!WorldGame.IsFading) UIManager.Instance.PushPopup("PausePopup");
    }

    void OnBackButtonAction()
    {
        if (pauseButton.IsShown() && pauseButton.State == UIButton.StateType.Normal) Signal_OnPauseButtonRelease();
        else if (!UIManager.Instance.IsPopupInStack("PausePopup")) WorldGame.Instance.PushPausePopupIngame();
    }
}
