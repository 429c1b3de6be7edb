using Engine;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>
/// The beast's side of a duel: it makes the moves that its <see cref="BeastSchedule"/> gives it, and judges by itself whether a
/// blow reaches the hero.
/// </summary>
public sealed partial class BeastFightLogic : EnemyFightLogic
{
    /// <summary>How hard the hero has hit: a stunned beast, a charged blow.</summary>
    public readonly record struct MsgInfo(bool IsCritical, int PowerChargeLevel);

    /// <summary>Its guard after a stun, and against blows now and then.</summary>
    public MoveData? blockMoveData;
    /// <summary>The ground, if it feels heavy blows: a boat.</summary>
    public SceneObject? levelObj;

    BeastSchedule schedule = null!;
    float blockEndTime = -1, evadeTutorialTime = -1;

    BattleData Battle => fighter.CurrentBattleData.Needed();

    protected override void WhenCreated()
    {
        base.WhenCreated();
        schedule = new(fighter);
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        evadeTutorialTime = stunEndTime = -1;
        justBrokenShield = unhittable = false;
        schedule.Resume();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        Owner.Send(Messages.OnEndStunned);
        blockEndTime = stunEndTime = stunRequestTime = -1;
        Owner.Send(Messages.DisableHandTrail);
        // A slow motion that waited for the end of the blow will not get it any more.
        if (rallentyStarted) InterpolatedTimeEffects.IfAny?.ReturnToNormal(0.1f);
        rallentyStarted = false;
    }

    protected override void EachFrame()
    {
        if (hitUnfreezeTime.IsDue()) Owner.Send(Messages.OnHitReturn, required: true);
        if (blockEndTime.IsDue())
        {
            Owner.Send(Messages.OnStopBlockingChar, required: true);
            Battle.Owner.Send(Messages.OnNotifyStopBlocking);
        }
        if (schedule.IsDue(Hero.IsDead)) StartMove();
        // The fight may have turned into something else.
        if (!Enabled) return;
        if (animAttackStartTime.IsDue()) OnStartAttack();
        if (animAttackReturnStartTime.IsDue()) ReturnFromAttack();
        if (body.IsAttackAnim) JudgeBlow();
        if (stunEndTime.IsDue()) EndStun();
        else if (fighter.IsStunned) InviteHero();
        if (evadeTutorialTime.IsDue()) TutorialsManager.IfAny?.ShowTutorial("UseShield_Tutorial");
    }

    void StartMove()
    {
        if (schedule.MustChangeGameplay)
        {
            Battle.Owner.Send(Messages.OnForceChangeGameplay, required: true);
            return;
        }
        switch (fighter.CurrentMove)
        {
            case DefenseMoveData guard:
                blockEndTime = Now + (schedule.IsAfterStun ? 0.95f : Chance.Range(guard.minLoopDuration, guard.maxLoopDuration));
                if (guard.counterMoveData != null) TellPlayer("dont_attack", bad: true);
                break;
            case AttackMoveData blow:
                schedule.HasBegunBlow();
                AnnounceBlow(blow);
                if (blow.correctEvade == Character.EvadeDirections.None) TellPlayer("prepare_to_block", bad: false);
                break;
        }
        Owner.Send(Messages.OnStartNewMove, required: true);
    }

    protected override void OnAttackReturnFinished()
    {
        base.OnAttackReturnFinished();
        schedule.GoOn();
    }

    void OnInitBattle() => schedule.Join();

    void OnSliceChanged()
    {
        fighter.CurrentIdleData = Battle.CurrentSliceData.Needed().beastIdleData ?? fighter.CurrentIdleData;
        Owner.Send(Messages.OnIdle, required: true);
        ForceNewSequence();
    }

    /// <summary>Begins with the first move of the slice again.</summary>
    public void ForceNewSequence() => schedule.Begin();

    void TutorialForcedSequence() => schedule.BeginLesson();
    void OnStopBeastAttacking() => schedule.StandStill();
    void OnRestartBeastAttacking() => schedule.StandStillNoMore();
    void OnDelayNextAttack(float time) => schedule.WaitUntil(time);
    void OnAnticipateNextAttack(float time) => schedule.ComeAt(time);
    void OnNotifyPlayerRevive() => schedule.WaitUntil(Now + 2.5f);
    void OnNotifyQte() => schedule.HasSeenKillEvent();

    void OnRevive() => Owner.Send(Messages.OnStopBeastFlashEffect);
    void OnNotifyUnhittable(bool value) => unhittable = value;
}
