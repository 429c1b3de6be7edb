using Engine;

namespace Wyrmbinder;

/// <summary>
/// Stops the game and offers the ways out of this moment. What would tear something apart that is going on can't be pressed.
/// A scene leaves out the buttons whose places it does not have.
/// </summary>
public sealed partial class UIPausePopup : Component
{
    public UITextField? tfTitle, tfMagicStore, tfWorldMap, tfOptions, tfOrvinChest, tfAncientChest, tfQuitGame;
    public UIButton? worldMapButton, magicStoreButton, orvinChestButton, ancientChestButton;
    /// <summary>They sparkle as long as their button can be pressed.</summary>
    public SceneObject? mapParticles, magicParticles, orvinParticles, ancientParticles;
    /// <summary>The two chests of the world, if it has them.</summary>
    public SceneObject? OrvinChest, AncientChest;

    static UIPausePopup() => Game.Forgotten += static () => PlaySound = false;

    /// <summary>The next time it opens it can be heard. The pause button of the world page wants that.</summary>
    public static bool PlaySound { get; set; }

    static UIWorldHUD? WorldPage => WorldGame.Instance?.HUD is { Owner.IsActive: true } page ? page : null;

    protected override void WhenCreated() => Owner.Child("animation/Stuff/Badges")?.SetActive(false);

    protected override void WhenEnabled()
    {
        foreach (var (field, key) in ((UITextField?, string)[])[
            (tfTitle, "game_paused"), (tfMagicStore, "magic_store"), (tfWorldMap, "world_map"), (tfOptions, "game_options"),
            (tfOrvinChest, "orvin_chest"), (tfAncientChest, "ancient_chest"), (tfQuitGame, "quit_game")])
            field?.Show(LocalizationsManager.GetLocaleString(key));
        WorldPage?.SetHUDButtonsVisibility(false);
        if (PlaySound) GameAudioManager.Instance?.PlaySound("Interface/click_pause", playInPause: true);
        PlaySound = false;
        UIRoot.Instance?.CloseActivePopupOnPause();
        SetButtons();
    }

    protected override void EachFrame()
    {
        // The game may have been resumed behind its back, as when the window got its focus again.
        if (TimeManager.Instance?.MasterSource is { IsPaused: false } clock) clock.Pause();
        DisableWhatCantBe();
        Sparkle(mapParticles, worldMapButton);
        Sparkle(magicParticles, magicStoreButton);
        Sparkle(orvinParticles, orvinChestButton);
        Sparkle(ancientParticles, ancientChestButton);
    }

    protected override void WhenDisabled()
    {
        if (WorldPage is { } page)
        {
            page.SetHUDButtonsVisibility(true);
            page.RefreshInput();
        }
        UIRoot.Instance?.PausePopupClosed();
    }

    public void Signal_OnContinueRelease(UIButton button) => ClickAndClose();

    public void Signal_OnStoreButtonRelease(UIButton button)
    {
        Click();
        Store.Open(UIStorePopup.StoreTypes.Gems);
    }

    public void Signal_OnBackToMapRelease(UIButton button)
    {
        ClickAndClose();
        UIRoot.Instance?.OpenPage("WorldMapPage");
    }

    public void Signal_OnOptionsButtonRelease(UIButton button)
    {
        Click();
        UIManager.Instance?.PushPopup("OptionsPopup");
    }

    public void Signal_OnOrvinChest(UIButton button) => Open(OrvinChest, "OrvinMagicChest");
    public void Signal_OnAncientChest(UIButton button) => Open(AncientChest, "ArtifactsChest");

    /// <summary>Back to the title, by way of the loading screen.</summary>
    public void Signal_OnQuitRelease(UIButton button)
    {
        ClickAndClose();
        GameManager.Instance?.QuitGame();
    }

    /// <summary>Ends the program.</summary>
    public void Signal_OnStartPageRelease(UIButton button)
    {
        Click();
        Wyrmbinder_BackButtonManager.QuitGame();
    }

    void OnBackButtonAction()
    {
        if (Owner.Child("animation/Stuff/btClose")?.Get<UIButton>() is { Owner.IsActive: true, State: UIButton.StateType.Normal } close) Signal_OnContinueRelease(close);
    }

    /// <summary>For those who make the game: the world page shows its hidden buttons.</summary>
    public void ToggleCheats(UIButton button)
    {
        UIWorldHUD.Cheats = !UIWorldHUD.Cheats;
        UIManager.Instance?.PopPopup();
    }

    void Open(SceneObject? chest, string kind)
    {
        ClickAndClose();
        if (chest == null) Log.Warn($"No {kind} chest found in this scene ! be sure to drag into the pause popup the link ");
        else if (!IsUnlocked(chest)) Log.Info("the chest is not yet unlocked");
        else chest.Get<IFarChest>()?.OpenFromAfar();
    }

    static void ClickAndClose()
    {
        Click();
        UIManager.Instance?.PopPopup();
    }

    static void Click() => GameAudioManager.Instance?.PlaySound("Interface/click", playInPause: true);

    static void Sparkle(SceneObject? particles, UIButton? button)
    {
        if (particles != null && button != null && particles.IsActiveSelf != IsUsable(button)) particles.SetActive(IsUsable(button));
    }

    static bool IsUsable(UIButton button) => button.State != UIButton.StateType.Disabled;
}
