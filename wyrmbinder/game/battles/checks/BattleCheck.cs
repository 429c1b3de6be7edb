using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Reads the fights of a scene before anybody fights them, hidden ones too, and names object and field of what would fail in
/// silence: a fighter who stands for ever, a blow that never lands, a battle without an end.
/// </summary>
public static class BattleCheck
{
    /// <summary>Writes down what is wrong with the fights of the current scene.</summary>
    public static void Scene()
    {
        foreach (var problem in ProblemsInScene().Distinct()) Log.Error($"{problem}.");
    }

    /// <summary>A battle by itself, with its own beast and as its spawner will begin it.</summary>
    public static IEnumerable<string> ProblemsWith(BattleData battle) => Battle(battle, battle.mainBeastGO, battle.Spawner);

    static IEnumerable<string> ProblemsInScene()
    {
        var spawners = Scenes.FindAll<MonsterSpawner>(inactiveToo: true);
        // Half a battle that no spawner begins is never fought: it may only lend its beast to a cut-scene.
        var battles = Scenes.FindAll<BattleData>(inactiveToo: true)
            .Where(static battle => battle is { slices.Length: > 0, mainBeastGO: not null } || battle.Spawner != null);
        return
        [
            .. Scenes.FindAll<PlayerFightLogic>(inactiveToo: true).SelectMany(FighterCheck.Hero),
            .. spawners.SelectMany(Spawner),
            .. battles.Where(battle => !spawners.Exists(spawner => spawner.battlePrefab == battle.Owner)).SelectMany(ProblemsWith),
        ];
    }

    static IEnumerable<string> Spawner(MonsterSpawner spawner)
    {
        var name = spawner.Owner.Name;
        if (spawner.battleTrigger is { } trigger && trigger.Parent != spawner.Owner)
            yield return $"{name}: battleTrigger is no direct child, so nobody hears it";
        if (spawner.minMinions > spawner.maxMinions) yield return $"{name}: minMinions is above maxMinions";
        if (spawner.battlePrefab is not { } shared) yield break;
        if (shared.Get<BattleData>() is not { } battle) yield return $"{name}: battlePrefab is no battle";
        else foreach (var problem in Battle(battle, spawner.Owner.GetBelow<BeastFightLogic>(inactiveToo: true)?.Owner, spawner))
            yield return problem;
    }

    static IEnumerable<string> Battle(BattleData battle, SceneObject? beast, MonsterSpawner? spawner)
    {
        var name = battle.Owner.Name;
        if (beast == null) return [$"{name}: mainBeastGO is missing"];
        var minions = spawner?.maxMinions ?? 0;
        return
        [
            .. Stage(battle, minions, spawner?.relativizePositions ?? battle.relativizePositions).Select(problem => $"{name}: {problem}"),
            .. battle.slices.SelectMany((slice, i) =>
                SliceCheck.ProblemsWith(slice, beast, isLast: i == battle.slices.Length - 1)
                .Select(problem => $"{name}: slices[{i}].{problem}")),
            .. FighterCheck.Modes(battle.Owner),
            .. FighterCheck.Beast(beast),
            .. minions > 0 ? FighterCheck.Minions(battle) : [],
        ];
    }

    static IEnumerable<string> Stage(BattleData battle, int minions, bool isWhereTheyMeet)
    {
        if (battle.slices.Length == 0) yield return "slices is empty";
        if (isWhereTheyMeet && (battle.positionsContainer == null || battle.firstPlayerPos == null || battle.firstBeastPos == null))
            yield return "relativizePositions needs positionsContainer, firstPlayerPos and firstBeastPos";

        var field = isWhereTheyMeet ? nameof(battle.firstCutscene) : nameof(battle.instantFirstCutscene);
        if (battle.Beginning(isAlone: minions <= 0 && battle.IsMinionFight(), isWhereTheyMeet) is not { } beginning)
            yield return $"{field} is missing, so the fight never begins";
        else if (beginning.nextGameplay == GameplayTypes.OpenWorld) yield return $"{field} leads to OpenWorld, so the fight never begins";

        if (minions <= 0) yield break;
        if (battle.minionLeft == null || battle.minionRight == null || battle.minionLeftPos == null || battle.minionRightPos == null)
            yield return "maxMinions needs minionLeft, minionRight, minionLeftPos and minionRightPos";
        if (battle.Get<MinionFightDirector>() == null) yield return "maxMinions needs a MinionFightDirector";
        if (!battle.Owner.GetAllBelow<CutsceneData>(inactiveToo: true).Exists(IsMinionCall))
            yield return "no cut-scene has a minionCall, so the minions never come";
    }

    static bool IsMinionCall(CutsceneData data) =>
        data is { type: CutscenesManager.CutsceneDataTypes.flowEvent, flowEventType: CutscenesManager.CutsceneFlowEventTypes.minionCall };
}
