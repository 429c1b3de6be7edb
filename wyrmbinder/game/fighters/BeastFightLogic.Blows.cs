using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// The beast strikes.
public sealed partial class BeastFightLogic
{
    bool attackHasHitFirstZone, attackHasHitSecondZone, stunDamageDone, attackHasHitPlayer, rallentyStarted;
    float judgedUntil;

    /// <summary>The wind-up is done. What is left is the last moment of warning.</summary>
    void OnAttackChargeReady()
    {
        if (fighter.CurrentAttackMove is not { } blow) return;
        if (Hero?.IsDead == true && !naturalComboException)
        {
            OnAttackReturnFinished();
            return;
        }
        naturalComboException = false;
        animAttackStartTime = Now + Math.Max(blow.chargeWaitTime, 0);
        Owner.Send("OnNotifyChargeReady", blow);
        Owner.Send("EnableHandTrail", fighter);
        WarnInTutorial(blow.correctEvade);
        if (blow.chargeWaitTime <= 0 && Enabled) EachFrame();
    }

    void WarnInTutorial(EvadeDirections correctEvade)
    {
        if (!TutorialsManager.TutorialsEnabled) return;
        var isOneSided = correctEvade is EvadeDirections.Left or EvadeDirections.Right;
        if (evadeTutorialTime < 0) evadeTutorialTime = Now + 0.2f;
        if (isOneSided) evadeTutorialTime += 0.2f;
        TutorialsManager.Instance?.NotifyTutorial("Evade_Tutorial", $"FreezeWarnEvade{(isOneSided ? correctEvade : EvadeDirections.Center)}");
    }

    void OnStartAttack()
    {
        animAttackStartTime = -1;
        attackHasHitFirstZone = attackHasHitSecondZone = stunDamageDone = attackHasHitPlayer = rallentyStarted = false;
        judgedUntil = 0;
        if (fighter.CurrentAttackMove is { lockCamera: true } blow && fightCamera != null)
        {
            fightCamera.ForceUnlockTargetAndSourceMovements();
            fightCamera.OnMoveTargetAndSource(blow.targetOffsetAttack, blow.sourceOffsetAttack, EasingTypes.EaseOutCubic, blow.interpDurationAttack);
            fightCamera.LockTargetAndSourceMovements();
        }
        Owner.Send("OnStartAttackAnim", required: true);
    }

    void JudgeBlow()
    {
        if (fighter.IsStunned || fighter.CurrentAttackMove is not { } blow || Hero is not { } hero) return;
        var (before, now) = (judgedUntil, judgedUntil = body.AttackNormalizedTime);

        var canWearOut = blow.correctEvade != EvadeDirections.None && blow.attackReturnAnim != "" && !stunDamageDone;
        if (canWearOut && blow.rallentyMinCheckTime >= 0 && !attackHasHitFirstZone && now >= blow.rallentyMinCheckTime && now <= blow.rallentyMaxCheckTime
            && hero.IsEvadingStrict && IsCorrect(hero.EvadingDir)) DamageStunEnergy();

        var isFirst = !attackHasHitFirstZone && Passes(blow.firstHitMinTime - (hero.IsBlocking ? blow.beingBlockedAnticipation : 0), blow.firstHitMaxTime);
        var isSecond = !attackHasHitSecondZone && blow.secondHitZone != EvadeDirections.None && !stunDamageDone
            && !(blow.singleLongMove && attackHasHitPlayer) && Passes(blow.secondHitMinTime, blow.secondHitMaxTime);
        if (!isFirst && !isSecond) return;
        attackHasHitFirstZone |= isFirst;
        attackHasHitSecondZone |= isSecond;

        if (!Misses(isFirst ? blow.firstHitZone : blow.secondHitZone)) HitHero(blow);
        else if (hero.IsEvading && IsCorrect(hero.EvadingDir) && blow.singleLongMove == isSecond) CountEvade(blow);

        // A slow frame must not carry a blow past the hero.
        bool Passes(float from, float to) => now >= from && before <= to;
        bool IsCorrect(EvadeDirections side) => blow.correctEvade == EvadeDirections.LeftOrRight ? side is EvadeDirections.Left or EvadeDirections.Right : side == blow.correctEvade;
        bool Misses(EvadeDirections zone) => blow.correctEvade != EvadeDirections.None && (stunRequestTime > 0 || (zone == EvadeDirections.Center
            ? hero.IsEvadingStrict || hero.IsHitDuringEvading
            : !hero.IsEvading || hero.EvadingDir != zone));
    }

