/*
 * Shows the levels of the hero's gear with their prices, and carries out upgrades and the repair
 * of the shield. UpdatePopup redraws everything from GameData and the rules of GameplaysManager
 * and stores nothing itself. An upgrade or repair goes through a check, the payment, the change
 * and then ShowPurchase, which redraws the status bar and this screen. If gold is short, a ghost
 * button takes the click instead and opens the store with the missing sum.
 */
using Engine;

namespace Wyrmbinder;

// Armour, sword and shield: their levels for gold, and the repair of the shield.
public sealed partial class UIEquipmentPopup
{
    public static readonly Colour normalTextColor = new(0.29f, 0.05f, 0), ghostTextColor = new(0.6f, 0.6f, 0.6f),
        maxTextColor = new(0.1137f, 0.447f, 0), buttonTextColor = new(0.96f, 1, 0.4667f);

    public UITextField tfArmorRank = null!, tfSwordRank = null!, tfShieldRank = null!;

    /// <summary>What each gives the hero at its level.</summary>
    public UITextField tfArmorWorth = null!, tfSwordWorth = null!, tfShieldWorth = null!;

    public UITextField tfShieldRepairCost = null!, tfRepair = null!;
    public UITextField tfArmorUpgradeCost = null!, tfSwordUpgradeCost = null!, tfShieldUpgradeCost = null!;
    public UIBitmapTextField tfShieldEnergy = null!;
    public SceneObject shieldRCoinsCost = null!;
    public SceneObject armorCoinsIcon = null!, swordCoinsIcon = null!, shieldUCoinsCost = null!;
    public UIDotsBar armorBar = null!, swordBar = null!, shieldBar = null!;
    public UIButton btRepairShield = null!;
    public UIButton btUpgradeArmor = null!, btUpgradeSword = null!, btUpgradeShield = null!;

    /// <summary>Each lies over its button while gold is short, and leads to the store.</summary>
    public UIButton btGhostRepair = null!;
    public UIButton btGhostArmorUpgrade = null!, btGhostSwordUpgrade = null!, btGhostShieldUpgrade = null!;

    public UIShieldStateButton shieldIcon = null!;
    public UIBar shieldEnergyBar = null!;

    static GameplaysManager Rules => GameplaysManager.Instance;
    /// <summary>
    /// The player's character has to exist, so the repair and the upgrades of armour and shield
    /// need a running world.
    /// </summary>
    static Character Hero => WorldGame.Instance.PlayerChar.Needed();

    /// <summary>Each flag lets the last dot of that bar light up.</summary>
    public void UpdatePopup(bool bShowDotsAnimArmor, bool bShowDotsAnimSword, bool bShowDotsAnimShield)
    {
        // Without the rules there are no limits or prices to show, so the screen stays as it is.
        if (GameplaysManager.IfAny == null) return;
        ShowLevel(GameData.ArmorLevel, tfArmorRank, armorBar, bShowDotsAnimArmor);
        ShowLevel(GameData.SwordLevel, tfSwordRank, swordBar, bShowDotsAnimSword);
        ShowLevel(GameData.ShieldLevel, tfShieldRank, shieldBar, bShowDotsAnimShield);
        Offer(GameData.ArmorLevel, tfArmorUpgradeCost, armorCoinsIcon, btUpgradeArmor, btGhostArmorUpgrade);
        Offer(GameData.SwordLevel, tfSwordUpgradeCost, swordCoinsIcon, btUpgradeSword, btGhostSwordUpgrade);
        Offer(GameData.ShieldLevel, tfShieldUpgradeCost, shieldUCoinsCost, btUpgradeShield, btGhostShieldUpgrade);
        // The damage by rank counts twice, and the results of the two rune checks come on top.
        // With 10 by rank and 3 from the runes it is 23. The increase of an upgrade is doubled
        // too, hence the share of 2 below: an increase of 2 shows 23 → 27.
        var damage = Rules.MaxPlayerDamageBasedOnRank() * 2 + RuneOfTheFighter.CheckActivation(0) + RuneOfTheFencer.CheckActivation(0);
        ShowWorth(tfArmorWorth, "gear_health", GameData.ArmorLevel, Rules.MaxPlayerHealthBasedOnRank(), "Health_Increase_Each_Level");
        ShowWorth(tfSwordWorth, "gear_damage", GameData.SwordLevel, damage, "Sword_Increase_Each_Level", share: 2);
        ShowWorth(tfShieldWorth, "gear_energy", GameData.ShieldLevel, Rules.MaxPlayerShieldBasedOnRank(), "Shield_Increase_Each_Level");
        OfferRepair();
        tfLevel.Show($"{Text("level")} {GameData.PlayerLevel}{(GameData.HasHitLevelCap() ? Text("player_level_max") : "")}");
    }

