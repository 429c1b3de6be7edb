using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// A stretch of a world's story, written like the entries of the quest book with their talk beside them. Each quest waits for
/// the one written before it, also across chapters. The English stands here; a translation file that has a text's key comes first.
/// <code>
/// var wolf = Quest("06_SaveCorwen", "A man on a roof",
///     Beat("Drive the wolf from Corwen's hut.", RunicWolf.Create(OldWood.Yard)),
///     Talk(
///         Corwen.Says("Is it gone? It'll be back.", Worried),
///         Ysolde.Says("The bell tower, two hundred paces west.")),
///     Pay(gold: 90, experience: 40),
///     WhenDone(Call(events.SaveCorwen_GCA)));
/// Until(wolf, corwenOnHisRoof);
/// </code>
/// </summary>
public abstract partial class Chapter
{
    Story? story;

    /// <summary>What has been written so far: <c>Story["04_HuntTheHungryWolves"]</c>.</summary>
    protected Story Story => story ?? throw new InvalidOperationException("A chapter is written in Write, not before.");

    /// <summary>The player steers Ysolde in this quest.</summary>
    protected static QuestPart YsoldeAlone => new(static (quest, _) => quest.YsoldeOnlyQuest = true);

    /// <summary>It runs beside the quest above it, and the next one waits for both. The book has room for three.</summary>
    protected static QuestPart Alongside { get; } = new(static (_, _) => { });

    protected abstract void Write();

    /// <param name="name">A number and words, as "03_CutFirewood". Saves go by all of it and texts by the words, in all worlds.</param>
    /// <param name="parts">Steps, each followed by what is said, seen and paid when it is done.</param>
    protected Quest Quest(string name, string title, params QuestPart[] parts)
    {
        var quest = Story.Add(name);
        var isAlongside = parts.Contains(Alongside) && Story.Open.Count > 0;
        quest.QuestRequirements = isAlongside ? [.. Story.Open[0].QuestRequirements] : [.. Story.Open];
        Story.Open = isAlongside ? [.. Story.Open, quest] : [quest];
        return Fill(quest, title, parts);
    }

    /// <summary>A task of one step for the days after the story. Each day brings one from each pool.</summary>
    /// <param name="name">It begins with "Daily_".</param>
    protected Quest Daily(int pool, string name, string title, params QuestPart[] parts) =>
        Fill(Story.Add(name, pool), title, [.. parts, WhenDone(Answers.Remember(name))]);

    /// <summary>What the step above pays.</summary>
    protected static QuestPart Pay(int gold = 0, int experience = 0, int gems = 0, int potions = 0) => new((quest, _) =>
    {
        var step = quest.Steps[^1];
        (step.HasRewards, step.GoldReward, step.ExpReward, step.GemsReward, step.PotionsReward) = (true, gold, experience, gems, potions);
    });

    /// <summary>The step above also pays a potion for the boss who comes next, and up to three to a hero who has few left.</summary>
    protected static QuestPart ReadyForABoss => new(static (quest, story) =>
    {
        var step = quest.Steps[^1];
        WhileAtIt(Call(() => step.PotionsReward = Math.Clamp(3 - GameData.Potions, 1, 3))).WriteInto(quest, story);
    });

    /// <summary>Lets the player see what he has done before the step above is over.</summary>
    protected static QuestPart Linger(float seconds) => new((quest, _) => quest.Steps[^1].WaitTimeBeforeComplete = seconds);

    /// <summary>The book offers to pass the quest over. Its talk is still said, but it pays nothing.</summary>
    protected static QuestPart Skippable(int gems) => new((quest, _) => (quest.IsSkippable, quest.SkipCost) = (true, gems));

    /// <summary>A deed for the platform's list. The story reports it, and whoever ends the game before that has it when he comes back.</summary>
    protected static QuestPart Earns(GameCenterAchievements.AchievementType deed) => new((quest, story) =>
        Restore(story, quest, new Direction(() => GameCenterAchievements.IfAny?.AchievementEvent(deed, 1))));

    /// <summary>Happens once, as the last step is done. What has to last is written with <see cref="ForGood"/>, <see cref="After"/> or <see cref="Until"/>.</summary>
    protected static QuestPart WhenDone(params Direction[] directions) => new((quest, story) => AtTheEnd(story, quest, directions));

    /// <summary>Happens as the quest begins, and again after every fight, scene, step and restart: only for what can be repeated.</summary>
    protected static QuestPart WhileAtIt(params Direction[] directions) => new((quest, story) =>
    {
        var hook = story.Hook($"{quest.Owner.Name}_Start", directions);
        // A quest calls only one, and that one then calls the others.
        if (quest.OnQuestStartTarget?.Get<Stagehand>() is { } first) first.Directions.Add(new(hook.Get<Stagehand>()!.OnCue));
        else (quest.OnStart, quest.OnQuestStartTarget, quest.OnQuestStartFunction) = (true, hook, nameof(Stagehand.OnCue));
    });

    static void AtTheEnd(Story story, Quest quest, Direction[] directions)
    {
        var hook = story.Hook($"{quest.Owner.Name}_Done", directions);
        // A quest calls only one, and that one then calls the others.
        if (quest.OnQuestCompleteTarget?.Get<Stagehand>() is { } first) first.Directions.Add(new(hook.Get<Stagehand>()!.OnCue));
        else (quest.OnComplete, quest.OnQuestCompleteTarget, quest.OnQuestCompleteFunction) = (true, hook, nameof(Stagehand.OnCue));
    }

    internal void WriteInto(Story whole)
    {
        story = whole;
        Write();
    }

    Quest Fill(Quest quest, string title, QuestPart[] parts)
    {
        foreach (var part in parts)
        {
            try { part.WriteInto(quest, Story); }
            catch (ArgumentOutOfRangeException e) when (quest.Steps.Count == 0)
            {
                throw new InvalidOperationException($"The quest \"{quest.Owner.Name}\" has something that follows a step before its first step.", e);
            }
        }
        if (quest.Steps.Count == 0) throw new InvalidOperationException($"The quest \"{quest.Owner.Name}\" has no step.");
        foreach (var step in quest.Steps) step.StepName = title;
        return quest;
    }
}
