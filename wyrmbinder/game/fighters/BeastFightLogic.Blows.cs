/*
 * Carries a beast's blow from the end of its wind-up to its return. OnAttackChargeReady arms the
 * strike, OnStartAttack sets up the camera, and JudgeBlow decides in each window between hit and
 * evasion. OnAttackFinished ends slow motion; ReturnFromAttack then plays the return, stuns a
 * worn-out beast or goes on along the chain. A block cuts in through OnBeingBlocked, which can add
 * stun damage and a recoil.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

// The beast strikes.
public sealed partial class BeastFightLogic
{
    void OnAttackChargeReady()
    {
        if (fighter.CurrentAttackMove is not { } blow) return;
        if (Hero.IsDead && !schedule.IsInChain)
        {
            // No blow for a dead hero: the move ends as though its return had played, and the next
            // is picked. Within a chain the blows go on.
            OnAttackReturnFinished();
            return;
        }
        AwaitStrike(blow);
        Owner.Send(Messages.EnableHandTrail, fighter);
        WarnInTutorial(blow.correctEvade);
        // Without a charge time the strike is handled now and does not wait for the next frame.
        if (blow.chargeWaitTime <= 0 && Enabled) EachFrame();
    }

    void WarnInTutorial(EvadeDirections correctEvade)
    {
        if (!TutorialsManager.TutorialsEnabled) return;
        if (evadeTutorialTime < 0) evadeTutorialTime = Now + 0.2f;
        // A sideways lesson comes later: 0.4 seconds from now against 0.2 for the middle, if no
        // time was set before.
        if (correctEvade is EvadeDirections.Left or EvadeDirections.Right) evadeTutorialTime += 0.2f;
        TellTutorial("Evade_Tutorial", correctEvade switch
        {
            EvadeDirections.Left => Messages.FreezeWarnEvadeLeft,
            EvadeDirections.Right => Messages.FreezeWarnEvadeRight,
            _ => Messages.FreezeWarnEvadeCenter,
        });
    }

    protected override void OnStartAttack()
    {
        stunDamageDone = false;
        if (fighter.CurrentAttackMove is { lockCamera: true } blow)
        {
            ReleaseCamera();
            // FightCamera drops pushes while locked, so the unlock comes before this push and the
            // hold after it.
            fightCamera.ForceUnlockTargetAndSourceMovements();
            fightCamera.OnMoveTargetAndSource(blow.targetOffsetAttack, blow.sourceOffsetAttack,
                EasingTypes.EaseOutCubic, blow.interpDurationAttack);
            HoldCamera();
        }
        base.OnStartAttack();
    }

    void JudgeBlow()
    {
        if (fighter.IsStunned || fighter.CurrentAttackMove is not { } blow) return;
        var hero = Hero;
        // Comes before the window is taken, because skipSecond reads stunDamageDone.
        if (IsEvadedEarly(blow, hero)) DamageStunEnergy(blow);

        var window = TakeWindow(blow, hero, skipSecond: stunDamageDone || (blow.singleLongMove && attackHasHitPlayer));
        if (window == Window.None) return;
        // A beast that is worn out only lands what can't be evaded.
        if (blow.correctEvade == EvadeDirections.None
            || (!IsWornOut && Reaches(blow, window, hero, hasLeftMiddle: hero.IsEvadingStrict || hero.IsHitDuringEvading)))
        {
            if (IsWornOut) CollapseInBlow();
            HitHero(blow);
            levelObj.OrNone()?.Send(Messages.OnPlayerHit, blow.hitDirection);
        }
        else if (window == (blow.singleLongMove ? Window.Second : Window.First) && EvadesRightly(hero, blow))
        {
            // Just one window counts an evasion, so that a blow evaded through both is not counted
            // twice: the second for a single long move, the first for others.
            TellTutorial("Evade_Tutorial", Messages.EvadedInTutorial);
            DamageStunEnergy(blow);
            CountEvade(blow, blow.groundSmashFx);
        }
    }

    /// <summary>
    /// A negative rallentyMinCheckTime turns this off. With a range of 0.3 to 0.5, an evasion at
    /// 0.4 of the blow counts and one at 0.6 does not.
    /// </summary>
    bool IsEvadedEarly(AttackMoveData blow, Character hero) =>
        blow.rallentyMinCheckTime >= 0 && !attackHasHitFirstZone && blow.correctEvade != EvadeDirections.None && hero.IsEvadingStrict
            && EvadesRightly(hero, blow)
        && body.AttackNormalizedTime >= blow.rallentyMinCheckTime && body.AttackNormalizedTime <= blow.rallentyMaxCheckTime;

    protected override void TellGround() => levelObj.OrNone()?.Send(Messages.OnBeastGroundHit);

    protected override void OnAttackFinished()
    {
        base.OnAttackFinished();
        if (rallentyStarted) animAttackReturnStartTime = Now;
        EndSlowMotion(0.1f);
        Owner.Send(Messages.DisableHandTrail);
        if (attackHasHitPlayer && fighter.CurrentAttackMove is { hitType: PlayerFightLogic.HitTypes.Heavy }) TellGround();
    }

    void ReturnFromAttack()
    {
        // A slow frame can bring the stun only after the end of the blow.
        EndSlowMotion(0.1f);
        // An empty attackReturnAnim means that the chain goes on, so the camera is not sent back.
        if (fighter.CurrentAttackMove is { attackReturnAnim: not "" } blow)
        {
            ReleaseCamera();
            fightCamera.OnResetTargetSource(EasingTypes.EaseOutCubic, blow.interpDurationReturn);
            if (IsWornOut) StartStun();
            else Owner.Send(Messages.OnStartAttackReturnAnim, required: true);
            return;
        }
        // The next blow of the chain follows in this very frame.
        schedule.GoOn();
        EachFrame();
    }

    /// <summary>The hero's shield has caught the blow, and perhaps broken of it.</summary>
    void OnBeingBlocked(bool hasBrokenShield)
    {
        justBrokenShield = hasBrokenShield;
        if (fighter.CurrentAttackMove is not { } blow) return;
        if (!Hero.IsShieldBroken && blow.rallentyMinCheckTime >= 0)
            Owner.Send(Messages.OnStunDamage, GameplaysManager.Instance.blockStunDamage, required: true);
        // Asked after the stun damage, which may have been the last it could bear; the recoil is
        // then left out.
        if (fighter.WillBeStunned) return;
        Recoil(blow);
        if (blow.beingBlockedAnim == "") return;
        // This blow never comes to its end, where the trail would.
        Owner.Send(Messages.DisableHandTrail);
        fightCamera.OnResetTargetSource(EasingTypes.EaseOutCubic, 0.85f);
    }

    protected override void OnHasHitPlayer()
    {
        Owner.Send(Messages.OnStunRestore, 20f, required: true);
        base.OnHasHitPlayer();
    }
}
