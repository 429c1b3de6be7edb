using Engine;
using static Wyrmbinder.UIFightBoostPopup;

namespace Wyrmbinder;

/// <summary>One blessing of the <see cref="UIFightBoostPopup"/>, and what it costs.</summary>
public sealed class UIFightBoostElement : Component
{
    public enum BoostElementStates { Equip, Equipped, Buy }

    public UIFightBoostPopup? BoostPopup;
    public SceneObject? check, equippedBG, normalBG;
    public UIButton? btBuy, btEquip;
    public UITextField? tfCost, tfDescription;
    public UIBitmapTextField? tfQuantity;
    public SceneObject? swordIco, armorIco, shieldIco;
    public SpriteView? currencyIcoRndr;

    public BoostTypes Type { get; private set; }
    public BoostElementStates State { get; private set; }

    public void SetState(BoostElementStates wantedState)
    {
        State = wantedState;
        var isEquipped = wantedState == BoostElementStates.Equipped;
        check?.SetActive(isEquipped);
        equippedBG?.SetActive(isEquipped);
        normalBG?.SetActive(!isEquipped);
        tfQuantity?.Owner.SetActive(wantedState == BoostElementStates.Equip);
        btEquip?.Owner.SetActive(wantedState == BoostElementStates.Equip);
        btBuy?.Owner.SetActive(wantedState == BoostElementStates.Buy);
    }

    public void SetBoost(BoostTypes t, int quantity, int cost)
    {
        Type = t;
        tfDescription?.text = LocalizationsManager.GetLocaleString($"boost_{t}".ToLowerInvariant());
        swordIco?.SetActive(t == BoostTypes.Sword);
        shieldIco?.SetActive(t == BoostTypes.Shield);
        armorIco?.SetActive(t == BoostTypes.Armor);
        if (quantity >= 0 && tfQuantity is { Owner.IsActive: true }) tfQuantity.text = $"{quantity}";
        if (btBuy is not { Owner.IsActive: true }) return;
        var canPay = cost <= (currentCurrency == CurrencyTypes.Gems ? GameData.Gems : GameData.Gold);
        tfCost?.text = $"x{cost}";
        tfCost?.color = Store.PriceColour(canPay);
        tfCost?.ApplyParameters();
        btBuy.State = Store.ButtonState(canPay);
    }

    public void SetCurrency()
    {
        currencyIcoRndr?.Sprite = currentCurrency == CurrencyTypes.Gems ? BoostPopup?.gemsIco : BoostPopup?.goldIco;
    }
}
