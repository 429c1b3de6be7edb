/*
 * Checks the Traveller, the automatic player, in a yard of known layout. The class is its own
 * chapter: Write gives the quests, and Begin hands this instance to the yard as its story, then
 * starts the game there with a fixed seed. One test plays all four quests, with or without a lost
 * fight; the other shuts the first goal in and expects a failure that names it.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The traveller proves the worlds, so here he is proved: in a yard with a step of each kind.</summary>
public class TravellerTests : Chapter
{
    /// <summary>
    /// Read when the yard is built, so it has to be set before Begin.
    /// </summary>
    bool isWalledIn;

    protected override void Write()
    {
        Quest("01_Pen", "The pen",
            Reach("Go into the pen.", new Vector3(0, 0, 20)),
            Talk(Ysolde.Says("Twenty paces, as the crow flies.")),
            Pay(gold: 10));
        // Three logs lie about and two are needed, so he has a choice of which to fetch.
        Quest("02_Logs", "Logs",
            Gather("Pick up logs.", 2, Pickups.PineLog("Log 1", new(0, 0, 30)), Pickups.PineLog("Log 2", new(-20, 0, 0)), Pickups.PineLog("Log 3", new(30, 0, 9))),
            Use("Knock.", new Vector3(10, 1, -10), taps: 2));
        Quest("03_Wolf", "A wolf",
            Beat("Drive it off.", HungryWolf.Duel.Once("yard", new(-30, 0, -30), 45, MonsterSpawner.SpawnDifficulty.easy)),
            Pay(experience: 100));
        // Three rabbits, at x 20, 26 and 32, for two scares.
        Quest("04_Rabbits", "Rabbits",
            Do("Scare them.", 2, QuestStep.GenericTaskTypes.ScareRabbit, Enumerable.Range(0, 3).Select(static i => Critters.Rabbit(new(20 + 6 * i, 0, -30)))));
    }

    PlayedGame Begin()
    {
        static SceneObject Wall(float x, float z, float wide, float deep) => new("Wall", new(x, 1, z)) { new BoxCollider { Size = new(wide, 2, deep) } };
        // The pen reaches from -6 to 6 in x and from 14 to 26 in z, with the first goal in its
        // middle. The far wall is 12 wide: centred on 2.5 it begins at -3.5 and leaves a gap of
        // 2.5 at the corner, centred on 0 it closes the pen.
        Scenes.Register("Frisel_Trial", () => Yard.With(story: new(this), things:
        [
            Wall(0, 14, 12, 0.1f), Wall(-6, 20, 0.1f, 12), Wall(6, 20, 0.1f, 12), Wall(isWalledIn ? 0 : 2.5f, 26, 12, 0.1f),
            Tents.Rest("Tent", new(-12, 0, -8)), Chests.Small("Persistent_Trial", new(12, 0, 12)),
        ]));
        var game = PlayedGame.Start("Frisel_Trial", inWindow: false);
        Scenes.FindAll<BattleData>(inactiveToo: true).Single().tempCannotDie = false;
        Chance.Seed(1);
        return game;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HeFindsHisWayTapsFightsAndAnswers(bool givesUpOnce)
    {
        using var game = Begin();
        var traveller = new Traveller(game, Skill.Good) { GivesUpOnce = givesUpOnce };
        traveller.PlayUntil(static () => Shown.IsFree && QuestManager.Instance.HasCompletedAllNormalQuests());
        // The quests must come in this order, and only the wolf may cost a fight, just when he is
        // told to give up once.
        Assert.Equal([("01_Pen", false), ("02_Logs", false), ("03_Wolf", givesUpOnce), ("04_Rabbits", false)],
            traveller.Diary.Entries.Select(static entry => (entry.Quest, entry.FightsLost > 0)));
        Assert.True(Assert.Single(traveller.Diary.Chests).IsOpened);
        Assert.InRange(traveller.Diary.Minutes, 1, 6);
    }

    [Fact]
    public void WhereThereIsNoWayHeSaysSo()
    {
        isWalledIn = true;
        using var game = Begin();
        // The second quest can't be reached without the first, whose goal is walled in.
        var failure = Assert.ThrowsAny<Exception>(() => new Traveller(game, Skill.Good).PlayUpTo("02_Logs"));
        Assert.Contains("(01_Pen, ) he finds no way to <0, 0, 20>", failure.Message);
    }
}
