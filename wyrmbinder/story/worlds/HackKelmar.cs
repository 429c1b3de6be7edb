using Engine;

namespace Wyrmbinder;

/// <summary>
/// On the quest of the voyage: who left the world after the fight at sea wakes on the shore, at his recovery, and not in that fight.
/// </summary>
public sealed class HackKelmar : Component
{
    protected override void WhenStarted()
    {
        var recovery = KelmarThings.Instance.RecoverHealth.Needed();
        if (!Beats.IsDone(Need<Quest>()) || recovery.IsCompleted) return;
        KelmarThings.Instance.SeaBattle.SetActive(false);
        recovery.QuestRequirements.Clear();
        Start(WakeStranded());
        Start(GoOn(QuestManager.Instance));
    }

    // A world begins by putting him at his last gate.
    static IEnumerator<Wait> WakeStranded()
    {
        yield return Wait.FrameEnd;
        Teleporter.Instance.Teleport("TP_Stranded", 0, 0, 0);
    }

    // Not while the title is up: the quest book would open over it.
    static IEnumerator<Wait> GoOn(QuestManager quests)
    {
        while (!quests.Started) yield return Wait.Frame;
        quests.StartAvailableQuests();
    }
}
