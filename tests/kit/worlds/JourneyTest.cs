using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The traveller plays a world from the title to its end.</summary>
public abstract class JourneyTest(string world)
{
    static bool IsTold => Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests();

    /// <summary>Scenes, special fights and the like that the album must show, by their names in it.</summary>
    protected abstract string[] GreatMoments { get; }
    protected abstract IEnumerable<Meeting> Meetings { get; }
    protected abstract GameCenterAchievements.AchievementType[] Deeds { get; }
    private protected abstract ToldWorldTest Told { get; }
    /// <summary>Who leaves during the first task is meant to see the prologue again.</summary>
    protected abstract string SecondQuest { get; }
    /// <summary>What the next door costs.</summary>
    protected virtual string NextDoor => "world_kelmar";
    /// <summary>Places that are secret, or shown by a scene or a fight alone.</summary>
    protected virtual string[] NeverStrolledThrough => [];
    /// <summary>How many fights there are to give up.</summary>
    protected virtual (int Least, int Most) FightsGivenUp => (9, 33);

    PlayedGame NewGame(bool inWindow = false)
    {
        var game = PlayedGame.Start(world == "Frisel" ? Worlds.First : world, inWindow);
        (game.HasLessons, game.FramesToAPicture) = (true, 600);
        Chance.Seed(1);
        return game;
    }

    /// <summary>It leaves a picture of each place, fighter and scene in pictures/, and one of each fault that a player would see.</summary>
    [Fact, Long(minutes: 3)]
    public void AnAveragePlayerTakesAboutAnHourAndCanGoOnAfterwards()
    {
        using var game = NewGame(inWindow: true);
        var witness = new Witness(game, world.ToLowerInvariant());
        game.BetweenFrames = witness.Look;
        var traveller = new Traveller(game, Skill.Average) { World = world, Album = new(game, "journey/" + world.ToLowerInvariant()), Curiosity = 24 };
        traveller.PlayUntil(static () => IsTold);
        Terminal.Say($"{traveller.Diary}");
        Assert.InRange(traveller.Diary.Minutes, 45, 75);
        Assert.InRange(GameData.PlayerLevel, 11, 12);
        Assert.InRange(GameData.Gems, WyrmbinderDataLoader.Instance.WorldsDataDictionary[NextDoor].price, 200);
        // He never fights or gathers for the pay alone, and still no beast holds him up.
        Assert.All(traveller.Diary.Entries, static quest => Assert.InRange(quest.FightsLost, 0, 2));
        HasAchievedWhatLiesOnTheWay();
        ShowsTheWholeWorld(traveller.Album.Photos);

        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree && QuestManager.Instance.HasCompletedAllDailyQuests());
        KeepsItsTriangles(traveller.Album.Photos);
        Assert.True(witness.Seen.Count == 0, $"See pictures/witness:\n{string.Join('\n', witness.Seen)}");
    }

    static void KeepsItsTriangles(List<Album.Photo> photos)
    {
        Assert.All(photos, static photo => Assert.InRange(photo.Triangles.Lowest, 1, 45_000));
        Assert.All(photos, static photo => Assert.InRange(photo.Triangles.Highest, 1, 150_000));
    }

    [Fact, Long]
    public void HeAlsoGetsThroughWhenTheGameIsClosedAfterEveryStep()
    {
        using var game = NewGame();
        var traveller = new Traveller(game, Skill.Average) { World = world };
        traveller.PlayUpTo(SecondQuest);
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
        var traveller = new Traveller(game, Skill.Weak) { World = world, GivesUpOnce = true };
        traveller.PlayUntil(static () => IsTold);
        Assert.InRange(traveller.Diary.Entries.Count(static one => one.FightsLost > 0), FightsGivenUp.Least, FightsGivenUp.Most);
        ArrivesAsTheBalanceAssumes(traveller.Diary);
    }

    // Even he, whom each defeat costs gold. What he finds and drinks is luck, so it has to hold on the whole.
    void ArrivesAsTheBalanceAssumes(Diary diary)
    {
        var arrivals = (
            from met in diary.Meetings.DistinctBy(static one => one.Fight)
            // One kind may be met early and late.
            let meeting = Meetings.Where(one => one.Duel.Fighter.Id == met.Beast && one.Difficulty == met.Difficulty).MinBy(one => MathF.Abs(one.Gear - met.Hero.Gear))
            select (met.Fight, Real: met.Hero, Assumed: BalanceTest.Arrival(meeting))).ToArray();
        Assert.All(arrivals, static one => Assert.InRange(one.Real.Gear, one.Assumed.Gear - 1, one.Assumed.Gear + 2.5));
        Assert.All(arrivals.Where(static one => one.Assumed.Potions > 1), static boss => Assert.InRange(boss.Real.Potions, boss.Assumed.Potions, 99));
        Assert.InRange(arrivals.Average(static one => one.Real.Gear - one.Assumed.Gear), 0, 1);
        Assert.InRange(arrivals.Average(static one => one.Real.Health - one.Assumed.Health), 0, 1);
        Assert.InRange(arrivals.Average(static one => one.Real.Shield - one.Assumed.Shield), 0, 1);
        Assert.InRange(arrivals.Average(static one => one.Real.Potions - one.Assumed.Potions), 0, 5);
    }

    void HasAchievedWhatLiesOnTheWay()
    {
        var untouched = AchievementsManager.Instance.GetWorldAchievements(WorldGame.Instance.CurrentWorld)
            .Where(static one => one.Value.Steps.TrueForAll(static tier => tier.CurrentStep == 0));
        Assert.Empty(untouched.Select(static one => one.Key).Except(Told.AchievementsOffTheWay.Keys));
        Assert.All(Deeds, static deed => Assert.True(GameCenterAchievements.Instance!.IsDone(deed)));
    }

    void ShowsTheWholeWorld(List<Album.Photo> photos)
    {
        var places = Scenes.FindAll<Habitat>(inactiveToo: true).Select(static zone => zone.Owner.Name);
        var fighters = Meetings.Select(static meeting => $"{meeting.Duel.Fighter.Id}");
        // Talk parts a scene ("18_Seal", "18_Seal_2"), and some parts are over too soon.
        var scenes = photos.Select(static photo => photo.Name.TrimEnd('1', '2', '3', '4', '5', '6', '7', '8', '9').TrimEnd('_'));
        Assert.Empty(places.Concat(fighters).Concat(GreatMoments).Except(photos.Select(static photo => photo.Name)).Except(scenes).Except(NeverStrolledThrough));
        Assert.DoesNotContain(photos, static photo => photo.Light is < 0.15f or > 0.95f);
    }
}
