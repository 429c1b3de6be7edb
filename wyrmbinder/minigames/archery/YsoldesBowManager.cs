using Engine;

namespace Wyrmbinder;

/// <summary>The companion carries no bow from the end of one quest until another gives it to her.</summary>
public sealed class YsoldesBowManager : Component
{
    public Quest? PrologueQuest, BowQuest;
    public SceneObject Bow1 = null!, Bow2 = null!;

    public void EnableBowsBack() => Show(true);
    public void DisableBowsBack() => Show(false);

    protected override void WhenStarted() => Start(LookAtQuests());

    IEnumerator<Wait> LookAtQuests()
    {
        EnableBowsBack();
        while (QuestManager.IfAny is { Started: false }) yield return Wait.Frame;
        if (QuestManager.IfAny is { } quests && quests.HasCompleted(PrologueQuest) && !quests.HasCompleted(BowQuest)) DisableBowsBack();
    }

    void Show(bool isShown)
    {
        Log.Info(isShown ? nameof(EnableBowsBack) : nameof(DisableBowsBack));
        Bow1.SetActive(isShown);
        Bow2.SetActive(isShown);
    }
}
