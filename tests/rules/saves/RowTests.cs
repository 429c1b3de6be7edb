/*
 * Checks the rows that quests, quest steps, achievements and artifacts keep in the database. Most
 * tests play one game that changes something and a second one that builds the same objects anew,
 * so that what they then hold must come from the file. The others stay within one game and compare
 * what is loaded with what was just saved.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class RowTests : SavedWorldTest
{
    static SceneObject Errand(string name, int steps)
    {
        var quest = new Quest();
        var errand = new SceneObject(name) { quest };
        for (var i = 0; i < steps; i++) quest.AddStep(new());
        return errand;
    }

    [Fact]
    public void QuestsOfOneNameBelongToTheirWorlds()
    {
        // A function rather than an object, so that each world entered builds its own quests and
        // nothing is carried over in memory.
        Things.Add(() => new("Quests") { new QuestManager(), Errand("Q1", 3), Errand("Q2", 1) });
        Play("Kelmar", () =>
        {
            QuestManager.Instance.StartAvailableQuests();
            Scenes.Find("Q1")!.Get<Quest>()!.StepsCompleted = 2;
            QuestManager.Instance.SaveActiveQuests();
        });
        // The 3 steps come from building the errand again, the 2 completed ones from the saved
        // row.
        Play("Kelmar", () => Assert.Equal((3, 2), (Scenes.Find("Q1")!.Get<Quest>()!.TotalSteps, Scenes.Find("Q1")!.Get<Quest>()!.StepsCompleted)));
        Play("Skae", () => Assert.Equal(0, Scenes.Find("Q1")!.Get<Quest>()!.StepsCompleted));
        // The key is made of world and name, which is why Q1 in Skae starts at 0 although Kelmar
        // has done two steps of it.
        Assert.Equal(["Kelmar_Q1", "Kelmar_Q2", "Skae_Q1", "Skae_Q2"], InFile(f => f.Table<QuestData>().Select(q => q.QuestID).Order().ToArray()));
    }

    [Fact]
    public void StepsAreKnownAgain() => Play("Frisel", () =>
    {
        var step = new QuestStepData { RandomValue = 5 };
        step.Load("step");
        // With no row to load, the step takes the key, counts as new and keeps the value it was
        // given.
        Expect.All(("step", true, 5), (step.StepID, step.IsNew, step.RandomValue));
        (step.IsNew, step.FishesCatched) = (false, 2);
        step.Save();
        Frames(1);
        var again = new QuestStepData { RandomValue = 9 };
        again.Load("step");
        // Now the row exists, so its 5 replaces the 9 set before loading.
        Expect.All((false, 5, 2), (again.IsNew, again.RandomValue, again.FishesCatched));

        var row = new QuestStepData { StepID = "other" };
        Database.GetQuestStepData(row, out var first);
        Database.GetQuestStepData(row, out var second);
        // The first call finds no row and leaves one behind, so the second no longer reports it as
        // new.
        Assert.Equal((true, false), (first, second));
    });

    [Fact]
    public void TablesAreEmptiedAndTheGameGoesOn()
    {
        Play("Frisel", () =>
        {
            GameData.AddGold(5, false, false);
            Database.InsertDefault<QuestData>();
            Assert.Equal("", Database.Load<QuestData>()!.QuestID);
            Database.ClearTable<QuestData>();
            Assert.Null(Database.Load<QuestData>());
            Database.Insert(new QuestStepData { StepID = "step" });
            Database.DropTable<QuestStepData>();
            Assert.Null(Database.Load<QuestStepData>());
        });
        // Emptying and dropping tables leaves the purse alone, and the next game starts although a
        // table was dropped.
        Play("Frisel", () => Assert.Equal((5, 2), (GameData.Gold, Warnings.Count)));
    }

    /// <summary>
    /// The $ in the description stands for the target, so the tier of 15 reads "Do it 15 times".
    /// </summary>
    static AchievementData Tier(string id, int target) => new(id, "name", "Do it $ times", Item.ItemID.Gem, 1, target);

    [Fact]
    public void AchievementsAreSavedWithAllTheirTiers()
    {
        AchievementData[] tiers = [];
        void Begin(string world)
        {
            // New tiers for each game: their progress can only come from LoadAllAchievements.
            Enter(world);
            tiers = [Tier("hunt1", 5), Tier("hunt2", 15), Tier("hunt3", 35)];
            AchievementsManager.Instance.AddAchievement("Hunt", WorldType.KELMAR, tiers);
            AchievementsManager.Instance.LoadAllAchievements();
        }
        Begin("Kelmar");
        AchievementsManager.Instance.AddStep("Hunt", 7);
        AchievementsManager.Instance.AddStep("Hunt", 100); // a reward waits
        AchievementsManager.Instance.AddStep("Unknown", 1);
        // 7 steps reach the target of 5. While that reward waits, the 100 are not counted, and an
        // unknown name is passed over without an error.
        Assert.Equal((true, 7), (tiers[0].CanCollect, tiers[0].CurrentStep));
        (tiers[0].CanCollect, tiers[0].IsCompleted) = (false, true);
        // The first tier has been marked as collected above, so this step goes to the second one.
        AchievementsManager.Instance.AddStep("Hunt", 1);
        Game.End();

        Begin("Frisel");
        AchievementsManager.Instance.AddStep("Hunt", 1); // not of this world
        // 6 is the 5 carried over plus the one step made in Kelmar; the 2 steps beyond the first
        // target are lost.
        Expect.All((true, 6, 5, 0), (tiers[0].IsCompleted, tiers[1].CurrentStep, tiers[1].CarryOver, tiers[2].CurrentStep));
        // Saving changes only a row that exists already; it creates none.
        Database.SaveAchievementData(Tier("never seen", 1));
        Assert.Null(Database.GetAchievementData("never seen"));
        Assert.Equal("(dbg) Do it 15 times", tiers[1].DebugDescription);
        Assert.Empty(Errors);
    }

    [Fact]
    public void PiecesMakeArtifactsAndImproveThem()
    {
        static Artifact Rune() => ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.RuneOfIce)!;
        Play("Frisel", () =>
        {
            Rune().Data.AddExp(3);
            Expect.All((0, 3, 4), (Rune().Data.ArtifactLevel, Rune().Data.ArtifactExp, Rune().Data.ArtifactExpNext));
            Rune().Data.AddExp(3);
        });
        Play("Frisel", () =>
        {
            var (data, levels) = (Rune().Data, Rune().LevelValues);
            // 3 + 3 = 6 pieces, of which 4 make level 1. The 2 left over do not count towards
            // level 2, but the total keeps all 6.
            Expect.All((1, 0, levels[2].UpgradePieces, 6), (data.ArtifactLevel, data.ArtifactExp, data.ArtifactExpNext, data.ArtifactTotalExp));
            // The test never equips the rune, yet its category counts as equipped once it has been
            // made.
            Assert.Equal((true, false), (ArtifactsManager.Instance.HasArtifactEquipped(Artifact.ArtifactCategories.Rune),
                ArtifactsManager.Instance.HasArtifactEquipped(Artifact.ArtifactCategories.Amulet)));
            while (data.ArtifactLevel < Rune().ArtifactMaxLevel) data.AddExp(1);
            // There is no next level here, so the number of pieces is that of the last level
            // itself.
            Assert.Equal((0, levels[Rune().ArtifactMaxLevel].UpgradePieces), (data.ArtifactExp, data.ArtifactExpNext));
            // This data was built by hand; adding to it gives a warning with its name and no
            // exception.
            new ArtifactData { ArtifactType = Artifact.ArtifactTypes.DeadlyRune }.AddExp(1);
        });
        Assert.Contains("DeadlyRune", Warnings[^1]);
    }
}
