using Engine;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// What the beast does next, and when.
public sealed partial class BeastFightLogic
{
    int currentMoveSequenceIdx, currentMoveSequenceMoveIdx;
    /// <summary>What has just been: it tells how long the beast waits before its next move.</summary>
    bool qteDone, hasJustFinishedStun, hasJustBlocked;
    /// <summary>Its move has yet to come: a guard went before it, or a lesson has begun the sequence anew.</summary>
    bool forcedBlock, justForcedSequence;
    /// <summary>Its move was a blow, and has begun.</summary>
    bool hasUsedLastAttack;
    /// <summary>The hero has died within a chain of blows. The chain runs out.</summary>
    bool naturalComboException;
    bool tutorialHasLockedAttacks;

    void OnSliceChanged()
    {
        fighter.CurrentIdleData = Slice.Needed().beastIdleData ?? fighter.CurrentIdleData;
        Owner.Send(Messages.OnIdle, required: true);
        ForceNewSequence();
    }

    void TutorialForcedSequence()
    {
        justForcedSequence = true;
        ForceNewSequence();
    }

    /// <summary>Begins with the first move of the slice again.</summary>
    public void ForceNewSequence()
    {
        (currentMoveSequenceIdx, currentMoveSequenceMoveIdx, nextMoveExecutionTime) = (0, 0, -1);
        SetNextMove(isNewSequence: true);
    }

    /// <summary>Goes on to the next move, or stays at this one.</summary>
    void CheckNextMoveSequence(bool usePrevMove)
    {
        if (Slice is not { MoveSequences.Length: > 0 } slice) return;
        if (!usePrevMove) currentMoveSequenceMoveIdx++;
        var isNewSequence = currentMoveSequenceMoveIdx >= slice.MoveSequences[currentMoveSequenceIdx].moves.Count;
        if (isNewSequence)
        {
            currentMoveSequenceMoveIdx = 0;
            if (++currentMoveSequenceIdx >= slice.MoveSequences.Length)
            {
                currentMoveSequenceIdx = 0;
                if (slice.shuffleMoveSequences) Battle.Owner.Send(Messages.OnShuffleMoveSequence, required: true);
            }
        }
        SetNextMove(isNewSequence);
    }

    void SetNextMove(bool isNewSequence)
    {
        if (Slice is not { MoveSequences.Length: > 0 } slice || slice.MoveSequences[currentMoveSequenceIdx].moves is not { Count: > 0 } moves) return;
        var item = moves[currentMoveSequenceMoveIdx];
        hasUsedLastAttack = false;
        fighter.CurrentMove = item.move;

        var isChained = currentMoveSequenceMoveIdx > 0 && item.index == moves[currentMoveSequenceMoveIdx - 1].index;
        nextMoveExecutionTime = Now + Pause(slice, moves.Count, isNewSequence, isChained);
        qteDone = hasJustFinishedStun = hasJustBlocked = false;
    }

    float Pause(SliceData slice, int moves, bool isNewSequence, bool isChained)
    {
        if (qteDone) return Chance.Range(0.5f, 2f);
        if (hasJustFinishedStun) return 0.1f;
        if (isChained || hasJustBlocked) return 0;
        var usual = isNewSequence ? SequencePause(slice, moves) : Chance.Range(slice.moveGroupDelayMin, slice.moveGroupDelayMax);
        return Battle.MoveDelayCoeff * usual;
    }

    float SequencePause(SliceData slice, int moves) =>
        slice.percOfRandomCombo > 0 && moves == 1 && !Battle.HasMinionsOut && Chance.Range(0f, 100f) <= slice.percOfRandomCombo
            ? 0 : Chance.Range(slice.newSequenceDelayMin, slice.newSequenceDelayMax);

    /// <summary>Takes the fight up again after a cut-scene or a finished minion.</summary>
    void ResumeSchedule()
    {
        var last = fighter.CurrentAttackMove;
        if (hasUsedLastAttack || last == null)
        {
            // The second half of a double blow does not come alone.
            var isHalf = last != null && (last.attackReturnAnim == "" || last.isSecondPartOfCombo);
            if (isHalf) currentMoveSequenceMoveIdx++;
            CheckNextMoveSequence(usePrevMove: !isHalf);
        }
        else
        {
            CheckNextMoveSequence(usePrevMove: !last.isSecondPartOfCombo);
            nextMoveExecutionTime = Now + Chance.Range(0.38f, 1.15f);
        }
    }

    void StartMove()
    {
        if (MustChangeGameplay())
        {
            Battle.Owner.Send(Messages.OnForceChangeGameplay, required: true);
            return;
        }
        switch (fighter.CurrentMove)
        {
            case DefenseMoveData guard:
                blockEndTime = Now + (hasJustFinishedStun ? 0.95f : Chance.Range(guard.minLoopDuration, guard.maxLoopDuration));
                if (guard.counterMoveData != null) TellPlayer("dont_attack", bad: true);
                break;
            case AttackMoveData blow:
                hasUsedLastAttack = true;
                AnnounceBlow(blow);
                if (blow.correctEvade == Character.EvadeDirections.None) TellPlayer("prepare_to_block", bad: false);
                break;
        }
        Owner.Send(Messages.OnStartNewMove, required: true);
    }

    /// <summary>Weak enough, a beast may turn to something else in place of its next blow.</summary>
    bool MustChangeGameplay() =>
        Slice is { changeCondition: GameplayChangeConditions.BeastHealthUnderPercAndAttack } slice && fighter.CurrentAttackMove is not { isSecondPartOfCombo: true }
        && Battle.ChangeCondIdx < slice.changeConditionMin.Length
        && fighter.Hp <= fighter.HpMax * slice.changeConditionMin[Battle.ChangeCondIdx] * 0.01f;

    protected override void OnAttackReturnFinished()
    {
        base.OnAttackReturnFinished();
        CheckNextMoveSequence(usePrevMove: justForcedSequence);
        justForcedSequence = false;
    }

    void OnNotifyPlayerRevive() => OnDelayNextAttack(Now + 2.5f);

    void OnDelayNextAttack(float time)
    {
        if (nextMoveExecutionTime >= 0) nextMoveExecutionTime = Math.Max(nextMoveExecutionTime, time);
    }

    void OnAnticipateNextAttack(float time)
    {
        if (nextMoveExecutionTime >= 0) nextMoveExecutionTime = time;
    }

    void OnNotifyQte() => qteDone = true;

    void OnStopBeastAttacking() => (tutorialHasLockedAttacks, nextMoveExecutionTime) = (true, -1);

    void OnRestartBeastAttacking()
    {
        tutorialHasLockedAttacks = false;
        CheckNextMoveSequence(usePrevMove: false);
    }
}
