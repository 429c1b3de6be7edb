using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>From the title into the world, through a fight to its reward, and back.</summary>
public class FirstRoadTests
{
    [Theory, Played]
    public void LeadsFromTheTitleThroughAFightAndHome(bool inWindow)
    {
        using var game = PlayedGame.Start("Frisel", inWindow);
        game.Until(() => Page == "StartPage");
        game.Wait(2.5f);
        game.TakePicture("road-title");
        Touch(game, "StartPage/PlayButton");
        game.Until(() => Page == "WorldHUD" && !UIStartPage.IsFading);

        var (hub, rules) = (WorldGame.Instance!, GameplaysManager.Instance!);
        game.TakePicture("road-world");
        // A good sword, for a short fight.
        GameData.SwordLevel = 17;
        hub.Player!.Owner.Position = ValleyMap.Wolf.Edge(180, 0).OnGround();
        hub.Cam!.SetLook(ValleyMap.Wolf.Middle.Yaw, 0);
        game.Hold(Keyboard.W, () => game.Until(() => rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Cutscene));
        game.Until(() => rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight);
        var player = new Duelist(hub.PlayerChar!, rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!, answers: 1, swipesPerSecond: 3, waitsForOpenings: true);
        game.Until(() => { player.Play(); return UIRoot.Instance!.IsActive("RewardPage"); }, within: 120);
        game.Wait(1.5f);
        game.TakePicture("road-reward");

        var (gold, won) = (GameData.Gold, hub.RewardPopup!.currentRD!.dGoldWon);
        Assert.True(won > 0);
        foreach (var circle in hub.RewardPopup.Owner.GetAllBelow<UIRewardElement>()) Touch(game, $"RewardPage/AnimatedObj/{circle.Owner.Name}/CollectButton");
        game.Until(() => !UIRoot.Instance!.IsAnyPopupOpen());
        Assert.Equal(gold + won, GameData.Gold);

        game.Press(Keyboard.Back);
        game.Wait(0.5f);
        game.TakePicture("road-pause");
        Touch(game, "PausePopup/animation/Stuff/QuitButton");
        game.Until(() => Page == "StartPage");

        // The next time that the program starts.
        Scenes.Load(Worlds.First);
        game.Until(() => Scenes.Current != Worlds.First && Page == "StartPage");
        Assert.Equal(gold + won, GameData.Gold);
    }

    static string? Page => UIManager.Get()?.ActivePageName;

    static void Touch(PlayedGame game, string button)
    {
        var at = UIManager.Instance!.UICamera!.ToScreen(UIRoot.Instance!.Owner.Child(button)!.Position);
        game.Touch(new(at.X, at.Y));
    }
}
