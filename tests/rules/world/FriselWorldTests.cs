using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class FriselWorldTests
{
    static PlayedGame Begin()
    {
        UIStartPage.ChangedScene = true; // no title
        var game = PlayedGame.Start("Frisel", inWindow: false);
        game.Until(() => WorldGame.Instance is { Player.Enabled: true });
        game.Wait(0.5f);
        return game;
    }

    static void Touch(PlayedGame game, SceneObject button)
    {
        var at = UIManager.Instance!.UICamera!.ToScreen(button.Position);
        game.Touch(new(at.X, at.Y));
    }

    [Fact]
    public void TheWolfCanBeMetAndBeaten()
    {
        using var game = Begin();
        var (hero, rules) = (WorldGame.Instance!.Player!, GameplaysManager.Instance!);
        hero.Owner.Position = ValleyMap.Wolf.Edge(180, 0).OnGround();
        WorldGame.Instance.Cam!.SetLook(ValleyMap.Wolf.Middle.Yaw, 0);
        game.Hold(Keyboard.W, () => game.Until(() => rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Cutscene));
        game.Until(() => rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight);
        Assert.False(hero.Enabled);
        var player = new Duelist(hero.Character!, rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!, answers: 1, swipesPerSecond: 3, waitsForOpenings: true);
        game.Until(() => { player.Play(); return rules.CurrentGameplayType == GameplaysManager.GameplayTypes.OpenWorld; }, within: 120);

        // Everything he has won is taken with a finger.
        game.Until(() => UIRoot.Instance!.IsActive("RewardPage"));
        game.Until(() =>
        {
            foreach (var button in game.Find("RewardPage").GetAllBelow<UIButton>().Where(static b => b.Owner.IsActive)) Touch(game, button.Owner);
            return !UIRoot.Instance!.IsActive("RewardPage");
        }, within: 60);
        game.Until(() => WorldGame.Instance.Cam.InputEnabled);

        var from = hero.Owner.Position;
        WorldGame.Instance.Cam.SetLook(ValleyMap.Wolf.Middle.Yaw + 180, 0);
        game.Wait(1);
        game.Hold(Keyboard.W, () => game.Wait(2));
        Assert.InRange(Vector3.Distance(from, hero.Owner.Position), 8, 14);
        Assert.InRange(hero.Owner.Position.Y - FriselValley.At(hero.Owner.Position.X, hero.Owner.Position.Z).Y, -0.3f, 0.3f);
    }
}
