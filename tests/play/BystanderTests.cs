using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>People of the story who are there to be seen while nobody talks to them.</summary>
public class BystanderTests
{
    [Theory]
    [InlineData("13_FindJory", true)]
    [InlineData("14_FindTheMechanism", false)]
    public void JoryWavesUntilYsoldeHasFoundHim(string quest, bool isThere)
    {
        using var game = Open("Skae", quest, "TP_ReunitedWithJory");
        Assert.Equal(isThere, Scenes.Find("Jory, waving") != null);
    }

    [Theory]
    [InlineData("05_ScareTheCrabs", false)]
    [InlineData(null, true)]
    public void TobricFishesOnceTheStoryIsOver(string? quest, bool isFishing)
    {
        using var game = Open("Kelmar", quest, "TP_BaseCamp");
        Assert.Equal((isFishing, !isFishing), (Scenes.Find("Tobric, fishing") != null, Scenes.Find("NPCs/Tobric") != null));
    }

    static PlayedGame Open(string world, string? quest, string gate)
    {
        var game = new Bookmark(world, quest, gate, Level: 8, Gear: 8).Open();
        new Traveller(game, Skill.Good) { World = world, Curiosity = 0 }.PlayUntil(static () => Shown.IsFree);
        return game;
    }

    [Fact]
    public void WhoIsAtHomeAnswersTheKeyToo()
    {
        using var game = new Bookmark("Frisel", null, Bookmark.Camp).Open();
        game.EnterTheWorld();
        var (hero, corwen) = (game.Find("Player"), game.Find("Corwen at home"));
        hero.Position = corwen.Position + 2 * corwen.Forward + Vector3.UnitY / 2;
        hero.Rotation = Angles.Look(corwen.Position - hero.Position);
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
        game.Wait(0.5f);
        game.Press(Controls.Touch);
        game.Until(static () => Shown.IsTalking, within: 2);
    }

    /// <summary>From whichever side he is asked, and wherever she stands by then.</summary>
    [Theory]
    [InlineData("Frisel", "Corwen at home", "Daily_Rope")]
    [InlineData("Frisel", "Orvin at home", "Daily_Crows")]
    [InlineData("Kelmar", "Tobric, fishing", "Daily_Flowers")]
    [InlineData("Kelmar", "Orvin at home", "Daily_Flowers")]
    [InlineData("Skae", "Garrow at home", "Daily_Bats")]
    [InlineData("Skae", "Orvin at home", "Daily_Bats")]
    public void WhoeverAnswersIsSeen(string world, string who, string task)
    {
        using var game = new Bookmark(world, task, Bookmark.Camp).Open();
        new Traveller(game, Skill.Good) { World = world, Curiosity = 0 }.PlayUntil(static () => Shown.IsFree);
        var (hero, figure, onlooker, faults, talks) = (game.Find("Player"), game.Find(who), new Onlooker(), new List<string>(), 0);
        foreach (var distance in (float[])[1.5f, 3.5f])
            for (var turn = 0; turn < 360; turn += 45)
            {
                hero.Position = figure.Position + Vector3.Transform(new(0, 1, distance), Angles.Turn(turn));
                hero.Rotation = Angles.Turn(turn + 180);
                WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
                game.Wait(1);
                game.Press(Controls.Touch);
                game.Wait(1);
                // A rock may stand there, or something else that the key means.
                if (!Shown.IsTalking) continue;
                talks++;
                faults.AddRange(onlooker.Faults(DialogsManager.Instance.LineOnScreen, showsSomethingElse: false).Select(fault => $"{distance} m, {turn}°: {fault}"));
                while (Shown.IsTalking)
                {
                    game.Press(Keyboard.Space);
                    game.Wait(0.6f);
                }
            }
        Assert.Empty(faults);
        Assert.InRange(talks, 8, 16);
    }

    /// <summary>Else he would only chat, and never take the rope, or the shield from his anvil.</summary>
    [Theory]
    [InlineData("Frisel", "Daily_Rope")]
    [InlineData("Skae", "Daily_Dent")]
    public void ButNotWhileATaskIsDoneAtHim(string world, string task)
    {
        using var game = new Bookmark(world, task, Bookmark.Camp).Open();
        game.HasNoPointer = true;
        var traveller = new Traveller(game, Skill.Good) { World = world, Curiosity = 0 };
        traveller.PlayUntil(static () => Shown.IsFree);
        var step = QuestManager.Instance.GetDailyQuestFromID(task)!.GetBackupStep();
        traveller.PlayUntil(() => step.InteractedCount > 0);
    }

    /// <summary>She is always near, and would else be meant by each press.</summary>
    [Fact]
    public void YsoldeAnswersTheKeyWhereNothingElseDoes()
    {
        using var game = new Bookmark("Frisel", null, Bookmark.Camp).Open();
        game.EnterTheWorld();
        var (hero, herb) = (game.Find("Player"), Scenes.FindAll<HealingPlant>().First(static one => one.IsOn));
        hero.Position = herb.Owner.Position + new Vector3(0, 0.5f, -2);
        hero.Rotation = Angles.Look(herb.Owner.Position - hero.Position);
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
        game.Wait(1);
        for (var i = 0; i < 8; i++) game.Press(Controls.Touch);
        Assert.False(Shown.IsTalking);
        game.Wait(1.5f);
        game.Press(Controls.Touch);
        game.Until(static () => Shown.IsTalking, within: 2);
    }
}
