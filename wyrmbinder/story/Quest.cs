using Engine;

namespace Wyrmbinder;

/// <summary>A task for the player, step by step.</summary>
public sealed class Quest : Component
{
    readonly QuestData savedData = new();

    /// <summary>The player steers the companion in it.</summary>
    public bool YsoldeOnlyQuest;
    /// <summary>Those whose rewards are still to come, the present one first.</summary>
    public List<QuestStep> Steps = [];

    public int TotalSteps { get; set; }
    public int StepsCompleted { get; set; }
    public bool IsCompleted { get; set; }
    /// <summary>A cut-scene has yet to open it.</summary>
    public bool IsLocked { get; set; }

    /// <summary>The quests that come before it.</summary>
    public Quest[] QuestRequirements { get; init; } = [];
    /// <summary>A hero who is beaten during it must do those quests again.</summary>
    public bool IsNullable { get; init; }

    protected override void WhenStarted()
    {
        savedData.Load(this);
        (IsCompleted, TotalSteps, StepsCompleted) = (savedData.IsCompleted, savedData.TotalSteps, savedData.StepsCompleted);
    }

    /// <summary>As if it had never been begun.</summary>
    public void AnnulQuest()
    {
        (StepsCompleted, IsCompleted) = (0, false);
        SaveQuestData();
    }

    public void SaveQuestData()
    {
        (savedData.IsCompleted, savedData.TotalSteps, savedData.StepsCompleted) = (IsCompleted, TotalSteps, StepsCompleted);
        savedData.Save();
    }
}
