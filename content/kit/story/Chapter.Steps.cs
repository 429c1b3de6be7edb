using Engine;
using Wyrmbinder;
using static Wyrmbinder.QuestStep;

namespace Content;

// What a step can ask for. Each begins with its words in the quest book. What it is handed comes into the world with the step,
// and the maps lead to the nearest of it that is left.
public abstract partial class Chapter
{
    const float Near = 4, SecondsToPickUp = 1.1f;

    /// <summary>Go there. A column of sparks stands on the place.</summary>
    protected static QuestPart Reach(string words, Mark place, float within = Near) => Step(words, StepType.REACH, (step, story) =>
        story.LeadTo(step, [step.ObjectToReach = story.Add(Goal(step, place, within))]));

    /// <summary>Go to all of these, in any order.</summary>
    protected static QuestPart Explore(string words, params Mark[] places) => Step(words, StepType.EXPLORE, (step, story) =>
    {
        step.ZonesToExplore = [.. places.Select(place => story.Add(Goal(step, place, Near)))];
        Chart(step, step.ZonesToExplore);
        story.LeadTo(step, step.ZonesToExplore);
    });

    /// <summary>Go there and listen. Unlike a talk after a step it is said again if the player leaves in the middle: for what must happen.</summary>
    protected static QuestPart Hear(string words, Mark place, Talk talk) => Listen(words, place, talk, talk);

    /// <inheritdoc cref="Hear(string, Mark, Content.Talk)"/>
    /// <param name="sequel">A scene that the first one goes over into, and with which the step is done.</param>
    protected QuestPart Hear(string words, Mark place, Cutscene scene, Cutscene? sequel = null) =>
        Listen(words, place, Play(scene), lastTalks.GetValueOrDefault(sequel ?? scene));

    /// <summary>Pick up some of these, which are all of one kind. Lay out half as many again as are asked for.</summary>
    protected static QuestPart Gather(string words, int count, params IEnumerable<SceneObject> pickUps) => Step(words, StepType.COLLECT_ITEM, (step, story) =>
    {
        var all = Bring(step, story, pickUps);
        var items = all.GetAllBelow<Item>(inactiveToo: true);
        (step.ItemToCollect, step.ItemToCollectCount) = (items.FirstOrDefault()?.ID ?? Item.ItemID.None, count);
        (step.FixQuestItems, step.FixItemsTransform) = (true, all);
        // It counts with the click. He goes there, bends and stands up again before anybody says anything.
        step.WaitTimeBeforeComplete = SecondsToPickUp;
        Chart(step, items.Select(static item => item.Owner));
        story.LeadTo(step, items.Select(static item => item.Owner));
    });

    /// <summary>What the step above gathers is seen on his back until the quest is done, or until the work that it is for: <see cref="Uses"/>.</summary>
    protected static QuestPart OnHisBack(ModelName piece, float size = 0.45f) => new((quest, story) =>
        story.Loads[quest] = story.AddLoad(new() { Gathered = quest.Steps[^1], Piece = piece, Size = size }));

    /// <summary>What the quest above wins comes to what an earlier one has brought <see cref="OnHisBack"/>.</summary>
    protected static QuestPart AddsTo(Quest gathered) => new((quest, story) => story.Loads[gathered].LastFrom = quest);

    /// <summary>The work above takes what an earlier quest has brought <see cref="OnHisBack"/>, with each click some of it.</summary>
    protected static QuestPart Uses(Quest gathered) => new((quest, story) => story.Loads[gathered].UsedFor = quest.Steps[^1]);

    /// <summary>The same with what this quest itself has brought: he puts it down where it belongs.</summary>
    protected static QuestPart UsesThem { get; } = new(static (quest, story) => story.Loads[quest].UsedFor = quest.Steps[^1]);

    /// <summary>Get something that is not picked up, but won: gold, or what an enemy leaves behind.</summary>
    protected static QuestPart Win(string words, int count, Item.ItemID item, params IEnumerable<SceneObject> sources) =>
        Step(words, StepType.COLLECT_ITEM, (step, story) =>
        {
            (step.ItemToCollect, step.ItemToCollectCount) = (item, count);
            Bring(step, story, sources);
        });

    /// <summary>Win against each of these spawners, whose beasts are of one kind.</summary>
    protected static QuestPart Beat(string words, params SceneObject[] fights) => Step(words, StepType.KILL, (step, story) =>
    {
        var beast = fights.Select(MonsterSpawner.BeastOf).FirstOrDefault();
        (step.CharID, step.CharNameKey, step.KillCount) = (beast?.id ?? default, beast?.nameKey ?? "", fights.Length);
        Bring(step, story, fights);
    });