    public void SkipDotsAnims()
    {
        // Bars that are not visible are included, so none goes on with its animation when it is
        // shown later.
        foreach (var bar in Owner.GetAllBelow<UIDotsBar>(inactiveToo: true)) bar.SkipAnim();
    }

    public void OnUpgradeArmorRelease()
    {
        // PaysFor does more than ask: when it returns true the gold is gone, so the upgrade has to
        // follow.
        if (!PaysFor(GameData.ArmorLevel)) return;
        GameData.UpgradeAmor();
        // The maximum is read after the upgrade, so the hero is sent the new one.
        Hero.Owner.Send(Messages.OnResetHealthOnlyMax, Rules.MaxPlayerHealthBasedOnRank());
        ShowPurchase("Interface/upgrade_armor", armor: true);
    }

    public void OnUpgradeSwordRelease()
    {
        if (!PaysFor(GameData.SwordLevel)) return;
        GameData.UpgradeSword();
        ShowPurchase("Interface/upgrade_sword", sword: true);
    }

    public void OnUpgradeShieldRelease()
    {
        if (!PaysFor(GameData.ShieldLevel)) return;
        GameData.UpgradeShield();
        Hero.Owner.Send(Messages.OnResetShieldEnergyOnlyMax, Rules.MaxPlayerShieldBasedOnRank());
        // Raising the maximum leaves the new part of the shield empty, so one level's worth of
        // energy is added. This comes after the new maximum has been sent, so that there is room
        // for it.
        Hero.Owner.Send(Messages.OnHealShield, Setting.Whole("Shield_Increase_Each_Level"));
        ShowPurchase("Interface/upgrade_shield", shield: true);
    }

    public void OnRepairShieldRelease()
    {
        var most = Rules.MaxPlayerShieldBasedOnRank();
        var hero = Hero;
        // The order matters: a full shield ends the method before any gold is taken.
        if (hero.ShieldEnergy >= most || !Store.TakesGold(Rules.CostOfRepair())) return;
        hero.Owner.Send(Messages.OnResetShieldEnergy, most);
        // Copied back from the hero after the message has reached him, and before the save, so
        // that the repaired shield is what gets stored.
        GameData.CurrentShieldEnergy = hero.ShieldEnergy;
        DataManager.SavePlayerData();
        ShowPurchase("Interface/cash");
        // The repair counts for achievements and quests only here, after it has been paid for.
        AchievementsManager.Instance.AddStep("RepairShield", 1);
        QuestManager.Instance.Notify(Messages.GenericTaskDone, QuestStep.GenericTaskTypes.RepairShield, false);
    }

    public void OnGhostUpgradeRelease(UIButton ghost)
    {
        SkipDotsAnims();
        // A button that is neither the one for the armour nor the one for the sword is taken for
        // that of the shield.
        var level = ghost == btGhostArmorUpgrade ? GameData.ArmorLevel
            : ghost == btGhostSwordUpgrade ? GameData.SwordLevel : GameData.ShieldLevel;
        OfferGold(Rules.CostOfStatUpgrade(level));
    }

    public void OnGhostRepairRelease() => OfferGold(Rules.CostOfRepair());

    /// <summary>
    /// The store is told what is lacking, not the full price: at a price of 500 with 320 gold, that
    /// is 180.
    /// </summary>
    static void OfferGold(int price) => Store.Open(UIStorePopup.StoreTypes.Coins, missing: price - GameData.Gold);

