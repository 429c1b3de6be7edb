using Engine;
using static Wyrmbinder.UIButton;

namespace Wyrmbinder;

// What can be done out of a pause depends on what it has interrupted.
public sealed partial class UIPausePopup
{
    string shownReason = "";

    public void EnableFreeGemsButton() => freeGemsButton.State = StateType.Normal;
    public void DisableFreeGemsButton() => freeGemsButton.State = StateType.Disabled;

    /// <summary>
    /// A button goes dark as soon as it would tear something apart, for a talk or a lesson may begin meanwhile.
    /// It comes back with the next opening.
    /// </summary>
    void SetButtons(bool isOpening)
    {
        if (WorldGame.IfAny is not { } hub) return;
        var isBusy = Attention.IsOn(Sight.Scene | Sight.Talk | Sight.Teaching | Sight.Offer | Sight.Work | Sight.Finale);
        var canShop = !isBusy && !Attention.IsOn(Sight.Fight);
        var canTravel = canShop && !Ysolde.BowEnabled;
        var canReachChests = canTravel && !WorldGame.IsCompanionPlayed;
        Allow(magicStoreButton, canShop);
        Allow(worldMapButton, canTravel);
        Allow(orvinChestButton, canReachChests && IsUnlocked(OrvinChest) && hub.CurrentMagicChest is not { MagicChestEnabled: true });
        Allow(ancientChestButton, canReachChests && IsUnlocked(AncientChest) && hub.CurrentArtifactsChest is not { ChestEnabled: true });
        if (isBusy) DisableFreeGemsButton();

        void Allow(UIButton button, bool isAllowed)
        {
            if (!isAllowed) button.State = StateType.Disabled;
            else if (isOpening) button.State = StateType.Normal;
        }
    }

    void SayWhy()
    {
        var (hasOrvins, hasAncient) = (IsUnlocked(OrvinChest), IsUnlocked(AncientChest));
        var canDoAll = IsUsable(worldMapButton) && IsUsable(magicStoreButton)
            && (!hasOrvins || IsUsable(orvinChestButton)) && (!hasAncient || IsUsable(ancientChestButton));
        var reason = !canDoAll ? "pause_not_now" : !hasOrvins || !hasAncient ? "pause_chest_unfound" : "";
        if (reason == shownReason) return;
        shownReason = reason;
        tfWhy.Show(reason == "" ? "" : LocalizationsManager.GetLocaleString(reason));
    }

    void OfferFreeGems()
    {
        var service = Wyrmbinder_CoinsServiceManager.IfAny;
        freeGemsOffer.SetActive(service is { IsOffered: true });
        if (service?.IsFreeGemsVideoAvailable() == true) EnableFreeGemsButton();
        else DisableFreeGemsButton();
    }

    /// <summary>The story hides a chest with all that is around it until the player has earned it.</summary>
    static bool IsUnlocked(PrizeChest? chest) => chest.OrNone()?.Owner.Parent is { IsActive: true };
}
