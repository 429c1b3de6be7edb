using Engine;

namespace Wyrmbinder;

/// <summary>Something to achieve in a world, in one tier or three. Each tier counts on from the target of the one before.</summary>
public sealed class Achievement(IEnumerable<AchievementData> steps)
{
    AchievementData? m_pOldStep;

    public List<AchievementData> Steps { get; } = [.. steps];

    /// <summary>How many rewards were taken.</summary>
    public int Collected
    {
        get
        {
            var count = 0;
            foreach (var step in Steps)
                if (step.IsCompleted) count++;
            return count;
        }
    }

    public bool IsCompleted() => Collected == Steps.Count;

    /// <summary>The first tier whose reward was not taken, or the last one.</summary>
    public AchievementData GetCurrentStep()
    {
        var index = Math.Min(Collected, Steps.Count - 1);
        var current = Steps[index];
        if (m_pOldStep != null && Steps.IndexOf(m_pOldStep) < index)
        {
            current.CurrentStep = current.CarryOver = m_pOldStep.TotalSteps;
            Log.Info($"carry over -->{m_pOldStep.TotalSteps}/{current.TotalSteps}");
        }
        return m_pOldStep = current;
    }
}
