using Engine;

namespace Wyrmbinder;

/// <summary>
/// A task for the player, step by step. The steps lie on its own object, whose name is the key of its texts and its save.
/// </summary>
public sealed class Quest : Component
{
    /// <summary>The quests that come before it.</summary>
    public List<Quest?> QuestRequirements = [];
    /// <summary>A cut-scene has yet to announce it.</summary>
    public bool IsLocked;
    /// <summary>Without this its steps begin anew whenever the world is entered.</summary>
    public bool SaveSingleSteps = true;
    /// <summary>The quest book offers to pass it over, for <see cref="SkipCost"/> gems.</summary>
    public bool IsSkippable;
    /// <summary>Who is beaten during it, or leaves the world, must do the quests before it again.</summary>
    public bool IsNullable;
    public int SkipCost;
    /// <summary>The player steers the companion in it.</summary>
    public bool YsoldeOnlyQuest;
    /// <summary>Those whose rewards are still to come, the present one first.</summary>
    public List<QuestStep> Steps = [];

    /// <summary>Who is told when it is done, and what.</summary>
    public bool OnComplete;
    public SceneObject? OnQuestCompleteTarget;
    public string OnQuestCompleteFunction = "";

    /// <summary>Who is told that it is at hand, and what. That is said again after every fight, scene and step.</summary>
    public bool OnStart;
    public SceneObject? OnQuestStartTarget;
    public string OnQuestStartFunction = "";

    QuestData? m_kSavedData;

    public bool IsCompleted { get; set; }
    public int TotalSteps { get; set; }
    /// <summary>How many steps have been paid for.</summary>
    public int StepsCompleted { get; set; }
    /// <summary>Under which key it is saved as one of today's three.</summary>
    public string DailySlot { get; internal set; } = "";

    /// <summary>All steps, also those that are over.</summary>
    public IReadOnlyList<QuestStep> StepsBackup => field ??= [.. Steps];

    public bool IsDailyQuest => Owner.Name.Contains("Daily_");

    public bool IsAvailable() => QuestManager.IfAny is { } manager && (IsDailyQuest
        ? manager.CurrentDailyQuests.Contains(this)
        : !IsCompleted && QuestRequirements.TrueForAll(manager.HasCompleted));

    public QuestStep? GetCurrentStep() => Steps.Count == 0 ? null : IsDailyQuest ? GetBackupStep() : Steps[0];
    public QuestStep GetBackupStep() => StepsBackup[0];
    public bool IsChain() => TotalSteps > 1;
    public bool CanComplete() => StepsBackup.All(static step => step.IsCompleted);
    public string GetQuestId() => m_kSavedData?.QuestID ?? "";
    public bool HasLoadedData() => m_kSavedData != null;

    public void Complete()
    {
        Log.Info("QUEST COMPLETED !!!!");
        AchievementsManager.Instance.AddStep("CompleteQuests", 1);
        IsCompleted = true;
        SaveQuestData();
        if (!IsDailyQuest && QuestManager.Instance.HasCompletedAllNormalQuests()) UICongratulationsPopup.IsDue = true;
        if (OnComplete && OnQuestCompleteFunction != "") OnQuestCompleteTarget.OrNone()?.SendNamed(OnQuestCompleteFunction);
    }

    /// <summary>The step itself stays on the object: the quest may have to be done again.</summary>
    public void RemoveStep(QuestStep step) => Steps.Remove(step);

    /// <summary>As if it had never been begun. Its first step goes on only if the player is at this quest.</summary>
    public void AnnulQuest()
    {
        (StepsCompleted, IsCompleted, TotalSteps) = (0, false, StepsBackup.Count);
        foreach (var step in StepsBackup) step.ResetStepData();
        Steps = [.. StepsBackup];
        SaveQuestData();
        if (QuestManager.Instance.IsActive(this)) GetCurrentStep()?.Activate();
    }

    public void ResetQuest() => AnnulQuest();

    public void SaveQuestData()
    {
        if (m_kSavedData is not { } row) return;
        (row.IsCompleted, row.TotalSteps, row.StepsCompleted) = (IsCompleted, TotalSteps, StepsCompleted);
        row.Save();
    }

    /// <summary>Lets its steps count what the player did before he was asked to.</summary>
    public void CheckIfCompleted()
    {
        foreach (var step in Steps.ToArray()) step.CheckIfCompleted();
    }

    /// <summary>Makes a step its last one so far. The quest has to be on its object.</summary>
    public QuestStep AddStep(QuestStep step)
    {
        Owner.Add(step);
        Steps.Add(step);
        return step;
    }

    /// <summary>While it is being written: takes all its steps away.</summary>
    public void Clear()
    {
        foreach (var step in Steps) step.Destroy();
        Steps.Clear();
    }

    /// <summary>While it is being written: swaps a step with the one before it.</summary>
    public void MoveUp(QuestStep step) => SwapWithNext(Steps.IndexOf(step) - 1);
    public void MoveDown(QuestStep step) => SwapWithNext(Steps.IndexOf(step));

    void SwapWithNext(int place)
    {
        if (place >= 0 && place + 1 < Steps.Count) Steps.Reverse(place, 2);
    }

    internal void TellOfStart()
    {
        if (!OnStart || OnQuestStartFunction == "" || OnQuestStartTarget.OrNone() is not { } target) return;
        Log.Info($"Quest {Owner.Name} on start event -> {OnQuestStartFunction}");
        target.SendNamed(OnQuestStartFunction, required: true);
    }

    protected override void WhenCreated()
    {
        if (IsDailyQuest) QuestRequirements = [];
        TotalSteps = StepsBackup.Count;
        var row = m_kSavedData = new();
        row.Load(this);
        (IsCompleted, TotalSteps, StepsCompleted) = (row.IsCompleted, row.TotalSteps, row.StepsCompleted);
        foreach (var step in StepsBackup) step.LoadStepData();
        // What has been paid for is not paid again.
        Steps = IsCompleted ? [] : [.. StepsBackup.Where((step, place) => place >= StepsCompleted || !step.IsCompleted)];
    }
}
