using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Crystals and relics, the turning platforms and the catapult.</summary>
public class WorksTests : ThingsTest
{
    static bool IsAtTheSwitches => UIManager.Instance.ActivePageName == UISkaeMinigamePlatformsHUD.Name;

    float RunAhead(float x, float z, float seconds)
    {
        StandAt(x, z);
        Play.Hold(Controls.Run, () => Play.Wait(seconds));
        return Hero.Owner.Position.Z;
    }

    [Fact]
    public void ACrystalBreaksAtTheThirdTapAndGrowsAgain()
    {
        Begin("Archery");
        var crystal = GoTo("RedCrystal");
        for (var round = 1; round <= 2; round++)
        {
            var before = Wealth;
            Tap(crystal, times: 2);
            Assert.Equal((before, true), (Wealth, crystal.Get<ModelView>()!.Enabled));
            Tap(crystal, times: 4);
            Assert.InRange(Wealth - before, 1, 4);
            Assert.Equal(round, Told.Count(static news => news == "RedCrystal"));
            Assert.False(crystal.Get<ModelView>()!.Enabled);
            Assert.All(Play.Find("Fragments").Children, static piece => Assert.InRange(piece.Position.Y, 0, 0.6f));
            SkipSeconds(4);
            Assert.Null(Scenes.Find("Fragments"));
            SkipSeconds(GameplaysManager.Instance.RespawnTime_Max_Tapping_Items);
        }
        Assert.Empty(Play.Warnings);
    }

    [Fact]
    public void ABrokenCrystalIsNotInTheWay()
    {
        Scenes.Register("Try", static () => ArcheryYard.With([Crystals.Red(new(0, 0, 3)), Pickups.PineLog("Log", new(0, 0, 4.6f))]));
        Begin("Try");
        StandAt(0, 0);
        Tap(Play.Find("RedCrystal"), times: 3);
        Play.Wait(1);
        Tap(Play.Find("Log"));
        Assert.Contains("PineLog", Told);
    }

    [Theory]
    [InlineData(RedCrystalsManager.SearchRule.OLDEST, 0)]
    [InlineData(RedCrystalsManager.SearchRule.FARTHEST, 2)]
    [InlineData(RedCrystalsManager.SearchRule.SEQUENTIAL, 0)]
    public void AFifthCrystalTakesTheFragmentsOfAnother(RedCrystalsManager.SearchRule rule, int taken)
    {
        Scenes.Register("Try", static () => ArcheryYard.With(((float[])[5, 9, 20, 7, 3]).Select(static z => Crystals.Red(new(2, 0, z)))));
        Begin("Try");
        RedCrystalsManager.Instance.searchRule = rule;
        foreach (var crystal in Scenes.FindAll<RedCrystal>())
            for (var tap = 0; tap < 3; tap++, Play.Frames(1)) crystal.DestroyCrystal();
        Assert.Equal(3, RedCrystalsManager.Instance.pool[taken].Owner.Position.Z);
    }

    [Fact]
    public void ARelicIsTakenOnceAndAGemFliesToTheHero()
    {
        Begin("Archery");
        var gem = Play.Find("Gem");
        Tap(GoTo("Yard_Relic"), times: 1);
        Assert.Equal(["RelicAmulet"], Told);
        StandAt(0, -9);
        Play.Until(() => !gem.IsActive, within: 1);
        KillAndStartAgain();
        Assert.Null(Scenes.Find("Yard_Relic"));
    }

    [Fact]
    public void ThePlatformsKeepTheirStopsAndAreSolvedForGood()
    {
        Begin("Archery");
        var groups = Scenes.FindAll<PlatformsGroup>();
        Tap(GoTo("Winch"));
        Turn(Controls.FirstSwitch);
        Play.Press(Keyboard.Back);
        Assert.True(IsFree);
        Assert.Equal([240, 240, 120], groups.Select(static group => MathF.Round(group.Owner.Angle.Y)));

        Play.Wait(2);
        Tap(GoTo("Winch"));
        Turn(Controls.FirstSwitch);
        // What is pressed while a stone turns has its turn right after.
        Play.Press(Controls.ThirdSwitch);
        Turn(Controls.ThirdSwitch);
        Assert.Equal([0, 240, 0], groups.Select(static group => MathF.Round(group.Owner.Angle.Y) % 360));
        Turn(Controls.SecondSwitch);
        Assert.Equal([SkaeMinigame_Platforms.Completed], Told);
        // As the book does when a quest is paid.
        UIRoot.Instance.OpenPopup("NoticePopup");
        Play.Until(static () => DialogsManager.Instance.IsInDialog, within: 3);
        Assert.Contains("railing", DialogsManager.Instance.CurrentDialog!.Text);
        Play.Wait(2);
        Assert.Null(UIManager.Instance.FrontPopup);
        Play.Press(Keyboard.Space);
        Play.Until(static () => UIManager.Instance.FrontPopup != null, within: 1);
        Assert.Empty(Play.Warnings);

        KillAndStartAgain();
        Tap(GoTo("Winch"));
        Assert.False(IsAtTheSwitches);
        StandAt(-36, 22);
        Play.Hold(Controls.Run, () => Play.Until(static () => Hero.Owner.Position.Z > 26));
        Play.Hold(Controls.Run, () => Play.Until(static () => Hero.Owner.Position is not { Z: < 41.5f, Y: > 0.2f }));
        Assert.True(Hero.Owner.Position.Z >= 41.5f);

        void Turn(Keyboard key)
        {
            Play.Wait(0.1f);
            Assert.True(IsAtTheSwitches);
            Play.Press(key);
            // Nobody can leave meanwhile.
            Play.Press(Keyboard.Back);
            Play.Wait(1.8f);
        }
    }

