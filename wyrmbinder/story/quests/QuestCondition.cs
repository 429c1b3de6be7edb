using Engine;

namespace Wyrmbinder;

/// <summary>When its object first appears, tells one party if a quest is done and another if it is not.</summary>
public sealed class QuestCondition : Component
{
    public Quest? IfCompletedQuest;
    public Signal IfCompleted = Signal.CreateVoid(), Else = Signal.CreateVoid();

    protected override void WhenStarted() => Start(Decide());

    IEnumerator<Wait> Decide()
    {
        while (QuestManager.IfAny == null) yield return Wait.FrameEnd;
        (QuestManager.Instance.HasCompleted(IfCompletedQuest) ? IfCompleted : Else).Invoke();
    }
}
