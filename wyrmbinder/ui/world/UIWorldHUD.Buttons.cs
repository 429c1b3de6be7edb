/*
 * Turns presses on the world page into runs, popups and the pause. The run button's handlers are
 * bound by name when the page is created, and steer the companion while she is played, otherwise
 * the hero. The ways into equipment and pause first check that no popup is open, and the back
 * action takes whichever way out is ready.
 */
using Engine;

namespace Wyrmbinder;

// What the buttons of the page do.
public sealed partial class UIWorldHUD
{
    /// <summary>They lead to popups of the same names, in worlds that have these.</summary>
    public UIButton questButton = null!, EquipmentButton = null!;
    public UIButton achievementButton = null!;

    /// <summary>The finger that holds it will be lifted over something else.</summary>
    public void ForceRunButtonReleaseIfPressed()
    {
        if (RunButton.State is UIButton.StateType.MouseOver or UIButton.StateType.Pressed) RunButton.State = UIButton.StateType.Normal;
    }

    /// <summary>
    /// Without a world nobody runs, and the press is simply lost.
    /// </summary>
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
        if (!UIRoot.Instance.IsAnyPopupOpen()) Start(ToggleEquipmentAtFrameEnd(UIRoot.Instance));
    }

    public void OnOpenAchievementsMenu(UIButton button)
    {
        if (UIManager.Instance.ActivePageName != Owner.Name) UIManager.Instance.GoToPage(Owner.Name);
        UIRoot.Instance.OpenPopup("AchievementsMenu");
    }

    public void Signal_OnPauseButtonRelease(UIButton button)
    {
        // A finger still on one of these buttons is about to open something else, so the pause
        // yields to it.
        if (IsPressed(EquipmentButton) || IsPressed(achievementButton) || IsPressed(questButton)) return;
        if (UIManager.Instance.FrontPopup != null || UIRoot.Instance.ThereAreActivePopups()) return;
        // Behind a closed veil nobody sees a pause.
        if (WorldGame.IsFading) return;
        UIPausePopup.PlaySound = true;
        ForceRunButtonReleaseIfPressed();
        UIManager.Instance.PushPopup("PausePopup");
    }

    /// <summary>
    /// The pause button goes first, and its own checks may still refuse; then an open big map is
    /// closed.
    /// </summary>
    void OnBackButtonAction()
    {
        if (PauseButton.IsReady()) Signal_OnPauseButtonRelease(PauseButton);
        else if (CloseMinimapButton.IsReady()) ToggleBigMap(CloseMinimapButton!);
        else WorldGame.Instance.PushPausePopupIngame();
    }

    /// <summary>
    /// The popup is looked up only after the wait, so one opened meanwhile is closed, not opened
    /// twice.
    /// </summary>
    static IEnumerator<Wait> ToggleEquipmentAtFrameEnd(UIRoot root)
    {
        yield return Wait.FrameEnd;
        if (root.IsOpen("EquipmentPopup")) root.ClosePopup("EquipmentPopup");
        else root.OpenPopup("EquipmentPopup");
    }

    static bool IsPressed(UIButton button) => button.State == UIButton.StateType.Pressed;
}
