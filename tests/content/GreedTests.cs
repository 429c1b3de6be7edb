/*
 * Starts a fight against a roaming wolf with a given sweep and checks whether a left swipe then
 * costs it health. Strikes sends the swipe and waits for lost health or a block, so its result
 * tells the two apart.
 */
using Content;
using Content.Frisel;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What glows at the hero is no time to strike. What has missed him is.</summary>
public class GreedTests : ArenaTest
{
    protected override IEnumerable<SceneObject> Build() => Arena.Around(static at => HungryWolf.Duel.Roaming("wolf", at));

    [Theory]
    [InlineData(0.25f, true)]
    [InlineData(0.6f, false)]
    public void ABlowIntoAWindUpLandsOnlyIfNobodyCouldSeeThatComing(float seconds, bool lands)
    {
        BeginFight(HoundBlows.Sweep);
        var warnings = Beast.Get<Warnings>()!;
        Until(() => warnings.Glows);
        Frames((int)(seconds / FrameTime));
        Assert.Equal(lands, Strikes());
    }

    [Fact]
    public void WhoHasSteppedAsideHasABlowForNothing()
    {
        BeginFight(HoundBlows.Sweep);
        var (warnings, newcomer) = (Beast.Get<Warnings>()!, new Newcomer(reaction: 0.35f, holds: false));
        Until(() => warnings.Sign.IsShown, meanwhile: newcomer.Play);
        // The newcomer plays on through both waits, since it is he who must evade the sweep; the
        // unhurt hero at the end proves that he did.
        Until(() => !warnings.Glows && Hero.IsNearIdle(0.75f), meanwhile: newcomer.Play);
        Assert.True(Strikes());
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }

    bool Strikes()
    {
        var health = Beast.Hp;
        Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        // Waiting for lost health alone would run on after a blocked swipe.
        Until(() => Beast.Hp < health || Hero.IsBeingBlocked);
        return Beast.Hp < health;
    }
}
