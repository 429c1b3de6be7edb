/*
 * Plays the bow challenges from the sign to the return into the world, and checks pay, counts and
 * when a sign can be used again. Accept leads through sign, offer and task page until the round
 * runs, ShootUntilItIsOver plays it with a Bowman, and GoOnUntilBackInTheWorld leaves the result
 * pages. They have to be called in that order, since each one starts from the state in which the
 * one before it ends.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class BowChallengeTests : ThingsTest
{
    static UIBowHUD Page => Hub.BowHUD!;

    /// <summary>
    /// Puts Jory on the challenge's exit spot, facing its way, then taps the sign and confirms the
    /// offer. It returns only when GameplayActive is true, so a caller can shoot at once.
    /// </summary>
    BC_DestroyObjects Accept(string name)
    {
        var challenge = Play.Find(name).Get<BC_DestroyObjects>()!;
        (Hero.Owner.Position, Hero.Owner.Rotation) = (challenge.joryExitTransform!.Position, challenge.Owner.Rotation);
        Hub.Cam.RestoreCam();
        Play.Wait(1);
        Picture($"{name}.sign");
        Tap(challenge.ChallengeIcon!);
        Play.Wait(1);
        Picture($"{name}.offer");
        Play.Tap(Scenes.FindFirst<UIConfirmPopup>()!.ConfirmButton!.Owner);
        Play.Until(static () => Page.TapToBtn.IsReady());

        // Whoever is still tapping does not miss the task.
        Play.Tap(Page.TapTo!);
        Play.Wait(1);
        // The tap a second ago must not have closed the task page; it is Space, further down, that
        // starts the round.
        Assert.True(Page.TapTo!.IsActive);
        Assert.Contains($" {challenge.DestroyCount} ", Page.ChallengeInfoDesc!.text);
        Picture($"{name}.task");
        Play.Press(Keyboard.Space);
        Play.Until(() => challenge.GameplayActive, within: 2);
        Play.Frames(1);
        return challenge;
    }

    /// <summary>
    /// Picks the unhit target that lies at the smallest angle from the middle of the view, shoots,
    /// and chooses anew until the round ends.
    /// </summary>
    void ShootUntilItIsOver(BC_DestroyObjects challenge, Bowman bow)
    {
        while (challenge.GameplayActive)
        {
            var eye = Camera.Main!.Owner;
            var next = challenge.ChallengeObjects!.GetAllBelow<ArrowTarget>().Where(static target => !target.Hit)
                .MinBy(target => Angles.Apart(eye.Forward, target.Owner.Position - eye.Position));
            // With no target left to hit, game time still has to move on, or the loop would never
            // see the round end.
            if (next == null) Play.Wait(0.2f);
            else
            {
                // The collider's centre is in the target's own space. It is turned into a world
                // point inside the lambda, so the aim follows a target that moves.
                var middle = next.Get<Collider>()!.Centre;
                bow.ShootAt(() => next.Owner.PointToWorld(middle));
            }
        }
    }

    void GoOnUntilBackInTheWorld()
    {
        // Presses Enter once a second, at most 20 times. IsRunning is asked again after the wait,
        // so that no key goes to the world once the pages are gone.
        for (var i = 0; i < 20 && BowChallengesManager.IsRunning; i++)
        {
            Play.Wait(1);
            if (BowChallengesManager.IsRunning) Play.Press(Keyboard.Enter);
        }
        Play.Until(static () => IsFree && Hero.Owner.IsActive && !BowChallengesManager.IsRunning && !WorldGame.IsFading);
    }

    void Picture(string name) => Play.TakePicture($"skae/{name}");

    [Theory]
    [InlineData("BowChallengeJars")]
    [InlineData("BowChallengeBats")]
    [InlineData("BowChallengeBarrels")]
    public void AnAveragePlayerWinsIsPaidAndMayTryAgainLater(string name)
    {
        Begin("Archery");
        var (won, bow) = (Count("Win" + name), new Bowman(Play) { Tremble = 2.2f, Thinks = 1.2f, Lag = 0.2f });
        var (challenge, gold) = (Play.Find(name).Get<BC_DestroyObjects>()!, GameData.Gold);
        for (var round = 1; round <= 2; round++)
        {
            // Two tries are allowed for each win, and a round that is already won is not played
            // again.
            for (var tries = 0; tries < 2 && won.CurrentStep < round; tries++)
            {
                ShootUntilItIsOver(Accept(name), bow);
                Console.WriteLine($"{name}: {Page.counterTxt!.text} with {Page.challengeTimeTxt!.text} left");
                GoOnUntilBackInTheWorld();
            }
            // Pay is 100 for each win, so after the second round the gold must stand 200 above the
            // start; a lost try adds nothing.
            Assert.Equal((round, gold + 100 * round), (won.CurrentStep, GameData.Gold));
            Assert.Equal(Enumerable.Repeat("WinBowChallenge", round), Told);
            Assert.False(challenge.ChallengeIcon!.IsActive);
            // The sign is gone right after a win. These 30 seconds must bring it back, because
            // Accept taps it again in the next round.
            SkipSeconds(30);
        }
        Assert.Empty(Play.Warnings);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoGivesUpOrRunsOutOfTimeGetsNothingAndMayTryAtOnce(bool givesUp)
    {
        Begin("Archery");
        var (challenge, gold) = (Accept("BowChallengeJars"), GameData.Gold);
        // The point lies straight to the side of the challenge, at 90 degrees, yet the view must
        // stop at 45. The height is taken out of the view's direction so that only the turn is
        // measured.
        new Bowman(Play).AimAt(() => challenge.Owner.PointToWorld(new(20, 2, 0)));
        Assert.Equal(45, Angles.Apart(Camera.Main!.Owner.Forward with { Y = 0 }, challenge.Owner.Forward), tolerance: 0.5f);
        PauseAndGoOn();
        Assert.True(Bowman.CanShoot);

        // The cast drops any fraction and the added second makes up for it: 45.5 becomes 46, which
        // is past the end.
        if (givesUp) Play.Press(Controls.Bow);
        else SkipSeconds((int)challenge.AvailableTime + 1);
        Play.Until(static () => Page.ChallengeRewardFailObj!.IsActive, within: 2);
        GoOnUntilBackInTheWorld();
        Assert.Equal((gold, true), (GameData.Gold, challenge.ChallengeIcon!.IsActive));
        Assert.Empty(Told);
        Assert.InRange(Vector3.Distance(Hero.Owner.Position, challenge.joryExitTransform!.Position), 0, 0.2f);
        // Accept goes through only if the sign can be used at once, so this call is itself the
        // check.
        Accept("BowChallengeJars");
    }

    [Fact]
    public void AnArrowInTheAirAtTheEndStillCounts()
    {
        Begin("Archery");
        var (challenge, bow) = (Accept("BowChallengeBarrels"), new Bowman(Play));
        var barrel = challenge.ChallengeObjects!.Children[4];
        bow.AimAt(() => barrel.Position + new Vector3(0, 0.6f, 0));
        // The arrow is let go first, and only then is the time set to 0 and the count to one. Two
        // frames later shooting is barred but the round still runs, waiting for the arrow that
        // wins it.
        Play.Press(Controls.Shoot);
        (challenge.DestroyCount, challenge.AvailableTime) = (1, 0);
        Play.Frames(2);
        Assert.Equal((false, true), (Bowman.CanShoot, challenge.GameplayActive));
        Play.Until(() => Told.Contains("WinBowChallenge"), within: 2);
    }

    [Fact, Long]
    public void ItsPagesAndTargetsAreSeen()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, "no screen");
        Begin("Archery", inWindow: true);
        var bow = new Bowman(Play);
        bow.Raise();
        bow.AimAt(static () => new(-3, 2.5f, 14));
        Play.Press(Controls.Shoot);
        Picture("shot");
        Play.Press(Controls.SwapArrows);
        bow.ShootAt(Play.Find("Barrel"));
        Play.Wait(0.1f);
        Picture("blast");
        Play.CheckLooks(Page.Owner, "skae/page");
        bow.PutAway();

        var challenge = Accept("BowChallengeBats");
        // One hit is now enough, so the page of a won round comes up soon.
        challenge.DestroyCount = 1;
        Picture("bats");
        ShootUntilItIsOver(challenge, bow);
        Play.Wait(4.5f);
        Picture("won");
        Assert.Empty(Play.Warnings);
    }
}
