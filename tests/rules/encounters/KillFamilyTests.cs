/*
 * Puts the kill events of five kinds of minion through the same checks, then tests what is special
 * to some of them. Offer starts the duel that has the wanted kind and brings on the event for one
 * side. Everybody pairs the five kinds with both sides, so each theory that uses it runs ten
 * times. The shared checks cover a player who answers, one who does nothing, one who leaves midway
 * and one who presses at random.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>What holds for the kill events of all kinds, and what sets each apart.</summary>
public class KillFamilyTests : EncounterTest
{
    public static TheoryData<string, bool> Everybody => new MatrixTheoryData<string, bool>(["goblin", "hound", "crab", "knight", "pirate"], [true, false]);

    /// <summary>
    /// A kind without an arm of its own, as the goblin, gets Ulgrot's duel, so a new kind needs an
    /// arm here or it is tested as a goblin.
    /// </summary>
    void Offer(string kind, bool isLeft)
    {
        Begin(kind switch { "hound" => StandIns.Hounds, "crab" => StandIns.Crabs, "knight" => StandIns.Knights, "pirate" => StandIns.Pirates, _ => Ulgrot.Duel });
        OfferMinion(isLeft);
    }

    [Theory, MemberData(nameof(Everybody))]
    public void WhoDoesAsHeIsShownKillsOnce(string kind, bool isLeft)
    {
        Offer(kind, isLeft);
        // The set holds one entry as long as the dead minion's DeadTime stays the same. A second
        // death at another time would add an entry and break the count of 1.
        var (duelist, deaths) = (new Duelist(Hero, Beast, Skill.Good with { Answers = 1 }), new HashSet<float>());
        Until(static () => Mode == GameplayTypes.Fight, meanwhile: () =>
        {
            duelist.FollowPrompts();
            if (Minion.IsDead) deaths.Add(Minion.DeadTime);
        });
        UntilItIsOver();
        Assert.Equal((1, 0), (deaths.Count, Lost));
    }

    [Theory, MemberData(nameof(Everybody))]
    public void WhoDoesNothingIsHitAndTheFightWaitsIfHeDiesOfIt(string kind, bool isLeft)
    {
        Offer(kind, isLeft);
        // Held here, so that the check after the blow looks at this minion whatever the director
        // picks later.
        var minion = Minion;
        // Leaves just as much health as one normal blow takes, so the first hit kills.
        Hero.SetHp((int)Battle.BeastNormalDamage, Hero.HpMax);
        Until(static () => Hero.IsDead);
        Seconds(3);
        Expect.All((GameplayTypes.KillQTE, true, false), (Mode, Hero.IsHitHeavy, minion.IsDead));
        // With the director off, the checks after the revival see the end of this event and not
        // the start of another.
        Director.Enabled = false;
        Revive();
        UntilItIsOver();
    }

    [Theory, MemberData(nameof(Everybody))]
    public void LeavingInAWindowLeavesNothingBehind(string kind, bool isLeft)
    {
        Offer(kind, isLeft);
        Until(static () => Prompts.Arrow != null || Prompts.Target != null);
        Director.Enabled = false;
        // Changes the mode from outside while a prompt is open. The 3 seconds after it give any
        // step still pending the time to show itself.
        Rules.OnChangeGameplay(GameplayTypes.Fight);
        Seconds(3);
        UntilItIsOver();
        // Only a pirate has this logic. For the others the value is null, which is not equal to
        // false, so the check passes; a pirate whose gfxToHide is still hidden fails it.
        Assert.NotEqual(false, Minion.Get<PirateQteLogic>()?.gfxToHide!.IsActive);
    }

    [Theory, MemberData(nameof(Everybody))]
    public void RestlessHandsHangNothing(string kind, bool isLeft)
    {
        Offer(kind, isLeft);
        var (restless, watch) = (new RestlessHands(host, seed: isLeft ? 1 : 2), new FightWatch());
        Frames(60 * 40, () =>
        {
            restless.NextFrame();
            watch.Look(FrameTime);
        });
        Assert.Contains(nameof(GameplayTypes.Fight), watch.Seen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheLeftHoundAsksForATapAndTheRightOneForASwipeAfterAMoment(bool isLeft)
    {
        Offer("hound", isLeft);
        Until(static () => GameSpeed < 0.1f);
        Assert.Equal(0.4f, TimeUntil(static () => Prompts.Target != null || Prompts.Arrow != null), tolerance: 0.04f);
        Assert.Equal((isLeft, !isLeft), (Prompts.Target != null, Prompts.Arrow != null));
        // Sends the directions numbered 1 to 8, so the right one is among them whichever way the
        // arrow points. That ends the slow motion for the right hound, while the left one, which
        // wants a tap, stays slow.
        for (var swipe = 1; swipe <= 8; swipe++) Battle.Owner.Send(Messages.OnSwipeRequest, (PlayerInputs.SwipeDirections)swipe);
        Assert.Equal(isLeft, GameSpeed < 1);
    }

    [Fact]
    public void EachHoundSpitsAlongItsOwnLane()
    {
        Begin(StandIns.Hounds);
        foreach (var (hound, side) in new[] { (Battle.minionLeft!, -3), (Beast.Owner, 0), (Battle.minionRight!, 3) })
        {
            Battle.Owner.Send(Messages.OnProjectileThrowRequest, hound.Get<Character>()!);
            // Measured in the hero's own space, so the lanes lie at -3, 0 and 3 whatever way the
            // arena is turned.
            Assert.Equal(side, Hero.Owner.PointToLocal(Scenes.Find("Fireball")!.Position).X, tolerance: 0.01f);
        }
    }

    [Fact]
    public void ACrabsTrailRunsTowardsTheHeroAndSinksAway()
    {
        Begin(StandIns.Crabs);
        SceneObject[] balls = [.. Enumerable.Range(0, 12).Select(static _ => new SceneObject("Ball", active: false) { new CrabBall() })];
        Battle.Owner.Add(balls);
        EffectsManager.Instance.Owner.Add(new CrabFxManager { crabBalls = balls });
        var crab = Battle.minionRight!;
        crab.Send(Messages.OnNotifyStartAttackCharge, new AttackMoveData("charge"));
        Assert.Equal(1.3f, TimeUntil(() => balls[0].IsActive), tolerance: 0.04f);
        Seconds(0.9f);
        var last = balls.Last(static ball => ball.IsActive);
        // The balls light up in array order, so the last active one is the head of the trail:
        // index 7 or 8 after 0.9 seconds, about 4.8 units from the crab on the line to the hero.
        Assert.InRange(Array.IndexOf(balls, last), 7, 8);
        Assert.InRange(Vector3.Distance(last.Position, crab.Position + 4.8f * Vector3.Normalize(Hero.Owner.Position - crab.Position)), 0, 0.5f);
        Seconds(1.6f);
        Assert.DoesNotContain(balls, static ball => ball.IsActive);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AKnightsSecondSwipeComesFromTheOtherSideAndMissingItCostsNothing(bool isLeft)
    {
        Offer("knight", isLeft);
        Until(static () => Prompts.Arrow != null);
        // The two arrows must differ: for the left knight X is not 1 here and is 1 for the second
        // arrow.
        Assert.NotEqual(isLeft ? 1 : -1, Prompts.Arrow!.Value.X);
        Swipe();
        // This swipe comes while no arrow shows. It must neither count for the second arrow nor
        // keep it from coming.
        hands.Swipe(Duelist.SwipeFor(Battle.CurrentQteRequest));
        Assert.InRange(TimeUntil(static () => Prompts.Arrow != null), 0.42f, 0.52f);
        Assert.Equal(isLeft ? 1 : -1, Prompts.Arrow!.Value.X);
        // The second arrow is left unanswered and goes away by itself, with the hero unhurt and
        // the knight alive.
        Assert.Equal(1.1f, TimeUntil(static () => Prompts.Arrow == null), tolerance: 0.05f);
        UntilItIsOver();
        Assert.Equal((0, false), (Lost, Minion.IsDead));
    }

    [Fact]
    public void TheCameraSwingsAroundAPirateAndNearlyRestsWhileTheArrowShows()
    {
        Offer("pirate", isLeft: true);
        // The middle is taken once, so the camera's offsets below refer to the same point even if
        // the pirate moves.
        var (camera, middle) = (Camera.Main!.Owner, Minion.Owner.Position);
        Until(static () => GameSpeed < 1);
        var before = camera.Position - middle;
        Until(static () => GameSpeed <= 0.01f);
        var swung = camera.Position - middle;
        Seconds(0.5f);
        Assert.Equal(before.Length(), swung.Length(), tolerance: 0.05f);
        // Heights are dropped to measure only the turn about the upright axis. The equal lengths
        // above show that the camera kept its distance while it swung.
        Assert.InRange(Angles.Apart(before with { Y = 0 }, swung with { Y = 0 }), 115, 150);
        // Half a second at almost no game speed may still turn the camera a little, but not stop
        // it entirely.
        Assert.InRange(Angles.Apart(swung, camera.Position - middle), 0.1f, 0.5f);
        Assert.False(Minion.Get<PirateQteLogic>()!.gfxToHide!.IsActive);
    }
}
