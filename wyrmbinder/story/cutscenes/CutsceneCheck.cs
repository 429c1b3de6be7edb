/*
 * Searches cut-scenes for faults by reading their data, without playing anything. Scene goes
 * through the cut-scenes of the current scene and logs each sentence that ProblemsWith returns; a
 * problem stops neither the search nor the game. ProblemsWith joins three groups: how the
 * cut-scene ends, whether its locks can be undone, and what each entry needs. Dialogs are looked
 * up through DialogsManager and the hero through GameManager, so both must be there first.
 */
using Engine;
using static Wyrmbinder.CutscenesManager;

namespace Wyrmbinder;

/// <summary>Reads the cut-scenes of a scene before anybody plays them, and names what would leave the player watching for ever.</summary>
public static class CutsceneCheck
{
    /// <summary>Writes down what is wrong with the cut-scenes of the current scene.</summary>
    public static void Scene()
    {
        // Cut-scenes that are switched off are read too, so one that waits for its turn is checked
        // before it is shown.
        foreach (var cutscene in Scenes.FindAll<Cutscene>(inactiveToo: true))
            foreach (var problem in ProblemsWith(cutscene)) Log.Error($"The cut-scene \"{cutscene.Owner.Name}\": {problem}.");
    }

    /// <summary>
    /// The spreads run all the checks at once, not when the caller iterates. Reading CutsceneDatas
    /// also makes the cut-scene keep its sorted list, so entries added after this call are not
    /// seen.
    /// </summary>
    public static IEnumerable<string> ProblemsWith(Cutscene cutscene) =>
        [.. Endings(cutscene), .. Locks(cutscene), .. cutscene.CutsceneDatas.SelectMany(data => Entry(cutscene, data))];

    static IEnumerable<string> Endings(Cutscene cutscene)
    {
        // A rewardPos event excuses both a missing next gameplay and an end that nobody calls.
        var isFinale = Has(cutscene, CutsceneFlowEventTypes.rewardPos);
        // The pattern "None or Cutscene" is tested as a whole before the &&, so isFinale excuses
        // either value.
        if (cutscene.nextGameplay is GameplaysManager.GameplayTypes.None or GameplaysManager.GameplayTypes.Cutscene && !isFinale)
            yield return $"nextGameplay is {cutscene.nextGameplay}, so the player would watch for ever";
        // Only a negative duration is open-ended; 0 is a real length. One dialog or message is
        // enough here, since it might call the end.
        if (cutscene.totalDuration < 0 && !isFinale && !cutscene.CutsceneDatas.Any(CanCallOthers))
            yield return "totalDuration is below 0, and nothing in it could end it";
        if (cutscene.hasBoosters && !Has(cutscene, CutsceneFlowEventTypes.boosterActivation))
            yield return "hasBoosters waits for the blessings, but there is no boosterActivation";
        // An entry right at the end still counts as in time: with totalDuration 4, one at 4 passes
        // and one at 4.5 is named. An open-ended cut-scene has no end to be late for.
        foreach (var late in cutscene.CutsceneDatas.Where(data => cutscene.totalDuration >= 0 && data.startDelay > cutscene.totalDuration))
            yield return $"\"{late.Owner.Name}\" comes after the end";
    }

    // A lock stops the time that an entry waits for, so only somebody outside can undo it.
    static IEnumerable<string> Locks(Cutscene cutscene)
    {
        // Made into an array because it is both counted and walked through.
        var locks = cutscene.CutsceneDatas.Where(data => IsEvent(data, CutsceneFlowEventTypes.lockCutscene)).ToArray();
        if (locks.Length > 1) yield return "it has several locks, but only the last one's time would count";
        foreach (var stop in locks)
            if (!cutscene.CutsceneDatas.Any(data => data.startDelay <= stop.startDelay && CanUnlock(data)))
                yield return $"nobody would undo \"{stop.Owner.Name}\": it takes a dialog or a message no later than that, which answers with \"OnUnlockCutscene\"";
    }

    static IEnumerable<string> Entry(Cutscene cutscene, CutsceneData data)
    {
        // A missing reference does not end the checks of this entry, so those below test for null
        // themselves.
        foreach (var (field, value) in Needs(data))
            if (value == null) yield return $"\"{data.Owner.Name}\" needs {field}";
        if (data is { type: CutsceneDataTypes.msgToObject, msgToObjectGO: { } listener, msgToObjectFunction: not "" }
            && !listener.Hears(data.msgToObjectFunction))
            yield return $"\"{data.Owner.Name}\": {listener.Name} does not hear \"{data.msgToObjectFunction}\"";
        // 0 is also the field's default, so an entry that never sets its factor is named as well;
        // 0.3 passes.
        if (data is { type: CutsceneDataTypes.timeFactorChange, timeFactorTo: <= 0 })
            yield return $"\"{data.Owner.Name}\" stops the clock of the cut-scene itself";
        if (data.type == CutsceneDataTypes.dialog && DialogOf(data) == null)
            yield return $"\"{data.Owner.Name}\": there is no dialog \"{data.dialogName}\"";
        // One figure that knows the animation is enough. With no figures at all, each name is
        // reported.
        foreach (var animation in AnimationsOf(data))
            if (!Figures(cutscene, data.type).Any(figure => figure.States.Has(animation)))
                yield return $"\"{data.Owner.Name}\": nobody has an animation \"{animation}\"";
    }

