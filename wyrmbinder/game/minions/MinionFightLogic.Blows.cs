/*
 * Carries a minion's blow from the end of its wind-up to the start of its return.
 * OnAttackChargeReady sets the time of the strike, OnStartAttack clears the marks of the last
 * blow, JudgeBlow compares the animation's progress with the blow's hit windows, and
 * OnAttackFinished looks at attackHasHitPlayer to time the return. When the blow is blocked or has
 * hit, the animation is frozen for a time that the blow's data gives.
 */
using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// The minion strikes.
public sealed partial class MinionFightLogic
{
    bool attackHasHitFirstZone, attackHasHitSecondZone, attackHasHitPlayer;
    float judgedUntil;

    void OnAttackChargeReady()
    {
        if (fighter.CurrentAttackMove is not { } blow) return;
        if (Hero?.IsDead == true)
        {
            Owner.Send("OnIdle", required: true);
            return;
        }
        animAttackStartTime = Now + Math.Max(blow.chargeWaitTime, 0);
        Owner.Send("OnNotifyChargeReady", blow);
    }

    void OnStartAttack()
    {
        animAttackStartTime = -1;
        attackHasHitFirstZone = attackHasHitSecondZone = attackHasHitPlayer = false;
        judgedUntil = 0;
        Owner.Send("OnStartAttackAnim", required: true);
    }

    void JudgeBlow()
    {
        if (fighter.IsStunned || fighter.CurrentAttackMove is not { } blow || Hero is not { } hero) return;
        // A slow frame must not carry a blow past the hero.
        var (before, now) = (judgedUntil, judgedUntil = body.AttackNormalizedTime);
        // The span since the last frame has only to touch the window: with one from 0.4 to 0.45, a
        // frame that goes from 0.38 to 0.5 still counts. Against a blocking hero the window opens
        // earlier, by beingBlockedAnticipation.
        var isFirst = !attackHasHitFirstZone && now >= blow.firstHitMinTime - (hero.IsBlocking ? blow.beingBlockedAnticipation : 0) && before <= blow.firstHitMaxTime;
        var isSecond = !attackHasHitSecondZone && blow.secondHitZone != EvadeDirections.None && now > blow.secondHitMinTime && before <= blow.secondHitMaxTime;
        if (!isFirst && !isSecond) return;
        attackHasHitFirstZone |= isFirst;
        attackHasHitSecondZone |= isSecond;

        // If both windows fall into one frame, both are used up, but only the first zone is
        // judged.
        var zone = isFirst ? blow.firstHitZone : blow.secondHitZone;
        // A blow to the center strikes him unless he evades; one to a side strikes him only if he
        // evades into it.
        if (zone == EvadeDirections.Center ? !hero.IsEvading : hero.IsEvading && hero.EvadingDir == zone)
        {
            attackHasHitPlayer = true;
            HeroObject?.Send("OnNotifyHit", new HitByBeastData(blow, Owner, fighter), required: true);
        }
        else if (isFirst && hero.IsEvading && (blow.correctEvade == EvadeDirections.LeftOrRight || hero.EvadingDir == blow.correctEvade)) CountEvade(blow);
    }

    void CountEvade(AttackMoveData blow)
    {
        AchievementsManager.Instance?.AddStep("Evader", 1);
        QuestManager.Instance?.Notify("GenericTaskDone", QuestStep.GenericTaskTypes.Evades, allQuests: false);
        Rules?.Send("OnComboEvade", required: true);
        // Without a shake there is no dust, sound or message to the ground either.
        if (blow.shakeType == CameraManager.ShakeTypes.None) return;
        CameraManager.Instance?.StartShake(blow.shakeType, blow.shakeIntensity, blow.shakeDuration, blow.shakeSmoothStart, blow.shakeSmoothEnd, true, true);
        if (EffectsManager.Instance?.Fx_Ground_Smash is { } dust) Effects.AddCachedEffect(Owner.PointToWorld(blow.effectOffset), dust, 2.6f, true);
        Owner.Send("PlayBeastGroundHit");
        Ground?.Broadcast("OnBeastGroundHit");
    }

    /// <summary>
    /// A blow that missed holds the minion for whiffLockTime, if that is above 0, before it
    /// returns.
    /// </summary>
    void OnAttackFinished() => animAttackReturnStartTime = Now + (attackHasHitPlayer ? 0 : Math.Max(fighter.CurrentAttackMove?.whiffLockTime ?? 0, 0));

    /// <summary>The hero's shield has caught the blow.</summary>
    void OnBeingBlocked()
    {
        if (fighter.CurrentAttackMove is not { } blow) return;
        if (blow.beingBlockedAnim != "") Owner.Send("OnBeingBlockedAnim", required: true);
        Owner.Send("OnFreezeAnimation", blow.blockLockTime, required: true);
    }

    void OnHasHitPlayer() => Owner.Send("OnFreezeAnimation", fighter.CurrentAttackMove?.hitLockTime ?? 0, required: true);
}
