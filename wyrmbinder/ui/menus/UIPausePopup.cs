using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Stops the game and offers the ways out of this moment. What would tear something apart that is going on can't be pressed.
/// </summary>
public sealed partial class UIPausePopup : Component
{
    public UITextField tfTitle = null!, tfMagicStore = null!, tfWorldMap = null!, tfHelp = null!, tfOptions = null!,
        tfOrvinChest = null!, tfAncientChest = null!, tfQuitGame = null!, tfLeaveGame = null!, tfFreeGems = null!;
    /// <summary>Says why something can't be pressed.</summary>
    public UITextField tfWhy = null!;
    public UIButton worldMapButton = null!, magicStoreButton = null!, orvinChestButton = null!,
        ancientChestButton = null!, freeGemsButton = null!;
    /// <summary>Shown only where somebody gives gems away.</summary>
    public SceneObject freeGemsOffer = null!;
    /// <summary>They sparkle as long as their button can be pressed.</summary>
    public SceneObject mapParticles = null!, magicParticles = null!, orvinParticles = null!, ancientParticles = null!;
    /// <summary>It finds them itself. A world may be without either.</summary>
    public OrvinMagicChest? OrvinChest;
    public ArtifactsChest? AncientChest;

    static UIPausePopup() => Scenes.Ended += static () => PlaySound = false;

    /// <summary>The next time it opens it can be heard. The pause button of the world page wants that.</summary>
    public static bool PlaySound { get; set; }

    protected override void WhenCreated()
    {
        OrvinChest ??= Scenes.FindAll<OrvinMagicChest>(inactiveToo: true).FirstOrDefault();
        AncientChest ??= Scenes.FindAll<ArtifactsChest>(inactiveToo: true).FirstOrDefault();
    }

    protected override void WhenEnabled()
    {
        foreach (var (field, key) in ((UITextField, string)[])[
            (tfTitle, "game_paused"), (tfMagicStore, "magic_store"), (tfWorldMap, "world_map"), (tfOptions, "game_options"),
            (tfOrvinChest, "orvin_chest"), (tfAncientChest, "ancient_chest"), (tfQuitGame, "quit_game"), (tfFreeGems, "free_gems"),
            (tfLeaveGame, "leave_game"), (tfHelp, "web_help_title")])
            field.Show(LocalizationsManager.GetLocaleString(key));
        if (PlaySound) GameAudioManager.Instance.PlaySound("Interface/click_pause", playInPause: true);
        PlaySound = false;
        UIRoot.Instance.CloseActivePopupOnPause();
        OfferFreeGems();
        SetButtons(isOpening: true);
    }

    protected override void EachFrame()
    {
        // The game may have been resumed behind its back, as when the window got its focus again.
        var clock = TimeManager.Instance.MasterSource;
        if (!clock.IsPaused) clock.Pause();
        SetButtons(isOpening: false);
        SayWhy();
        Sparkle(mapParticles, worldMapButton);
        Sparkle(magicParticles, magicStoreButton);
        Sparkle(orvinParticles, orvinChestButton);
        Sparkle(ancientParticles, ancientChestButton);
    }

    public void Signal_OnContinueRelease(UIButton button) => ClickAndClose();

    public void Signal_OnStoreButtonRelease(UIButton button)
    {
        Click();
        Store.Open(UIStorePopup.StoreTypes.Gems);
    }

    public void Signal_OnBackToMapRelease(UIButton button)
    {
        ClickAndLeave();
        UIManager.Instance.GoToPage("WorldMapPage");
    }

    public void Signal_OnOptionsButtonRelease(UIButton button)
    {
        Click();
        UIManager.Instance.PushPopup("OptionsPopup");
    }

    // It greets with the same click.
    public void Signal_OnHelpButtonRelease(UIButton button) => UIManager.Instance.PushPopup("HelpWebPopup");

    public void Signal_OnOrvinChest(UIButton button)
    {
        ClickAndLeave();
        if (!Reach(OrvinChest)) return;
        OrvinMagicChest.DontMovePlayer = true;
        OrvinChest.EnableMagicChest();
    }

    public void Signal_OnAncientChest(UIButton button)
    {
        ClickAndLeave();
        if (!Reach(AncientChest)) return;
        ArtifactsChest.DontMovePlayer = true;
        AncientChest.EnableArtifactsChest();
    }

    public void Signal_OFreeGemsButtonRelease(UIButton button)
    {
        Click();
        Wyrmbinder_CoinsServiceManager.IfAny?.OnFreeCoinsSelected(Wyrmbinder_CoinsServiceManager.SourceType.PauseMenu);
    }

    /// <summary>Back to the title, by way of the loading screen.</summary>
    public void Signal_OnQuitRelease(UIButton button)
    {
        ClickAndClose();
        GameManager.Instance.QuitGame();
    }

    /// <summary>Ends the program.</summary>
    public void Signal_OnStartPageRelease(UIButton button)
    {
        Click();
        Wyrmbinder_BackButtonManager.QuitGame();
    }

    /// <summary>For those who make the game: the world page shows its hidden buttons.</summary>
    public void ToggleCheats(UIButton button)
    {
        UIWorldHUD.Cheats = CheatsManager.CHEATS_ENABLED && !UIWorldHUD.Cheats;
        UIManager.Instance.PopPopup();
    }

    /// <summary>Shows a chest however far away the hero is. False if there is none for him.</summary>
    static bool Reach<T>([NotNullWhen(true)] T? chest) where T : PrizeChest
    {
        if (chest == null) Log.Warn($"No {typeof(T).Name} chest found in this scene ! be sure to drag into the pause popup the link ");
        else if (!IsUnlocked(chest)) Log.Info("the chest is not yet unlocked");
        else
        {
            chest.DontCull = true;
            chest.EnableGFX();
            return true;
        }
        return false;
    }

    /// <summary>For another page, over which a popup that the pause covers has no place.</summary>
    static void ClickAndLeave()
    {
        UIRoot.Instance.CloseCoveredPopup();
        ClickAndClose();
    }

    static void ClickAndClose()
    {
        Click();
        UIManager.Instance.PopPopup();
    }

    static void Click() => GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);

    static void Sparkle(SceneObject particles, UIButton button)
    {
        if (particles.IsActiveSelf != IsUsable(button)) particles.SetActive(IsUsable(button));
    }

    static bool IsUsable(UIButton button) => button.State != UIButton.StateType.Disabled;
}
