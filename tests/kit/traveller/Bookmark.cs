using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A saved game in the middle of a world, for trying one stretch of its story without playing all before it.</summary>
/// <param name="Quest">The first that is not done; none for the days after the story.</param>
/// <param name="Gear">The level of sword, shield and armour.</param>
sealed record Bookmark(string World, string? Quest, string Gate, int Level, int Gear, int Gold = 100)
{
    /// <summary>What great things remember by themselves, and since which quest.</summary>
    static readonly (string Quest, string Deed)[] works =
    [
        ("11_BuildTheBarrel", "BarrelToBuildDone"), ("12_BreachTheGate", "SkaeGateDestroyed"), ("14b_ActivateTheMechanism", SkaeMinigame_Platforms.Completed),
        ("16_BlastTheRocks", "FragileRocks_Skae1RocksFallen"), ("19_LastRelicAndKillEternalKnight", "MausoleumExploded"),
    ];

    /// <summary>The game at its title, with this saved.</summary>
    public PlayedGame Open(bool inWindow = false)
    {
        var game = PlayedGame.Start(World, inWindow);
        var story = QuestManager.Instance!.Owner.GetAllBelow<Quest>();
        if (Quest != null) Assert.Contains(story, quest => quest.Owner.Name == Quest);
        foreach (var quest in story.TakeWhile(quest => quest.Owner.Name != Quest))
        {
            (quest.IsCompleted, quest.StepsCompleted) = (true, quest.TotalSteps);
            quest.SaveQuestData();
            foreach (var (_, deed) in works.Where(one => one.Quest == quest.Owner.Name)) DataManager.SetGenericData(deed, true);
        }
        (GameData.PlayerLevel, GameData.LastGateName) = (Level, Gate);
        GameData.SwordLevel = GameData.ShieldLevel = GameData.ArmorLevel = Gear;
        GameData.FriselStarted = GameData.KelmarStarted = GameData.SkaeStarted = true;
        GameData.AddGold(Gold, countForAchievement: false, countForQuest: false);
        // Her bow comes with the first quest of the fire world.
        if (World == "Skae") Wyrmbinder.Ysolde.BowDiscovered = true;
        DataManager.SavePlayerData();
        DataManager.SaveGlobalData();
        game.Frames(2);
        game.StartAgain();
        Chance.Seed(1);
        return game;
    }
}
