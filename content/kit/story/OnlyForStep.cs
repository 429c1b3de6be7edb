using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Keeps what a quest's later step needs out of the world until then: it would not count before.</summary>
sealed class OnlyForStep : Component
{
    public QuestStep? Step;
    /// <summary>The talk before the step is about how he comes here.</summary>
    public bool ComesAfterTheTalk;
    /// <summary>It is still there when the step is done.</summary>
    public bool Stays;

    public void Check()
    {
        var isLate = ComesAfterTheTalk && IsTalkAhead;
        if (isLate) GameManager.IfAny?.Start(CheckAfterTheTalk());
        Owner.SetActive(!isLate && (Step is { Enabled: true } || (Stays && Step is { IsCompleted: true })));
    }

    IEnumerator<Wait> CheckAfterTheTalk()
    {
        while (IsTalkAhead) yield return Wait.Frame;
        if (!Owner.IsDestroyed) Check();
    }

    static bool IsTalkAhead => Attention.IsOn(Sight.Sequel | Sight.Talk);
}