    /// <summary>
    /// The limit is checked first, so no gold is taken when the gear is already as high as the
    /// hero's level allows.
    /// </summary>
    bool PaysFor(int level) =>
        level < Rules.MaxEquipmentForLevel() && Store.TakesGold(Rules.CostOfStatUpgrade(level));

    /// <summary>
    /// Call it after the gold and the levels have changed, since all it redraws is read from there.
    /// The flags name the bar whose newest dot lights up; a repair sets none.
    /// </summary>
    void ShowPurchase(string sound, bool armor = false, bool sword = false, bool shield = false)
    {
        WorldGame.Instance.HUD.TopStatusBar.RefreshData();
        WorldGame.Instance.HUD.CheckForEquipmentReminder();
        UpdatePopup(armor, sword, shield);
        Play(sound);
    }

    static void ShowLevel(int level, UITextField rank, UIDotsBar bar, bool lightsUp)
    {
        // Two limits are in play. The text and the filling use what the hero's present level
        // allows, while the number of dots follows the highest level that can be reached at all.
        rank.Show($"{level}/{Rules.MaxEquipmentForLevel()}");
        bar.ModifyDotsNumber(Rules.MaxReachableEquipmentLevel());
        bar.SetBar(level, Rules.MaxEquipmentForLevel(), lightsUp);
    }

    /// <summary>What it is worth, and what it will be after the upgrade that is offered.</summary>
    static void ShowWorth(UITextField field, string key, int level, int worth, string increase, int share = 1) => field.Show(
        $"{Text(key)} {worth}{(level < Rules.MaxEquipmentForLevel() ? $" → {worth + share * Setting.Whole(increase)}" : "")}");

    static void Offer(int level, UITextField cost, SceneObject coin, UIButton button, UIButton ghost)
    {
        // At the limit the price gives way to a text with the player's level, and coin, button and
        // ghost all disappear.
        var (price, canRise) = (Rules.CostOfStatUpgrade(level), level < Rules.MaxEquipmentForLevel());
        cost.color = canRise ? normalTextColor : maxTextColor;
        cost.Show(canRise ? $"{price}" : $"{Text("equipment_max_level")} {GameData.PlayerLevel}");
        coin.SetActive(canRise);
        // Shown first, since a button that is seen for the first time sets its own state.
        button.Owner.SetActive(canRise);
        button.State = GameData.Gold < price ? UIButton.StateType.Disabled : UIButton.StateType.Normal;
        // The ghost shows exactly when an upgrade is open but gold is short, so it catches the
        // click that the disabled button below would not take. With a price of 100, 99 gold brings
        // it up and 100 does not.
        ghost.Owner.SetActive(canRise && GameData.Gold < price);
    }

    void OfferRepair()
    {
        var (energy, most, price) = (Hero.ShieldEnergy, Rules.MaxPlayerShieldBasedOnRank(), Rules.CostOfRepair());
        // Four outcomes follow from these two: a full shield shows no price and a disabled button,
        // whatever the gold. A worn one shows its price, with the button enabled if the gold is
        // enough and the ghost over it if not.
        var (isWorn, canPay) = (energy < most, GameData.Gold >= price);
        tfShieldEnergy.text = $"{energy}";
        // The number above is shown as it is, but the bar stops at its end: 120 of 100 reads 120
        // with a full bar.
        shieldEnergyBar.SetValue(Math.Min(energy, most), most);
        shieldIcon.UpdateShieldUI();
        tfShieldRepairCost.color = isWorn ? normalTextColor : ghostTextColor;
        tfShieldRepairCost.Show(isWorn ? $"{price}" : " ");
        shieldRCoinsCost.SetActive(isWorn);
        btRepairShield.State = isWorn && canPay ? UIButton.StateType.Normal : UIButton.StateType.Disabled;
        btGhostRepair.Owner.SetActive(isWorn && !canPay);
        tfRepair.color = isWorn && canPay ? buttonTextColor : ghostTextColor;
        // The colour is changed here without a Show, unlike that of the cost above, so it is
        // applied separately.
        tfRepair.ApplyParameters();
    }
}