    /// <summary>For somebody to <see cref="Beat"/> whom the talk before it brings here: until its last word he is not there.</summary>
    protected static SceneObject AfterTheTalk(SceneObject fight)
    {
        fight.Add(new OnlyForStep { ComesAfterTheTalk = true });
        return fight;
    }

    /// <summary>Shoot some creatures that are no fighters, and come back until there were enough: bats.</summary>
    protected static QuestPart Shoot(string words, int count, Character.ID kind, params IEnumerable<SceneObject> swarms) =>
        Step(words, StepType.KILL, (step, story) =>
        {
            (step.CharID, step.KillCount) = (kind, count);
            // Nobody is to stand about until the last one comes.
            foreach (var swarm in Bring(step, story, swarms).GetAllBelow<EnemySpawner>(inactiveToo: true)) (swarm.SpawnDelayMin, swarm.SpawnDelayMax) = (1, 2.5f);
        });

    /// <summary>Lay hands on something that stands there anyway. It glitters as long as it waits for that.</summary>
    /// <param name="size">Of the ball that a finger has to hit. It has to reach out of anything solid there.</param>
    protected static QuestPart Use(string words, Mark place, int taps = 1, float size = 1.2f) => Use(words, [place], taps, size);

    /// <summary>The same for several things, in any order.</summary>
    protected static QuestPart Use(string words, Mark[] places, int taps = 1, float size = 1.2f) =>
        Work(words, [.. places.Select(place => new Job(Crafts.Handles, place, taps) { Size = size })]);

    /// <summary>Do these things with your hands, in any order. Each glitters until it is done, and what it has changed stays so.</summary>
    protected static QuestPart Work(string words, params Job[] jobs) => Work(words, isInTurn: false, jobs);

    /// <summary>The same one after another: each begins to glitter when the one before it is done.</summary>
    protected static QuestPart WorkInTurn(string words, params Job[] jobs) => Work(words, isInTurn: true, jobs);

    static QuestPart Work(string words, bool isInTurn, Job[] jobs) => Step(words, StepType.INTERACT, (step, story) =>
    {
        (step.ObjectToInteract, step.InteractTimes) = ($"{NameOf(step)}_Handle", jobs.Sum(static job => job.Clicks));
        step.ShowStepNotification = step.InteractTimes > 1;
        // He finishes his last move before anybody says anything.
        step.WaitTimeBeforeComplete = jobs.Max(static job => job.Craft.Motion.Length - job.Craft.Lands);
        var site = new Site { Step = step, Jobs = jobs, IsInTurn = isInTurn };
        foreach (var thing in jobs.SelectMany(static job => job.Things).Distinct().Where(static thing => thing.Parent == null)) story.Add(thing);
        foreach (var thing in jobs.SelectMany(static job => job.Leaves)) thing.SetActive(false);
        site.Handles = [.. jobs.Select((job, number) => Interactives.Glimmer($"{step.ObjectToInteract}{number}", job.Place.At, job.Size, job.Clicks, vanishes: false))];
        foreach (var (job, handle) in jobs.Zip(site.Handles)) handle.Add(new Errand { Job = job, Site = site });
        step.ObjectToReach = story.Add(new($"{NameOf(step)}_Things") { site.Handles });
        story.Add(new($"{NameOf(step)}_Site") { site });
        story.LeadTo(step, site.Handles);
    });

    /// <summary>What the clicks of the work above are, in a word or two: "Hammer blows". The book and the picture count them by it.</summary>
    protected static QuestPart Counts(string what) => new((quest, _) => quest.Steps[^1].Counted = what);

    /// <summary>Open chests or fell things that report it themselves, and have <paramref name="named"/> in their names.</summary>
    /// <param name="things">Without any, all in the world count, and so do chests that were opened before.</param>
    protected static QuestPart Open(string words, int count, string named, params SceneObject[] things) => Step(words, StepType.INTERACT, (step, story) =>
    {
        (step.ObjectToInteract, step.InteractTimes) = (named, count);
        (step.AccumulateWhenDisabled, step.AccumulateWhenDisabledName) = (things.Length == 0, named);
        Bring(step, story, things);
    });

