/*
 * Counts blows that land in quick succession and turns the count into prizes. CheckCombo raises
 * comboCount and sets comboExpireTime; on reaching 6, on reaching 12 and beyond 21 it tries for a
 * gem first and otherwise draws another prize. UpdateComboTimer ends the combo once its time is
 * over, while evades and blocks prolong it. The tallies blockCount and evades also serve
 * CountVictory, so ForgetCombo must not run before a victory has been counted.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.IComboDisplay;

namespace Wyrmbinder;

// Blows that follow each other closely are counted, and pay.
public sealed partial class GameplaysManager
{
    const int FirstPrize = 6, SecondPrize = 12, LongestCombo = 21;

    int comboCount, evadeRowCount, perfectBlocksInRow, blockCount, evades;
    float comboExpireTime = -1;

    // Only the page of a fight has one.
    static IComboDisplay? Display => BattlePage?.Owner.GetBelow<IComboDisplay>();

    /// <summary>Counts a blow that has landed. What it returns is extra damage.</summary>
    public int CheckCombo()
    {
        // In the tutorial a blow is neither counted nor given extra damage.
        if (IsInTutorial) return 0;
        var before = comboCount;
        comboCount += playerChar.PowerChargeLevel switch { 1 => 2, 2 => 3, 3 => 5, _ => 1 };
        // Zero can only come from the -1 left by a finished longest combo plus a plain blow, so
        // this blow clears the old display and does not count towards a new combo.
        if (comboCount == 0) Display?.CombosExpired();
        if (comboCount < 2)
        {
            comboExpireTime = Now + 1;
            return 0;
        }
        Display?.Hit(comboCount);
        // The longer the combo, the sooner the next blow must land: 0.98 seconds at a count of 9,
        // 0.62 at 10 and 0.52 from 16 on.
        comboExpireTime = Now + comboCount switch { < 10 => 0.98f, < 16 => 0.62f, _ => 0.52f };

        // The counts before and after are compared because a charged blow can step over a
        // threshold: from 4, charge level 3 adds 5 and gives 9, which still earns the first prize.
        var isFirst = before < FirstPrize && comboCount >= FirstPrize;
        var isSecond = before < SecondPrize && comboCount >= SecondPrize;
        if (!isFirst && !isSecond && comboCount <= LongestCombo) return 0;
        if (isFirst) FightFeedback.Count("StreetFighter", QuestStep.GenericTaskTypes.ComboMin);
        if (isSecond) Deeds.Report(QuestStep.GenericTaskTypes.ComboMiddle);
        // A gem takes the place of the other prizes, so no extra damage comes with it.
        if (WinsGem()) return 0;
        var extra = GivePrize();
        if (comboCount <= LongestCombo) return extra;
        Display?.MaxCombo();
        comboCount = -1;
        AchievementsManager.Instance.AddStep("MaxHitCombo", 1);
        return extra;
    }

    bool WinsGem()
    {
        // One chance in oneIn, which shrinks as the combo grows: a setting of 20 gives one in 20
        // at a count of 6 and one in 17 at 12. Below 2 the draw could not yield 1, so it is
        // refused outright. The check of GameData comes last and is asked only after a lucky draw.
        var oneIn = Setting.Whole("Gem_Finding_Probability_Combat") - comboCount switch { < 12 => 0, < 22 => 3, _ => 5 };
        if (oneIn < 2 || Chance.Range(0, oneIn) != 1 || !GameData.CheckCanWinBigMold()) return false;
        GameData.AddGems(1, countForAchievement: true);
        GameAudioManager.Instance.PlaySound("Interface/get_diamond", 0.75f);
        EffectsManager.Instance.OnCriticalFlash();
        EffectsManager.Instance.AddGemCoin(PrizePlace, 1, 0.75f);
        Display?.PrizeWon(ComboPrizeTypes.Gem, 1);
        return true;
    }

    static Vector3 PrizePlace => HeroObject.Position + HeroObject.Forward * 1.75f + HeroObject.Right * 0.5f + Vector3.UnitY * 0.5f;

    int GivePrize()
    {
        // Who is about to reach a level anyway gets something else, and so does whoever has reached the last one.
        var needsExperience = GameData.CanLearn && GameData.PlayerExpNext - GameData.PlayerExp > 10;
        // The upper bound is exclusive, so experience, the default case, can only be drawn when it
        // is needed. Gold holds two of the numbers and is twice as likely as any other prize.
        switch (Chance.Range(0, needsExperience ? 6 : 5))
        {
            // The only prize that returns damage for the blow; the others take effect at once and
            // leave the result at 0.
            case 0: return StrikeCritically();
            case 1: Heal(); break;
            case 2 or 3: GiveGold(); break;
            case 4: MendShield(); break;
            default: GiveExperience(); break;
        }
        return 0;
    }

    int StrikeCritically()
    {
        EffectsManager.Instance.OnCriticalFlash();
        GameAudioManager.Instance.PlaySound("Interface/critical_hit", 1);
        Display?.PrizeWon(ComboPrizeTypes.CriticalHit, -1);
        return ByCombo((4, 6), (9, 11), (14, 16));
    }

    void Heal()
    {
        // A blow may still land when he has fallen. Only gems raise him.
        if (playerChar.IsDead) return;
        var (least, most) = (Setting.Whole("Combo_HealMin"), Setting.Whole("Combo_HealMax"));
        var health = ByCombo((least, most), (least + 3, most + 3), (least + 6, most + 8));
        HeroObject.Send(Messages.OnHeal, health, required: true);
        GameAudioManager.Instance.PlaySound("Interface/combo_health", 0.5f);
        Display?.PrizeWon(ComboPrizeTypes.Heal, health);
    }

    void GiveGold()
    {
        // Multiplied before it is used, so that the display names the same sum that is credited.
        var gold = GameData.ApplyCoinsMultiplier(ByCombo((2, 3), (5, 6), (8, 10)));
        GameData.AddGold(gold, countForAchievement: true, countForQuest: true);
        EffectsManager.Instance.AddCoin(PrizePlace, 1, 0.75f);
        GameAudioManager.Instance.PlaySound("World/money_rocks", 0.9f);
        Display?.PrizeWon(ComboPrizeTypes.Gold, gold);
    }

    void MendShield()
    {
        var shield = ByCombo((1, 1), (2, 2), (3, 3));
        HeroObject.Send(Messages.OnHealShield, shield, required: true);
        GameAudioManager.Instance.PlaySound("Interface/combo_shield", 1);
        Display?.PrizeWon(ComboPrizeTypes.Shield, shield);
    }

    void GiveExperience()
    {
        var experience = GameData.CalculateExp(ByCombo((1, 2), (2, 3), (4, 5)));
        GameData.AddExp(experience);
        if (experience > 0)
            EffectsManager.Instance.AddExperienceText(HeroObject.Position + HeroObject.Forward * 0.3f,
                $"+{experience} {LocalizationsManager.GetLocaleString("xp_short")}");
        Display?.PrizeWon(ComboPrizeTypes.Xp, experience);
    }

    int ByCombo((int Least, int Most) usual, (int Least, int Most) atSecond, (int Least, int Most) atLongest)
    {
        var (least, most) = comboCount switch { SecondPrize => atSecond, LongestCombo + 1 => atLongest, _ => usual };
        // One is added because the draw excludes its upper bound: (4, 6) gives 4, 5 or 6.
        return Chance.Range(least, most + 1);
    }

    void UpdateComboTimer()
    {
        // A blow that is being drawn back keeps the combo alive until it is struck.
        if (Now > comboExpireTime && playerChar.PowerChargeLevel < 0) StopComboCounter();
    }

    public void StopComboCounter()
    {
        (comboCount, comboExpireTime) = (0, -1);
        Display?.CombosExpired();
    }

    void ProlongCombo(float seconds)
    {
        // A time of -1 means that no combo is running, and it must stay negative.
        if (comboExpireTime > 0) comboExpireTime += seconds;
    }

    void OnComboEvade()
    {
        ProlongCombo(0.29f);
        // The combo is prolonged in every mode, but evades are tallied in a fight only.
        if (CurrentGameplayType != GameplayTypes.Fight) return;
        evades++;
        AchievementsManager.Instance.AddStep("BlockOrEvade", 1);
        // The row starts over after the fifth evade, so ten in a row add two steps.
        if (++evadeRowCount < 5) return;
        evadeRowCount = 0;
        AchievementsManager.Instance.AddStep("Evader5Row", 1);
    }

    void OnComboBlock(bool perfect)
    {
        // A block breaks a row of evades, whether it was perfect or not.
        evadeRowCount = 0;
        ProlongCombo(perfect ? 0.32f : 0.28f);
    }

    void OnPlayerHasBlocked(bool perfect)
    {
        if (CurrentGameplayType != GameplayTypes.Fight) return;
        blockCount++;
        AchievementsManager.Instance.AddStep("BlockOrEvade", 1);
        perfectBlocksInRow = perfect ? perfectBlocksInRow + 1 : 0;
        // This row is not started over: the third perfect block adds a step, and so does each
        // further one that follows directly.
        if (perfectBlocksInRow >= 3) AchievementsManager.Instance.AddStep("PerfectBlocksRow", 1);
    }

    /// <summary>
    /// A blow taken ends both rows but leaves the combo itself alone.
    /// </summary>
    void OnPlayerBeingHit() => evadeRowCount = perfectBlocksInRow = 0;

    void ForgetCombo()
    {
        comboCount = evadeRowCount = perfectBlocksInRow = blockCount = evades = 0;
        comboExpireTime = -1;
    }
}
