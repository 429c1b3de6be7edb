using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The traveller plays the snow world from the title to Frisel's sleep.</summary>
public class JourneyTests
{
    static bool IsTold => Shown.IsFree && QuestManager.Instance!.HasCompletedAllNormalQuests();

    static PlayedGame NewGame(bool inWindow = false)
    {
        var game = PlayedGame.Start(Worlds.First, inWindow);
        (game.HasLessons, game.FramesToAPicture) = (true, 600);
        Chance.Seed(1);
        return game;
    }

    /// <summary>It leaves a picture of each place, fighter and scene in pictures/frisel.</summary>
    [Fact, Long]
    public void AnAveragePlayerTakesAboutAnHourAndCanGoOnAfterwards()
    {
        using var game = NewGame(inWindow: true);
        var traveller = new Traveller(game, Skill.Average) { Diary = { Album = "frisel" } };
        traveller.PlayUntil(static () => IsTold);
        Terminal.Say($"{traveller.Diary}");
        Terminal.Say(string.Join('\n', traveller.Diary.Meetings));
        Assert.InRange(traveller.Diary.Minutes, 45, 75);
        Assert.InRange(GameData.PlayerLevel, 11, 12);
        Assert.InRange(GameData.Gems, WyrmbinderDataLoader.Instance.WorldsDataDictionary["world_kelmar"].price, 200);
        Assert.InRange(traveller.Diary.MostTriangles.Lowest, 1, 45_000);
        Assert.InRange(traveller.Diary.MostTriangles.Highest, 1, 150_000);

        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree && QuestManager.Instance!.HasCompletedAllDailyQuests());
    }

    [Fact, Long]
    public void HeAlsoGetsThroughWhenTheGameIsClosedAfterEveryStep()
    {
        using var game = NewGame();
        var traveller = new Traveller(game, Skill.Average);
        // Who leaves during the first task is meant to see the prologue again.
        traveller.PlayUpTo("01_GatherArcticHerbs");
        while (!IsTold)
        {
            var step = Shown.Step;
            traveller.PlayUntil(() => step is not { IsCompleted: false });
            game.StartAgain();
            traveller.PlayUntil(static () => Shown.IsFree);
        }
        Assert.InRange(GameData.PlayerLevel, 10, 13);
    }

    [Fact, Long]
    public void SoDoesAWeakPlayerWhoGivesUpEachFightOnce()
    {
        using var game = NewGame();
        var traveller = new Traveller(game, Skill.Weak) { GivesUpOnce = true };
        traveller.PlayUntil(static () => IsTold);
        Terminal.Say($"A weak player who gives up each fight once: {traveller.Diary.Minutes:F0} minutes, {traveller.Diary.Entries.Sum(static one => one.FightsLost)} fights lost");
        Assert.InRange(traveller.Diary.Entries.Count(static one => one.FightsLost > 0), 6, 33);
    }
}
