using Engine;

namespace Wyrmbinder;

/// <summary>What leads the hero to his second fight with the fire beast is there until he has won it.</summary>
public static class SkaeSecondBattle
{
    public static void OnWon(BattleData battle)
    {
        if (battle.Owner.Name.Contains("Skae_second_battle")) ShowQuestStuff(false);
    }

    public static void OnSurrendered()
    {
        if (QuestManager.Instance.IsActive(SkaeThings.Instance.KillSkae2)) ShowQuestStuff(true);
    }

    static void ShowQuestStuff(bool visible) => SkaeThings.Instance.QuestStuffSkae2.SetActive(visible);
}
