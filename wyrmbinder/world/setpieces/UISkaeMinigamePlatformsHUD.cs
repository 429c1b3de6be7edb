using Engine;

namespace Wyrmbinder;

/// <summary>The three switches of the turning platforms. While one turns, nothing can be pressed.</summary>
public sealed class UISkaeMinigamePlatformsHUD : Component
{
    public const string Name = "SkaeMinigamePlatformsHUD";

    public UIButton? SwitchButton_1, SwitchButton_2, SwitchButton_3, ExitButton;
    public SkaeMinigame_Platforms? SkaeMinigame;

    public void OnSwitchClick_1(UIButton pButton) => Pull()?.OnSwitchHit_1();
    public void OnSwitchClick_2(UIButton pButton) => Pull()?.OnSwitchHit_2();
    public void OnSwitchClick_3(UIButton pButton) => Pull()?.OnSwitchHit_3();

    public void OnExitClick(UIButton pButton)
    {
        if (SkaeMinigame?.CheckIfComplete() == false) SkaeMinigame.EndMinigame(bCompleted: false);
    }

    public void EnableButtons()
    {
        if (SkaeMinigame?.CheckIfComplete() != true) SetButtons(UIButton.StateType.Normal);
    }

    public void DisableButtons() => SetButtons(UIButton.StateType.Disabled);

    SkaeMinigame_Platforms? Pull()
    {
        // Two keys may be let go in one frame.
        if (ExitButton is { State: UIButton.StateType.Disabled }) return null;
        GameAudioManager.Instance.PlaySoundRange("mech", 3);
        DisableButtons();
        return SkaeMinigame;
    }

    void SetButtons(UIButton.StateType state)
    {
        foreach (var button in (ReadOnlySpan<UIButton?>)[SwitchButton_1, SwitchButton_2, SwitchButton_3, ExitButton]) button?.State = state;
    }
}
