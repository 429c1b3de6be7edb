using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>What the hero wears and carries: his gear on one tab, and each category of artifacts on another.</summary>
public sealed partial class UIEquipmentPopup : Component
{
    public enum SubMenus { None, Equipment, Amulets, Runes, Emblems }

    public UITextField tfEquipmentPopupTitle = null!, tfLevel = null!;
    public UITextField? tfTitle;

    /// <summary>The tabs of artifacts, and what stands for them until the player knows of artifacts.</summary>
    public SceneObject TabButtonsArtifacts = null!, TabButtonsArtifactsGhost = null!;

    /// <summary>Each tab as it looks when it is chosen, and when it is not.</summary>
    public SceneObject EquipTabButton = null!, AmuletsTabButton = null!, RunesTabButton = null!, EmblemsTabButton = null!,
        EquipTabButtonDisabled = null!, AmuletsTabButtonDisabled = null!, RunesTabButtonDisabled = null!, EmblemsTabButtonDisabled = null!;

    public SceneObject MenuEquip = null!, MenuAmulets = null!, MenuRunes = null!, MenuEmblems = null!;

    SubMenus m_eCurrentMenu;

    static UIEquipmentPopup() => Game.Forgotten += static () => NextMenu = SubMenus.None;

    /// <summary>What it shows the next time that it opens.</summary>
    public static SubMenus NextMenu { get; set; }

    UIAnimatedPopup AnimatedPop => Need<UIAnimatedPopup>();

    public static SubMenus MenuOf(ArtifactCategories category) => category switch
    {
        ArtifactCategories.Amulet => SubMenus.Amulets,
        ArtifactCategories.Rune => SubMenus.Runes,
        ArtifactCategories.Emblem => SubMenus.Emblems,
        _ => SubMenus.None,
    };

    public static string GetEquipmentName() => Text($"{World.Current.Id}_equipment");

    /// <summary>Whenever it comes to the front: also when the store over it is closed.</summary>
    public void OnShow()
    {
        var knowsArtifacts = ArtifactsManager.IfAny?.ArtifactsEnabled() == true;
        TabButtonsArtifacts.SetActive(knowsArtifacts);
        TabButtonsArtifactsGhost.SetActive(!knowsArtifacts);
        ArtifactUpgradeEffect.SetActive(false);
        ArtifactRevealEffect.SetActive(false);
        tfEquipmentPopupTitle.Show(Text("inventory"));
        tfTitle?.Show(GetEquipmentName());
        tfRepair.Show(Text("repair"));
        ShowMenu(knowsArtifacts && NextMenu != SubMenus.None ? NextMenu : SubMenus.Equipment);
        Play("Interface/open_equipment_popup");
        UpdatePopup(false, false, false);
    }

    /// <summary>An offer that was open outlasts the store, but not the screen.</summary>
    public void OnClosed() => HideArtifactUpgrade();

    protected override void EachFrame() => UpdateMoreArrows();

    public void ShowMenu(ArtifactCategories category) => ShowMenu(MenuOf(category));

    public void ShowMenu(SubMenus menu)
    {
        NextMenu = m_eCurrentMenu = menu;
        Tab(SubMenus.Equipment, EquipTabButton, EquipTabButtonDisabled, MenuEquip);
        Tab(SubMenus.Amulets, AmuletsTabButton, AmuletsTabButtonDisabled, MenuAmulets);
        Tab(SubMenus.Runes, RunesTabButton, RunesTabButtonDisabled, MenuRunes);
        Tab(SubMenus.Emblems, EmblemsTabButton, EmblemsTabButtonDisabled, MenuEmblems);
        if (menu == SubMenus.Equipment) SkipDotsAnims();
        else if (menu != SubMenus.None) BuildOrRefresh(menu);

        void Tab(SubMenus own, SceneObject chosen, SceneObject other, SceneObject content)
        {
            chosen.SetActive(own == menu);
            other.SetActive(own != menu);
            content.SetActive(own == menu);
        }
    }

    public void Signal_ShowEquipMenu() => Choose(SubMenus.Equipment);
    public void Signal_ShowAmuletsMenu() => Choose(SubMenus.Amulets);
    public void Signal_ShowRunesMenu() => Choose(SubMenus.Runes);
    public void Signal_ShowEmblemsMenu() => Choose(SubMenus.Emblems);

    public void Signal_OnCloseRelease()
    {
        if (AnimatedPop.IsClosing) return;
        Play("Interface/close_equipment_popup");
        UIRoot.Instance.ClosePopup("EquipmentPopup");
    }

    void Choose(SubMenus menu)
    {
        ShowMenu(menu);
        Play("Interface/click");
    }

    static string Text(string key) => LocalizationsManager.GetLocaleString(key);
    static void Play(string sound) => GameAudioManager.Instance.PlaySound(sound);
}
