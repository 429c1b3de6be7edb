/*
 * Looks for faults in a written story and in the scene around it, and logs each one as an error
 * when the component starts. Story.Build puts it into the scene with its Story set. WhenStarted
 * asks ProblemsWith, which joins what is wrong with quests and their steps, stage directions,
 * texts, daily pools and saved names. Several of these checks search the current scene and not the
 * story, so the story's objects must be in it by then. Nothing is changed: a problem is only a
 * sentence without its full stop.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content;

/// <summary>Reads a story before anybody plays it, and names what would leave the player stuck or speechless.</summary>
public sealed class StoryCheck : Component
{
    /// <summary>
    /// These are limits that still pass: a text of 110 characters is accepted and one of 111 is
    /// reported.
    /// </summary>
    const int LongestLine = 110, RowsInTheBook = 3, QuestsInAPool = 3;

    public Story? Story;

    /// <summary>The names under which things of the current scene are saved. All worlds share one saved game, so none may come twice.</summary>
    public static IEnumerable<string> SavedNames() =>
    [
        .. Scenes.FindAll<Quest>(inactiveToo: true).Select(static quest => quest.Owner.Name),
        .. Scenes.FindAll<BattleData>(inactiveToo: true).Where(static battle => battle.UniqueBattle).Select(static battle => battle.Owner.Name),
        .. Scenes.FindAll<Component>(inactiveToo: true).Select(static part => part.Owner).Distinct()
            .Where(static thing => thing.Name.StartsWith("Persistent", StringComparison.Ordinal) || thing.Get<TreasureChest>() != null)
            .Select(static thing => thing.Name),
    ];

    /// <summary>
    /// The list is complete when this returns, so it tells of the scene as it was at the call.
    /// Inactive things are included, since much of a story is switched off until its quest comes.
    /// </summary>
    public static IEnumerable<string> ProblemsWith(Story story) => ProblemsWith(story, Scenes.FindAll<Component>(inactiveToo: true));

    // A world has tens of thousands, so they are gathered once and not for each step.
    static IEnumerable<string> ProblemsWith(Story story, List<Component> things) =>
    [
        .. story.Quests.SelectMany(quest => ProblemsWith(quest, story, things).Select(problem => $"The quest \"{quest.Owner.Name}\": {problem}")),
        .. Directions(),
        .. Words(story),
        .. Pools(),
        .. Twice(SavedNames()).Select(static name => $"Two things are saved as \"{name}\""),
    ];

    protected override void WhenStarted()
    {
        foreach (var problem in Story == null ? [] : ProblemsWith(Story)) Log.Error(problem + ".");
    }

    /// <summary>
    /// Story.Add puts a quest without a pool under "Quests" and the others under "Pool_1" and so
    /// on, so the parent's name tells which kind was meant. A quest under "Pool_2" whose
    /// IsDailyQuest is false is reported, because false differs from true.
    /// </summary>
    static IEnumerable<string> ProblemsWith(Quest quest, Story story, List<Component> things)
    {
        if (quest.IsDailyQuest != (quest.Owner.Parent!.Name != "Quests")) yield return "daily quests, and only these, have \"Daily_\" in their names";
        if (quest is { IsDailyQuest: true, StepsBackup.Count: > 1 }) yield return "a daily quest has one step";
        // The quest counts itself, so four with equal requirements are each reported, and three
        // are not. The order matters: a quest that requires A and then B doesn't match one that
        // requires B and then A.
        var together = story.Quests.Count(other => !other.IsDailyQuest && other.QuestRequirements.SequenceEqual(quest.QuestRequirements));
        if (!quest.IsDailyQuest && together > RowsInTheBook) yield return "the book has no room for so many at once";
        // What a step that is over has used up may be gone.
        foreach (var step in quest.Steps)
            if (ProblemWith(step, story.TargetsOf(step), things) is { } problem) yield return $"step {step.Place + 1} {problem}";
    }

    /// <summary>
    /// Gives at most one problem for a step, as the first arm that fits wins: a decoy among the
    /// targets hides whatever else is wrong. What was beaten or used already is added to what is
    /// left, so three wanted with one beaten and two standing is enough. A step that comes out of
    /// the arms with null still gets the last test, for fishing and waiting without a target.
    /// </summary>
    static string? ProblemWith(QuestStep step, IReadOnlyList<SceneObject> targets, List<Component> things) => step.Type switch
    {
        _ when targets.FirstOrDefault(target => IsInVain(step, target)) is { } decoy => $"leads to \"{decoy.Name}\", who doesn't count",
        StepType.DIALOGUE when step.QuestDialog == null => "waits for a scene in which nobody speaks",
        StepType.EXPLORE when step.ZonesToExplore.Count == 0 => "has no place to go to",
        StepType.COLLECT_ITEM when step.FixQuestItems =>
            Fewer(targets.Count(thing => thing.Get<Item>()?.ID == step.ItemToCollect), step.ItemToCollectCount, $"of {step.ItemToCollect}"),
        StepType.KILL when step.KillCount == 0 => "has nobody to beat",
        // These come back until there were enough.
        StepType.KILL when things.Exists(thing => thing is EnemySpawner swarm && swarm.EnemyPrefab?.Get<BatTarget>()?.BatID == step.CharID) => null,
        StepType.KILL =>
            Fewer(targets.Count(fight => MonsterSpawner.BeastOf(fight)?.id == step.CharID) + step.CurrentKills, step.KillCount, $"of {step.CharID}"),
        StepType.INTERACT => Fewer(Uses(things, step.ObjectToInteract) + step.InteractedCount, step.InteractTimes, $"uses of \"{step.ObjectToInteract}\""),
        StepType.GENERIC_TASK when step.GetStatus().StartsWith('[') => $"asks for {step.GenericStepType}, which has no text and is never told",
        _ => null,
    } ?? (step.Type is StepType.FISH or StepType.WAIT_MSG_EVENT && targets.Count == 0 ? "leads nowhere on the maps: say where it is with At" : null);

    /// <summary>
    /// A target without a beast or an item is no decoy here; only one that has the wrong kind is.
    /// For the three battle tasks, a spawner of any difficulty but nightmare is in vain.
    /// </summary>
    static bool IsInVain(QuestStep step, SceneObject target) => step.Type switch
    {
        StepType.KILL => MonsterSpawner.BeastOf(target) is { } beast && beast.id != step.CharID,
        StepType.COLLECT_ITEM => target.Get<Item>() is { } item && item.ID != step.ItemToCollect,
        _ => step.GenericStepType is GenericTaskTypes.CleanBattle or GenericTaskTypes.NoShieldBattle or GenericTaskTypes.NoEvadesBattle
            && target.Get<MonsterSpawner>() is { difficulty: not MonsterSpawner.SpawnDifficulty.nightmare },
    };

    /// <summary>
    /// Null means enough, and more than enough is no problem either. Fewer(2, 3, "of X") gives
    /// "asks for 3 of X, but there are 2".
    /// </summary>
    static string? Fewer(int there, int wanted, string what) => there < wanted ? $"asks for {wanted} {what}, but there are {there}" : null;

    /// <summary>
    /// A part of the name is enough, in the same case: "Well" also finds "OldWell". An object with
    /// an InteractionsCount of 2 and one chest that matches make 3.
    /// </summary>
    static int Uses(List<Component> things, string named) => things.Sum(part => part switch
    {
        InteractiveObject thing when thing.Owner.Name.Contains(named) => thing.InteractionsCount,
        TreasureChest or CrumbleObject when part.Owner.Name.Contains(named) => 1,
        _ => 0,
    });

    /// <summary>
    /// Story.Take gives the lines of a talk their parent. A talk whose first line has none was
    /// therefore never taken in, as happens when it is a direction of a speech. A hand within a
    /// cut-scene is reported by the name of the scene.
    /// </summary>
    static IEnumerable<string> Directions() =>
        from hand in Scenes.FindAll<Stagehand>(inactiveToo: true)
        from direction in hand.Directions.Concat(hand.Afterwards)
        let problem = direction.Talk is { First.Owner.Parent: null } ? "a talk can't begin within a talk" : direction.Problem()
        where problem != null
        select $"\"{(hand.Owner.Parent?.Get<Cutscene>()?.Owner ?? hand.Owner).Name}\": {problem}";

    static IEnumerable<string> Words(Story story) =>
    [
        .. Twice(story.Texts.Select(static text => text.Key)).Select(static key => $"Two texts have the key \"{key}\""),
        .. story.Texts.Where(static text => string.IsNullOrWhiteSpace(text.Words)).Select(static text => $"\"{text.Key}\" has no words"),
        .. story.Texts.Where(static text => text.Words.Length > LongestLine).Select(static text => $"\"{text.Key}\" is longer than {LongestLine} letters"),
    ];

    /// <summary>
    /// Without daily quests there is nothing to check. Once there are some, a pool that doesn't
    /// exist counts as too small, because comparing null with a number is false and the test is
    /// negated.
    /// </summary>
    static IEnumerable<string> Pools() => Scenes.Find("DailyQuests") is not { } dailies ? [] :
        from number in Enumerable.Range(1, 3)
        where !(dailies.Child($"Pool_{number}")?.Children.Count >= QuestsInAPool)
        select $"Pool {number} of the daily quests has fewer than {QuestsInAPool}";

    /// <summary>
    /// A name comes out once, however often it is repeated.
    /// </summary>
    static IEnumerable<string> Twice(IEnumerable<string> names) =>
        names.CountBy(static name => name).Where(static name => name.Value > 1).Select(static name => name.Key);
}
