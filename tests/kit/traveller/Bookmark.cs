using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A saved game in the middle of a world, for trying one stretch of its story without playing all before it.</summary>
/// <param name="Quest">The first that is not done; none for the days after the story, or the first task of such a day.</param>
/// <param name="Level">Left out, it is about what the story has made of him by then.</param>
/// <param name="Gear">The level of sword, shield and armour. Left out, it is his own.</param>
sealed record Bookmark(string World, string? Quest, string Gate, int? Level = null, int? Gear = null, int Gold = 100)
{
    /// <summary>A gate that every world has.</summary>
    public const string Camp = "TP_BaseCamp";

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
        var story = QuestManager.Instance.Owner.GetAllBelow<Quest>();
        var told = story.TakeWhile(quest => quest.Owner.Name != Quest).ToArray();
        var isDaily = Quest != null && QuestManager.Instance.GetDailyQuestFromID(Quest) != null;
        Assert.True(Quest == null || isDaily || told.Length < story.Count, $"{World} has no {Quest}, but {string.Join(", ", story.Select(static quest => quest.Owner.Name))}.");
        var gates = Teleporter.Instance.Owner;
        Assert.True(gates.Child(Gate) != null, $"{World} has no {Gate}, but {string.Join(", ", gates.Children)}.");
        foreach (var quest in told)
        {
            (quest.IsCompleted, quest.StepsCompleted) = (true, quest.TotalSteps);
            quest.SaveQuestData();
            foreach (var (_, deed) in works.Where(one => one.Quest == quest.Owner.Name)) DataManager.SetGenericData(deed, true);
        }
        while (isDaily && QuestManager.Instance.CurrentDailyQuests.FirstOrDefault()?.Owner.Name != Quest) QuestManager.Instance.GenerateDailyQuests();
        (GameData.PlayerLevel, GameData.LastGateName) = (Level ?? 1 + (GameData.GetLevelMax() - 1) * told.Length / story.Count, Gate);
        GameData.SwordLevel = GameData.ShieldLevel = GameData.ArmorLevel = Gear ?? GameData.PlayerLevel;
        GameData.FriselStarted = GameData.KelmarStarted = GameData.SkaeStarted = true;
        GameData.AddGold(Gold, countForAchievement: false, countForQuest: false);
        // Her bow comes with the first quest of the fire world.
        if (World == "Skae" && told.Length > 0) Wyrmbinder.Ysolde.BowDiscovered = true;
        DataManager.SavePlayerData();
        DataManager.SaveGlobalData();
        game.Frames(2);
        game.StartAgain();
        Chance.Seed(1);
        return game;
    }
}
