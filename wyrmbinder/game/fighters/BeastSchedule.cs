using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// What a beast does next, and when. It walks through the move sequences of its slice. Whoever wants something else of it asks for
/// the next move, for a guard now, or to wait.
/// </summary>
sealed class BeastSchedule(Character beast)
{
    /// <summary>What the next move follows. Some things make it come sooner, or later.</summary>
    enum After { Move, Block, Stun, KillEvent }

    int currentMoveSequenceIdx, currentMoveSequenceMoveIdx;
    float nextMoveExecutionTime = -1;
    /// <summary>Before this nothing new begins: it is somebody else's turn.</summary>
    float earliestTime = -1;
    After after;
    /// <summary>The move at this place is still to come: a guard goes before it, or a lesson has begun the sequence anew.</summary>
    bool isYetToCome;
    /// <summary>The move was a blow, and has begun.</summary>
    bool hasUsedLastAttack;
    /// <summary>A lesson wants it to stand still.</summary>
    bool tutorialHasLockedAttacks;

    public bool IsAfterStun => after == After.Stun;

    /// <summary>The first of a chain of blows is done. What follows comes whatever becomes of the hero.</summary>
    public bool IsInChain => Moves is { } moves && IsChained(moves);

    SliceData? Slice => beast.CurrentBattleData.OrNone()?.CurrentSliceData is { MoveSequences.Length: > 0 } slice ? slice : null;
    MoveSequence? Moves => Slice?.MoveSequences[currentMoveSequenceIdx] is { moves.Count: > 0 } moves ? moves : null;

    public void Join() => (after, isYetToCome, hasUsedLastAttack) = (After.Move, false, true);

    /// <summary>With the first move of the slice.</summary>
    public void Begin()
    {
        (currentMoveSequenceIdx, currentMoveSequenceMoveIdx, nextMoveExecutionTime) = (0, 0, -1);
        SetNextMove(isNewSequence: true);
    }

    /// <summary>The same, when what the beast is at is over.</summary>
    public void BeginLesson()
    {
        Begin();
        isYetToCome = true;
    }

    /// <summary>Takes the fight up again after a cut-scene or a finished minion.</summary>
    public void Resume()
    {
        nextMoveExecutionTime = -1;
        tutorialHasLockedAttacks = false;
        if (after == After.Stun) after = After.Move;
        if (Slice == null) return;
        var last = beast.CurrentAttackMove;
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

    /// <summary>What the beast was at is over.</summary>
    public void GoOn()
    {
        var stays = isYetToCome && beast.CurrentAttackMove is not { isSecondPartOfCombo: true };
        isYetToCome = false;
        CheckNextMoveSequence(usePrevMove: stays);
    }

    /// <param name="move">Comes now, in place of the next one.</param>
    /// <param name="before">That one only waits.</param>
    public void Insert(MoveData? move, bool before)
    {
        beast.CurrentMove = move;
        (isYetToCome, nextMoveExecutionTime) = (before, Now);
    }

    public void WaitUntil(float time)
    {
        earliestTime = time;
        if (nextMoveExecutionTime >= 0) nextMoveExecutionTime = Math.Max(nextMoveExecutionTime, time);
    }

    public void ComeAt(float time)
    {
        if (nextMoveExecutionTime >= 0) nextMoveExecutionTime = time;
    }

    public void StandStill() => (tutorialHasLockedAttacks, nextMoveExecutionTime) = (true, -1);

    public void StandStillNoMore()
    {
        tutorialHasLockedAttacks = false;
        CheckNextMoveSequence(usePrevMove: false);
    }

    public void HasBlocked() => after = After.Block;
    public void HasReeled() => after = After.Stun;
    public void HasSeenKillEvent() => after = After.KillEvent;

    /// <summary>True once, when it is time for the move that the beast has been given.</summary>
    public bool IsDue(bool heroIsDead) => !tutorialHasLockedAttacks && (!heroIsDead || IsInChain) && nextMoveExecutionTime.IsDue();

    public void HasBegunBlow() => hasUsedLastAttack = true;

    /// <summary>Weak enough, a beast may turn to something else in place of its next blow.</summary>
    public bool MustChangeGameplay =>
        Slice is { changeCondition: GameplayChangeConditions.BeastHealthUnderPercAndAttack } slice
            && beast.CurrentAttackMove is not { isSecondPartOfCombo: true }
        && beast.CurrentBattleData!.ChangeCondIdx is var turn && turn < slice.changeConditionMin.Length
        && beast.Hp <= beast.HpMax * slice.changeConditionMin[turn] * 0.01f;

    static float Now => TimeManager.time;

    /// <summary>Goes on to the next move, or stays at this one.</summary>
    void CheckNextMoveSequence(bool usePrevMove)
    {
        if (Slice is not { } slice) return;
        if (!usePrevMove) currentMoveSequenceMoveIdx++;
        var isNewSequence = currentMoveSequenceMoveIdx >= slice.MoveSequences[currentMoveSequenceIdx].moves.Count;
        if (isNewSequence)
        {
            currentMoveSequenceMoveIdx = 0;
            if (++currentMoveSequenceIdx >= slice.MoveSequences.Length)
            {
                currentMoveSequenceIdx = 0;
                if (slice.shuffleMoveSequences) beast.CurrentBattleData!.Owner.Send(Messages.OnShuffleMoveSequence, required: true);
            }
        }
        SetNextMove(isNewSequence);
    }

    void SetNextMove(bool isNewSequence)
    {
        if (Slice is not { } slice || Moves is not { } sequence) return;
        hasUsedLastAttack = false;
        beast.CurrentMove = sequence.moves[currentMoveSequenceMoveIdx].move;
        nextMoveExecutionTime = Now + after switch
        {
            After.KillEvent => Chance.Range(0.5f, 2f),
            After.Stun => 0.1f,
            After.Block => 0,
            _ when IsChained(sequence) => 0,
            _ when isNewSequence => SequencePause(slice, sequence.moves.Count),
            _ => beast.CurrentBattleData!.MoveDelayCoeff * Chance.Range(slice.moveGroupDelayMin, slice.moveGroupDelayMax),
        };
        after = After.Move;
        if (!IsChained(sequence)) nextMoveExecutionTime = Math.Max(nextMoveExecutionTime, earliestTime);
    }

    float SequencePause(SliceData slice, int moves)
    {
        var battle = beast.CurrentBattleData!;
        return slice.percOfRandomCombo > 0 && moves == 1 && !battle.HasMinionsOut && Chance.Range(0f, 100f) <= slice.percOfRandomCombo
            ? 0 : battle.MoveDelayCoeff * Chance.Range(slice.newSequenceDelayMin, slice.newSequenceDelayMax);
    }

    bool IsChained(MoveSequence sequence) =>
        currentMoveSequenceMoveIdx > 0
        && sequence.moves[currentMoveSequenceMoveIdx].index == sequence.moves[currentMoveSequenceMoveIdx - 1].index;
}
