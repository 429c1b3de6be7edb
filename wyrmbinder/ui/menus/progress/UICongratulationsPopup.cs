using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Praise at the end of a world's story, under a picture of its beast.</summary>
public sealed class UICongratulationsPopup : Component
{
    public SceneObject? FriselIcon, KelmarIcon, SkaeIcon;
    public UITextField? titleTextField, textTextField, buttonTextField;
    public UIButton? ConfirmButton;

    protected override void WhenEnabled()
    {
        GameAudioManager.Instance?.PlaySound("Interface/quest_completed");
        FriselIcon?.SetActive(Scenes.Current.Contains("Frisel"));
        KelmarIcon?.SetActive(Scenes.Current.Contains("Kelmar"));
        SkaeIcon?.SetActive(Scenes.Current.Contains("Skae"));
        titleTextField?.Show(GetLocaleString("main_quest_completed_title"));
        textTextField?.Show(GetLocaleString("main_quest_completed_text"));
        buttonTextField?.Show(GetLocaleString("continue"));
    }

    public void OnClose(UIButton pButton)
    {
        GameAudioManager.Instance?.PlaySound("Interface/click");
        UIRoot.Instance?.ClosePopup(Owner);
    }

    void OnBackButtonAction()
    {
        if (ConfirmButton.IsReady()) OnClose(ConfirmButton!);
    }
}
