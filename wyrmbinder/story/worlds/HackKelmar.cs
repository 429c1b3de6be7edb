using Engine;

namespace Wyrmbinder;

/// <summary>On the quest of the voyage: who left the game after the fight at sea comes back to his recovery, and not to that fight.</summary>
public sealed class HackKelmar : Component
{
    protected override void WhenStarted()
    {
        if (!Beats.IsDone(Need<Quest>())) return;
        var recovery = KelmarThings.Instance.RecoverHealth.Needed();
        if (recovery.IsCompleted) return;
        KelmarThings.Instance.SeaBattle.SetActive(false);
        recovery.QuestRequirements.Clear();
        Start(GoOn(QuestManager.Instance));
    }

    // Not while the title is up: the quest book would open over it.
    static IEnumerator<Wait> GoOn(QuestManager quests)
    {
        while (!quests.Started) yield return Wait.Frame;
        quests.StartAvailableQuests();
    }
}
