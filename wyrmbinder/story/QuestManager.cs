using Engine;

namespace Wyrmbinder;

/// <summary>Has the quests of a world below it, and tells them what happens.</summary>
public sealed class QuestManager : Manager<QuestManager>
{
    public static QuestManager? Instance => Get();

    static QuestManager() => Game.Forgotten += static () => DontOpenQuestMenu = false;

    /// <summary>The next time that the quest menu would open, it does not.</summary>
    public static bool DontOpenQuestMenu { get; set; }

    /// <summary>The player is in the world, so quests go on.</summary>
    public bool Started { get; private set; }
    /// <summary>Seconds that the quest menu waits before it opens with new quests.</summary>
    public float QuestMenuDelay { get; set; } = 2;

    /// <summary>The quests that the player is at.</summary>
    public List<Quest> ActiveQuests => Owner.GetAllBelow<Quest>().FindAll(static quest => !quest.IsCompleted);

    /// <summary>The present step is paid for, and the next one follows.</summary>
    public void CollectReward()
    {
        if (ActiveQuests is not [{ Steps.Count: > 0 } quest, ..]) return;
        quest.Steps.RemoveAt(0);
        (quest.StepsCompleted, quest.IsCompleted) = (quest.StepsCompleted + 1, quest.Steps.Count == 0);
        quest.SaveQuestData();
    }

    public void DebugCompleteQuest()
    {
        if (ActiveQuests is not [{ Steps: [var step, ..] }, ..]) return;
        step.IsCompleted = true;
        WorldGame.Instance?.HUD?.ShowQuestInfo(step, "", bAnim: true);
    }

    public void StartAvailableQuests() => Started = true;

    public bool IsActive(Quest quest) => !quest.IsCompleted;

    /// <summary>Takes back what led to quests that must be done in one go. True if the player was at one.</summary>
    public bool CheckNullableQuests()
    {
        var broken = Owner.GetAllBelow<Quest>().FindAll(quest => quest.IsNullable && IsActive(quest) && quest.QuestRequirements.All(static before => before.IsCompleted));
        foreach (var before in broken.SelectMany(static quest => quest.QuestRequirements)) before.AnnulQuest();
        return broken.Count > 0;
    }

    /// <summary>Sends an event to the quests that the player is at, or to all.</summary>
    public void Notify<T>(string questEvent, T payload, bool allQuests)
    {
        foreach (var quest in Owner.GetAllBelow<Quest>())
            if (allQuests || !quest.IsCompleted) quest.Owner.Send(questEvent, payload);
    }

    public void SaveActiveQuests()
    {
        foreach (var quest in Owner.GetAllBelow<Quest>())
            if (!quest.IsCompleted) quest.SaveQuestData();
    }
}
