using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Somebody without a mouse is no worse off: he plays each world from the title to its end.</summary>
public class KeysAloneJourneyTests
{
    [Theory, Long]
    [InlineData("Frisel")]
    [InlineData("Kelmar")]
    [InlineData("Skae")]
    public void KeysAreEnoughForTheWholeStory(string world)
    {
        using var game = PlayedGame.Start(world == "Frisel" ? Worlds.First : world, inWindow: false);
        (game.HasLessons, game.HasNoPointer) = (true, true);
        Chance.Seed(1);
        var traveller = new Traveller(game, Skill.Good) { World = world };
        traveller.PlayUntil(static () => Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests());
        Terminal.Say($"{traveller.Diary}");
    }

    /// <summary>What isn't in the story: a match with the bow, and fish for its own sake.</summary>
    [Theory]
    [InlineData("Skae", "Daily_Butts")]
    [InlineData("Kelmar", "Daily_Fish")]
    public void AndForTheDaysAfterIt(string world, string task)
    {
        using var game = new Bookmark(world, task, Bookmark.Camp, Level: 12, Gear: 12).Open();
        game.HasNoPointer = true;
        var traveller = new Traveller(game, Skill.Good) { World = world, Curiosity = 0 };
        traveller.PlayUntil(static () => Shown.IsFree);
        traveller.PlayUntil(() => QuestManager.Instance.GetDailyQuestFromID(task)!.IsCompleted);
    }
}
