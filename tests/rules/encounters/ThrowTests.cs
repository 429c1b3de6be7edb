/*
 * Plays Frisel's throw, in which snowballs are tapped away and ice is cut by a swipe. BeginThrow
 * leads to the wanted slice and wounds the beast until the event starts; the tests then answer
 * well, badly or not at all and compare what the hero has lost. The last ones cover the edges: a
 * fallen hero, the throw of the story, and leaving halfway.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class ThrowTests : EncounterTest
{
    static FriselThrowLogic Thrower => Beast.Get<FriselThrowLogic>()!;

    /// <summary>
    /// The duel begins in slice 1, so slice 3 takes two messages. The turn is then set one point
    /// above the wanted health: for 30 it is 31, so the wound to 30 passes it whatever the slice
    /// had before.
    /// </summary>
    void BeginThrow(int slice, int healthLeft)
    {
        Begin(FriselDuels.Last with { Begins = FriselScenes.TurnsOnThem });
        for (var i = 1; i < slice; i++) Battle.Owner.Send(Messages.OnChangeSlice);
        Battle.CurrentSliceData!.TurnsBy(Battle.CurrentSliceData!.changeCutscene!, healthLeft + 1);
        WoundBeastTo(healthLeft, GameplayTypes.Throw);
    }

    /// <summary>
    /// Two taps out of three cost as much as none would: all three balls hit.
    /// </summary>
    [Theory]
    [InlineData(3, 0)]
    [InlineData(2, 3)]
    public void OnlyATapOnEverySnowballRaisesTheShield(int taps, int hits)
    {
        BeginThrow(slice: 1, healthLeft: 30);
        Tap(taps);
        UntilItIsOver();
        Assert.Equal(hits * (int)Battle.BeastSoftDamage, Lost);
    }

    /// <summary>
    /// The cases lie on both sides of 40 health. An arrow as the prompt means ice, a target means
    /// snow.
    /// </summary>
    [Theory]
    [InlineData(41, false)]
    [InlineData(39, true)]
    public void InTheSecondSliceAWeakBeastThrowsIce(int healthLeft, bool isIce)
    {
        BeginThrow(slice: 2, healthLeft);
        Until(static () => Prompts.Arrow != null || Prompts.Target != null);
        Assert.Equal(isIce, Prompts.Arrow != null);
    }

    [Fact]
    public void InTheThirdSliceIceFollowsSnowAndTheRightSwipeCutsItWithinReach()
    {
        BeginThrow(slice: 3, healthLeft: 30);
        Tap(3);
        // The wrong swipe is made on purpose before the good one, and must cost nothing: Lost is
        // still 0 at the end.
        Swipe(isRight: false);
        Swipe();
        var ice = Thrower.iceBall!;
        // The halves rest at the origin of the ice ball until it is cut, so a half that has moved
        // is the proof of the cut.
        Until(() => ice.leftHalf!.LocalPosition != default, 1);
        Assert.InRange(Hero.Owner.PointToLocal(ice.Owner.Position).Z, 1, 2.3f);
        UntilItIsOver();
        Assert.Equal(0, Lost);
    }

    [Fact]
    public void ASwipeAfterTheWindowCutsNothing()
    {
        BeginThrow(slice: 2, healthLeft: 30);
        Until(static () => Prompts.Arrow != null);
        Until(static () => Prompts.Arrow == null, 1.1f);
        hands.Swipe(Duelist.SwipeFor(Battle.CurrentQteRequest));
        UntilItIsOver();
        // Here the sum is truncated, not each hit. Were the damage 7.5, this would give 22, while
        // three truncated hits give 21.
        Assert.Equal((int)(3 * Battle.BeastSoftDamage), Lost);
    }

    [Fact]
    public void TheBeastWaitsForAFallenHero()
    {
        BeginThrow(slice: 1, healthLeft: 30);
        // With one point left, the first hit fells him. The event must then hold its mode until he
        // is revived.
        Hero.SetHp(1, Hero.HpMax);
        Until(static () => Hero.IsDead);
        Seconds(3);
        Assert.Equal(GameplayTypes.Throw, Mode);
        Revive();
        UntilItIsOver();
        Assert.True(Hero.IsIdle);
    }

    [Fact]
    public void TheThrowOfTheStoryAsksNothingLeavesSeventyPointsAndEndsTheDuel()
    {
        Begin(FriselDuels.First);
        WoundBeastTo(Encounters.AtLast, GameplayTypes.Throw);
        // The speed is checked in every frame on the way, since slow motion would mean that the
        // throw waits for an answer.
        Until(static () => Mode == GameplayTypes.Cutscene, meanwhile: static () => Assert.Equal(1, GameSpeed));
        Expect.All((70, "TP_BaseCamp", false), (Hero.Hp, GameData.LastGateName, Rules.IsFakeCutscene));
        Until(static () => Mode == GameplayTypes.OpenWorld, 15);
        Assert.True(Hero.IsIdle);
    }

    [Fact]
    public void LeavingInTheMiddleLeavesNothingInTheAir()
    {
        BeginThrow(slice: 1, healthLeft: 30);
        Until(static () => Prompts.Target != null);
        // Kept now, because the property looks the beast up anew at each use and the duel is about
        // to end.
        var thrower = Thrower;
        Rules.OnChangeGameplay(GameplayTypes.Fight);
        UntilItIsOver();
        Assert.All(thrower.snowballs, static ball => Assert.True(ball is { IsFree: true, Owner.IsActive: false }));
        Assert.Null(Scenes.Find("player_projectiles_collider"));
    }
}
