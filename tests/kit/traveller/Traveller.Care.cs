using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.Shown;

namespace Tests;

// Keeping fit for the next fight.
sealed partial class Traveller
{
    const float DetourForAHerb = 25, DetourForATent = 70, SecondsBetweenTries = 30;
    const int KeptForATent = 50;

    readonly Dictionary<Component, double> triedCures = [];
    int goldAfterShopping;
    double nextLookAtTheCups, nextRepair;

    static bool IsFightAhead => Step is { Type: QuestStep.StepType.KILL };
    static bool IsShieldWorn => Hero.GetShieldPercent < (Asks(QuestStep.GenericTaskTypes.RepairShield) ? 100 : IsFightAhead ? 80 : 50);

    bool Recover()
    {
        var health = Hero.Hp / (float)Hero.HpMax;
        // An empty flask is filled again for a gem.
        if (health < 1 && (GameData.Potions > 0 || GameData.Gems >= UIPotions.potCost) && Asks(QuestStep.GenericTaskTypes.DrinkPotion)) game.Press(Controls.Potion);
        if (health >= (IsFightAhead ? 0.9f : 0.55f) || WorldGame.IsCompanionPlayed) return false;
        var (canPay, isInNeed) = (GameData.Gold >= RestTent.Price, IsFightAhead && health < 0.55f);
        var cure = Diary.Cures
            .Where(one => one.Owner.IsActive && triedCures.GetValueOrDefault(one) < game.Played)
            .Where(one => one is RestTent ? canPay && (isInNeed || Detour(one) < DetourForATent) : Detour(one) < DetourForAHerb)
            .MinBy(Away);
        if (cure == null) return false;

        // A plant can only be tapped from near by, and then several times.
        var (before, isReached) = (Hero.Hp, legs.RunTo(cure.Owner.Position, NearEnoughToTap));
        game.Wait(0.3f);
        isReached = isReached && Fetch(cure.Get<Collider>()!);
        game.Wait(0.3f);
        if (!isReached || (Away(cure) < Tap.COLLECT_DISTANCE && Hero.Hp == before)) triedCures[cure] = game.Played + SecondsBetweenTries;
        return true;

        static float Away(Component one) => Vector3.Distance(one.Owner.Position, Place);
        static float Detour(Component one) =>
            Away(one) + (Goal is { } goal ? Vector3.Distance(one.Owner.Position, goal) - Vector3.Distance(Place, goal) : Away(one));
    }

    bool CollectRewards()
    {
        var page = WorldGame.Instance.HUD;
        if (page.CollectAchiFeedback is not { IsActive: true } || game.Played < nextLookAtTheCups) return false;
        nextLookAtTheCups = game.Played + SecondsBetweenTries;
        if (!Open("AchievementButton", Controls.Cups)) return false;

        game.Wait(1.5f);
        while (Press(UIRoot.Instance.Owner.GetBelow<UIAchievementsMenu>()?.Owner, "CollectButton")) game.Wait(0.5f);
        if (HasPopup) game.Press(Keyboard.Back);
        game.Wait(0.5f);
        return true;
    }

    bool Shop()
    {
        var hub = WorldGame.Instance;
        goldAfterShopping = Math.Min(goldAfterShopping, GameData.Gold);
        var wantsMore = hub.HUD.EquipmentReminder is { IsActive: true } && GameData.Gold >= goldAfterShopping + KeptForATent;
        var wantsRepair = IsShieldWorn && GameData.Gold >= GameplaysManager.Instance.CostOfRepair() && game.Played > nextRepair;
        if (!(wantsMore || wantsRepair) || !Open("EquipButton", Controls.Gear)) return false;

        game.Wait(1);
        if (UIManager.Instance.FrontPopup?.Get<UIEquipmentPopup>() is { } gear)
        {
            if (IsShieldWorn) Buy(gear.btRepairShield);
            var rules = GameplaysManager.Instance;
            while (GameData.Gold - rules.CostOfStatUpgrade(LowestLevel()) >= RestTent.Price && Buy(Weakest(gear))) { }
            game.Press(Keyboard.Back);
            game.Wait(0.5f);
        }
        (goldAfterShopping, nextRepair) = (GameData.Gold, game.Played + SecondsBetweenTries);
        return true;

        static int LowestLevel() => Math.Min(GameData.SwordLevel, Math.Min(GameData.ArmorLevel, GameData.ShieldLevel));
        static UIButton? Weakest(UIEquipmentPopup gear) =>
            GameData.SwordLevel <= Math.Min(GameData.ArmorLevel, GameData.ShieldLevel) ? gear.btUpgradeSword
            : GameData.ArmorLevel <= GameData.ShieldLevel ? gear.btUpgradeArmor : gear.btUpgradeShield;
    }

    /// <summary>One of the menus beside the road.</summary>
    bool Open(string button, Keyboard key)
    {
        if (!game.HasNoPointer) return Press(WorldGame.Instance.HUD.Owner, button);
        game.Press(key);
        return true;
    }

    bool Buy(UIButton? button)
    {
        var gold = GameData.Gold;
        if (Buttons(button?.Owner).FirstOrDefault() is ({ } one, var at)) Choose(one, at);
        game.Wait(0.6f);
        return GameData.Gold < gold;
    }
}
