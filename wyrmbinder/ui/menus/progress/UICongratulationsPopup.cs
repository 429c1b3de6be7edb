using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Praise at the end of a world's story, under a picture of its beast.</summary>
public sealed class UICongratulationsPopup : Component
{
    /// <summary>Each has the name of its picture.</summary>
    public SceneObject? FriselIcon, KelmarIcon, SkaeIcon;
    /// <summary>Of the worlds that came after these.</summary>
    public SceneObject[] LaterIcons = [];
    public UITextField titleTextField = null!, textTextField = null!, buttonTextField = null!;

    /// <summary>This world's last quest is done, and the player has yet to be praised for it.</summary>
    internal static bool IsDue
    {
        get => DataManager.GetFlag(Scenes.Current + "PraiseDue");
        set => DataManager.SetGenericData(Scenes.Current + "PraiseDue", value);
    }

    protected override void WhenEnabled()
    {
        IsDue = false;
        GameAudioManager.Instance.PlaySound("Interface/quest_completed");
        var picture = World.Of(Scenes.Current)?.Picture?.Name;
        foreach (var icon in (SceneObject?[])[FriselIcon, KelmarIcon, SkaeIcon, .. LaterIcons]) icon?.SetActive(icon.Name == picture);
        titleTextField.Show(GetLocaleString("main_quest_completed_title"));
        textTextField.Show(GetLocaleString("main_quest_completed_text"));
        buttonTextField.Show(GetLocaleString("continue"));
    }

    public void OnClose(UIButton pButton)
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIRoot.Instance.ClosePopup(Owner);
    }
}
