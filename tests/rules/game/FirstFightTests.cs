using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class FirstFightTests : ArenaTest
{
    [Fact]
    public void WhatIsWonIsTakenBeforeTheNextRoundBegins()
    {
        BeginFight();
        Until(() => Rules.completedBattle, meanwhile: () => Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Right), within: 120);
        Until(() => UIRoot.Instance!.IsActive("RewardPage"));
        var (gold, experience) = (GameData.Gold, GameData.PlayerExp);
        Frames(600);
        Expect.All((GameplayTypes.OpenWorld, gold, experience), (Rules.CurrentGameplayType, GameData.Gold, GameData.PlayerExp));
        foreach (var circle in (string[])["Gold", "XP"]) Tap(Scenes.Find("RewardPage")!.Child($"AnimatedObj/{circle}/CollectButton")!);
        Assert.Equal((gold + 10, experience + 20), (GameData.Gold, GameData.PlayerExp));
        Until(() => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 20);
    }

    void Tap(SceneObject button)
    {
        var at = UIManager.Instance!.UICamera!.ToScreen(button.Position);
        host.Input.Finger(0).Begin(new(at.X, at.Y));
        Frames(1);
        host.Input.Finger(0).End();
        Frames(1);
    }

    [Fact]
    public void WhoDoesNothingFallsAndCanTryAgain()
    {
        BeginFight(seed: 5);
        Battle.tempCannotDie = false;
        Until(() => Hero.IsDead, within: 120);
        Assert.Equal(0, Hero.Hp);
        GameData.AddGems(Rules.ReviveGemCost, countForAchievement: false);
        Until(() => Fallen != null);
        Fallen!.Signal_OnContinueGameRelease();
        Frames(2);
        Expect.All((false, Rules.MaxPlayerHealthBasedOnRank(), 1), (Hero.IsDead, Hero.Hp, Rules.NumDeaths));
        Until(() => Hero.IsIdle);
        Until(() => Beast.IsAttackingReady);

        Until(() => Hero.IsDead, within: 120);
        Until(() => Fallen != null);
        Fallen!.Signal_OnSkipSaveMePopupRelease();
        Until(() => Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        Until(() => Hero is { IsDead: false, Hp: > 0 });
    }
}
