/*
 * Walks each battle of a scene from its minions down to its slices, their move sequences and the
 * single moves, and reports settings with which a fight would stall or fail. It changes nothing
 * and stops nothing: the result is text, which Scene writes to the error log. The checks are
 * iterators that feed one another, and each level puts its own place in front, so that a report
 * names the battle, then the slice, then the move.
 */
using Engine;
using static Wyrmbinder.Character;

namespace Wyrmbinder;

/// <summary>Reads the battles of a scene before anybody fights them, and names what would leave a fighter standing for ever.</summary>
public static class BattleCheck
{
    /// <summary>Writes down what is wrong with the battles of the current scene.</summary>
    public static void Scene()
    {
        foreach (var battle in Scenes.FindAll<BattleData>(inactiveToo: true))
            foreach (var problem in ProblemsWith(battle)) Log.Error($"The battle \"{battle.Owner.Name}\": {problem}.");
    }

    /// <summary>
    /// Runs lazily, so a check is made only when the caller asks for the next problem. Without a
    /// beast it ends after the minions, because the slices are measured against the beast's
    /// components and animations.
    /// </summary>
    public static IEnumerable<string> ProblemsWith(BattleData battle)
    {
        foreach (var minion in (SceneObject?[])[battle.minionLeft, battle.minionRight])
            if (minion is { IsActiveSelf: true }) yield return $"{minion.Name} is there before it is called";
        // A battle that several spawners share gets its beast from them.
        if (battle.mainBeastGO is not { } beast) yield break;
        // Stays null for a beast without an Animator. Missing animations then go unreported, but
        // speeds are still checked.
        var states = beast.GetBelow<Animator>(inactiveToo: true)?.States;
        for (var i = 0; i < battle.slices.Length; i++)
            foreach (var problem in Slice(battle.slices[i], beast, states)) yield return $"slice {i}: {problem}";
    }

    static IEnumerable<string> Slice(SliceData slice, SceneObject beast, AnimatorStates? states)
    {
        if (slice.endSliceCutscene == null) yield return "without endSliceCutscene it never ends";
        if (slice.beastMaxHealth <= 0) yield return "beastMaxHealth is 0";
        if (slice.beastPosTr == null || slice.playerPosTr == null) yield return "beastPosTr or playerPosTr is missing";
        if (slice.cameraSource == null || slice.cameraTarget == null) yield return "cameraSource or cameraTarget is missing";
        if (slice.randomBlocks >= 1 && beast.Get<BeastFightLogic>()?.blockMoveData == null) yield return "randomBlocks needs a blockMoveData";
        // OnCheckHealthChange reads both arrays with one index and tests it only against
        // changeConditionMin. With 2 minima and 1 maximum the second change would read past the
        // end, so the lengths must match.
        var hasChanges = slice.changeCutscene != null && slice.changeConditionMin.Length > 0 && slice.changeConditionMin.Length == slice.changeConditionMax.Length;
        if (slice.secondGameplay != GameplaysManager.GameplayTypes.None && !hasChanges)
            yield return "secondGameplay needs a changeCutscene, and changeConditionMin and changeConditionMax of one length";
        if (slice.MoveSequences.Length == 0) yield return "the beast has no moves";
        foreach (var sequence in slice.MoveSequences)
            for (var i = 0; i < sequence.moves.Count; i++)
                foreach (var problem in Move(sequence, i, states)) yield return $"{sequence.moves[i].move}: {problem}";
        // A blow counts as a chance to stun from rallentyMinCheckTime 0 upwards; one in the whole
        // slice is enough to need the animation.
        if (beast.Get<Character>()?.stunAnimData == null && slice.MoveSequences.Any(static s => s.moves.Any(static m => m.move is AttackMoveData { rallentyMinCheckTime: >= 0 })))
            yield return "the beast can be stunned, but has no stunAnimData";
    }

    /// <summary>
    /// Takes the place and not just the move, because a blow without a return is judged by the move
    /// after it.
    /// </summary>
    static IEnumerable<string> Move(MoveSequence sequence, int place, AnimatorStates? states)
    {
        var (index, move) = sequence.moves[place];
        foreach (var (state, speed) in Movements(move))
        {
            if (state != "" && states?.Has(state) == false) yield return $"there is no animation \"{state}\"";
            if (state != "" && speed <= 0) yield return $"\"{state}\" stands still at speed {speed}";
        }
        switch (move)
        {
            case AttackMoveData blow:
                if (blow.attackAnim == "" || blow.chargeAnim == "") yield return "a beast needs both chargeAnim and attackAnim";
                // The first hit needs a window of some length that opens before 1: from 0.4 to 0.4
                // is empty and is reported.
                if (blow.firstHitMaxTime <= blow.firstHitMinTime || blow.firstHitMinTime >= 1) yield return "its first hit never comes";
                if (blow.firstHitZone != EvadeDirections.Center && blow.secondHitZone != EvadeDirections.Center) yield return "nobody who stands still is ever hit";
                // With the indices 1, 1, 2 only the first move may lack its return: the second is
                // followed by another index, and the last by nothing.
                if (blow.attackReturnAnim == "" && (place + 1 == sequence.moves.Count || sequence.moves[place + 1].index != index))
                    yield return "without attackReturnAnim the next move must follow at once, with the same index";
                break;
            case SpecialMoveData { finishToIdle: true } or SpecialMoveData { secondAnimName: not "" }:
                yield return "in a sequence it must report its end: finishToIdle false, and no secondAnimName";
                break;
            case DefenseMoveData { maxLoopDuration: <= 0 }:
                yield return "it is over before it begins: maxLoopDuration is 0";
                break;
        }
    }

    /// <summary>
    /// Leaves out secondAnimName, since Move reports a special move that has one anyway. Other
    /// kinds of moves give an empty list and pass.
    /// </summary>
    static (string State, float Speed)[] Movements(MoveData move) => move switch
    {
        AttackMoveData blow =>
        [
            (blow.chargeAnim, blow.chargeSpeed), (blow.attackAnim, blow.attackSpeed), (blow.attackReturnAnim, blow.returnSpeed), (blow.beingBlockedAnim, blow.beingBlockedSpeed),
        ],
        DefenseMoveData guard => [(guard.startAnimName, guard.animStartSpeed), (guard.loopAnimName, guard.animLoopSpeed), (guard.endAnimName, guard.animEndSpeed)],
        SpecialMoveData special => [(special.firstAnimName, special.firstAnimSpeed)],
        _ => [],
    };
}
