/*
 * Finds what would stop one slice of a battle. BattleCheck calls ProblemsWith for each slice and
 * puts battle and number before the results. Course looks at the end of the slice and its change
 * to a second gameplay, Places at the objects that hold fighters and camera, Needs at what the
 * beast must have for blocks and stuns, and Moves sends idles and sequences through MoveCheck.
 */
using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>What would keep a part of a battle from going on or from ending. Each problem begins with the name of its field.</summary>
static class SliceCheck
{
    public static IEnumerable<string> ProblemsWith(SliceData slice, SceneObject beast, bool isLast) =>
        [.. Course(slice, isLast), .. Places(slice), .. Needs(slice, beast), .. Moves(slice, beast)];

    static IEnumerable<string> Course(SliceData slice, bool isLast)
    {
        if (slice.beastMaxHealth <= 0) yield return "beastMaxHealth is 0";
        // The branches exclude each other, so a slice gets one problem about its end. Of three
        // slices, the first two must lead on to the next, and only the third may lead to
        // OpenWorld.
        if (slice.endSliceCutscene is not { } end) yield return "endSliceCutscene is missing, so it never ends";
        else if (isLast && end.nextGameplay is not (GameplayTypes.OpenWorld or GameplayTypes.None))
            yield return $"endSliceCutscene leads to {end.nextGameplay}, against a dead beast";
        else if (!isLast && (!end.mustChangeSlice || end.nextGameplay == GameplayTypes.OpenWorld))
            yield return "endSliceCutscene needs mustChangeSlice and a fight to lead to, or the next slice never begins";

        // None means that the fight does not change, so the fields for the change may stay empty.
        if (slice.secondGameplay == GameplayTypes.None) yield break;
        if (slice.changeCutscene == null) yield return "changeCutscene is missing, so secondGameplay never begins";
        // Entries with the same number belong together: two in changeConditionMin and one in
        // changeConditionMax are reported.
        if (slice.changeConditionMin.Length == 0 || slice.changeConditionMin.Length != slice.changeConditionMax.Length)
            yield return "changeConditionMin and changeConditionMax need an entry each for every change";
        if (slice.changeCondition is not (GameplayChangeConditions.BeastHealthUnderPerc
            or GameplayChangeConditions.BeastHealthUnderPercAndAttack))
            yield return $"changeCondition {slice.changeCondition} is never met";
    }

    static IEnumerable<string> Places(SliceData slice)
    {
        if (slice.beastPosTr == null) yield return "beastPosTr is missing";
        if (slice.playerPosTr == null) yield return "playerPosTr is missing";
        if (slice.cameraSource == null) yield return "cameraSource is missing";
        if (slice.cameraTarget == null) yield return "cameraTarget is missing";
    }

    static IEnumerable<string> Needs(SliceData slice, SceneObject beast)
    {
        // The default of -1 asks for no block, so a beast without blockMoveData passes.
        if (slice.randomBlocks >= 1 && beast.Get<BeastFightLogic>()?.blockMoveData == null)
            yield return $"randomBlocks needs a blockMoveData on {beast.Name}";
        // What follows concerns stuns only, so it is left out if no move of the slice can wear the
        // beast out.
        if (!slice.MoveSequences.SelectMany(static sequence => sequence.moves).Any(static item => CanWearOut(item.move))) yield break;
        if (beast.Get<Character>()?.stunAnimData == null) yield return $"MoveSequences can stun {beast.Name}, which has no stunAnimData";
        if (slice.beastMaxStun <= 0) yield return "beastMaxStun is 0, so every evade stuns";
    }

    /// <summary>
    /// Either a rallentyMinCheckTime from 0 up is enough, or a blow that can be evaded and has its
    /// own return. A blow without attackReturnAnim counts only by the first way.
    /// </summary>
    static bool CanWearOut(MoveData move) =>
        move is AttackMoveData { rallentyMinCheckTime: >= 0 }
            or AttackMoveData { correctEvade: not EvadeDirections.None, attackReturnAnim: not "" };

    static IEnumerable<string> Moves(SliceData slice, SceneObject beast)
    {
        var check = new MoveCheck(beast);
        foreach (var problem in check.Plays(slice.beastIdleData, nameof(slice.beastIdleData))) yield return problem;
        // This idle is played by the hero, so it is held against his body and not the beast's.
        foreach (var problem in new MoveCheck(GameManager.Instance.playerGO).Plays(slice.playerIdleData, nameof(slice.playerIdleData)))
            yield return problem;
        if (slice.MoveSequences.Length == 0) yield return "MoveSequences is empty, so the beast does nothing";
        foreach (var (number, sequence) in slice.MoveSequences.Index())
        {
            var field = $"MoveSequences[{number}]";
            if (sequence.moves.Count == 0) yield return $"{field} is empty, so the beast stops there";
            foreach (var (place, (index, move)) in sequence.moves.Index())
            {
                // Chained means that the next item has the same index: with indices 0, 0, 1 only
                // the first is. The last item has no next one, and the test of the count comes
                // first to keep the lookup in range.
                var isChained = place + 1 < sequence.moves.Count && sequence.moves[place + 1].index == index;
                foreach (var problem in check.BeastMakes(move, isChained, field)) yield return problem;
            }
        }
    }
}
