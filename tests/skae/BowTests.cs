/*
 * Tests Ysolde's bow in small scenes: where arrows land, how shots are timed, what bow spots do
 * with her and Jory, and how jars, barrels, bats, bubbles and secrets answer a hit. Most tests
 * build a scene with Armed, which returns a Bowman with the bow already raised, or with
 * InTheFireWorld, where it is not yet raised. They then aim or shoot and read the result from the
 * scene, from Told, from the counted quests or from Ysolde's static state.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using Ysolde = Wyrmbinder.Ysolde;

namespace Tests;

public class BowTests : ThingsTest
{
    static Ysolde Her => Hub.YsoldeNPC!;

    /// <summary>
    /// Registers the scene before beginning it and leaves her with the bow raised. The things come
    /// as a function because they are made when the scene is built, not when the test calls this.
    /// </summary>
    Bowman Armed(Func<IEnumerable<SceneObject>> things, bool explosive = false)
    {
        Scenes.Register("Try", () => ArcheryYard.With(things()));
        Begin("Try");
        var bow = new Bowman(Play);
        bow.Raise();
        if (explosive) Play.Press(Controls.SwapArrows);
        return bow;
    }

    /// <summary>
    /// The scene is registered from inside Begin, through its callback, under the name of the world
    /// that is being entered.
    /// </summary>
    void EnterTheFireWorld(params SceneObject[] things) =>
        Begin("Skae", registers: () => Scenes.Register("Skae", () => Yard.OfFire(things)));

    /// <summary>She has just been given the bow, and plain arrows only.</summary>
    Bowman InTheFireWorld(params SceneObject[] things)
    {
        EnterTheFireWorld(things);
        Play.Press(Controls.Bow);
        // The key must do nothing before the bow is discovered. After that the flags are set by
        // hand, and two frames let the game take notice of them.
        Assert.False(Ysolde.BowEnabled);
        (Ysolde.BowDiscovered, Ysolde.CannotShoot) = (true, false);
        Play.Frames(2);
        return new(Play);
    }

    /// <summary>
    /// The box is 1 deep and its centre lies half a unit further back, so the face towards the
    /// archer is exactly at the given distance: for 25 the centre is at 25.5 and the face at 25.
    /// </summary>
    static SceneObject Wall(float away, string tag = "Wood") => new("Wall", new(0, 0, away + 0.5f), tag: tag) { new BoxCollider { Size = new(60, 40, 1) } };

    [Fact]
    public void WhatGarrowHasGivenHerStaysWithHer()
    {
        using var game = new Bookmark("Skae", "02_CollectLostArrows", Bookmark.Camp).Open();
        game.EnterTheWorld();
        game.Press(Controls.Bow);
        game.Wait(1);
        Assert.True(Ysolde.BowEnabled);
    }

    [Theory]
    [InlineData(7, 1, false)]
    [InlineData(25, 9, false)]
    [InlineData(70, 2, false)]
    [InlineData(10, 4, true)]
    [InlineData(35, 2, true)]
    public void AnArrowLandsUnderTheCrosshair(float away, float height, bool explosive)
    {
        var (bow, mark) = (Armed(() => [Wall(away)], explosive), new Vector3(3, height, away));
        bow.ShootAt(() => mark);
        // A plain arrow ends as a child of the wall it hit, while an explosive one is judged by
        // where its explosion stands.
        var landed = explosive ? Play.Find("Explosion") : Play.Find("Wall").Child("Arrow")!;
        Assert.InRange(Vector3.Distance(landed.Position, mark), 0, 0.2f);
        Play.Wait(6);
        // Six seconds later the shot and its effects must have been removed from the scene.
        Assert.All((string[])["Explosion", "Shot", "Arrow blows up"], name => Assert.Null(Scenes.Find(name)));
        Assert.Empty(Play.Warnings);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.6f)]
    [InlineData(1.2f)]
    [InlineData(3)]
    public void WhatTheCrosshairCoversIsHitHoweverNearItIs(float beforeHer)
    {
        var bow = Armed(static () => [Wall(25)]);
        bow.AimAt(static () => new(3, 2, 25));
        var (eye, her) = (Camera.Main!.Owner, Her.Owner.Position);
        // The dot product is her depth along the line of sight, and beforeHer is added to it. If
        // she is 3 in front of the eye, 0.6 puts the post at 3.6, right under the crosshair. It is
        // added after aiming, so the aim is taken without it.
        var post = Scenes.Add(new("Post", eye.Position + eye.Forward * (Vector3.Dot(her - eye.Position, eye.Forward) + beforeHer)) { new BoxCollider { Size = new(0.1f) } });
        Shoot();
        Assert.NotNull(post.Child("Arrow"));
    }

    [Fact]
    public void AParapetThatSheLooksOverStopsNoArrow()
    {
        var bow = Armed(static () => [Wall(25)]);
        bow.AimAt(static () => new(0, 2, 25));
        // The parapet is 1.5 high around a centre 0.7 above her feet, so it ends at 1.45. It
        // stands between her and the wall, and the arrow must reach the wall all the same.
        Scenes.Add(new("Parapet", Her.Owner.Position + new Vector3(0, 0.7f, 1.2f)) { new BoxCollider { Size = new(8, 1.5f, 0.2f) } });
        Shoot();
        Assert.NotNull(Play.Find("Wall").Child("Arrow"));
    }

    /// <summary>
    /// Presses and releases the key without aiming again, then gives the arrow a second to land.
    /// Tests use it when something was put in the way after the aim was taken.
    /// </summary>
    void Shoot()
    {
        Play.Hold(Controls.Shoot, static () => { });
        Play.Wait(1);
    }

    [Theory]
    [InlineData(false, 0.55f)]
    [InlineData(true, 0.75f)]
    public void PressesDuringTheWaitGiveOneMoreShotAfterIt(bool explosive, float wait)
    {
        Armed(static () => [], explosive);
        var (times, last) = (new List<float>(), Her.LastArrow);
        for (var frame = 0; frame < 180; frame++)
        {
            // Presses fall on frames 0, 4, 8 and so on to 20, each released two frames later: six
            // presses in all. The remaining frames are quiet, so a later shot can only come from a
            // press that was remembered.
            if (frame < 24 && frame % 4 == 0) Play.Host.Input.Key(Controls.Shoot).Begin();
            if (frame < 24 && frame % 4 == 2) Play.Host.Input.Key(Controls.Shoot).End();
            Play.Frames(1);
            // A shot shows as a change of LastArrow. Six presses must give two shots, the second
            // no earlier than the wait and at most 0.05 seconds after it.
            if (Her.LastArrow != last) times.Add(Time.Now);
            last = Her.LastArrow;
        }
        Assert.Equal(2, times.Count);
        Assert.InRange(times[1] - times[0], wait, wait + 0.05f);
    }

    [Fact]
    public void AfterASessionSheIsUprightFollowsAndLooksAtJoryAgain()
    {
        var bow = Armed(static () => []);
        Expect.All((true, false, false), (Her.HandBow!.IsActive, Her.BackBow!.IsActive, Her.Owner.GetBelow<LookPlayer>()!.Enabled));
        // Aims high and to the side, so that the check for being upright has something to undo.
        bow.AimAt(static () => new(8, 9, 20));
        bow.PutAway();
        Expect.All((false, true, true), (Her.HandBow.IsActive, Her.BackBow.IsActive, Her.Owner.GetBelow<LookPlayer>()!.Enabled));
        Assert.Equal(1, Her.Owner.Up.Y, tolerance: 0.001f);
        // Running takes Jory more than 8 from the origin; she must have come along to be within 5
        // of him.
        Play.Hold(Controls.Run, () => Play.Wait(2));
        Assert.True(Hero.Owner.Position.Length() > 8);
        Assert.InRange(Vector3.Distance(Her.Owner.Position, Hero.Owner.Position), 0, 5);
    }

    [Fact]
    public void ExplosiveArrowsComeWithTheirLessonAndItsKeyGoesOnWorking()
    {
        var bow = InTheFireWorld();
        bow.Raise();
        Play.Press(Controls.SwapArrows);
        // Without the explosive arrows the swap key changes nothing and its button is not there.
        Assert.Equal((null, Arrow.ArrowTypes.Normal), (Scenes.Find("ArrowsButton"), Ysolde.EquippedArrowType));
        bow.PutAway();

        (TutorialsManager.TutorialsEnabled, Ysolde.BowExplosiveDiscovered, Hub.BowHUD!.ShowTutorialExplosive) = (true, true, true);
        bow.Raise();
        Assert.Equal("BowExplosive_Tutorial", TutorialsManager.Instance.ActiveTutorialName);
        // The first press is made while the lesson is showing and has to do what it teaches. The
        // second, a second later, shows that the key still works and goes back to plain arrows.
        Play.Press(Controls.SwapArrows);
        Assert.Equal((Arrow.ArrowTypes.Explosive, true), (Ysolde.EquippedArrowType, Her.ExplosiveArrowTipEffect!.IsActive));
        Play.Wait(1);
        Play.Press(Controls.SwapArrows);
        Assert.Equal(Arrow.ArrowTypes.Normal, Ysolde.EquippedArrowType);
    }

    [Fact]
    public void ASpotSendsJoryAwayAndBringsHimBack()
    {
        Begin("Archery");
        var (spot, bow) = (Play.Find("BowSpot").Get<BowSpot>()!, new Bowman(Play));
        Tap(spot.BowIcon!, times: 2);
        Play.Until(static () => Bowman.CanShoot);
        // While she shoots from the spot, Jory is inactive and she stands exactly on it.
        Assert.Equal((false, spot.Owner.Position), (Hero.Owner.IsActive, Her.Owner.Position));

        // Both jars count as broken, but only the far one may move the quest for long shots on.
        var far = Count("LongShot");
        bow.ShootAt(Play.Find("Near jar"));
        Assert.Equal(0, far.CurrentStep);
        bow.ShootAt(Play.Find("Far jar"));
        Assert.Equal(1, far.CurrentStep);
        Assert.Equal(["BrokeJar", "BrokeJar"], Told);

        bow.PutAway();
        Assert.True(Hero.Owner.IsActive && spot.BowIcon!.IsActive && IsFree);
        Assert.InRange(Vector3.Distance(Hero.Owner.Position, spot.ExitPos!.Position), 0, 0.2f);
    }

    [Fact]
    public void PlacesForTheBowWaitUntilSheHasIt()
    {
        // The places are built before the scene, so the test can keep hold of their components and
        // hand over the owners.
        var spot = BowPlaces.Spot("Spot", new(4, 0, 4), 0).Get<BowSpot>()!;
        var range = BowPlaces.JarChallenge(new(0, 0, 5), 0).Get<BC_DestroyObjects>()!;
        EnterTheFireWorld(spot.Owner, range.Owner);
        foreach (var sign in (SceneObject[])[range.ChallengeIcon!, spot.BowIcon!])
        {
            Tap(sign);
            Play.Wait(1);
            // A tap on either sign must leave no trace: no glow, no session begun, and Jory still
            // there.
            Expect.All((false, true, true), (sign.Child("Glow")!.IsActive, IsFree, Hero.Owner.IsActive));
        }

        // Nothing but this flag changes, and the same tap now lights the sign and brings up the
        // offer.
        Ysolde.BowDiscovered = true;
        Play.Wait(1);
        Tap(range.ChallengeIcon!);
        Play.Wait(1);
        Assert.True(range.ChallengeIcon!.Child("Glow")!.IsActive);
        Assert.NotNull(Scenes.FindFirst<UIConfirmPopup>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SheCarriesTheBowOnceItsQuestIsDone(bool isDone)
    {
        Begin("FireThings");
        var quest = Play.Find("Witness").Get<Quest>()!;
        // The quest's state is set before the manager is added, so the manager finds it settled
        // from its first frame.
        quest.IsCompleted = isDone;
        Scenes.Add(new("Bows") { new YsoldesBowManager { BowQuest = quest, Bow1 = Her.BackBow, Bow2 = new("Another") } });
        Play.Frames(2);
        Assert.Equal(isDone, Her.BackBow!.IsActive);
    }

    [Fact]
    public void AloneSheLeavesASpotByHerselfAndWalksOn()
    {
        var spot = BowPlaces.Spot("Spot", new(1, 0, 4), 0).Get<BowSpot>()!;
        var bow = InTheFireWorld(spot.Owner, Jars.Target("Jar", new(0, 0, 16)));
        // From here on she is played without Jory. That is why he must still be inactive after the
        // bow is put away, where a normal session would bring him back.
        Her.ForceYsoldePlayer();
        Her.Owner.Position = new(-2.5f, 0, 1);
        Play.Wait(1.5f);
        Tap(spot.BowIcon!);
        Play.Until(static () => Bowman.CanShoot);
        bow.ShootAt(Play.Find("Jar"));
        Assert.Equal(["BrokeJar"], Told);
        bow.PutAway();
        Play.Hold(Controls.Run, () => Play.Wait(2));
        Assert.False(Hero.Owner.IsActive);
        // The run must carry her on from the spot's exit, which shows that she is free to move
        // again.
        Assert.True(Her.Owner.Position.Z > spot.ExitPos!.Position.Z + 6);
    }

    [Fact]
    public void RockThrowsBackEvenAnExplosiveArrow()
    {
        Armed(static () => [Wall(10, "Rock")], explosive: true).ShootAt(static () => new(0, 3, 10));
        Assert.Null(Scenes.Find("Explosion"));
        Play.Wait(1.1f);
        // The face of the rock is at z = 10. An arrow below 1 in height and nearer than 9.5 has
        // bounced off and fallen instead of sticking.
        Assert.True(Her.LastArrow!.Owner.Position is { Y: < 1, Z: < 9.5f }, $"{Her.LastArrow.Owner.Position}");
    }

    [Fact]
    public void ABubbleEatsArrowsAndSheSaysSoOnce()
    {
        // The jar stands inside the bubble, so it breaks only if an arrow gets through; Told
        // staying empty rules that out for both shots.
        var bow = Armed(static () => [Marks.Bubble(new(0, 1, 12), 2), Jars.Target("Jar", new(0, 0, 12))]);
        bow.ShootAt(Play.Find("Jar"));
        Assert.True(DialogsManager.Instance.IsInDialog);
        // Enter is pressed once a second until she has finished speaking, six times at most.
        // Shooting must be possible again before the second arrow.
        for (var i = 0; i < 6 && DialogsManager.Instance.IsInDialog; i++)
        {
            Play.Wait(1);
            if (DialogsManager.Instance.IsInDialog) Play.Press(Keyboard.Enter);
        }
        Assert.True(Bowman.CanShoot);
        bow.ShootAt(Play.Find("Jar"));
        Assert.False(DialogsManager.Instance.IsInDialog);
        Assert.Empty(Told);
    }

    [Fact]
    public void ABarrelWantsABlastAndGrowsBackOnlyOutOfSight()
    {
        var bow = Armed(static () => [Barrels.Target(new(0, 0, 14))]);
        var (barrel, gold) = (Play.Find("Barrel"), GameData.Gold);
        // A plain arrow sticks in the barrel and counts as a miss, with nothing told.
        bow.ShootAt(barrel);
        Assert.NotNull(barrel.Child("battlefield_barrel/Arrow"));
        Assert.Empty(Told);
        Assert.Equal((true, false), Verdict());

        Play.Press(Controls.SwapArrows);
        // Aimed 2 to the side of the barrel, so it is the blast that breaks it and not the arrow
        // itself.
        bow.ShootAt(static () => new(2, 0, 14));
        Assert.Equal(["BrokeBarrel"], Told);
        Assert.InRange(GameData.Gold - gold, 10, 15);
        Assert.Equal((false, true), Verdict());

        bow.PutAway();
        SkipSeconds(185);
        // The time for growing back has passed, but she is still near, so the barrel stays away.
        // Only when the player stands at z = -40, 54 from it, may it return, and then at full
        // size.
        Assert.False(barrel.Get<SphereCollider>()!.Enabled);
        StandAt(0, -40);
        Play.Wait(1);
        Assert.Equal((true, Vector3.One), (barrel.Get<SphereCollider>()!.Enabled, barrel.Children[0].LocalScale));

        static (bool IsMiss, bool IsNice) Verdict() => (Hub.GenericHUD.ArrowNoticeMiss!.IsActive, Hub.GenericHUD.ArrowNoticeNice!.IsActive);
    }

    [Fact]
    public void KeysAloneShootFiveBatsOutOfTheSky()
    {
        Armed(static () => [Bats.Swarm("Bats", new(0, 5.4f, 14), count: 5)]);
        Play.HasNoPointer = true;
        var (bow, swarm) = (new Bowman(Play) { Thinks = 0.3f }, Play.Find("Bats").Get<EnemySpawner>()!);
        // Played time sets the limit, 60 seconds for five bats. The target is chosen again for
        // each shot, so a bat that is already dead is not aimed at.
        for (var end = Play.Played + 60; Told.Count < 5 && Play.Played < end;)
            bow.ShootAt(swarm.Enemies.First(static bat => bat.Get<BatTarget>() is { Dead: false }));
        Assert.Equal(5, Told.Count);
    }

    [Fact]
    public void ABatFallsToTheGroundAndAnotherComesAWholeDelayLater()
    {
        var bow = Armed(static () => [Bats.Swarm("Bats", new(0, 4, 14), count: 2, Character.ID.FlameBat)], explosive: true);
        var (swarm, burnt) = (Play.Find("Bats").Get<EnemySpawner>()!, Count("KillFlameBatsExplosiveArrow"));
        // Both bats are kept from wandering, and the second is moved 20 to the side, so that the
        // blast can only reach the first.
        var (bat, other) = (swarm.Enemies[0], swarm.Enemies[1]);
        (bat.Get<BatTarget>()!.Wander, other.Get<BatTarget>()!.Wander, other.Position) = (false, false, new(20, 4, 14));
        // A long time passes before the kill. If the delay were counted from the start and not
        // from the death, the next bat would come too early.
        SkipSeconds(240);
        bow.ShootAt(bat);
        Assert.Equal(["FlameBat"], Told);
        Assert.Equal(1, burnt.CurrentStep);
        Play.Until(() => bat.IsDestroyed, within: 2);
        Assert.InRange(bat.Position.Y, -0.2f, 0.4f);

        // After 55 seconds there must still be one bat. After another 190, which makes 245 since
        // the kill, there must be two.
        SkipSeconds(55);
        Assert.Single(swarm.Enemies);
        SkipSeconds(190);
        Assert.Equal(2, swarm.Enemies.Count(static enemy => enemy.IsActive));
        bow.PutAway();
        // From far away the swarm is switched off: no enemy may be active.
        StandAt(0, -60);
        Play.Wait(1);
        Assert.DoesNotContain(swarm.Enemies, static enemy => enemy.IsActive);
    }

    [Theory]
    [InlineData(MovingTarget.MovingTargetTypes.Once, "0 1 2")]
    [InlineData(MovingTarget.MovingTargetTypes.Loop, "0 1 2 0 1 2")]
    [InlineData(MovingTarget.MovingTargetTypes.PingPong, "0 1 2 1 0 1")]
    public void AMovingTargetVisitsItsPoints(MovingTarget.MovingTargetTypes type, string order)
    {
        Begin(static () => []);
        SceneObject[] points = [new("0", new(0, 3, 10)), new("1", new(6, 3, 10)), new("2", new(3, 8, 10))];
        var path = points.Select(static (point, i) => new MovingTarget.MoveStep((MovingTarget.MoveStepTypes)i, point, 5));
        var target = Scenes.Add(new("Target", new(-4, 3, 10)) { new MovingTarget { MovingType = type, Path = [.. path] } });
        var visits = new List<string>();
        // Watches 600 frames and notes a point when the target comes within 0.5 of it, but not
        // twice in a row, so lingering there counts as one visit.
        for (var frame = 0; frame < 600; frame++, Play.Frames(1))
            if (Array.Find(points, point => Vector3.Distance(point.Position, target.Position) < 0.5f) is { } near && visits.LastOrDefault() != near.Name)
                visits.Add(near.Name);
        // Six visits are enough to tell the ways apart: after 0 1 2 a loop jumps to 0 and PingPong
        // turns back to 1. Once has only three to compare.
        Assert.Equal(order, string.Join(' ', visits.Take(6)));
    }

    [Fact]
    public void SecretsAreFoundOnceAndForAll()
    {
        var bow = Armed(static () =>
            [Marks.SecretGem("Persistent_Gem", new(-4, 5, 14)), Marks.Secret("Secret", new(4, 0.25f, 14), 180, Chests.Big("Chest", default))]);
        var (gems, found) = (GameData.Gems, Count("HiddenTreasuresInLava"));
        bow.ShootAt(Play.Find("Persistent_Gem"));
        bow.ShootAt(Play.Find("Secret").Child("Switch")!);
        // Hitting the switch takes the bow out of her hands for a while. She must get it back, and
        // DontRotate must be off again.
        Assert.False(Bowman.CanShoot);
        Play.Until(static () => Bowman.CanShoot);
        Assert.Equal((1, false), (found.CurrentStep, Ysolde.DontRotate));
        Assert.Equal(0.25f, Play.Find("Chest").Position.Y, tolerance: 0.01f);

        KillAndStartAgain();
        // After the restart the gem is still owned and does not come back into the scene, so it
        // cannot be collected twice.
        Assert.Equal((gems + 1, null), (GameData.Gems, Scenes.Find("Persistent_Gem")));
        // A second shot at the same switch must set nothing off, and the chest it once uncovered
        // must still be there to open.
        Shoot(Play.Find("Secret").Child("Switch")!);
        Assert.Null(Scenes.Find("Eye bursts"));
        Tap(GoTo("Chest", away: 5));
        Assert.Equal(["Chest"], Told);
    }
}
