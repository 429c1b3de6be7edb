/*
 * Keeps the hero's ailment, his potions and his blessings. OnPlayerStatusChange makes the first
 * harm due at once, and HurtByStatus deals it and sets the time of the next. Blessings are mere
 * flags that the MaxPlayer methods read, so a flag must change before a new maximum is asked for
 * and sent to the hero.
 */
using Engine;

namespace Wyrmbinder;

// What a fight leaves in the hero, and what he takes before and during it.
public sealed partial class GameplaysManager
{
    float nextPlayerStatusUpdateTime = -1;

    public PlayerStatusChanges CurrentPlayerStatus { get; private set; }
    public int PotionsUsedInBattle { get; private set; }

    public bool ArmorBoosterActive { get; private set; }
    public bool ShieldBoosterActive { get; private set; }
    public bool SwordBoosterActive { get; private set; }

    void OnPlayerStatusChange(PlayerStatusChanges status)
    {
        Log.Info($"STATUS CHANGE {status}");
        (CurrentPlayerStatus, nextPlayerStatusUpdateTime) = (status, Now);
    }

    void HurtByStatus()
    {
        var battle = CurrentBattleData.Needed();
        // At least a tenth of a second lies between two harms, even if the battle's frequency is
        // zero or negative. The time moves on for harmless states too.
        nextPlayerStatusUpdateTime = Now + Math.Max(battle.statusChangeFrequency, 0.1f);
        if (CurrentPlayerStatus is not (PlayerStatusChanges.cursed or PlayerStatusChanges.poisoned)) return;
        var hero = HeroObject;
        // Each time, for who overlooks it once would not know what hurts him.
        EffectsManager.Instance.AddCurseText(hero.Position, LocalizationsManager.GetLocaleString($"{CurrentPlayerStatus}"));
        hero.Send(Messages.OnHealthDamage, (int)battle.statusChangeValue, required: true);
        // Asked after the damage was sent, so that a death by this very harm is reported as the
        // status's doing.
        if (playerChar.IsDead) hero.Send(Messages.OnStatusKillPlayer, required: true);
    }

    /// <summary>Helps against poison. A curse stays.</summary>
    public void CureStatus()
    {
        if (CurrentPlayerStatus != PlayerStatusChanges.poisoned) return;
        CurrentPlayerStatus = PlayerStatusChanges.normal;
        Log.Info("POISON CURED");
    }

    void OnPotionUsed()
    {
        // One is added so that the greatest value can be drawn too: 20 and 30 give 20 to 30.
        var health = Chance.Range(Setting.Whole("Potion_Heal_Value_Min"), Setting.Whole("Potion_Heal_Value_Max") + 1);
        // The amulet helps only while a page other than the world's is active.
        if (UIManager.Instance.ActivePageName != "WorldHUD") health += AmuletOfTheHealer.value1;
        PotionsUsedInBattle++;
        CureStatus();
        HeroObject.Send(Messages.OnHeal, health, required: true);
        HeroObject.Send(Messages.OnPlayPotionSound);
    }

    void OnActivateArmorBooster()
    {
        // Set first, since the maximum below includes the blessing only while the flag is on.
        ArmorBoosterActive = true;
        HeroObject.Send(Messages.OnResetHealth, MaxPlayerHealthBasedOnRank(), required: true);
        ShowBlessing(Messages.OnActivateArmorBoosterGfx);
    }

    void OnActivateShieldBooster()
    {
        ShieldBoosterActive = true;
        HeroObject.Send(Messages.OnResetShieldEnergy, MaxPlayerShieldBasedOnRank(), required: true);
        ShowBlessing(Messages.OnActivateShieldBoosterGfx);
    }

    /// <summary>
    /// Needs no new maximum sent: MaxPlayerDamageBasedOnRank looks at the flag whenever damage is
    /// worked out.
    /// </summary>
    void OnActivateSwordBooster()
    {
        SwordBoosterActive = true;
        ShowBlessing(Messages.OnActivateSwordBoosterGfx);
    }

    static void ShowBlessing(Message<bool> message)
    {
        HeroObject.Send(message, true);
        AchievementsManager.Instance.AddStep("Blessed", 1);
    }

    /// <summary>Blessings last for one fight.</summary>
    public void OnRemoveAllBoosters()
    {
        var hero = playerChar;
        // Remembered before the flags fall, because the maxima must be worked out without the
        // blessings, yet only those that were blessed need sending.
        var (hadShield, hadArmour) = (ShieldBoosterActive, ArmorBoosterActive);
        ShieldBoosterActive = ArmorBoosterActive = SwordBoosterActive = false;
        if (hadShield) hero.Owner.Send(Messages.OnResetShieldEnergyOnlyMax, MaxPlayerShieldBasedOnRank(), required: true);
        if (hadArmour) hero.Owner.Send(Messages.OnResetHealthOnlyMax, MaxPlayerHealthBasedOnRank(), required: true);
        hero.Owner.Send(Messages.OnDeactivateAllBoostersGfx);
    }
}