    void HitHero(AttackMoveData blow)
    {
        attackHasHitPlayer = true;
        if (stunRequestTime >= 0)
        {
            StartStun();
            Owner.Send("OnStunned", 1.55f, required: true);
            Owner.Send("OnFreezeAnimation", 0.08f, required: true);
            Owner.Send("DisableHandTrail");
            SlowDown(0.5f, 0.3f, 1);
        }
        HeroObject?.Send("OnNotifyHit", new HitByBeastData(blow, Owner, fighter), required: true);
        levelObj.OrNone()?.Send("OnPlayerHit", blow.hitDirection);
    }

    void CountEvade(AttackMoveData blow)
    {
        AchievementsManager.Instance?.AddStep("Evader", 1);
        Count(QuestStep.GenericTaskTypes.Evades);
        TutorialsManager.Instance?.NotifyTutorial("Evade_Tutorial", "EvadedInTutorial");
        if (blow.attackReturnAnim != "" && !stunDamageDone) DamageStunEnergy();
        Rules?.Send("OnComboEvade", required: true);
        if (blow.shakeType == ShakeTypes.None) return;
        Shake(blow.shakeType, blow.shakeIntensity, blow.shakeDuration, blow.shakeSmoothStart, blow.shakeSmoothEnd);
        if (blow.groundSmashFx is { } dust) Effects.AddCachedEffect(Owner.PointToWorld(blow.effectOffset), dust, 2.6f, true);
        Owner.Send("PlayBeastGroundHit");
        levelObj.OrNone()?.Send("OnBeastGroundHit");
    }

    void DamageStunEnergy()
    {
        stunDamageDone = true;
        Owner.Send("OnStunDamage", GameplaysManager.Instance?.evadeStunDamage ?? 0, required: true);
        HeroObject?.Send("OnHasDoneStunDamage");
        if (stunRequestTime >= 0) return;
        SlowDown(0.16f, 0.8f, 0.55f);
        SlowDown(0.5f, 0.55f, 1);
    }

    void OnAttackFinished()
    {
        if (fighter.CurrentAttackMove is not { } blow) return;
        animAttackReturnStartTime = Now + (attackHasHitPlayer || rallentyStarted ? 0 : Math.Max(blow.whiffLockTime, 0));
        if (rallentyStarted) SlowDown(0.1f, 0.3f, 1);
        rallentyStarted = false;
        Owner.Send("DisableHandTrail");
        if (attackHasHitPlayer && blow.hitType == PlayerFightLogic.HitTypes.Heavy) levelObj.OrNone()?.Send("OnBeastGroundHit");
    }

    void ReturnFromAttack()
    {
        if (fighter.CurrentAttackMove is { attackReturnAnim: not "" } blow)
        {
            fightCamera?.OnResetTargetSource(EasingTypes.EaseOutCubic, blow.interpDurationReturn);
            if (stunRequestTime >= 0) StartStun();
            else Owner.Send("OnStartAttackReturnAnim", required: true);
            return;
        }
        // The next blow of the chain follows in this very frame.
        naturalComboException |= Hero?.IsDead == true;
        CheckNextMoveSequence(usePrevMove: false);
        EachFrame();
    }

    /// <summary>The hero's shield has caught the blow, and perhaps broken of it.</summary>
    void OnBeingBlocked(bool hasBrokenShield)
    {
        justBrokenShield = hasBrokenShield;
        if (fighter.CurrentAttackMove is not { } blow) return;
        if (Hero?.IsShieldBroken == false && blow.rallentyMinCheckTime >= 0)
            Owner.Send("OnStunDamage", GameplaysManager.Instance?.blockStunDamage ?? 0, required: true);
        if (!fighter.WillBeStunned && blow.beingBlockedAnim != "")
        {
            Owner.Send("OnBeingBlockedAnim", required: true);
            fightCamera?.OnMoveTargetAndSource(default, default, EasingTypes.EaseOutCubic, 0.85f);
        }
        Owner.Send("OnFreezeAnimation", blow.blockLockTime, required: true);
    }

    void OnHasHitPlayer()
    {
        Owner.Send("OnStunRestore", 20f, required: true);
        Owner.Send("OnFreezeAnimation", fighter.CurrentAttackMove?.hitLockTime ?? 0, required: true);
    }
}
