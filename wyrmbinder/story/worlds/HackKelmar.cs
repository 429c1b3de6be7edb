using Engine;

namespace Wyrmbinder;

/// <summary>On the quest of the voyage: who left the game after the fight at sea comes back to his recovery, and not to that fight.</summary>
public sealed class HackKelmar : Component
{
    protected override void WhenStarted()
    {
        if (QuestManager.IfAny is not { } quests || !Beats.IsDone(Get<Quest>())) return;
        if (KelmarThings.IfAny is not { RecoverHealth: { IsCompleted: false } recovery } things) return;
        things.SeaBattle?.SetActive(false);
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
