/*
 * Plays the bubble game that the wolf's duel turns into once the beast has no health left. Its
 * waves hold 3, 4 and 6 targets, so 13 taps win it. The tests count taps to tell which waves still
 * stand after a miss, a revival or a surrender.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class BlackWolfTests : EncounterTest
{
    void BeginBubbles()
    {
        Begin(Murkjaw.Duel);
        WoundBeastTo(0, GameplayTypes.SpamBubbles);
    }

    [Fact]
    public void ThreeWavesWinTheBattle()
    {
        BeginBubbles();
        // Twelve taps leave one target of the last wave, so the mode must not change before the
        // next tap.
        Tap(3 + 4 + 5);
        Assert.Equal(GameplayTypes.SpamBubbles, Mode);
        Tap();
        Assert.Equal((GameplayTypes.Cutscene, 0), (Mode, Lost));
        UntilItIsOver(GameplayTypes.OpenWorld);
        Assert.True(Rules.completedBattle);
    }

    [Fact]
    public void AMissedWaveHurtsAndComesAgainWithMoreTime()
    {
        BeginBubbles();
        Tap(3);
        Until(static () => Prompts.Target != null);
        Assert.Equal(2, TimeUntil(static () => Prompts.Target == null), tolerance: 0.05f);
        Assert.Equal(1.45f, TimeUntil(static () => Prompts.Target != null), tolerance: 0.08f);
        Assert.Equal(45, Lost);
        Seconds(1.6f);
        // Only the missed wave starts over: 4 + 6 taps are enough, and the first wave's 3 still
        // count.
        Tap(4 + 6);
        Assert.Equal((GameplayTypes.Cutscene, 45), (Mode, Lost));
    }

    [Fact]
    public void AFallenHeroLiesUntilHeIsRevived()
    {
        BeginBubbles();
        Hero.SetHp(1, Hero.HpMax);
        Until(static () => Hero.IsDead);
        // No target may show for as long as the hero lies there.
        Frames(200, static () => Assert.True(Hero.IsHitHeavy && Prompts.Target == null));
        Revive();
        Tap(13);
        UntilItIsOver(GameplayTypes.OpenWorld);
    }

    [Fact]
    public void WhoGivesUpMeetsAWholeWolfAgain()
    {
        BeginBubbles();
        Hero.SetHp(1, Hero.HpMax);
        Tap(3);
        Until(static () => Hero.IsDead);
        Rules.Owner.Send(Messages.OnSurrenderPlayerButton);
        UntilItIsOver(GameplayTypes.OpenWorld);
        Until(static () => Mode == GameplayTypes.Fight, 15);
        WoundBeastTo(0, GameplayTypes.SpamBubbles);
        // One tap short of 13: had the 3 taps before the surrender still counted, the game would
        // be over.
        Tap(12);
        Assert.Equal(GameplayTypes.SpamBubbles, Mode);
    }
}
