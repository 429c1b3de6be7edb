using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Keeps what a quest's later step needs out of the world until then: it would not count before.</summary>
sealed class OnlyForStep : Component
{
    public QuestStep? Step;
    /// <summary>It is still there when the step is done.</summary>
    public bool Stays;

    public void Check() => Owner.SetActive(Step is { Enabled: true } || (Stays && Step is { IsCompleted: true }));
}
