using Engine;
using static Wyrmbinder.UIButton;

namespace Wyrmbinder;

// What can be done out of a pause depends on what it has interrupted.
public sealed partial class UIPausePopup
{
    static bool IsChestPageOpen => WorldGame.IfWorld is { } hub && (hub.MagicChestHUD.IsShown() || hub.ArtifactChestHUD.IsShown());
    static bool IsFishing => (WorldGame.Instance.FishingHUD).IsShown();
    static bool IsWorldCompleted => UIManager.Instance.ActivePageName == "FinalRewardPage" || UIManager.Instance.IsPopupInStack("CongratulationsPopup");
    static bool IsInPuzzle => UIManager.Instance.ActivePage?.Get<UISkaeMinigamePlatformsHUD>() != null;
    static bool IsFighting => GameplaysManager.Instance.IsFightGameplay();

    string shownReason = "";

    public void EnableFreeGemsButton() => Set(true, freeGemsButton);
    public void DisableFreeGemsButton() => Disable(freeGemsButton);

    /// <summary>On opening. Later rules overrule earlier ones.</summary>
    void SetButtons()
    {
        if (WorldGame.IfAny == null) return;
        Set(!IsFighting, worldMapButton, magicStoreButton);
        if (IsFishing) Disable(worldMapButton, magicStoreButton, orvinChestButton, ancientChestButton);
        if (Panorama.IsInPanorama) Disable(worldMapButton, magicStoreButton);
        if (IsUnlocked(OrvinChest)) Set(true, orvinChestButton);
        if (IsUnlocked(AncientChest) && GameplaysManager.Instance.CurrentGameplayType == GameplaysManager.GameplayTypes.OpenWorld) Set(true, ancientChestButton);
        if (IsFighting) Disable(orvinChestButton, ancientChestButton);
        DisableWhatCantBe();
    }

    /// <summary>In every frame, for a talk or a lesson may begin meanwhile. Nothing comes back before the next opening.</summary>
    void DisableWhatCantBe()
    {
        if (DialogsManager.IfAny is { IsInDialog: true } || TutorialsManager.IfAny is { InTutorial: true } || Panorama.IsInPanorama
            || CutscenesManager.Instance.InCutscene() || WorldGame.IfWorld?.GenericHUD.ShareOnFBObj is { IsActive: true }
            || IsChestPageOpen || IsFishing || IsWorldCompleted || IsInPuzzle)
        {
            Disable(worldMapButton, magicStoreButton, orvinChestButton, ancientChestButton);
            DisableFreeGemsButton();
        }
        if (!IsUnlocked(OrvinChest) || WorldGame.Instance.CurrentMagicChest is { MagicChestEnabled: true }) Disable(orvinChestButton);
        if (!IsUnlocked(AncientChest) || WorldGame.Instance.CurrentArtifactsChest is { ChestEnabled: true }) Disable(ancientChestButton);
        if (WorldGame.IsCompanionPlayed) Disable(orvinChestButton, ancientChestButton);
        if (Ysolde.BowEnabled) Disable(worldMapButton, orvinChestButton, ancientChestButton);
    }

    void SayWhy()
    {
        var isBusy = worldMapButton.State == StateType.Disabled || magicStoreButton.State == StateType.Disabled
            || (IsUnlocked(OrvinChest) && orvinChestButton.State == StateType.Disabled)
            || (IsUnlocked(AncientChest) && ancientChestButton.State == StateType.Disabled);
        var reason = isBusy ? "pause_not_now" : IsUnlocked(OrvinChest) && IsUnlocked(AncientChest) ? "" : "pause_chest_unfound";
        if (reason == shownReason) return;
        shownReason = reason;
        tfWhy.Show(reason == "" ? "" : LocalizationsManager.GetLocaleString(reason));
    }

    void OfferFreeGems()
    {
        var service = Wyrmbinder_CoinsServiceManager.IfAny;
        freeGemsOffer.SetActive(service is { IsOffered: true });
        if (service?.IsFreeGemsVideoAvailable() == true && !CutscenesManager.Instance.InCutscene()) EnableFreeGemsButton();
        else DisableFreeGemsButton();
    }

    /// <summary>The story hides a chest with all that is around it until the player has earned it.</summary>
    static bool IsUnlocked(PrizeChest? chest) => chest.OrNone()?.Owner.Parent is { IsActive: true };

    static void Disable(params ReadOnlySpan<UIButton> buttons) => Set(false, buttons);

    static void Set(bool usable, params ReadOnlySpan<UIButton> buttons)
    {
        foreach (var button in buttons) button.State = usable ? StateType.Normal : StateType.Disabled;
    }
}
