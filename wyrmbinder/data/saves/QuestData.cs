using Engine;
using SQLite;

namespace Wyrmbinder;

/// <summary>How far a quest is.</summary>
public sealed class QuestData
{
    /// <summary>The scene and the quest's object: worlds may have quests of one name.</summary>
    [PrimaryKey] public string QuestID { get; set; } = "";
    public bool IsCompleted { get; set; }
    public int TotalSteps { get; set; }
    public int StepsCompleted { get; set; }

    /// <summary>Takes what was saved of a quest. Of a new one its present state is saved.</summary>
    public void Load(Quest quest)
    {
        QuestID = $"{Scenes.Current}_{quest.Owner.Name}";
        (IsCompleted, TotalSteps, StepsCompleted) = (quest.IsCompleted, quest.TotalSteps, quest.StepsCompleted);
        if (DataManager.Database?.GetQuestData(this) is { } saved)
            (IsCompleted, TotalSteps, StepsCompleted) = (saved.IsCompleted, saved.TotalSteps, saved.StepsCompleted);
    }

    public void Save() => DelayedCallsManager.Call(SaveInternal);

    void SaveInternal() => DataManager.Database?.SetQuestData(this);
}
