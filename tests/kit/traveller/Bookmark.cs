using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A saved game in the middle of a world, for trying one stretch of its story without playing all before it.</summary>
/// <param name="Quest">The first that is not done; none for the days after the story.</param>
/// <param name="Gear">The level of sword, shield and armour.</param>
sealed record Bookmark(string World, string? Quest, string Gate, int Level, int Gear, int Gold = 100)
{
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
        }
        (GameData.PlayerLevel, GameData.LastGateName) = (Level, Gate);
        GameData.SwordLevel = GameData.ShieldLevel = GameData.ArmorLevel = Gear;
        GameData.FriselStarted = GameData.KelmarStarted = GameData.SkaeStarted = true;
        GameData.AddGold(Gold, countForAchievement: false, countForQuest: false);
        DataManager.SavePlayerData();
        DataManager.SaveGlobalData();
        game.Frames(2);
        game.StartAgain();
        Chance.Seed(1);
        return game;
    }
}
