using Engine;
using SQLite;

namespace Wyrmbinder;

/// <summary>One tier of an achievement. Its target and reward are part of the game; only the progress is saved.</summary>
public sealed class AchievementData
{
    public AchievementData() { }

    public AchievementData(string id, string name, string description, Item.ItemID rewardType, int rewardAmount, int totalSteps)
    {
        (ID, RewardType, RewardAmount, TotalSteps) = (id, rewardType, rewardAmount, totalSteps);
        DebugName = $"(dbg) {name}";
        DebugDescription = $"(dbg) {description.Replace("$", $"{totalSteps}")}";
    }

    [PrimaryKey] public string ID { get; set; } = "";
    /// <summary>The target is reached and the reward waits.</summary>
    public bool CanCollect { get; set; }
    public bool IsCompleted { get; set; }
    public int CurrentStep { get; set; }
    /// <summary>Progress that came over from the tier before.</summary>
    public int CarryOver { get; set; }

    [Ignore] public Item.ItemID RewardType { get; set; }
    [Ignore] public int RewardAmount { get; set; }
    [Ignore] public int TotalSteps { get; set; }
    [Ignore] public Achievement? RelatedAchi { get; set; }
    [Ignore] public string DebugName { get; set; } = "";
    [Ignore] public string DebugDescription { get; set; } = "";

    public string GetLocalizedDescription() =>
        LocalizationsManager.GetLocaleString("achievement_desc_" + ID).Replace("$", $"{TotalSteps}");

    /// <summary>Progress may have moved on from one tier to the next, so all of an achievement's are saved.</summary>
    public void Save() => DelayedCallsManager.Call(RelatedAchi is { Steps.Count: > 1 } ? SaveRelated : SaveSelf);

    void SaveRelated()
    {
        foreach (var step in RelatedAchi!.Steps) step.SaveSelf();
    }

    void SaveSelf() => DataManager.Database?.SaveAchievementData(this);
}
