namespace Wyrmbinder;

/// <summary>Something to achieve in a world, in one tier or several. Each tier counts on from the one before.</summary>
public sealed class Achievement(IEnumerable<AchievementData> steps)
{
    AchievementData? previous;

    public List<AchievementData> Steps { get; } = [.. steps];

    /// <summary>The first tier whose reward was not collected, or the last one.</summary>
    public AchievementData GetCurrentStep()
    {
        var current = Steps.Find(static s => !s.IsCompleted) ?? Steps[^1];
        if (previous != null && Steps.IndexOf(previous) < Steps.IndexOf(current)) current.CurrentStep = current.CarryOver = previous.TotalSteps;
        return previous = current;
    }
}
