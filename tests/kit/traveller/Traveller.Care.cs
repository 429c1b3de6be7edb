using System.Numerics;
using Engine;
using Wyrmbinder;
using static Tests.Shown;

namespace Tests;

// Keeping fit for the next fight.
sealed partial class Traveller
{
    const float RestsBelow = 0.55f, RepairsBelow = 50, DetourForAHerb = 15, SecondsBetweenTries = 30;
    const int KeptForATent = 50;

    readonly Dictionary<Component, double> triedCures = [];
    int goldAfterShopping;

    static Character Hero => WorldGame.Instance!.PlayerChar!;

    bool Recover()
    {
        if (Hero.Hp >= RestsBelow * Hero.HpMax || WorldGame.IsCompanionPlayed) return false;
        var cure = Diary.Cures
            .Where(one => one.IsOn && ThingAt(one.Owner.Position) != null && triedCures.GetValueOrDefault(one) < game.Played)
            .Where(one => one is RestTent ? GameData.Gold >= RestTent.Price : Away(one) < DetourForAHerb || GameData.Gold < RestTent.Price)
            .MinBy(Away);
        if (cure == null) return false;
        var isReached = Fetch(cure.Get<Collider>()!);
        // What he was kept from he tries again at once, and what he has touched when it has had its time.
        if (!isReached || Away(cure) < Tap.COLLECT_DISTANCE) triedCures[cure] = game.Played + SecondsBetweenTries * (isReached ? 1 : 10);
        game.Wait(0.5f);
        return true;

        static float Away(Component one) => Vector3.Distance(one.Owner.Position, Place);
    }

    bool Shop()
    {
        var hub = WorldGame.Instance!;
        var hasReason = hub.HUD!.EquipmentReminder is { IsActive: true } || Hero.GetShieldPercent < RepairsBelow;
        goldAfterShopping = Math.Min(goldAfterShopping, GameData.Gold);
        if (!hasReason || GameData.Gold < goldAfterShopping + KeptForATent || !Press(hub.HUD.Owner, "EquipButton")) return false;

        game.Wait(1);
        if (UIManager.Instance!.FrontPopup?.Get<UIEquipmentPopup>() is { } gear)
        {
            if (Hero.GetShieldPercent < RepairsBelow) Buy(gear.btRepairShield);
            while (GameData.Gold > 2 * KeptForATent && Buy(Weakest(gear))) { }
            game.Press(Keyboard.Back);
            game.Wait(0.5f);
        }
        goldAfterShopping = GameData.Gold;
        return true;

        static UIButton? Weakest(UIEquipmentPopup gear) =>
            GameData.SwordLevel <= Math.Min(GameData.ArmorLevel, GameData.ShieldLevel) ? gear.btUpgradeSword
            : GameData.ArmorLevel <= GameData.ShieldLevel ? gear.btUpgradeArmor : gear.btUpgradeShield;
    }

    bool Buy(UIButton? button)
    {
        var gold = GameData.Gold;
        if (Buttons(button?.Owner).FirstOrDefault() is ({ }, var at)) game.Touch(at);
        game.Wait(0.6f);
        return GameData.Gold < gold;
    }
}
