using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The end of the whole tale, which comes with the third ring, whichever that is.</summary>
public class EndingTests
{
    static readonly string[] worlds = ["Frisel", "Kelmar", "Skae"];

    static bool IsBelow => Scenes.Current == WayDown.Below && CutscenesManager.IfAny?.InCutscene() == true;
    static bool IsPraised => UIRoot.IfAny?.IsActive("GameCompletedPopup") == true;
    static bool AreCreditsShown => UIManager.IfAny?.IsPopupInStack("CreditsPopup") == true;

    /// <summary>Two worlds are done, and of the third only the last step is left.</summary>
    static PlayedGame OpenBeforeTheEndOf(string world)
    {
        var game = PlayedGame.Start(world, inWindow: false);
        var story = QuestManager.Instance.NormalQuests;
        Assert.Equal(QuestManager.GetTotalQuests(world), story.Count);
        foreach (var quest in story)
        {
            quest.IsCompleted = quest != story[^1];
            quest.StepsCompleted = quest.TotalSteps - (quest.IsCompleted ? 0 : 1);
            quest.SaveQuestData();
            foreach (var step in quest.StepsBackup.Take(quest.StepsCompleted))
            {
                step.IsCompleted = true;
                step.SaveStepData();
            }
        }
        foreach (var other in worlds.Where(other => other != world))
            for (var quest = 0; quest < QuestManager.GetTotalQuests(other); quest++)
                WorldGame.Instance.WyrmbinderDB!.SetQuestData(new() { QuestID = $"{other}_{quest}", IsCompleted = true });
        (GameData.PlayerLevel, GameData.SwordLevel, GameData.ShieldLevel, GameData.ArmorLevel) = (11, 11, 11, 11);
        DataManager.SavePlayerData();
        GameData.FriselStarted = GameData.KelmarStarted = GameData.SkaeStarted = true;
        GameData.UnlockedStageFrisel = GameData.UnlockedStageKelmar = GameData.UnlockedStageSkae = true;
        DataManager.SaveGlobalData();
        game.Frames(2);
        game.StartAgain();
        return game;
    }

    [Theory, Long]
    [InlineData("Frisel")]
    [InlineData("Kelmar")]
    [InlineData("Skae")]
    public void ItFollowsTheLastRingAndLeadsToTheCreditsOnce(string last)
    {
        using var game = OpenBeforeTheEndOf(last);
        var traveller = new Traveller(game, Skill.Average) { World = last };
        traveller.PlayUntil(static () => UIRoot.IfAny?.IsActive("CongratulationsPopup") == true);
        traveller.PlayUntil(static () => IsBelow);
        var (gems, gold) = (GameData.Gems, GameData.Gold);
        traveller.PlayUntil(static () => IsPraised);
        Assert.False(WayDown.IsOver);
        traveller.PlayUntil(static () => AreCreditsShown);

        // Back in the world that he came from, and free to go to the others.
        traveller.PlayUntil(static () => Shown.IsFree);
        game.Wait(10);
        Expect.All((last, gems, gold, true), (Scenes.Current, GameData.Gems, GameData.Gold, WayDown.IsOver));
        UIManager.Instance.GoToPage("WorldMapPage");
        game.Wait(1);
        Assert.All(Scenes.FindAll<UIBeastDoor>().Where(static door => worlds.Contains(door.Owner.Name)),
            static door => Assert.True(door.doorState is UIBeastDoor.DoorStates.Opened or UIBeastDoor.DoorStates.Selected));
    }

    static (int Gems, int Gold, int Potions, int Experience, int Gear) Purse => (GameData.Gems, GameData.Gold, GameData.Potions,
        GameData.PlayerExp, GameData.SwordLevel + GameData.ShieldLevel + GameData.ArmorLevel);

    [Fact, Long]
    public void WhoeverEndsTheGameInTheMiddleOfItSeesItAgainAndLosesNothing()
    {
        using var game = OpenBeforeTheEndOf("Skae");
        var traveller = new Traveller(game, Skill.Average) { World = "Skae" };
        traveller.PlayUntil(static () => IsBelow);
        // Nobody has a book open when the ground turns over.
        game.BetweenFrames = static () => Assert.False(DialogsManager.IfAny?.LineOnScreen?.Owner.Name == "GroundTurnsOver" && UIRoot.Instance.IsActive("QuestMenu"));
        var owned = Purse;
        foreach (var seconds in (float[])[0.1f, 9, 25, 45])
        {
            traveller.PlayUntil(static () => IsBelow);
            var end = game.Played + seconds;
            traveller.PlayUntil(() => game.Played > end);
            game.StartAgain();
            ExpectTitle();
        }
        traveller.PlayUntil(static () => IsBelow);
        GameManager.Instance.QuitGame();
        ExpectTitle();

        traveller.PlayUntil(static () => IsPraised);
        game.StartAgain();
        traveller.PlayUntil(static () => AreCreditsShown);
        game.StartAgain();
        traveller.PlayUntil(static () => Shown.IsFree);
        game.Wait(10);
        ExpectWorld();
        Assert.True(owned is { Gems: > 30, Experience: > 0 });

        void ExpectTitle()
        {
            game.Until(static () => Scenes.Current != WayDown.Below && Shown.Page == "StartPage");
            ExpectWorld();
        }

        void ExpectWorld()
        {
            Assert.Equal("Skae", Scenes.Current);
            // On the road he is paid what he is owed, and may buy better gear for it.
            var now = Purse;
            Assert.True(now.Gems >= owned.Gems && now.Potions >= owned.Potions && now.Experience >= owned.Experience
                && (now.Gold >= owned.Gold || now.Gear > owned.Gear), $"{owned} became {now}.");
            owned = now;
        }
    }

    /// <summary>Leaves pictures/ending/, with one of each line and of each second in which nobody speaks.</summary>
    [Fact, Long]
    public void NoPictureOfItCostsMoreThanItMay()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = PlayedGame.Start(WayDown.Below, inWindow: true);
        var costs = new List<(string Name, int Lowest, int Highest)>();
        game.Until(static () => IsBelow);
        while (!IsPraised)
        {
            game.Wait(Shown.IsTalking ? 0.9f : 1.2f);
            Look(DialogsManager.Instance.LineOnScreen?.Owner.Name ?? "nobody");
            if (DialogsManager.Instance.LineOnScreen is { Duration: 0 }) DialogsManager.Instance.NextDialog();
        }
        game.Wait(1.5f);
        Look("praise");
        Assert.DoesNotContain(costs, static cost => cost.Lowest > 45_000 || cost.Highest > 150_000);

        void Look(string line)
        {
            var name = $"{costs.Count + 1:00}-{line}";
            var (lowest, highest) = game.TakePictures($"ending/{name}");
            costs.Add((name, lowest, highest));
        }
    }
}
