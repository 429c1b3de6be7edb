/*
 * Shows and sells the offers of one tab, where an offer's place in SectionButtons is its number in
 * the configuration and in the text keys. The popup shows the section of the chosen type and calls
 * Fill, which leaves each offer to the method for videos, coins or helpers. A pressed button is
 * traced back to its number and takes the same three ways. Coins and helpers are paid for in
 * Charge, and then the section is filled again.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;
using static Wyrmbinder.UIStorePopup;

namespace Wyrmbinder;

/// <summary>One tab of the store: it fills its offers from the configuration, and sells them.</summary>
public sealed class UIStoreSection : Component
{
    /// <summary>
    /// It is asked for before the type of the tab, so this number means the video in all tabs and
    /// can't serve a pack of coins or a helper.
    /// </summary>
    const int VideoOffer = 4;

    /// <summary>What is bought once and kept. Two of them say by how much they help.</summary>
    sealed record Helper(string Product, Func<bool> IsOwned, Action Activate, string? ShareSetting = null);

    /// <summary>
    /// The place in this list is the offer's number, which also picks the button and the texts.
    /// Another order would sell a helper under the name of its neighbour.
    /// </summary>
    static readonly Helper[] helpers =
    [
        new("purchase_helper_more_coins", static () => GameData.HasCoinsDoubler, GameData.ActivateCoinsDoubler, "Coins_Doubler_Perc"),
        new("purchase_helper_coins_protection", static () => GameData.HasCoinsProtection, GameData.ActivateCoinsProtection),
        new("purchase_helper_cartographer", static () => GameData.HasCartographer, GameData.ActivateCartographer),
        new("purchase_helper_master_collector", static () => GameData.HasCollector,
            GameData.ActivateCollector, "Master_Collector_Perc_Shown"),
    ];

    public UIStorePopup storePopup = null!;
    /// <summary>Each offer has the same number in all tabs, so there may be gaps.</summary>
    public UIStoreButton?[] SectionButtons = [];
    public StoreTypes currentSectionType;

    protected override void WhenCreated()
    {
        foreach (var offer in SectionButtons) offer?.btBuy.onReleaseEvent.Add(Owner, nameof(Signal_SectionButtonRelease));
    }

    public void Fill()
    {
        for (var id = 0; id < SectionButtons.Length; id++)
        {
            if (SectionButtons[id] is not { } offer) continue;
            if (id == VideoOffer) FillVideo(offer);
            else if (currentSectionType == StoreTypes.Coins) FillCoins(offer, id);
            else FillHelper(offer, id);
        }
    }

    public void Signal_SectionButtonRelease(UIButton button)
    {
        var id = Array.FindIndex(SectionButtons, offer => offer?.btBuy == button);
        // Sells comes last because it does more than answer: it sounds a refusal or tells the UI
        // manager of a payment. Neither may happen for an unknown button or a closing store.
        if (id < 0 || storePopup.IsClosing || !Store.Sells()) return;
        if (id == VideoOffer) ShowVideo();
        else if (currentSectionType == StoreTypes.Coins) AddCoinsById(id);
        else AddHelperById(id);
        // A purchase changes which prices he can pay and which helpers he owns. The other tabs are
        // filled when they are shown.
        Fill();
    }

    public void AddCoinsById(int id)
    {
        var coins = Product($"purchase_coins_{id}");
        // A full purse would swallow what he has paid for.
        if (GameData.Gold + coins.quantity > GameData.MAX_VAL) storePopup.Refuse("store_full");
        else if (Charge(coins.price))
        {
            GameData.AddGold(Math.Max(0, coins.quantity), countForAchievement: false, countForQuest: true);
            // The popup remembers the sum he needs, not the gap: if 300 were missing, a pack of
            // 200 leaves 100 to be read.
            storePopup.CountMissing();
        }
    }

    public void AddHelperById(int id)
    {
        // Ownership is asked first, so that a helper he has is not charged again, and it is
        // activated only once it is paid.
        if (!CheckHelperActiveById(id) && Charge(Product(helpers[id].Product).price)) helpers[id].Activate();
    }

    public static bool CheckHelperActiveById(int id) => (helpers.ElementAtOrDefault(id) ?? helpers[0]).IsOwned();

    public static void ShowVideo() =>
        Wyrmbinder_CoinsServiceManager.IfAny?.OnFreeCoinsSelected(Wyrmbinder_CoinsServiceManager.SourceType.GemsStore);

    /// <summary>Takes the price, or else shows how gems are found.</summary>
    bool Charge(int gems)
    {
        if (GameData.Gems < gems)
        {
            // The side has to be set first, since ShowMissing adds the gap to what he owns of the
            // current side. With 30 gems and a price of 50 it notes 50 gems and says that 20 are
            // missing.
            storePopup.SetStoreType(StoreTypes.Gems);
            storePopup.ShowMissing(gems - GameData.Gems);
            return false;
        }
        GameData.RemoveGems(Math.Max(0, gems), updateGemsSpentCounter: true);
        GameAudioManager.Instance.PlaySound("Interface/cash_completed", playInPause: true);
        return true;
    }

    static void FillVideo(UIStoreButton offer)
    {
        var service = Wyrmbinder_CoinsServiceManager.IfAny;
        // Whether videos are offered decides if this is seen at all; whether one is ready only
        // decides if it can be pressed.
        offer.Owner.SetActive(service is { IsOffered: true });
        if (service == null) return;
        var isReady = service.IsFreeGemsVideoAvailable();
        offer.tfTitle.Show(GetLocaleString("purchase_gems_4_title"));
        offer.tfQuantity?.text = $"+{service.NumGemsReward}";
        offer.btBuy.State = isReady ? UIButton.StateType.Normal : UIButton.StateType.Disabled;
        offer.BG.color = Colour.White.WithAlpha(isReady ? 1 : 0.35f);
    }

    static void FillCoins(UIStoreButton offer, int id)
    {
        var coins = Product($"purchase_coins_{id}");
        offer.tfTitle.Show(GetLocaleString($"purchase_coins_{id}_title"));
        offer.tfQuantity?.text = $"{coins.quantity}";
        offer.bestValueBadge?.SetActive(coins.bestValue);
        offer.ShowPrice(coins.price);
    }

    static void FillHelper(UIStoreButton offer, int id)
    {
        var (product, isOwned, _, shareSetting) = helpers[id];
        offer.tfTitle.Show(GetLocaleString($"purchase_helper_{id}_title"));
        offer.tfDescription?.Show(GetLocaleString($"purchase_helper_{id}_descr"));
        offer.ShowPrice(Product(product).price);
        // Twice as much is what the doubler's name says anyway.
        var percent = shareSetting == null ? 100 : (int)(Setting.Number(shareSetting) * 100);
        // A share of 0.125 becomes 12, as the cast drops the fraction. A share of 1 gives 100 and
        // no text, just like a helper without a setting.
        offer.tfIconText?.text = percent == 100 ? "" : $"+{Percent(percent)}";
        offer.btBuy.Owner.SetActive(!isOwned());
        offer.activeCheck?.SetActive(isOwned());
        offer.BG.color = Colour.White.WithAlpha(isOwned() ? 0.5f : 1);
    }

    static InappData Product(string key) => WyrmbinderDataLoader.Instance.InappDataDictionary.GetValueOrDefault(key);
}
