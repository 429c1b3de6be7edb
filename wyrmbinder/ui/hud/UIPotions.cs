using Engine;

namespace Wyrmbinder;

/// <summary>
/// The potion button. A tap drinks a potion; when there is none, it buys one for gems, which gets dearer with each that is
/// bought in a battle. Where there is no button, it shows how many potions the hero has.
/// </summary>
public sealed class UIPotions : Component
{
    const string Glow = "LightPotion";

    public UIBitmapTextField? tfPotionsNum { get => field ??= Owner.Child("tfPotionsNum")?.Get<UIBitmapTextField>(); set; }

    // Only the button has the rest; what is private here are its children.
    public SceneObject? usePotionBG, buyPotionBG;
    SceneObject? potionsGemCostObj;
    UIBitmapTextField? potCostText;
    ClipPlayer? lightEffectAnim;
    Particles? AddPotionFX, UsePotionFX;

    bool wantToDrinkFlag;

    static UIPotions() => Game.Forgotten += static () => potCost = 1;

    /// <summary>What the next potion costs, in gems, once there is none left.</summary>
    public static int potCost { get; private set; } = 1;

    /// <summary>The next drink is a present and does not count.</summary>
    public bool FreePot { get; set; }

    static Character Hero => GameManager.Instance.playerGO.Needed().Need<Character>();
    static bool IsInWorld => WorldGame.Instance.HUD is { Owner.IsActive: true };

    protected override void WhenCreated()
    {
        lightEffectAnim = Owner.Child("LightEffect")?.Need<ClipPlayer>();
        AddPotionFX = Owner.Child("Fx_Potion_Equipped")?.Need<Particles>();
        UsePotionFX = Owner.Child("Fx_Potion_Tap")?.Need<Particles>();
        potionsGemCostObj = Owner.Child("GemsCostIcon");
        potCostText = potionsGemCostObj?.Child("tfGemsCost")?.Get<UIBitmapTextField>();
        ResetPotions();
    }

    protected override void WhenEnabled() => UpdatePotions();

    protected override void EachFrame()
    {
        if (!wantToDrinkFlag || UIManager.Instance.FrontPopup != null) return;
        // The store is closed again, and the flag still set, so that it does not open once more.
        if (!Hero.IsDead) DrinkPotion();
        wantToDrinkFlag = false;
    }

    public void UpdatePotions()
    {
        if (IsInWorld) potCost = 1;
        var has = GameData.Potions > 0;
        usePotionBG?.SetActive(has);
        buyPotionBG?.SetActive(!has);
        tfPotionsNum?.text = Numerals.Of(GameData.Potions);
        // Without a price to show instead, it shows that there is none.
        tfPotionsNum?.Owner.SetActive(has || potionsGemCostObj == null);
        potionsGemCostObj?.SetActive(!has);
        potCostText?.text = $"x{potCost}";
    }

    public void ResetPotions()
    {
        if (lightEffectAnim == null) return;
        lightEffectAnim.Stop();
        lightEffectAnim.Owner.SetActive(false);
    }

    public void PlayCollectFX() => AddPotionFX?.Play();

    public void Signals_OnPotionsButtonRelease()
    {
        if (!Hero.IsDead) DrinkPotion();
    }

    public void DrinkPotion()
    {
        if (Hero is var hero && hero.Hp >= hero.HpMax)
        {
            Log.Info("Already at max health!");
            return;
        }
        // A click too many, as on the arrow of a talk that is over, takes nothing.
        if (!FreePot && !Store.Sells()) return;
        if (GameData.Potions > 0 || FreePot || GameData.Gems >= potCost) Drink();
        else if (!wantToDrinkFlag)
        {
            wantToDrinkFlag = UIManager.Instance.ActivePageName == "IngamePage";
            Store.Open(UIStorePopup.StoreTypes.Gems, missing: potCost - GameData.Gems);
        }
        FreePot = false;
    }

    void Drink()
    {
        UIManager.Instance.Pays();
        if (!FreePot) Pay();
        GameplaysManager.Instance.Owner.Send(Messages.OnPotionUsed, required: true);
        UpdatePotions();
        lightEffectAnim?.Owner.SetActive(true);
        lightEffectAnim?.Stop();
        lightEffectAnim?.Play(Glow);
        UsePotionFX?.Play();
        if (FreePot) return;
        AchievementsManager.Instance.AddStep("DrinkPots", 1);
        QuestManager.IfAny?.Notify(Messages.GenericTaskDone, QuestStep.GenericTaskTypes.DrinkPotion, allQuests: false);
    }

    static void Pay()
    {
        if (GameData.Potions > 0)
        {
            GameData.RemovePotions(1);
            return;
        }
        var price = potCost;
        potCost = Math.Max(Setting.Whole("World_Potion_Cost"), Math.Min(potCost + 1, Setting.Whole("Max_Potion_Cost_In_Combat")));
        GameData.RemoveGems(price, updateGemsSpentCounter: true);
    }
}
