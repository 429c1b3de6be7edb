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
        if (CurrentBattleData is not { } battle) return;
        nextPlayerStatusUpdateTime = Now + Math.Max(battle.statusChangeFrequency, 0.1f);
        if (CurrentPlayerStatus is not (PlayerStatusChanges.cursed or PlayerStatusChanges.poisoned) || HeroObject is not { } hero) return;
        // Each time, for who overlooks it once would not know what hurts him.
        EffectsManager.Instance?.AddCurseText(hero.Position, LocalizationsManager.GetLocaleString($"{CurrentPlayerStatus}"));
        hero.Send("OnHealthDamage", battle.statusChangeValue, required: true);
        if (playerChar?.IsDead == true) hero.Send("OnStatusKillPlayer", required: true);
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
        var health = Chance.Range(Setting.Whole("Potion_Heal_Value_Min"), Setting.Whole("Potion_Heal_Value_Max") + 1);
        if (UIManager.Instance?.ActivePageName != "WorldHUD") health += AmuletOfTheHealer.value1;
        PotionsUsedInBattle++;
        CureStatus();
        HeroObject?.Send("OnHeal", health, required: true);
        HeroObject?.Send("OnPlayPotionSound");
    }

    void OnActivateArmorBooster()
    {
        ArmorBoosterActive = true;
        HeroObject?.Send("OnResetHealth", MaxPlayerHealthBasedOnRank(), required: true);
        ShowBlessing("OnActivateArmorBoosterGfx");
    }

    void OnActivateShieldBooster()
    {
        ShieldBoosterActive = true;
        HeroObject?.Send("OnResetShieldEnergy", MaxPlayerShieldBasedOnRank(), required: true);
        ShowBlessing("OnActivateShieldBoosterGfx");
    }

    void OnActivateSwordBooster()
    {
        SwordBoosterActive = true;
        ShowBlessing("OnActivateSwordBoosterGfx");
    }

    static void ShowBlessing(string message)
    {
        HeroObject?.Send<bool>(message, true);
        AchievementsManager.Instance?.AddStep("Blessed", 1);
    }

    /// <summary>Blessings last for one fight.</summary>
    public void OnRemoveAllBoosters()
    {
        if (playerChar is not { } hero) return;
        var (hadShield, hadArmour) = (ShieldBoosterActive, ArmorBoosterActive);
        ShieldBoosterActive = ArmorBoosterActive = SwordBoosterActive = false;
        if (hadShield) hero.Owner.Send("OnResetShieldEnergyOnlyMax", MaxPlayerShieldBasedOnRank(), required: true);
        if (hadArmour) hero.Owner.Send("OnResetHealthOnlyMax", MaxPlayerHealthBasedOnRank(), required: true);
        hero.Owner.Send("OnDeactivateAllBoostersGfx");
    }
}
