using Engine;

namespace Wyrmbinder;

// What the buttons of the page do.
public sealed partial class UIWorldHUD
{
    /// <summary>They lead to popups of the same names, in worlds that have these.</summary>
    public UIButton questButton = null!, EquipmentButton = null!;
    public UIButton? achievementButton;

    /// <summary>A popup is closed. From the next frame on the player can look around again, unless another one is open.</summary>
    public void RefreshInput() => Start(RefreshAtFrameEnd());

    /// <summary>The finger that holds it will be lifted over something else.</summary>
    public void ForceRunButtonReleaseIfPressed()
    {
        if (RunButton is { State: UIButton.StateType.MouseOver or UIButton.StateType.Pressed }) RunButton.State = UIButton.StateType.Normal;
    }

    void OnRunPress(UIButton button)
    {
        if (PlayedCompanion is { } companion) companion.YsoldeRun();
        else WorldGame.IfWorld?.Player.Run(false);
    }

    void OnRunRelease(UIButton button)
    {
        if (PlayedCompanion is { } companion) companion.YsoldeStop();
        else WorldGame.IfWorld?.Player.Stop();
    }

    public void OpenEquipmentMenu(UIButton button)
    {
        if (UIRoot.IfAny is { } root && !root.IsAnyPopupOpen()) Start(ToggleEquipmentAtFrameEnd(root));
    }

    public void OnOpenAchievementsMenu(UIButton button)
    {
        if (UIManager.IfAny is { } pages && pages.ActivePageName != Owner.Name) pages.GoToPage(Owner.Name);
        UIRoot.Instance.OpenPopup("AchievementsMenu");
    }

    public void Signal_OnPauseButtonRelease(UIButton button)
    {
        if (IsPressed(EquipmentButton) || IsPressed(achievementButton) || IsPressed(questButton)) return;
        if (UIManager.IfAny is not { FrontPopup: null } pages || UIRoot.IfAny is not { } root || root.ThereAreActivePopups()) return;
        // Behind a closed veil nobody sees a pause.
        if (WorldGame.IsFading) return;
        UIPausePopup.PlaySound = true;
        ForceRunButtonReleaseIfPressed();
        pages.PushPopup("PausePopup");
    }

    void OnBackButtonAction()
    {
        if (PauseButton.IsReady()) Signal_OnPauseButtonRelease(PauseButton!);
        else if (CloseMinimapButton.IsReady()) ToggleBigMap(CloseMinimapButton!);
        else WorldGame.Instance.PushPausePopupIngame();
    }

    static IEnumerator<Wait> ToggleEquipmentAtFrameEnd(UIRoot root)
    {
        yield return Wait.FrameEnd;
        if (root.IsOpen("EquipmentPopup")) root.ClosePopup("EquipmentPopup");
        else root.OpenPopup("EquipmentPopup");
    }

    IEnumerator<Wait> RefreshAtFrameEnd()
    {
        yield return Wait.FrameEnd;
        if (WorldGame.IfWorld?.Cam.OrNone() is { } camera) camera.InputEnabled = !IsMapOpen && UIRoot.IfAny?.ThereAreActivePopups() != true;
    }

    static bool IsPressed(UIButton? button) => button is { State: UIButton.StateType.Pressed };
}