    /// <summary>Do something that can be done anywhere, such as blocking blows or scaring crows.</summary>
    /// <param name="chances">Beasts or critters that come for it.</param>
    protected static QuestPart Do(string words, int count, GenericTaskTypes task, params IEnumerable<SceneObject> chances) =>
        Step(words, StepType.GENERIC_TASK, (step, story) =>
        {
            (step.GenericStepType, step.ItemToCollectCount) = (task, count);
            Bring(step, story, chances);
        });

    protected static QuestPart Catch(string words, int count, FishData.FishTypes kind = FishData.FishTypes.AnyFish) =>
        Step(words, StepType.FISH, (step, _) => (step.FishTypeToCatch, step.FishToCatchCount) = (kind, count));

    /// <summary>Do something that the world's script knows of, and tells with this text.</summary>
    protected static QuestPart WaitFor(string words, string message) =>
        Step(words, StepType.WAIT_MSG_EVENT, (step, _) => step.WaitMsgEventString = message);

    /// <summary>Nothing to do: it is done at once, for the sake of what follows it.</summary>
    protected static QuestPart Meanwhile(string words) => Step(words, StepType.FILLER, static (_, _) => { });

    /// <summary>Where the maps lead during the step above, if it has brought nothing of its own: a pond, a chest that is always there.</summary>
    protected static QuestPart At(params Mark[] places) => new((quest, story) =>
        story.LeadTo(quest.Steps[^1], [.. places.Select(place => story.Add(new("Goal", place.At)))]));

    /// <summary>The same, to the nearest that is left of things which stand there anyway.</summary>
    protected static QuestPart At(IEnumerable<SceneObject> things) => new((quest, story) => story.LeadTo(quest.Steps[^1], things));

    /// <summary>As long as this is there, the maps lead to it and not to what the step above asks for: a ferry on this side of the water.</summary>
    protected static QuestPart Via(SceneObject crossing) => new((quest, story) => story.LeadVia(quest.Steps[^1], crossing));

    static QuestPart Step(string words, StepType kind, Action<QuestStep, Story> write) =>
        new((quest, story) => write(quest.AddStep(new() { Type = kind, StepDescription = words }), story));

    static QuestPart Listen(string words, Mark place, Direction begin, Talk? last) => Step(words, StepType.DIALOGUE, (step, story) =>
    {
        var goal = step.ObjectToReach = story.Add(Goal(step, place, Near));
        goal.Get<ReachTrigger>()!.OnReach.Add(story.Hook($"{NameOf(step)}_Line", begin), nameof(Stagehand.OnCue));
        step.QuestDialog = last?.Last;
        story.LeadTo(step, [goal]);
    });

    /// <summary>Puts things into the world for a step. Beasts go with it; the rest stays until the player leaves the world.</summary>
    static SceneObject Bring(QuestStep step, Story story, IEnumerable<SceneObject> brought)
    {
        SceneObject[] things = [.. brought];
        story.LeadTo(step, things);
        var rest = new SceneObject($"{NameOf(step)}_Things") { things.Where(static thing => !IsFight(thing)) };
        foreach (var whole in things.Where(IsFight).Concat(rest.Children.Count > 0 ? [rest] : []))
        {
            var entity = Bind(whole, WorldEntity.QuestRequirementForEntity.QuestActive, step.GetQuest());
            entity.checkDeactivationAfterQuest = whole != rest;
            entity.OnEntityActivation.Add(whole, nameof(OnlyForStep.Check));
            if (whole.Get<OnlyForStep>() is not { } turn) whole.Add(turn = new());
            (turn.Step, turn.Stays) = (step, whole == rest);
            story.Add(whole);
        }
        return rest;
    }

    /// <summary>Who has hired the cartographer sees them all on his maps.</summary>
    static void Chart(QuestStep step, IEnumerable<SceneObject> targets)
    {
        foreach (var target in targets)
            target.Add(new SceneObject("Charted")
            {
                new MapIcon { Sprite = QuestMarks.Spark, Enabled = false }, new MasterCartographerIcon { QuestRequired = step.GetQuest() },
            });
    }

    static SceneObject Goal(QuestStep step, Mark place, float within) => new($"{NameOf(step)}_Goal", place.At, layer: Layers.Volumes)
    {
        new ReachTrigger(), new SphereCollider { Radius = within, IsTrigger = true }, QuestMarks.Beacon(),
    };

    static string NameOf(QuestStep step) => $"{step.Owner.Name}_{step.GetQuest().Steps.Count}";
    static bool IsFight(SceneObject thing) => thing.Get<MonsterSpawner>() != null;
}
