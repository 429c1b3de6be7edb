using Engine;

namespace Wyrmbinder;

/// <summary>The hero has reached a new level and raises his sword. It goes by itself, and leads on to his equipment.</summary>
public sealed class UILevelUpPopup : Component
{
    const float Lasts = 2;

    public UITextField tfLevelUpTitle = null!;
    public UIBitmapTextField tfLevel = null!;

    static UILevelUpPopup() => Scenes.Ended += static () => (ShowAnim, CanShowPausePopup) = (true, true);

    /// <summary>This level has not had its fanfare yet.</summary>
    public static bool ShowAnim { get; set; } = true;

    /// <summary>False from the beginning of the feast until the popup is closed.</summary>
    public static bool CanShowPausePopup { get; set; } = true;

    public void OnShow(UIPopup popup)
    {
        tfLevelUpTitle.Show(LocalizationsManager.GetLocaleString("level_up"));
        tfLevel.text = $"{GameData.PlayerLevel}";
        Start(CloseLater());
        if (!ShowAnim) return;
        ShowAnim = false;
        GameAudioManager.Instance.PlaySound("Interface/level_up");
        WorldGame.IfWorld?.Player.Owner.Send(Messages.OnLevelUpAnim);
    }

    IEnumerator<Wait> CloseLater()
    {
        yield return Wait.Seconds(Lasts);
        UIRoot.Instance.ClosePopup(Owner.Name);
        CanShowPausePopup = true;
        UIEquipmentPopup.NextMenu = UIEquipmentPopup.SubMenus.Equipment;
        if (WorldGame.IfWorld != null) UIRoot.Instance.OpenPopup("EquipmentPopup");
    }
}