    /// <summary>
    /// Kinds that fall through to the empty list have no reference that must be set. The names come
    /// from nameof, so they follow when a field is renamed.
    /// </summary>
    static (string Field, object? Value)[] Needs(CutsceneData data) => data.type switch
    {
        CutsceneDataTypes.camera => [(nameof(data.startCameraTr), data.startCameraTr)],
        CutsceneDataTypes.toGameplayCamera =>
            [(nameof(data.toGameplaySourceTr), data.toGameplaySourceTr), (nameof(data.toGameplayLookAtTr), data.toGameplayLookAtTr)],
        CutsceneDataTypes.camera_legacy => [(nameof(data.cameraLegacyAnim), data.cameraLegacyAnim)],
        CutsceneDataTypes.beastAnim => [(nameof(data.beastAnimData), data.beastAnimData)],
        CutsceneDataTypes.playerAnim => [(nameof(data.playerAnimData), data.playerAnimData)],
        CutsceneDataTypes.beastTr => [(nameof(data.beastTr), data.beastTr)],
        CutsceneDataTypes.playerTr => [(nameof(data.playerTr), data.playerTr)],
        CutsceneDataTypes.teleport => [(nameof(data.who), data.who), (nameof(data.where), data.where)],
        CutsceneDataTypes.effect => [(nameof(data.effectTr), data.effectTr)],
        CutsceneDataTypes.msgToObject => [(nameof(data.msgToObjectGO), data.msgToObjectGO)],
        _ => [],
    };

    // "specialReturn" is no animation of its own: the hero ends his last blow.
    static IEnumerable<string> AnimationsOf(CutsceneData data) => data switch
    {
        { type: CutsceneDataTypes.beastAnim, beastAnimData: SpecialMoveData move } => AnimationsOf(move),
        { type: CutsceneDataTypes.playerAnim, playerAnimData: { } move } => AnimationsOf(move),
        _ => [],
    };

    /// <summary>
    /// An empty name stands for no animation: a move with "roar" and "" gives only "roar" to look
    /// for.
    /// </summary>
    static IEnumerable<string> AnimationsOf(SpecialMoveData move) =>
        new[] { move.firstAnimName, move.secondAnimName }.Where(static name => name is not ("" or "specialReturn"));

    /// <summary>Who might play it: the hero, the beast of the battle that the cut-scene belongs to, or else anybody.</summary>
    static IEnumerable<Animator> Figures(Cutscene cutscene, CutsceneDataTypes type) =>
        (type == CutsceneDataTypes.playerAnim
            ? GameManager.Instance.playerGO : cutscene.Owner.GetAbove<BattleData>()?.mainBeastGO) is { } figure
            ? figure.GetAllBelow<Animator>(inactiveToo: true) : Scenes.FindAll<Animator>(inactiveToo: true);

    static bool Has(Cutscene cutscene, CutsceneFlowEventTypes what) => cutscene.CutsceneDatas.Any(data => IsEvent(data, what));

    /// <summary>
    /// The type is compared first because entries of other kinds have a flowEventType too, left at
    /// its default.
    /// </summary>
    static bool IsEvent(CutsceneData data, CutsceneFlowEventTypes what) =>
        data.type == CutsceneDataTypes.flowEvent && data.flowEventType == what;

    static bool CanUnlock(CutsceneData data)
    {
        // A message passes whatever it says, as what its listener does with it cannot be read from
        // the data.
        if (data.type == CutsceneDataTypes.msgToObject) return true;
        if (data.type != CutsceneDataTypes.dialog) return false;
        // Remembers the lines already visited, so a talk that leads back to itself ends the loop:
        // with A, B, A the second A is refused and the answer is false.
        var said = new HashSet<Dialog>();
        for (var line = DialogOf(data); line != null && said.Add(line); line = line.NextDialog)
            if (line is { TriggerSpecificEvent: true, FunctionName: nameof(CutscenesManager.OnUnlockCutscene) }) return true;
        return false;
    }

    /// <summary>
    /// Null both when no child has that name and when the child has no Dialog on it.
    /// </summary>
    static Dialog? DialogOf(CutsceneData data) => DialogsManager.Instance.Owner.Child(data.dialogName)?.Get<Dialog>();

    /// <summary>
    /// Looks only at the kind of entry, unlike CanUnlock, which follows the lines of a dialog.
    /// </summary>
    static bool CanCallOthers(CutsceneData data) => data.type is CutsceneDataTypes.dialog or CutsceneDataTypes.msgToObject;
}
