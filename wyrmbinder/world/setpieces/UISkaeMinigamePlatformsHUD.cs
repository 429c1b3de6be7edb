/*
 * Passes the presses of three switches on to the puzzle that opened the page. A switch locks all
 * the buttons before its platform is told to turn; the platform sends EnableButtons when it is
 * done, which checks for the solution, unlocks the buttons and replays a press made meanwhile. The
 * disabled state of ExitButton serves as the sign that something turns.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The three switches of the turning platforms. While one turns, nothing can be pressed; who tries has his turn right after.
/// </summary>
public sealed class UISkaeMinigamePlatformsHUD : Component
{
    public const string Name = "SkaeMinigamePlatformsHUD";

    public UIButton SwitchButton_1 = null!, SwitchButton_2 = null!, SwitchButton_3 = null!, ExitButton = null!;
    /// <summary>The platforms before which the page was opened.</summary>
    public SkaeMinigame_Platforms? SkaeMinigame;

    /// <summary>
    /// The last switch tried during a turn; a later try replaces an earlier one.
    /// </summary>
    UIButton? next;

    SkaeMinigame_Platforms Platforms => SkaeMinigame.Needed();
    bool IsTurning => ExitButton.State == UIButton.StateType.Disabled;

    public void OnSwitchClick_1(UIButton pButton) => Pull()?.OnSwitchHit_1();
    public void OnSwitchClick_2(UIButton pButton) => Pull()?.OnSwitchHit_2();
    public void OnSwitchClick_3(UIButton pButton) => Pull()?.OnSwitchHit_3();

    public void OnExitClick(UIButton pButton)
    {
        if (!Platforms.CheckIfComplete()) Platforms.EndMinigame(bCompleted: false);
    }

    public void EnableButtons()
    {
        // Taken and cleared before the click below, which can start a new turn and lead back here.
        var waiting = next;
        next = null;
        // Once solved, the buttons stay disabled while the ending runs, and the waiting press is
        // dropped.
        if (Platforms.CheckIfComplete()) return;
        SetButtons(UIButton.StateType.Normal);
        if (waiting != null) UIManager.Click(waiting);
    }

    public void DisableButtons() => SetButtons(UIButton.StateType.Disabled);

    protected override void EachFrame()
    {
        if (!IsTurning) return;
        foreach (var button in (ReadOnlySpan<UIButton>)[SwitchButton_1, SwitchButton_2, SwitchButton_3])
            if (IsTried(button)) next = button;
    }

    /// <summary>
    /// Looks at the key and the first finger directly, and counts the start of a press, not its
    /// release.
    /// </summary>
    static bool IsTried(UIButton button) => button.Get<UIButtonKey>() is { Key.WentDown: true }
        || (Touches.First is { Phase: TouchPhase.Began } finger
            && button.Contains(UIManager.Instance.ScreenToWorld(new(finger.Position, 0))));

    SkaeMinigame_Platforms? Pull()
    {
        // Two keys may be let go in one frame.
        if (IsTurning) return null;
        GameAudioManager.Instance.PlaySoundRange("mech", 3);
        // Locked before the hit is passed on: a platform that cannot turn asks for the unlocking
        // within that very call.
        DisableButtons();
        return Platforms;
    }

    void SetButtons(UIButton.StateType state)
    {
        foreach (var button in (ReadOnlySpan<UIButton>)[SwitchButton_1, SwitchButton_2, SwitchButton_3, ExitButton]) button.State = state;
    }
}
