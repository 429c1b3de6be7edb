using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Tests;

/// <summary>The traveller plays the snow world from the title to Frisel's sleep.</summary>
public class JourneyTests
{
    static readonly string[] greatMoments =
    [
        "00_Storm", "06_Roof", "09_Timber", "11_Bell", "13_Bridge", "17_Fence", "18_Seal", "19_Orvin", "23_Satchel", "27_Answer", "29_Door",
        "30_Beds", "31_Sleep", "32_Snow", "Frisel_Throw", "BlackWolf_SpamBubbles",
    ];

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
        var traveller = new Traveller(game, Skill.Average) { Album = new(game, "frisel"), Curiosity = 24 };
        traveller.PlayUntil(static () => IsTold);
        Terminal.Say($"{traveller.Diary}");
        Assert.InRange(traveller.Diary.Minutes, 45, 75);
        Assert.InRange(GameData.PlayerLevel, 11, 12);
        Assert.InRange(GameData.Gems, WyrmbinderDataLoader.Instance.WorldsDataDictionary["world_kelmar"].price, 200);
        // He never fights or gathers for the pay alone, and still no beast holds him up.
        Assert.All(traveller.Diary.Entries, static quest => Assert.InRange(quest.FightsLost, 0, 2));
        HasAchievedWhatLiesOnTheWay();
        ShowsTheWholeWorld(traveller.Album.Photos);

        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree && QuestManager.Instance!.HasCompletedAllDailyQuests());
        KeepsNearItsTriangles(traveller.Album.Photos);
    }

    // The goal at the lowest quality is 45,000, and a few close shots still miss it. They are told, and must not become more or worse.
    static void KeepsNearItsTriangles(List<Album.Photo> photos)
    {
        var misses = photos.FindAll(static photo => photo.Triangles.Lowest > 45_000);
        foreach (var miss in misses) Terminal.Say($"Over the goal of 45,000 triangles: {miss.Name}, {miss.Triangles.Lowest:N0}");
        Assert.InRange(misses.Count, 0, 8);
        Assert.All(photos, static photo => Assert.InRange(photo.Triangles.Lowest, 1, 58_000));
        Assert.All(photos, static photo => Assert.InRange(photo.Triangles.Highest, 1, 150_000));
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
        Assert.InRange(traveller.Diary.Entries.Count(static one => one.FightsLost > 0), 9, 33);
        ArrivesAsTheBalanceAssumes(traveller.Diary);
    }

    // Even he, whom each defeat costs gold. What he finds and drinks is luck, so it has to hold on the whole.
    static void ArrivesAsTheBalanceAssumes(Diary diary)
    {
        var arrivals = (
            from met in diary.Meetings.DistinctBy(static one => one.Fight)
            let meeting = SnowFighters.All.First(one => one.Duel.Fighter.Id == met.Beast && one.Difficulty == met.Difficulty)
            select (met.Fight, Real: met.Hero, Assumed: BalanceTests.Arrival(meeting))).ToArray();
        Assert.All(arrivals, static one => Assert.InRange(one.Real.Gear, one.Assumed.Gear - 1, one.Assumed.Gear + 2.5));
        Assert.All(arrivals.Where(static one => one.Assumed.Potions > 1), static boss => Assert.InRange(boss.Real.Potions, boss.Assumed.Potions, 99));
        Assert.InRange(arrivals.Average(static one => one.Real.Gear - one.Assumed.Gear), 0, 1);
        Assert.InRange(arrivals.Average(static one => one.Real.Health - one.Assumed.Health), 0, 1);
        Assert.InRange(arrivals.Average(static one => one.Real.Shield - one.Assumed.Shield), 0, 1);
        Assert.InRange(arrivals.Average(static one => one.Real.Potions - one.Assumed.Potions), 0, 5);
    }

    static void HasAchievedWhatLiesOnTheWay()
    {
        var untouched = AchievementsManager.Instance!.GetWorldAchievements(WorldType.FRISEL)
            .Where(static one => one.Value.Steps.TrueForAll(static tier => tier.CurrentStep == 0));
        Assert.Empty(untouched.Select(static one => one.Key).Except(ToldWorldTests.AchievementsOffTheWay.Keys));
        Assert.All(
            [SurviveFrisel_ID, SaveCorwen_ID, RepairBridge_ID, BlowupFence_ID, KillUlgrot_ID, RecoverSatchel_ID, KillIceGolem_ID, KillMurkjaw_ID, CompleteFrisel_ID],
            static deed => Assert.True(GameCenterAchievements.Instance!.IsDone(deed)));
    }

    static void ShowsTheWholeWorld(List<Album.Photo> photos)
    {
        var places = Scenes.FindAll<Habitat>(inactiveToo: true).Select(static zone => zone.Owner.Name);
        var fighters = SnowFighters.All.Select(static meeting => $"{meeting.Duel.Fighter.Id}");
        Assert.Empty(places.Concat(fighters).Concat(greatMoments).Except(photos.Select(static photo => photo.Name)));
        Assert.DoesNotContain(photos, static photo => photo.Light is < 0.15f or > 0.95f);
    }
}
