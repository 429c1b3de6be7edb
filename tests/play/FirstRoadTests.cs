using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Tests.RoadWalker;

namespace Tests;

/// <summary>The whole game as far as it goes. In a window it leaves a picture of each station.</summary>
public class FirstRoadTests
{
    [Theory, Played, Long]
    public void LeadsFromTheTitleToTheGreatBeastAndIsRememberedNextTime(bool inWindow)
    {
        using var game = PlayedGame.Start(Worlds.First, inWindow, withStory: false);
        game.FramesToAPicture = 30;
        Chance.Seed(1);
        var player = new RoadWalker(game);
        game.Until(static () => Page == "StartPage");
        game.Wait(2.5f);
        game.TakePicture("road-01-title");
        player.PressPlay();
        game.TakePicture("road-02-camp");

        player.Beat(player.Meet(WolfDen.Lair, "road-03-wolf-comes"), "road-04-wolf");
        game.TakePicture("road-05-reward");
        player.TakeReward();
        Assert.True(GameData.Gold > 0);

        player.RunTo(River.Bridge);
        game.TakePicture("road-06-bridge");
        player.Meet(UlgrotsCamp.Ring, "road-07-goblins-come");
        player.Fall();
        player.Answer("SaveMePopup", "RetreatButton", "road-08-fallen");
        game.Until(static () => GameplaysManager.Instance.CurrentBattleData == null);
        game.Wait(1.2f);
        Assert.InRange(Vector2.Distance(RoadWalker.Place, River.Bridge.Point), 0, 15);
        game.TakePicture("road-09-carried-back");
        player.Beat(player.Meet(UlgrotsCamp.Ring), "road-10-goblins");
        player.TakeReward();

        player.RunTo(HighPass.Outlook.Middle);
        game.TakePicture("road-11-pass");
        var fighter = player.Meet(FriselsHall.Lair, "road-12-frisel-comes");
        player.Fall();
        player.Answer("SaveMePopup", "ContinueButton");
        player.Beat(fighter, "road-13-frisel");
        game.TakePicture("road-14-great-reward");
        player.TakeReward();

        game.Press(Keyboard.Back);
        game.Wait(0.5f);
        game.TakePicture("road-15-pause");
        var left = Belongings;
        player.Tap("PausePopup/animation/Stuff/QuitButton");
        game.Until(static () => Page == "StartPage");

        game.StartAgain();
        game.Until(static () => Page == "StartPage");
        game.Wait(2.5f);
        player.PressPlay();
        game.TakePicture("road-16-next-time");
        Assert.Equal(left, Belongings);
        Assert.Equal("11_FriselsHall", HabitatsManager.Instance.CurrentHabitat!.Owner.Name);
        player.RunTo(FriselsHall.Lair.Middle);
        Assert.Equal(GameplaysManager.GameplayTypes.OpenWorld, Mode);
    }

    static (int Gold, int Gems, int Potions, int Level, int Experience, int Health) Belongings =>
        (GameData.Gold, GameData.Gems, GameData.Potions, GameData.PlayerLevel, GameData.PlayerExp, Hero.Hp);
}