    [Theory]
    [InlineData(1, 3.6f)]
    [InlineData(2, 4.6f)]
    public void TheCatapultOpensTheGateForGoodEvenIfItsBarrelFallsShort(float mass, float seconds)
    {
        Begin("Archery");
        var catapult = Play.Find("Catapult").Get<Catapult>()!;
        catapult.FlamingBarrel!.Get<RigidBody>()!.Mass = mass;
        Assert.InRange(RunAhead(36, 33, 1.5f), 36, 38);
        Tap(GoTo("Catapult", away: 5.8f), times: 2);
        Play.Until(() => catapult.GateAnim!.IsActive, within: seconds - 0.35f);
        Play.Wait(3);
        Assert.Equal(["GateBattlefieldsDestroyed"], Told);
        Assert.Empty(Play.Warnings);

        KillAndStartAgain();
        Assert.Null(Scenes.Find("FlamingBarrel"));
        Assert.True(Play.Find("Machine").Child("Arm")!.Up.Y > 0.99f);
        Assert.True(RunAhead(36, 33, 1.5f) > 40);
    }

    [Fact]
    public void ABarrelThatWasBuiltIsOnTheCatapultAfterARestart()
    {
        Scenes.Register("Try", static () => ArcheryYard.With([Siege.Catapult(new(1.4f, 0, 8), 0), Siege.BarrelToBuild(new(-4, 0, 4))]));
        Begin("Try");
        Tap(GoTo("Catapult", away: 5.8f));
        SkipSeconds(8);
        Assert.Empty(Told);
        Scenes.FindFirst<BarrelToBuild>()!.BarrelCompleted();
        Play.Frames(2);

        KillAndStartAgain();
        Assert.Null(Scenes.Find("BarrelToBuild"));
        Tap(GoTo("Catapult", away: 5.8f));
        Play.Until(() => Told.Contains("GateBattlefieldsDestroyed"));
    }

    [Fact]
    public void WhoRunsCloseByASleepingKnightWakesHimForAMoment()
    {
        Scenes.Register("Try", static () =>
        {
            SceneObject[] knights = [SleepingKnights.Create(new(2.4f, 8, -90)), SleepingKnights.Create(new(9, 8, -90))];
            return ArcheryYard.With([.. knights, LightSleepers.Among(knights)]);
        });
        Begin("Try");
        var awake = Scenes.Find("Awake", inactiveToo: true)!;
        StandAt(0, 6);
        Play.Wait(1);
        Assert.False(awake.IsActive);
        RunAhead(0, 0, seconds: 1.6f);
        Assert.Equal((true, 2.4f), (awake.IsActive, awake.Position.X));
        Assert.Single(Scenes.FindAll<ModelView>(), static view => view.Owner.Name == "Armour");
        Play.Wait(6);
        Assert.False(awake.IsActive);
        Assert.Equal(2, Scenes.FindAll<ModelView>().Count(static view => view.Owner.Name == "Armour"));
    }

    [Fact, Long]
    public void TheyAreSeen()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, "no screen");
        Begin("Archery", inWindow: true);
        GoTo("Yard_Relic");
        Play.TakePicture("skae/relic");
        Tap(GoTo("Winch"));
        Play.Wait(2);
        Play.TakePicture("skae/platforms");
        Play.CheckLooks(UIManager.Instance.ActivePage!.Owner, "skae/switches");
        Play.Press(Keyboard.Back);

        StandAt(40, 17);
        Play.TakePicture("skae/catapult");
        Scenes.FindFirst<Catapult>()!.ShootBarrel();
        Play.Wait(3.5f);
        Play.TakePicture("skae/gate");
        Assert.Empty(Play.Warnings);
    }
}
