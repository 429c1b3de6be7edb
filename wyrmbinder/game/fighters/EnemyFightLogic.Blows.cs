using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// A strike has one or two stretches in which it can reach the hero. Each of them is judged once.
public abstract partial class EnemyFightLogic
{
    protected enum Window { None, First, Second }

    protected bool attackHasHitFirstZone, attackHasHitPlayer;
    bool attackHasHitSecondZone;

    protected void AnnounceBlow(AttackMoveData blow)
    {
        fightCamera.OnMoveTargetAndSource(blow.targetOffset, blow.sourceOffset, EasingTypes.EaseInOutCubic, blow.interpDuration);
        Owner.Send(Messages.PlayBeastGroarSound, 1f);
    }

    /// <summary>The wind-up is done. What is left is the last moment of warning.</summary>
    protected void AwaitStrike(AttackMoveData blow)
    {
        animAttackStartTime = Now + Math.Max(blow.chargeWaitTime, 0);
        Owner.Send(Messages.OnNotifyChargeReady, blow);
    }

    protected virtual void OnStartAttack()
    {
        animAttackStartTime = -1;
        attackHasHitFirstZone = attackHasHitSecondZone = attackHasHitPlayer = false;
        Owner.Send(Messages.OnStartAttackAnim, required: true);
    }

    /// <summary>The stretch that has to be judged now. One that a slow frame has stepped over still counts.</summary>
    protected Window TakeWindow(AttackMoveData blow, Character hero, bool skipSecond = false)
    {
        var progress = body.AttackNormalizedTime;
        var isSecond = !skipSecond && !attackHasHitSecondZone && blow.secondHitZone != EvadeDirections.None && blow.secondHitMaxTime > 0
            && progress > blow.secondHitMinTime;
        if (!attackHasHitFirstZone && blow.firstHitMaxTime > 0
            && progress >= blow.firstHitMinTime - (hero.IsBlocking ? blow.beingBlockedAnticipation : 0))
        {
            attackHasHitFirstZone = true;
            // Where both stretches overlap they are one.
            attackHasHitSecondZone |= isSecond && progress <= blow.firstHitMaxTime;
            return Window.First;
        }
        attackHasHitSecondZone |= isSecond;
        return isSecond ? Window.Second : Window.None;
    }

    /// <summary>The middle hits whoever has not left it, a side only who evades into it.</summary>
    protected static bool Reaches(AttackMoveData blow, Window window, Character hero, bool hasLeftMiddle) =>
        (window == Window.First ? blow.firstHitZone : blow.secondHitZone) switch
        {
            EvadeDirections.Center => !hasLeftMiddle,
            var side => hero.IsEvading && hero.EvadingDir == side,
        };

    protected static bool EvadesRightly(Character hero, AttackMoveData blow) =>
        hero.IsEvading && (blow.correctEvade == EvadeDirections.LeftOrRight || hero.EvadingDir == blow.correctEvade);

    protected void HitHero(AttackMoveData blow)
    {
        attackHasHitPlayer = true;
        HeroObject.Send(Messages.OnNotifyHeroHit, new HitByBeastData(blow, Owner, fighter), required: true);
    }

    /// <summary>The blow meets the ground instead of the hero.</summary>
    protected void CountEvade(AttackMoveData blow, SceneObject? dust)
    {
        Count("Evader", QuestStep.GenericTaskTypes.Evades);
        Rules.Send(Messages.OnComboEvade, required: true);
        if (blow.shakeType == ShakeTypes.None) return;
        Shake(blow.shakeType, blow.shakeIntensity, blow.shakeDuration, blow.shakeSmoothStart, blow.shakeSmoothEnd);
        if (dust != null) Effects.AddCachedEffect(Owner.PointToWorld(blow.effectOffset), dust, 2.6f, true);
        Owner.Send(Messages.PlayBeastGroundHit);
        TellGround();
    }

    /// <summary>Some grounds feel a blow: a boat.</summary>
    protected abstract void TellGround();

    /// <summary>Who has missed stands there for a moment.</summary>
    protected virtual void OnAttackFinished() =>
        animAttackReturnStartTime = Now + (attackHasHitPlayer ? 0 : Math.Max(body.Blow.whiffLockTime, 0));

    protected virtual void OnHasHitPlayer() => Owner.Send(Messages.OnFreezeAnimation, body.Blow.hitLockTime, required: true);

    /// <summary>The blow bounces off the hero's shield.</summary>
    protected void Recoil(AttackMoveData blow)
    {
        if (blow.beingBlockedAnim != "")
        {
            // The recoil takes the place of the way back.
            animAttackReturnStartTime = -1;
            ReleaseCamera();
            Owner.Send(Messages.OnBeingBlockedAnim, required: true);
        }
        Owner.Send(Messages.OnFreezeAnimation, blow.blockLockTime, required: true);
    }
}
