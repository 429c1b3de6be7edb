/*
 * Works out what a blow costs when it meets the shield. TakeWithShield judges the timing, has
 * CountBlock hand out rewards, and multiplies the damage by a share that depends on whether the
 * shield is whole or broken. A whole shield pays with wear from ShieldDamage and lets damage
 * through only if it breaks; a broken one lets part of it through in every duel.
 */
using Engine;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// A blow meets the shield. Who raises it in the last moment loses least.
public sealed partial class PlayerFightLogic
{
    /// <summary>A duel, and none of the great beasts' own games.</summary>
    static bool IsInFight => GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight;

    HitData TakeWithShield(HitByBeastData hit, ref float damage)
    {
        // Perfect is a press just before the blow, or a perfect block less than 0.24 seconds ago.
        // CountBlock renews that stamp, so a chain can go on: with value3 at 0, a press at 10.0
        // makes blows at 10.1, 10.3 and 10.5 all perfect.
        var isPerfect = !IsInTutorial && (Now - lastBlockInputTime < PerfectBlock + EmblemOfTheWolf.value3
            || (lastPerfectBlockTime > 0 && Now - lastPerfectBlockTime < PerfectBlocksInRow));
        CountBlock(isPerfect);

        // Read before the wear is dealt, because only the comparison with the state afterwards
        // shows that this blow broke the shield.
        var wasWhole = !fighter.IsShieldBroken;
        damage *= wasWhole ? ShareThroughShield(hit.hitByMove, isPerfect) : ShareThroughBrokenShield(isPerfect);
        var breaksNow = wasWhole && fighter.IsShieldBroken;
        if (breaksNow) TellPlayer("shield_broken", bad: true);
        Owner.Send(breaksNow ? Messages.PlayBrokenShield : Messages.PlayHasBlocked);
        EffectsManager.Instance.OnBlockEffect(fighter, isPerfect);
        hit.beastGO.OrNone()?.Send(Messages.OnBeingBlocked, breaksNow, required: true);
        return blockHitData;
    }

    /// <summary>Wears the shield. The blow only comes through, in part, if that breaks it.</summary>
    float ShareThroughShield(AttackMoveData blow, bool isPerfect)
    {
        if (isPerfect) UIRoot.Instance.LaunchBlockFlyer(LocalizationsManager.GetLocaleString("perfect_block"), new(-0.9f, 0.4f, 0));
        var wear = ShieldDamage(blow, isPerfect);
        if (IsInFight)
        {
            Owner.Send(Messages.OnShieldDamage, wear, required: true);
            CountKick(blow);
        }
        // Of 100 damage, the breaking blow lets 45 through, or 17.1 after a perfect block.
        return !fighter.IsShieldBroken ? 0 : isPerfect ? 0.45f * 0.38f : 0.45f;
    }

    float ShareThroughBrokenShield(bool isPerfect)
    {
        if (!IsInFight) return 0;
        // The warning is left out if the beast is about to be stunned by this block. Without a
        // beast it is shown.
        if (Beast?.WillBeBlockStunned(GameplaysManager.Instance.blockStunDamage) != true)
            TellPlayer(isPerfect ? "perfect_broken_block" : "broken_block", bad: true);
        return isPerfect ? 0.38f : 0.62f;
    }

    int ShieldDamage(AttackMoveData blow, bool isPerfect)
    {
        if (IsInTutorial) return 0;
        var wear = blow.shieldDamage + Battle.Difficulty switch
        {
            SpawnDifficulty.medium => 1,
            SpawnDifficulty.hard => 2,
            SpawnDifficulty.nightmare => 3,
            SpawnDifficulty.hell => 5,
            _ => 0,
        };
        // A blow of 4 on hard wears 6, which a perfect block brings down to 3. ShieldCare is taken
        // off only afterwards.
        if (isPerfect) wear = wear switch { <= 2 => 0, 3 => 1, <= 5 => 2, 6 => 3, _ => 4 };
        wear -= World.Current.ShieldCare?.Invoke() ?? 0;
        // Wear stops at 0, so a large ShieldCare cannot mend the shield.
        return Math.Max(EmblemOfTheWall.CheckActivation(wear), 0);
    }

    void CountBlock(bool isPerfect)
    {
        if (isPerfect)
        {
            lastPerfectBlockTime = Now;
            Count("TheWall", QuestStep.GenericTaskTypes.PerfectBlocks);
        }
        Count("TrustyShield", QuestStep.GenericTaskTypes.Blocks);
        Rules.Send(Messages.OnPlayerHasBlocked, isPerfect, required: true);
        if (EmblemOfHealing.EnabledAbility && EmblemOfHealing.value1 > Chance.Range(0, 100))
            Owner.Send(Messages.OnHeal, (int)Chance.Range(EmblemOfHealing.value2, EmblemOfHealing.value3 + 1), required: true);
        TellTutorial("UseShield_Tutorial", Messages.UsedShieldInTutorial);
        Rules.Send(Messages.OnComboBlock, isPerfect, required: true);
    }

    static void CountKick(AttackMoveData blow)
    {
        if (blow.name.Contains("Pirate_main_kick")) AchievementsManager.Instance.AddStep("KickingDay", 1);
    }
}
