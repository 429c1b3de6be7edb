/*
 * Shows the switches for sound, music and fight controls, and opens the popups for help, credits
 * and clearing data. Each handler changes the setting at its owner, then reads it back to redraw
 * the icons, so the popup can't drift from what is really set. Enabling the popup fetches all
 * texts and states afresh.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>The player's settings, and the ways to get help. It keeps nothing itself: each setting is stored by its owner.</summary>
public sealed class UIOptionsPopup : Component
{
    public UITextField tfTitle = null!, tfClearData = null!, tfControls = null!, tfVersionNumber = null!;
    public SceneObject IconSoundOn = null!, IconSoundOff = null!, IconMusicOn = null!, IconMusicOff = null!, ControlCheckIcon = null!;
    /// <summary>Shown only where there is somebody to write to.</summary>
    public SceneObject InfoButton = null!;

    /// <summary>
    /// Runs at each opening, so a setting, or a language, that changed while the popup was closed
    /// is shown correctly.
    /// </summary>
    protected override void WhenEnabled()
    {
        tfTitle.Show(GetLocaleString("options"));
        tfClearData.Show(GetLocaleString("clear_data"));
        tfControls.Show(GetLocaleString("invert_fight_buttons"));
        tfVersionNumber.Show($"{GetLocaleString("version")} {PluginsUtils.GetVersionString()}");
        InfoButton.SetActive(CustomerService.Address != "");
        ShowSwitches();
        UpdateControlsCheck();
    }

    public void UpdateControlsCheck() => ControlCheckIcon.SetActive(UIIngamePage.alternateControls);

    /// <summary>
    /// Switches both ways, whichever of the two icons is showing.
    /// </summary>
    public void Signal_OnSoundsOnRelease(UIButton button)
    {
        var audio = GameAudioManager.Instance;
        if (audio.SoundsEnabled) audio.DisableSounds();
        else audio.EnableSounds();
        // Afterwards, so that it is heard when the sounds are back.
        Click();
        ShowSwitches();
    }

    public void Signal_OnMusicOnRelease(UIButton button)
    {
        var audio = GameAudioManager.Instance;
        Click();
        if (audio.MusicsEnabled) audio.DisableMusics();
        else audio.EnableMusics();
        // The icons are drawn from the audio manager's state, so this must follow the switch or
        // they would show the old one.
        ShowSwitches();
    }

    public void Signal_OnChangeInputRelease(UIButton button)
    {
        Click();
        UIIngamePage.ToggleControls();
        // Toggling changes the stored choice; this flag separately tells the fight page that its
        // buttons have to be swapped.
        UIIngamePage.NeedToSwap = true;
        UpdateControlsCheck();
    }

    public void Signal_OnClearRelease(UIButton button)
    {
        Click();
        // Nothing is cleared here. The warning popup takes over and asks first.
        UIWarningPopup.AskToClearData();
    }

    public void Signal_OnInfoRelease(UIButton button)
    {
        Click();
        CustomerService.CSEmail();
    }

    /// <summary>For a page with a help button. Ours has it in the pause.</summary>
    public void Signal_OnHelpButtonRelease(UIButton button) => ClickAndOpen("HelpWebPopup");
    public void Signal_OnCreditsRelease(UIButton button) => ClickAndOpen("CreditsPopup");

    public void Signal_OnContinueRelease(UIButton button)
    {
        Click();
        UIManager.Instance.PopPopup();
    }

    /// <summary>
    /// Each pair is set from one value and its opposite, so exactly one icon of a pair is active.
    /// </summary>
    void ShowSwitches()
    {
        var audio = GameAudioManager.Instance;
        IconSoundOn.SetActive(audio.SoundsEnabled);
        IconSoundOff.SetActive(!audio.SoundsEnabled);
        IconMusicOn.SetActive(audio.MusicsEnabled);
        IconMusicOff.SetActive(!audio.MusicsEnabled);
    }

    static void ClickAndOpen(string popup)
    {
        Click();
        UIManager.Instance.PushPopup(popup);
    }

    /// <summary>
    /// The popup can be opened out of the pause, when the game's clock stands still, so the click
    /// has to be allowed to sound there.
    /// </summary>
    static void Click() => GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
}
