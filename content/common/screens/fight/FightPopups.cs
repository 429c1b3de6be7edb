using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What a fight asks the player: before it for a blessing, and after a fall whether he goes on.</summary>
public static class FightPopups
{
    public static SceneObject SaveMe()
    {
        var popup = new SceneObject("SaveMePopup", at: new(0, 0, -1));
        var save = new UISaveMePopup
        {
            tfDescription = Skin.Text("", 4.9f, 30, Skin.Ink, 0.8f, wraps: true),
            tfYouLost = Skin.Text("", 1.9f, 22, Skin.Ink),
            tfLostValue = Skin.Text("", 0.8f, 24, 0xB02A20),
            tfSkip = Skin.PlaqueText(),
            tfContinue = Menus.Bold("", 0.85f, 32, height: 0.6f),
            tfPrice = Skin.Number("", 0.3f, width: 0.6f),
            btContinue = Answers(popup, nameof(UISaveMePopup.Signal_OnContinueGameRelease)),
        };
        save.Loss = new("Loss", at: new(0, -0.3f, 0))
        {
            On(new(-0.5f, 0, 0), save.tfYouLost), On(new(1.05f, 0, 0), save.tfLostValue), Sign("Coin", 0.55f, Icons.Coin, 0.5f),
        };
        var price = new SceneObject("Price")
        {
            On(new(-0.4f, 0, 0), save.tfContinue), Sign("Gem", 0.22f, Icons.Gem, 0.55f), On(new(0.62f, 0, 0), save.tfPrice),
        };
        var yes = Skin.Plaque("ContinueButton", new(-1.48f, -1.2f, -0.05f), MenuIcons.Play, price, save.btContinue, isRed: true);
        var retreats = Answers(popup, nameof(UISaveMePopup.Signal_OnSkipSaveMePopupRelease));
        popup.Add(new UIPopup());
        popup.Add(save);
        popup.Add([
            PopupParts.BlockButton(),
            Skin.Panel("Panel", new(0, -0.2f, 0), 6.3f, 3.3f),
            Titles.Banner(new(0, 1.5f, -0.05f), out save.tfTitle, scale: 0.9f),
            Skin.Panel("Paper", new(0, 0.12f, Skin.Above), 5.8f, 1.45f, isParchment: true),
            On(new(0, 0.22f, 0), save.tfDescription), save.Loss,
            yes, Skin.Plaque("RetreatButton", new(1.48f, -1.2f, -0.05f), MenuIcons.Home, new("Text") { save.tfSkip }, retreats),
        ]);
        return popup;
    }

    public static SceneObject FightBoost()
    {
        var popup = new SceneObject("FightBoostPopup", at: new(0, 0, -1));
        var boosts = new UIFightBoostPopup { tfTitle = Menus.Bold("", 4.4f, 34, Skin.Gold, 0.5f), gemsIco = Icons.Gem, goldIco = Icons.Coin };
        boosts.boostsElements = [Blessing(popup, boosts, 0.75f), Blessing(popup, boosts, 0), Blessing(popup, boosts, -0.75f)];
        var fight = Menus.Label("Text", default, "begin_fight", Skin.PlaqueText());
        var begins = Answers(popup, nameof(UIFightBoostPopup.Signal_OnBtContinueRelease));
        // Its clips go by the game's clock, so it must not stop that.
        popup.Add(new UIPopup { pausesGame = false, OnBackKey = UIPopup.BackKeys.PausesGame });
        popup.Add(boosts);
        popup.Add([
            PopupParts.BlockButton(),
            new SceneObject("AnimatedObj")
            {
                new ClipPlayer(PopupParts.Open, PopupParts.Close),
                Skin.Panel("Panel", new(0, -0.07f, 0), 5.2f, 4.76f),
                On(new(0, 1.8f, 0), boosts.tfTitle),
                Menus.Label("Prices", new(0, 1.35f, 4 * Skin.Above), "fight_boost_prices", Skin.Text("", 4.7f, 21)),
                boosts.boostsElements.Select(element => element.Owner),
                Skin.Plaque("ContinueButton", new(0, -1.75f, -0.05f), Icons.Sword, fight, begins, isRed: true).AsMain(),
            },
        ]);
        return popup;
    }

    static UIFightBoostElement Blessing(SceneObject popup, UIFightBoostPopup boosts, float y)
    {
        var element = new UIFightBoostElement
        {
            BoostPopup = boosts, btBuy = Answers(popup, nameof(UIFightBoostPopup.Signal_OnBuyBoostRelease)),
            tfDescription = Skin.Text("", 2, 25, Skin.Ink), tfCost = Skin.Text("", 0.7f, 25), currencyIcoRndr = new(),
            normalBG = Skin.Panel("Normal", default, 4.7f, 0.68f, isParchment: true), equippedBG = Skin.Panel("Equipped", default, 4.7f, 0.68f, isParchment: true),
            check = Sign("Check", 1.6f, FightSigns.Check, 1.1f),
            swordIco = Sign("Sword", -1.85f, Icons.Sword), shieldIco = Sign("Shield", -1.85f, Icons.Shield), armorIco = Sign("Armour", -1.85f, FightSigns.Armour),
        };
        element.equippedBG.Get<UINineSlice>()!.color = 0xBFE3A8;
        var buy = Skin.WideButton("BuyButton", new(1.6f, 0, -0.05f), 1.25f, element.btBuy);
        buy.Add([On(new(0.2f, 0, 0), element.tfCost), new SceneObject("Currency", at: new(-0.28f, 0, 3 * Skin.Above), scale: new(0.58f))
        {
            new SceneObject("Coin or gem") { element.currencyIcoRndr, new PopsUp() },
        }]);
        _ = new SceneObject("Blessing", at: new(0, y, 2 * Skin.Above))
        {
            element, element.normalBG, element.equippedBG, element.check, element.swordIco, element.shieldIco, element.armorIco,
            On(new(-0.35f, 0, 0), element.tfDescription), buy,
        };
        return element;
    }

    static SceneObject Sign(string name, float x, SpriteName sign, float size = 0.8f) => new(name, at: new(x, 0, 2 * Skin.Above), scale: new(size)) { new SpriteView(sign) };

    static SceneObject On(Vector3 at, Component text) => new("Text", at: at with { Z = 4 * Skin.Above }) { text };

    static UIButton Answers(SceneObject popup, string handler) => new() { inputLayer = PopupParts.Buttons, onReleaseEvent = { { popup, handler } } };
}
