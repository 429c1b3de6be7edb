using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The days after a world's story.</summary>
/// <param name="sleeper">The great beast, who is not asleep while his daily task is on.</param>
public abstract class DaysTest(string world, string greatTask, string sleeper)
{
    [Fact, Long]
    public void EveryDailyQuestCanBeDoneWithinAFewDays()
    {
        using var game = new Bookmark(world, Quest: null, "TP_BaseCamp", Level: 12, Gear: 12, Gold: 600).Open();
        var traveller = new Traveller(game, Skill.Good) { World = world, Curiosity = 0 };
        traveller.PlayUntil(static () => Shown.IsFree && QuestManager.Instance!.HasCompletedAllNormalQuests());
        var quests = QuestManager.Instance!;
        var left = quests.DailyQuests.Select(static quest => quest.Owner.Name).ToHashSet();
        Assert.True(left.Count >= 9 && left.Contains(greatTask));

        for (var day = 0; day < 4 && left.Count > 0; day++)
        {
            if (day > 0) quests.NewDailyQuests();
            game.Wait(1);
            string[] today = [.. quests.CurrentDailyQuests.Select(static quest => quest.Owner.Name)];
            Assert.Equal(!today.Contains(greatTask), Scenes.Find(sleeper, inactiveToo: true) is { IsActive: true });
            traveller.PlayUntil(() => Shown.IsFree && quests.HasCompletedAllDailyQuests());
            left.ExceptWith(today);
        }
        Terminal.Say($"{traveller.Diary}");
        Assert.Empty(left);
    }
}
