using Engine;

namespace Wyrmbinder;

// What others want to know of the quests, and what these are called.
public sealed partial class QuestManager
{
    public QuestStep? GetCurrentActiveStep() => ActiveQuests.ElementAtOrDefault(SelectedQuestIndex)?.GetCurrentStep();

    public bool IsActive(Quest? quest) => quest != null && ActiveQuests.Contains(quest);
    public bool IsActive(string name) => IsActive(Scenes.Find(name)?.Get<Quest>());

    /// <summary>Nobody waits for a quest that is none, or none of this world's.</summary>
    public bool HasCompleted(Quest? quest) =>
        quest is { IsDailyQuest: true } ? HasCompletedDailyQuest(quest) : HasCompletedNormalQuest(quest);
    public bool HasCompletedNormalQuest(Quest? quest) => quest is not { IsCompleted: false } || !NormalQuests.Contains(quest);
    public bool HasCompletedDailyQuest(Quest? quest) => quest is not { IsCompleted: false } || !Quests.Contains(quest);

    public bool HasCompletedAllNormalQuests() => NormalQuests.TrueForAll(static quest => quest.IsCompleted || quest.IsDailyQuest);
    public bool HasYsoldeOnlyQuests() => ActiveQuests.Exists(static quest => quest.YsoldeOnlyQuest);

    /// <summary>How many quests the story of a world has, also while another world runs.</summary>
    public static int GetTotalQuests(string scene) => World.All.FirstOrDefault(world => world.Scene == scene)?.Quests ?? -1;
    public static int GetTotalQuests(WorldType world) => World.Of(world)?.Quests ?? -1;

    /// <summary>A world's story has been played to its end, whichever world this is.</summary>
    public static bool IsToldToTheEnd(string scene) => WyrmbinderDBManager.CountCompletedQuests(scene) >= GetTotalQuests(scene);

    /// <summary>How much of a world's story is told. Of another world: how much it was when that was last asked there.</summary>
    public int GetCompletedQuestsPercent(string scene)
    {
        if (scene != Scenes.Current) return DataManager.GetNumber(scene + "Percent");
        var (completed, all) = (NormalQuests.Count(static quest => quest.IsCompleted), NormalQuests.Count);
        Log.Info($"{completed}/{all}");
        var percent = all == 0 ? 100 : 100 * completed / all;
        DataManager.SetGenericData(scene + "Percent", percent);
        return percent;
    }

    public static string GetQuestTitle(Quest quest, bool isDaily) =>
        Translated(TitleKey(quest.Owner.Name, isDaily), quest.GetBackupStep().StepName);

    public static string GetQuestDecription(Quest quest, int stepIndex, bool isDaily) =>
        Translated(StepKey(quest.Owner.Name, stepIndex, isDaily), quest.StepsBackup[stepIndex].StepDescription);

    /// <summary>"18b_CollectRelics" has "CollectRelics_title": a quest keeps its texts when it gets another number.</summary>
    public static string TitleKey(string quest, bool isDaily) => KeyOf(quest, isDaily) + "_title";

    public static string StepKey(string quest, int stepIndex, bool isDaily) => $"{KeyOf(quest, isDaily)}_step{stepIndex + 1}";

    public static string CountedKey(string quest, int stepIndex, bool isDaily) => StepKey(quest, stepIndex, isDaily) + "_counted";

    static string KeyOf(string quest, bool isDaily) => isDaily ? quest : quest[(quest.IndexOf('_') + 1)..];

    static string Translated(string key, string authored) =>
        LocalizationsManager.GetLocaleString(key, key) is var text && !text.StartsWith(key, StringComparison.Ordinal) ? text : authored;

    static void WriteTexts(Quest quest)
    {
        var title = GetQuestTitle(quest, quest.IsDailyQuest);
        foreach (var (place, step) in quest.StepsBackup.Index())
        {
            (step.StepName, step.StepDescription) = (title, GetQuestDecription(quest, place, quest.IsDailyQuest));
            if (step.Counted != "") step.Counted = Translated(CountedKey(quest.Owner.Name, place, quest.IsDailyQuest), step.Counted);
        }
    }
}
