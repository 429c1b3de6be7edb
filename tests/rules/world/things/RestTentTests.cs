/*
 * Checks the paid night in the tent: its price, the healing, the save, and the cases in which no
 * bed is offered. Ask brings a hero of given level, gold and health to the tent, taps it and hands
 * back the confirm popup; the tests then confirm, cancel or end the game from there. IsAsked tells
 * whether that popup is open, and serves the tests that expect no question.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class RestTentTests : ThingsTest
{
    static bool IsAsked => UIRoot.Instance.IsOpen("ConfirmPopup");

    UIConfirmPopup Ask(int health, int gold, int level = 1)
    {
        Begin();
        // Level, gold and health are set before the tap, because they decide whether the question
        // comes up and what the night costs.
        GameData.PlayerLevel = level;
        GameData.AddGold(gold, false, false);
        Hero.SetHp(health, Hero.HpMax);
        Tap(GoTo("Tent"));
        Play.Wait(1);
        return Play.Find("ConfirmPopup").Get<UIConfirmPopup>()!;
    }

    [Theory]
    [InlineData(2, 10, 14, 1), InlineData(3, 25, 15, 0), InlineData(6, 25, 1, 1), InlineData(7, 50, 99, 0)]
    public void ANightCostsByLevelAndHeals(int level, int price, int health, int steps)
    {
        // The price rises in steps: 10 at level 2, 25 from 3 to 6, 50 at 7. With 60 gold, level 3
        // leaves 35. The achievement counts a night at 14 health but not at 15.
        var question = Ask(health, gold: 60, level);
        // The counter needs the running game that Ask starts, and must be in place before the
        // confirmation it is to count.
        var rested = Count("Rest");
        Play.Tap(question.ConfirmButton!.Owner);
        Play.Wait(2);
        Assert.True(WorldGame.IsFading);
        Assert.False(Hub.Cam.InputEnabled);

        Play.Until(static () => IsFree, within: 2.7f);
        Expect.All((60 - price, Hero.HpMax, steps), (GameData.Gold, Hero.Hp, rested.CurrentStep));
    }

    [Fact]
    public void FromTooFarHeIsToldSoAndNotAsked()
    {
        Begin();
        // He is hurt, so only the distance can be the reason that no question comes.
        Hero.SetHp(20, Hero.HpMax);
        Tap(GoTo("Tent", away: 13));
        Play.Wait(0.1f);
        Assert.Contains(Scenes.FindAll<TextView>(), static text => text.Text == "Too far away");
        Assert.False(IsAsked);
    }

    [Fact]
    public void WhoHasPaidWakesUpWellAfterAKill()
    {
        var question = Ask(health: 20, gold: 10);
        Play.Tap(question.ConfirmButton!.Owner);
        // The game ends right after the tap, before the night is over, so both payment and healing
        // must have been saved on confirming.
        KillAndStartAgain();
        Assert.Equal((0, Hero.HpMax), (GameData.Gold, Hero.Hp));
    }

    [Fact]
    public void WhoCannotPayStaysHurtAndMayAskAgain()
    {
        var question = Ask(health: 20, gold: 9);
        question.OnConfirmClick();
        // The store may open over the question when gold is short, here by a single coin. It is
        // closed so that the question underneath can be checked and cancelled.
        if (UIManager.Instance.IsPopupInStack("StorePopup")) UIManager.Instance.PopPopup();
        Play.Wait(1);
        Expect.All((9, 20, true), (GameData.Gold, Hero.Hp, IsAsked));

        Play.Tap(question.CancelButton!.Owner);
        Play.Wait(1.5f);
        Assert.False(IsAsked);
        Tap(Play.Find("Tent"));
        Assert.True(IsAsked);
    }

    [Fact]
    public void NeitherADragThatEndsOnItNorAHealthyHeroIsOfferedABed()
    {
        Begin();
        var tent = GoTo("Tent");
        Hero.SetHp(20, Hero.HpMax);
        var door = Camera.Main!.ToScreen(tent.Position + Vector3.UnitY);
        // The drag starts near the edge of the screen and only ends on the tent, so its release
        // there must not count as a tap, even with a hurt hero.
        Play.Drag(new(door.X, Screen.Height - 5), new(door.X, door.Y), seconds: 0.01f);
        Assert.False(IsAsked);

        Hero.SetHp(Hero.HpMax, Hero.HpMax);
        Tap(GoTo("Tent"));
        Assert.False(IsAsked);
        Assert.Equal("FullHealth", DialogsManager.Instance.CurrentDialog?.Owner.Name);
    }
}
