using SQLite;

namespace Wyrmbinder;

/// <summary>How far a step of a quest is.</summary>
public sealed class QuestStepData
{
    [PrimaryKey] public string StepID { get; set; } = "";
    public bool IsCompleted { get; set; }
    public int ItemsCollected { get; set; }
    public int CurrentKills { get; set; }
    public int InteractedCount { get; set; }
    public int FishesCatched { get; set; }
    /// <summary>A choice that chance made once for this step.</summary>
    public int RandomValue { get; set; }
    /// <summary>The player has not seen the step yet.</summary>
    public bool IsNew { get; set; }

    /// <summary>Takes what was saved under a key. Of a new step its present state is saved.</summary>
    public void Load(string id)
    {
        (StepID, IsNew) = (id, true);
        if (DataManager.Database?.GetQuestStepData(this, out _) is not { } saved) return;
        (IsCompleted, IsNew, RandomValue) = (saved.IsCompleted, saved.IsNew, saved.RandomValue);
        (ItemsCollected, CurrentKills, InteractedCount, FishesCatched) =
            (saved.ItemsCollected, saved.CurrentKills, saved.InteractedCount, saved.FishesCatched);
    }

    public void Save() => DelayedCallsManager.Call(SaveInternal);

    void SaveInternal() => DataManager.Database?.SetQuestStepData(this);
}
