using Engine;

namespace Wyrmbinder;

/// <summary>Where the player is led when he can't pay.</summary>
static class Store
{
    public static bool Exists => UIManager.Instance.GetPopup("StorePopup") != null;

    /// <summary>Nothing is sold to a hand that still hammers: it can't have read what it pays for. Who has meant it hears that.</summary>
    public static bool Sells()
    {
        var pages = UIManager.Instance;
        if (pages.IsHasty) Refuse();
        else pages.Pays();
        return !pages.IsHasty;
    }

    /// <summary>Takes the price from him, or else leads him to where he can get it.</summary>
    public static bool TakesGold(int price)
    {
        if (!Sells()) return false;
        var has = GameData.Gold >= price;
        if (has) GameData.RemoveGold(Math.Max(0, price));
        else Open(UIStorePopup.StoreTypes.Coins, missing: price - GameData.Gold);
        return has;
    }

    /// <inheritdoc cref="TakesGold"/>
    public static bool TakesGems(int price)
    {
        if (!Sells()) return false;
        var has = GameData.Gems >= price;
        if (has) GameData.RemoveGems(Math.Max(0, price), updateGemsSpentCounter: true);
        else Open(UIStorePopup.StoreTypes.Gems, missing: price - GameData.Gems);
        return has;
    }

    /// <summary>The same for a price in either, with the ring of the coins.</summary>
    public static bool Pay(Item.ItemID currency, int price)
    {
        if (currency == Item.ItemID.Gem) return TakesGems(price);
        if (!TakesGold(price)) return false;
        if (price > 0) GameAudioManager.Instance.PlaySound("Interface/cash");
        return true;
    }

    public static Colour PriceColour(bool canPay) => canPay ? (Colour)0xFFF3D0 : (Colour)0xFFBCA6;

    /// <summary>A button for what he can't pay leads to the store, if there is one.</summary>
    public static UIButton.StateType ButtonState(bool canPay) => canPay || Exists ? UIButton.StateType.Normal : UIButton.StateType.Disabled;

    /// <summary>Without a store he only hears that it can't be had.</summary>
    /// <param name="missing">How much he lacks of what is had on that side.</param>
    public static void Open(UIStorePopup.StoreTypes side, int missing = 0)
    {
        // It stops the game, and with it whatever would open the veil again.
        if (Attention.IsOn(Sight.Dark)) return;
        if (!Exists)
        {
            Refuse();
            return;
        }
        UIManager.Instance.PushPopup("StorePopup");
        var store = UIManager.Instance.FrontPopup.Needed().Need<UIStorePopup>();
        store.SetStoreType(side);
        store.ShowMissing(missing);
    }

    static void Refuse() => GameAudioManager.Instance.PlaySound("Interface/refused", playInPause: true);
}
