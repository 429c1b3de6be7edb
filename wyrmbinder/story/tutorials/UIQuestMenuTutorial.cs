namespace Wyrmbinder;

/// <summary>Shows how the quest book is closed.</summary>
public sealed class UIQuestMenuTutorial : Tutorial
{
    // The book may also be taken away, without a word to the lesson.
    internal override bool HasItsMoment => !Owner.IsLive || UIRoot.Instance.IsOpen("QuestMenu");

    protected override void Begin() => m_fTimeSpentIdle = 4.2f;

    protected override void Watch() => HintAfter(5, Delta);

    void TutorialQuestMenuClosed() => Next();
}
