using Engine;
using static Wyrmbinder.KelmarSpecificEvents;

namespace Wyrmbinder;

/// <summary>On the quest of the voyage: who left the game after the fight at sea comes back to his recovery, and not to that fight.</summary>
public sealed class HackKelmar : Component
{
    protected override void WhenStarted()
    {
        if (QuestManager.Instance is not { } quests || !Beats.IsDone(Get<Quest>())) return;
        if (quests.Owner.Child(Recovery)?.Get<Quest>() is not { IsCompleted: false } recovery) return;
        Beats.At(SeaBattle)?.SetActive(false);
        recovery.QuestRequirements.Clear();
        Start(GoOn(quests));
    }

    // Not while the title is up: the quest book would open over it.
    static IEnumerator<Wait> GoOn(QuestManager quests)
    {
        while (!quests.Started) yield return Wait.Frame;
        quests.StartAvailableQuests();
    }
}
