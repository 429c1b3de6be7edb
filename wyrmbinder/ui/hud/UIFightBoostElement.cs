/*
 * Draws one row of the popup: which blessing it offers, whether it is owned, and its price. The
 * popup calls SetState before SetBoost, because SetBoost writes a price only while the buy button
 * is active. The currency is derived from the blessings already active, so one purchase can change
 * the price and icon of the other rows too.
 */
using Engine;
using static Wyrmbinder.UIFightBoostPopup;

namespace Wyrmbinder;

/// <summary>One blessing of the <see cref="UIFightBoostPopup"/>, and what it costs.</summary>
public sealed class UIFightBoostElement : Component
{
    public enum BoostElementStates { Buy, Equipped }

    public UIFightBoostPopup BoostPopup = null!;
    public SceneObject check = null!, equippedBG = null!, normalBG = null!;
    public UIButton btBuy = null!;
    public UITextField tfCost = null!, tfDescription = null!;
    public SceneObject swordIco = null!, armorIco = null!, shieldIco = null!;
    public SpriteView currencyIcoRndr = null!;

    public BoostTypes Type { get; private set; }
    public BoostElementStates State { get; private set; }

    public void SetState(BoostElementStates wantedState)
    {
        State = wantedState;
        var isEquipped = wantedState == BoostElementStates.Equipped;
        check.SetActive(isEquipped);
        equippedBG.SetActive(isEquipped);
        normalBG.SetActive(!isEquipped);
        btBuy.Owner.SetActive(!isEquipped);
    }

    public void SetBoost(BoostTypes t, int cost)
    {
        Type = t;
        // The key is in lower case: Sword looks up "boost_sword".
        tfDescription.text = LocalizationsManager.GetLocaleString($"boost_{t}".ToLowerInvariant());
        swordIco.SetActive(t == BoostTypes.Sword);
        shieldIco.SetActive(t == BoostTypes.Shield);
        armorIco.SetActive(t == BoostTypes.Armor);
        if (!btBuy.Owner.IsActive) return;
        // Having exactly the cost is enough.
        var canPay = cost <= (currentCurrency == CurrencyTypes.Gems ? GameData.Gems : GameData.Gold);
        tfCost.text = $"x{cost}";
        tfCost.color = Store.PriceColour(canPay);
        tfCost.ApplyParameters();
        // Where a store exists the button stays pressable even if canPay is false; only the colour
        // of the price then tells.
        btBuy.State = Store.ButtonState(canPay);
    }

    public void SetCurrency()
    {
        var icon = currentCurrency == CurrencyTypes.Gems ? BoostPopup.gemsIco : BoostPopup.goldIco;
        // The popup refreshes its rows after each attempt to buy, and without this check the icon
        // would restart each time.
        if (currencyIcoRndr.Sprite == icon) return;
        currencyIcoRndr.Sprite = icon;
        // It springs into view anew, so that the change is seen.
        currencyIcoRndr.Owner.Restart();
    }
}
