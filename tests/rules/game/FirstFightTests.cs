/*
 * Plays the first fight to its possible ends: the reward after a win, the protection of a weak
 * hero, and the fall with a second try or without one. The tests act as a player would where they
 * can, by swipes and taps, and otherwise send the messages and signals themselves.
 */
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
        Until(() => UIRoot.Instance.IsActive("RewardPage"));
        var (gold, experience) = (GameData.Gold, GameData.PlayerExp);
        // A long wait, to show that the reward is neither handed out by itself nor skipped by the
        // next round.
        Frames(600);
        Expect.All((GameplayTypes.OpenWorld, gold, experience), (Rules.CurrentGameplayType, GameData.Gold, GameData.PlayerExp));
        foreach (var circle in (string[])["Gold", "XP"]) Tap(Scenes.Find("RewardPage")!.Child($"AnimatedObj/{circle}/CollectButton")!);
        Assert.Equal((gold + 10, experience + 20), (GameData.Gold, GameData.PlayerExp));
        Until(() => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 20);
    }

    void Tap(SceneObject button)
    {
        // The input takes points on the screen, so the button's place goes through the camera of
        // the UI first. Press and release get a frame each, or the game would not see the finger
        // down.
        var at = UIManager.Instance.UICamera!.ToScreen(button.Position);
        host.Input.Finger(0).Begin(new(at.X, at.Y));
        Frames(1);
        host.Input.Finger(0).End();
        Frames(1);
    }

    /// <summary>In the first fights somebody sees to it that he lives.</summary>
    [Fact]
    public void TheHeroIsShownWhatHeLosesAndOnceWhyHeLosesNothing()
    {
        BeginFight();
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        // Low enough to be protected, and not so low that he is told of his potions.
        Hero.SetHp(20, 22);
        // The first blow takes 12 of 20 and is shown as -12. The next would kill, so it takes
        // nothing and the reason is told; the third takes nothing and is silent. 8 of 22 is about
        // 36 percent, just above the 35 below which the potions are explained.
        Assert.Equal((8, 1, false), Strike());
        Assert.Equal((8, 0, true), Strike());
        Assert.Equal((8, 0, false), Strike());

        (int Health, int Losses, bool IsExplained) Strike()
        {
            // Waiting comes before the blow, so that the texts of the last one are gone when they
            // are counted.
            Frames(150);
            Hero.Owner.Send(Messages.OnHealthDamage, 12);
            Frames(3);
            return (Hero.Hp, Scenes.FindAll<TextView>().Count(static text => text.Text == "-12"),
                Scenes.FindAll<UITextField>().Any(static text => text.text == LocalizationsManager.GetLocaleString("watched_over")));
        }
    }

    [Fact]
    public void WhoDoesNothingFallsAndCanTryAgain()
    {
        BeginFight(seed: 5);
        // While this is set he would be kept alive at low health and the wait for his death would
        // run out.
        Battle.tempCannotDie = false;
        Until(() => Hero.IsDead, within: 120);
        Assert.Equal(0, Hero.Hp);
        // Gives him at least the price of the revival that he accepts below.
        GameData.AddGems(Rules.ReviveGemCost, countForAchievement: false);
        Until(() => Fallen != null);
        Fallen!.Signal_OnContinueGameRelease();
        Frames(2);
        Expect.All((false, Rules.MaxPlayerHealthBasedOnRank(), 1), (Hero.IsDead, Hero.Hp, Rules.NumDeaths));
        Until(() => Hero.IsIdle);
        // The revival is complete only when the fight goes on, so the beast has to attack again.
        Until(() => Beast.IsAttackingReady);

        Until(() => Hero.IsDead, within: 120);
        Until(() => Fallen != null);
        // This time he declines. The fight is over, and he stands in the open world alive without
        // having paid.
        Fallen!.Signal_OnSkipSaveMePopupRelease();
        Until(() => Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        Until(() => Hero is { IsDead: false, Hp: > 0 });
    }
}
