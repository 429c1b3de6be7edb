using Engine;

namespace Wyrmbinder;

/// <summary>What leads the hero to his second fight with the fire beast is there until he has won it.</summary>
static class SkaeSecondBattle
{
    public static void OnWon(BattleData battle)
    {
        if (Scenes.Current == "Skae" && battle.Owner.Name.Contains("Skae_second_battle")) ShowQuestStuff(false);
    }

    public static void OnSurrendered()
    {
        if (Scenes.Current == "Skae" && Scenes.Find("23b_KillSkae2")?.Get<Quest>() is { } quest && QuestManager.Instance?.IsActive(quest) == true) ShowQuestStuff(true);
    }

    static void ShowQuestStuff(bool visible) => Scenes.Find("MonsterSpawn(skae2)")?.Child("QuestStuffSkae2")?.SetActive(visible);
}
