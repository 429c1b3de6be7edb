using Engine;

namespace Wyrmbinder;

/// <summary>A task for the player, step by step.</summary>
public sealed class Quest : Component
{
    readonly QuestData savedData = new();

    public int TotalSteps { get; set; }
    public int StepsCompleted { get; set; }
    public bool IsCompleted { get; set; }

    protected override void WhenStarted()
    {
        savedData.Load(this);
        (IsCompleted, TotalSteps, StepsCompleted) = (savedData.IsCompleted, savedData.TotalSteps, savedData.StepsCompleted);
    }

    public void SaveQuestData()
    {
        (savedData.IsCompleted, savedData.TotalSteps, savedData.StepsCompleted) = (IsCompleted, TotalSteps, StepsCompleted);
        savedData.Save();
    }
}
