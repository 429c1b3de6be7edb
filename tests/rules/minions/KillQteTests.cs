/*
 * Tests the moment in which a minion can be killed by the right swipe while the world nearly
 * stands still. OfferMinion reports a nearly beaten chief and waits for the KillQTE gameplay;
 * OpenWindow goes on until the game speed drops below 0.1. From there a test swipes, waits too
 * long or lets the hero die, and then looks for the return to Fight. The drop in speed is the sign
 * that the window is open, so swipes meant to count come after it.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

public class KillQteTests : GoblinStage
{
    protected override IEnumerable<SceneObject> Build() => Arena.Around(static at => Marauder.WithAFriend.Roaming("goblins", at, difficulty: SpawnDifficulty.easy));

    /// <summary>
    /// The director sets this when it makes the offer, so it can be read after OfferMinion and not
    /// before.
    /// </summary>
    SceneObject Minion => Director.QteMinion!;
    bool IsMinionDead => Minion.Get<Character>()!.IsDead;

    void OfferMinion()
    {
        BeginQuietly();
        // 1 of 100 health is both below half and within a few blows of the end, which are the two
        // conditions for an offer.
        Director.OnCheckHealthChange(1, 100);
        Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE, 1);
    }

    /// <summary>Up to the moment in which the arrow shows.</summary>
    void OpenWindow()
    {
        OfferMinion();
        Until(static () => GameSpeed < 0.1f, 2);
    }

    void Swipe(SwipeDirections swipe) => Battle.Owner.Send(Messages.OnSwipeRequest, swipe);
    SwipeDirections Asked => Duelist.SwipeFor(Battle.CurrentQteRequest);

    [Fact]
    public void TheSwipeThatIsAskedForKills()
    {
        OpenWindow();
        // A wrong swipe neither kills nor closes the window: the world is still slow afterwards.
        Swipe(SwipeDirections.Up);
        Seconds(0.3f);
        Assert.True(GameSpeed < 0.1f);

        Swipe(Asked);
        Until(() => IsMinionDead, 1);
        Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight, 2);
        Seconds(0.2f);
        Assert.Equal(1, GameSpeed);
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }

    [Fact]
    public void WhoIsTooLateIsHit()
    {
        OpenWindow();
        // Kept from before, because the minion has to be looked at after the offer has ended.
        var (minion, before) = (Minion, Hero.Hp);
        Until(static () => GameSpeed > 0.1f, 2.2f);
        // The swipe is the right one, but the window has closed, so it does not save him.
        Swipe(Asked);
        Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight, 2);
        Assert.Equal((int)Battle.BeastNormalDamage, before - Hero.Hp);
        Assert.False(minion.Get<Character>()!.IsDead);
    }

    [Theory]
    [InlineData(SpawnDifficulty.easy, 2)]
    [InlineData(SpawnDifficulty.hell, 1.74f)]
    public void TheWindowLastsTheSameHoweverSlowTheWorldIs(SpawnDifficulty difficulty, float seconds)
    {
        OfferMinion();
        Battle.Owner.Send(Messages.SetDifficulty, difficulty);
        // At a hundredth of the speed, a window measured in game time would last far longer. It is
        // checked on both sides of its length: for easy, open after 1.95 seconds and closed after
        // 2.05.
        Minion.Get<MinionQteLogic>()!.slowTimeFactor = 0.01f;
        Until(static () => GameSpeed < 0.1f, 2);
        Seconds(seconds - 0.05f);
        Assert.True(GameSpeed < 0.1f);
        Seconds(0.1f);
        Assert.True(GameSpeed > 0.1f);
    }

    [Fact]
    public void ABlowThatWasUnderWayDoesNotKill()
    {
        BeginQuietly();
        // The blow begins before the offer and is still striking when KillQTE starts. It must run
        // out without counting as the answer.
        Hero.Owner.Send(Messages.OnSwipeRequest, SwipeDirections.Right);
        Director.OnCheckHealthChange(1, 100);
        Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE, 1);
        Assert.True(Hero.IsAttackingOnly);
        Seconds(0.8f);
        Assert.False(IsMinionDead);
        Assert.True(Hero.IsIdle || Hero.IsAttackingReturn);
    }

    [Fact]
    public void TheFightWaitsForAHeroWhoDiedOfIt()
    {
        OpenWindow();
        // With a single point left, the hit that punishes a missed window kills him.
        Hero.SetHp(1, Hero.HpMax);
        Until(static () => Hero.IsDead, 2.5f);
        Seconds(2);
        // The return to Fight is held back for as long as he lies dead, and comes after he is
        // revived.
        Assert.Equal(GameplayTypes.KillQTE, Rules.CurrentGameplayType);

        GameData.AddGems(Rules.ReviveGemCost, countForAchievement: false);
        Fallen!.Signal_OnContinueGameRelease();
        Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight, 1);
        Until(static () => Hero.IsIdle, 1);
    }

    [Fact]
    public void TheFirstOneWaitsUntilItIsUnderstood()
    {
        BeginQuietly();
        // With the lesson on offer the world stops completely, at speed 0, and does not go on by
        // itself until the swipe is made.
        Lessons.Offer(("Swipe_Tutorial", new UISwipeTutorial()));
        Director.OnCheckHealthChange(1, 100);
        Until(static () => GameSpeed == 0, 3);
        Seconds(1);
        Assert.Equal(0, GameSpeed);
        Assert.Equal(PlayerFightLogic.PlayerAttackTypes.rightToDown, Battle.CurrentQteRequest);

        Swipe(SwipeDirections.ToDownLeft);
        Until(() => IsMinionDead, 1);
    }
}
