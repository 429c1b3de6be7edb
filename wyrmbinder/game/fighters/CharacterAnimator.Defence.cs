/*
 * Runs blocking, evading and being hit, with animations from the fighter's current defence move or
 * hit data. A block or an evade goes from its start into its loop by itself and stays there until
 * a command ends it. A hit, on the guard or on the body, has a start and a return, and the return
 * waits for a command after the start is reported. The data must be set before the command, since
 * Guard and Hit throw without them.
 */
using static Wyrmbinder.CharacterAnimator.AnimState;

namespace Wyrmbinder;

// How the body guards itself, and how it takes what comes through.
public sealed partial class CharacterAnimator
{
    /// <summary>
    /// Set only on entering HitStart, as the base of its time limit of 0.6 seconds.
    /// </summary>
    float stateEnterTime;

    DefenseMoveData Guard =>
        fighter.CurrentDefenseMove ?? throw new InvalidOperationException($"{Owner.Name} guards itself without a move for it.");
    internal HitData Hit => fighter.CurrentHitData ?? throw new InvalidOperationException($"{Owner.Name} is hit without a reaction to it.");

    void AddDefence()
    {
        // Out of idle the fade is shorter, 0.1 instead of 0.21. Shows is asked before Blend
        // begins, while the old movement is still the current one.
        Add(BlockStart, static a => a.Blend(a.Guard.AnimStartInt, a.Guard.animStartSpeed,
            a.Shows(a.fighter.CurrentIdleData?.AnimInt) ? 0.1f : 0.21f), static a =>
        {
            if (a.Shows(a.Guard.AnimStartInt) && a.Reaches(1, Moment.End)) a.fsm.State = BlockLoop;
        });
        Add(BlockLoop, static a =>
        {
            a.Play(a.Guard.AnimLoopInt, a.Guard.animLoopSpeed);
            a.Report(Messages.OnBlockLoopEntered, toBattle: false, required: false);
        });
        Add(BlockReturn, static a => a.Blend(a.Guard.AnimEndInt, a.Guard.animEndSpeed, a.fighter.IsBeast ? 0.05f : 0.1f), static a =>
        {
            if (a.Shows(a.Guard.AnimEndInt) && a.Reaches(0.8f, Moment.End)) a.Report(Messages.OnBlockReturnFinished);
        });
        Add(BlockHitStart, static a => a.Play(a.Hit.AnimStartInt, a.Hit.animStartSpeed), static a =>
        {
            if (a.Shows(a.Hit.AnimStartInt) && a.Reaches(1, Moment.End)) a.Report(Messages.OnBlockHitStartFinished);
        });
        Add(BlockHitReturn, static a => a.PlayAnew(a.Hit.AnimEndInt, a.Hit.animEndSpeed), static a =>
        {
            if (a.Shows(a.Hit.AnimEndInt) && a.Reaches(1, Moment.End)) a.Report(Messages.OnBlockHitReturnFinished);
        });
        Add(EvadeStart, static a =>
        {
            // IsEvadingStrict counts from this time, so it must be set anew at each evade.
            a.evadeStartTime = TimeManager.time;
            a.Blend(a.Guard.AnimStartInt, a.Guard.animStartSpeed, 0.09f);
        }, static a =>
        {
            if (a.Shows(a.Guard.AnimStartInt) && a.Reaches(1, Moment.End)) a.fsm.State = EvadeLoop;
        });
        Add(EvadeLoop, static a =>
        {
            a.Play(a.Guard.AnimLoopInt, a.Guard.animLoopSpeed);
            a.Report(Messages.OnEvadeLoopEntered, toBattle: false, required: false);
        });
        Add(EvadeReturn, static a => a.Blend(a.Guard.AnimEndInt, a.Guard.animEndSpeed, 0.2f), static a =>
        {
            if (a.Shows(a.Guard.AnimEndInt) && a.Reaches(0.9f, Moment.End)) a.Report(Messages.OnEvadeReturnFinished, toBattle: false);
        });
        Add(HitStart, static a => a.EnterHitStart(), static a =>
        {
            // A wrong name must not leave the fighter in his pain for ever.
            if ((a.Shows(a.Hit.AnimStartInt) || TimeManager.time - a.stateEnterTime > 0.6f) && a.Reaches(1, Moment.End))
                a.Report(Messages.OnHitStartFinished);
        });
        Add(HitReturn, static a => a.EnterHitReturn(), static a =>
        {
            if (a.Shows(a.Hit.AnimEndInt) && a.Reaches(a.fighter.IsStunned ? 0.7f : 0.9f, Moment.End))
                a.Report(Messages.OnHitReturnFinished);
        });
    }

    void EnterHitStart()
    {
        stateEnterTime = TimeManager.time;
        // During this lesson speed and fade are fixed, for beast and hero alike, whatever the hit
        // data say.
        if (TutorialsManager.IfAny?.ActiveTutorialName == "ChargedAttack_Tutorial") Blend(Hit.AnimStartInt, 1.1f, 0.18f);
        else Blend(Hit.AnimStartInt, Hit.animStartSpeed, fighter.IsBeast ? 0.95f : 0.15f);
        Report(Messages.OnHitStartNotify, required: false);
    }

    /// <summary>
    /// A hero revived at 10.0 whose return begins at 10.2 starts it at 0.21 of its length; at 10.4
    /// he would start it from 0. ReviveTime is -1 before the first revival, and the test for more
    /// than 0 keeps that out.
    /// </summary>
    void EnterHitReturn()
    {
        if (fighter.IsBeast) Blend(Hit.AnimEndInt, Hit.animEndSpeed, 0.1f);
        // Who was just revived lies there already.
        else PlayAnew(Hit.AnimEndInt, Hit.animEndSpeed,
            from: fighter.ReviveTime > 0 && TimeManager.time - fighter.ReviveTime < 0.3f ? 0.21f : 0);
    }
}
