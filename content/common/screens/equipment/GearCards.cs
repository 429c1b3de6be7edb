using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The first tab of the equipment screen: a card each for armour, sword and shield, and the repair below them.</summary>
public static class GearCards
{
    const int Dots = 17;

    public static SceneObject Create(UIEquipmentPopup page) => Column("Equipment",
        Row("Cards",
            Card("gear_armor", GearPictures.Armour, out page.tfArmorRank, out page.tfArmorWorth, out page.armorBar,
                Price(out page.armorCoinsIcon, out page.tfArmorUpgradeCost),
                Upgrade(page, nameof(page.OnUpgradeArmorRelease), out page.btUpgradeArmor, out page.btGhostArmorUpgrade)),
            Card("item_sword", Icons.Sword, out page.tfSwordRank, out page.tfSwordWorth, out page.swordBar,
                Price(out page.swordCoinsIcon, out page.tfSwordUpgradeCost),
                Upgrade(page, nameof(page.OnUpgradeSwordRelease), out page.btUpgradeSword, out page.btGhostSwordUpgrade)),
            Card("gear_shield", Icons.Shield, out page.tfShieldRank, out page.tfShieldWorth, out page.shieldBar,
                Price(out page.shieldUCoinsCost, out page.tfShieldUpgradeCost),
                Upgrade(page, nameof(page.OnUpgradeShieldRelease), out page.btUpgradeShield, out page.btGhostShieldUpgrade))).Gap(0.06f).Grows(),
        Repair(page)).Gap(0.06f).Padded(0.1f, 0);

    static SceneObject Card(string key, Portrait picture, out UITextField rank, out UITextField worth, out UIDotsBar dots, SceneObject price, SceneObject button) =>
        Paper(key,
            Row("Head", Heading("Name", out _, 25, 0x8A2A2E).Saying(key).Left().Grows(), Heading("Rank", out rank, 22, Skin.Ink)),
            Picture("Picture", picture, 1.05f),
            Line("Worth", out worth, 20, Skin.Ink),
            Level(dots = new()),
            Column("Offer", price, button).Gap(0.03f).Grows()).Gap(0.04f).Padded(0.18f, 0.14f).Grows();

    /// <summary>The dots lie in a groove, which shows how far it is to the best that there is.</summary>
    static SceneObject Level(UIDotsBar bar)
    {
        var dots = Choices.Dots("Level", default, Dots, bar, size: 0.1f).Sized(2, 0.16f);
        dots.Add(new SceneObject("Groove", at: new(0, 0, -Skin.Above), scale: new(2.06f, 0.13f, 1)) { new SpriteView(Sprite.White) { Colour = 0xCDB888 } });
        return dots;
    }

    static SceneObject Price(out SceneObject coin, out UITextField cost) =>
        Row("Price", Picture("Coin", Icons.Coin, 0.32f).As(out coin), Heading("Cost", out cost, 22)).Gap(0.05f);

    static SceneObject Upgrade(UIEquipmentPopup page, string handler, out UIButton button, out UIButton ghost) => Stack("Buy",
        RedButton("Button", button = Calls(page.Owner, handler), Picture("Sign", GearPictures.Up, 0.3f), Label("Text", "upgrade", 22)).Silent(),
        Ghost(ghost = Calls(page.Owner, nameof(page.OnGhostUpgradeRelease))));

    /// <summary>Over a button that is grey because it is too dear. There is nothing more to see, but it can be chosen.</summary>
    static SceneObject Ghost(UIButton button)
    {
        var ghost = Column("Ghost").Pressable(button);
        ghost.Add(button.normal = new("Look"));
        return ghost;
    }

    static SceneObject Repair(UIEquipmentPopup page)
    {
        var state = page.shieldIcon = new() { goodIcon = Light(0x4FC46F), yellowIcon = Light(0xFFC020), redIcon = Light(0xFF4030) };
        var shield = Picture("Shield", Icons.Shield, 0.56f).Having(state);
        shield.Add([state.goodIcon, state.yellowIcon, state.redIcon]);
        var energy = Bar("Energy", out page.shieldEnergyBar, 2.6f, 0x62B8FF);
        return Row("Repair",
            shield,
            Stack("Gauge", energy, Number("tfShieldEnergy", out page.tfShieldEnergy, 0.2f)),
            Space(),
            Price(out page.shieldRCoinsCost, out page.tfShieldRepairCost),
            Stack("Buy",
                RedButton("Button", page.btRepairShield = Calls(page.Owner, nameof(page.OnRepairShieldRelease)), Line("tfRepair", out page.tfRepair, 22)).Silent(),
                Ghost(page.btGhostRepair = Calls(page.Owner, nameof(page.OnGhostRepairRelease)))).Wide(2.06f))
            .On(Frames.Parchment).Padded(0.18f, 0.12f).Gap(0.14f);

        static SceneObject Light(Colour colour) => new("State", at: new(0, 0, -Skin.Above), scale: new(0.95f)) { new SpriteView(Ornaments.Glow) { Colour = colour } };
    }
}
