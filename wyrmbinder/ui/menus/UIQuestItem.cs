using Engine;

namespace Wyrmbinder;

/// <summary>One entry of the quest book: what a quest is called, what to do now, and how far that is.</summary>
public sealed class UIQuestItem : Component
{
    public UITextField tfQuestName = null!, tfQuestDescription = null!, tfQuestStatus = null!, tfSkip = null!;
    /// <summary>Says that the quest has only just come.</summary>
    public SceneObject NewIcon = null!;
    /// <summary>What the status lies on.</summary>
    public SceneObject BGFooter = null!;
    public SceneObject SkipQuestButton = null!;

    /// <summary>Without a step the entry is not there.</summary>
    public void Setup(QuestStep? pStep)
    {
        Owner.SetActive(pStep != null);
        if (pStep is not { } step) return;
        var (quest, status) = (step.GetQuest(), step.GetStatus());
        tfQuestName.Show(step.StepName);
        tfQuestDescription.Show(step.StepDescription);
        tfQuestStatus.Show(status + " ");
        // For some steps it is only the name once more.
        BGFooter.SetActive(status != "" && status != step.StepName);
        NewIcon.SetActive(step.IsNew && (quest.IsChain() ? quest.StepsCompleted == 0 : quest.Steps.FirstOrDefault() == step));
        tfSkip.Show($"{LocalizationsManager.GetLocaleString("skip_quest")} {quest.SkipCost}");
        SkipQuestButton.SetActive(quest.IsSkippable);
    }
}
