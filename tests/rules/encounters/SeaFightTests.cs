using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Tests;

public class SeaFightTests : EncounterTest
{
    /// <summary>
    /// Runs on across calls, so that Drum(1) in every frame still presses and lets go instead of
    /// holding the key down.
    /// </summary>
    int drummed;

    static Boat Boat => Battle.Get<PlayerFollowBoat>()!.boat!;
    static SceneObject Sword => WorldGame.Instance.Player.Sword!;
    static SceneObject Film => Camera.Main!.Owner;

    protected override IEnumerable<SceneObject> Stage(Func<Vector3, SceneObject> fight) => SerpentStandIn.Around(fight);

    void BeginAtSea(GameplayTypes part, int seed = 1)
    {
        Begin(part == GameplayTypes.Pump ? SerpentStandIn.Chase() : SerpentStandIn.Push(), seed: seed);
        // The ocean is part of the scene that Begin builds, so it can be switched on only
        // afterwards.
        Ocean.Instance!.Owner.SetActive(true);
    }

    void TurnInto(GameplayTypes part, int seed = 1)
    {
        BeginAtSea(part, seed);
        // Enough health to outlive several bites; tests that need a death lower it after this
        // call.
        Hero.SetHp(500, 500);
        // Ten points below the threshold, so 50 percent, which is sure to set off the turn.
        WoundBeastTo(SerpentStandIn.TurnsAt - 10, part);
    }

    /// <summary>
    /// The key is down for 5 frames of every 10, so 90 frames make nine presses.
    /// </summary>
    void Drum(int frames) => Frames(frames, () => Fingers.Hold(Keyboard.Space, drummed++ % 10 < 5));

    void UntilHeIsBack(Action? meanwhile = null)
    {
        Until(static () => Mode == GameplayTypes.Fight, within: 40, meanwhile);
        Seconds(0.2f);
        Assert.False(Prompts.ManyTaps);
    }

    [Theory]
    [InlineData(GameplayTypes.Pump, 30)]
    [InlineData(GameplayTypes.Resist, 0)]
    public void AWeakPlayerWhoDoesWhatHeIsShownGetsAwayWithOneBite(GameplayTypes part, int loses)
    {
        TurnInto(part);
        Frames(2);
        Assert.NotNull(Scenes.Find("QtePrompts/Pump/Space"));
        UntilHeIsBack(new Duelist(Hero, Beast, Skill.Weak, hands).FollowPrompts);
        // The chase destroys the boat and takes the sword away, so this also checks that both are
        // given back.
        Expect.All((loses, true, false), (Lost, Sword.IsActive, Boat.IsDestroyed));
    }

    [Fact]
    public void ACircleGrowsWhileHeGainsOnTheJawsAndShrinksWhenHeRests()
    {
        TurnInto(GameplayTypes.Resist);
        Frames(2);
        var circle = Scenes.FindAll<UIPumpFlyingButton>().Single().tapCircle!;
        var begins = circle.LocalScale.X;
        Drum(90);
        var gained = circle.LocalScale.X;
        // Two seconds without a press must lose some of the ground that the nine presses won.
        Seconds(2);
        Assert.True(begins is > 0.45f and < 0.55f && gained > begins + 0.05f && circle.LocalScale.X < gained, $"{begins}, {gained}, {circle.LocalScale.X}");
    }

    [Fact]
    public void WhoDoesNotSwimIsBittenUntilFearMakesHimFastEnough()
    {
        TurnInto(GameplayTypes.Pump);
        var start = Hero.Owner.Position;
        Seconds(1);
        // Even without a press he drifts 0.66 units in the first second; the waves' rise and fall
        // is left out.
        Assert.Equal(0.66f, ((Hero.Owner.Position - start) with { Y = 0 }).Length(), tolerance: 0.03f);
        var at = Hero.Owner.Position;
        Assert.Equal(Ocean.Instance!.GetWaterHeightAtLocation(at.X, at.Z) + 0.1f, at.Y, tolerance: 0.08f);
        // In the hero's own space the camera starts 3.5 units behind him, and by the end of the
        // chase it is 5 to 6 units to his side.
        Assert.InRange(Hero.Owner.PointToLocal(Film.Position).Z, -3.6f, -3.4f);
        Until(static () => Mode != GameplayTypes.Pump, within: 30);
        Assert.InRange(Hero.Owner.PointToLocal(Film.Position).X, 5, 6);
        // At 30 health a bite this means two or three bites before he gets away.
        Assert.InRange(Lost, 60, 90);
    }

    [Fact]
    public void WhoSwimsBesideTheCourseStillArrives()
    {
        TurnInto(GameplayTypes.Pump);
        Hero.Owner.Position += 4 * Hero.Owner.Right;
        UntilHeIsBack();
    }

    [Fact]
    public void TheChaseWaitsForAFallenHeroAndGivesHimAStartWhenHeIsRevived()
    {
        TurnInto(GameplayTypes.Pump);
        // One bite takes 30, so the first one kills.
        Hero.SetHp(30, Hero.HpMax);
        Until(static () => Hero.IsDead);
        var (he, it) = (Hero.Owner.Position with { Y = 0 }, Beast.Owner.Position);
        // Presses by a dead hero must move neither him nor the beast. His height is not compared,
        // since he floats on the water.
        Drum(40);
        Expect.All((he, it, false), (Hero.Owner.Position with { Y = 0 }, Beast.Owner.Position, Prompts.ManyTaps));
        Revive();
        Seconds(3);
        // Nothing lost after 3 seconds means that he came back with full health and the beast has
        // not yet caught up.
        Assert.Equal((0, true), (Lost, Prompts.ManyTaps));
        Assert.False(WorldGame.Instance.BattleHUD.swordButton.IsShown());
        UntilHeIsBack(() => Drum(1));
    }

    [Fact]
    public void WhoGivesUpInTheWaterWalksAwayArmedAndFindsTheBoatWholeNextTime()
    {
        TurnInto(GameplayTypes.Pump);
        var (boat, spawner) = (Boat, Battle.Owner.Parent!);
        Assert.Equal((true, false), (boat.IsDestroyed, Sword.IsActive));
        Hero.SetHp(30, Hero.HpMax);
        Until(static () => Fallen != null);
        UIManager.Instance.ClearPopups();
        Rules.Owner.Send(Messages.OnSurrenderPlayerButton);
        Until(static () => Mode == GameplayTypes.OpenWorld);
        Expect.All((true, false, false), (Sword.IsActive, Ocean.Instance!.IsOn, Prompts.ManyTaps));
        Until(static () => !Hero.IsDead);
        // The battle may already have started again by itself, so it is triggered only if the
        // world is still open.
        if (Mode == GameplayTypes.OpenWorld) spawner.Send(Messages.OnBattleTriggered);
        // A false updateTransform shows that the boat carries the hero again.
        Expect.All((false, false, false), (boat.IsDestroyed, boat.boatBrokenGO!.IsActive, Hero.updateTransform));
    }

    [Fact]
    public void ABiteThatTheGoalCutShortDoesNotStrikeInTheNextChase()
    {
        TurnInto(GameplayTypes.Pump);
        // Leaves the part in the middle of a bite and enters it again at once. A strike still
        // pending from the first chase would show as lost health within the second that follows.
        Until(static () => Beast.CurrentMove == Beast.Get<KelmarSwimLogic>()!.beastSwimAttackData);
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Rules.OnChangeGameplay(GameplayTypes.Pump);
        Seconds(1);
        Assert.Equal(0, Lost);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoDoesNotPushIsDownAfterFourSecondsWhetherHeSurvivesThatOrNot(bool dies)
    {
        TurnInto(GameplayTypes.Resist);
        var blow = (int)(1.5f * Battle.BeastHeavyDamage);
        // Exactly the blow's damage kills him and one point more leaves him with 1, so waiting for
        // at most 1 serves both cases.
        Hero.SetHp(dies ? blow : blow + 1, Hero.HpMax);
        Assert.Equal(4.17f, TimeUntil(static () => Hero.Hp <= 1), tolerance: 0.06f);
        Assert.Equal(dies, Hero.IsDead);
        if (dies) Revive();
        UntilHeIsBack();
        Assert.True(Hero.IsIdle);
        // No camera shake may be left over from the fall.
        Assert.Equal(default, CameraManager.Instance.Noise);
    }

    [Fact]
    public void TheSwordsKeyWinsThePushAndTheCameraRisesWithIt()
    {
        TurnInto(GameplayTypes.Resist);
        Drum(180);
        // After 18 presses the beast has been pushed down to about the height of the hero's feet.
        Assert.Equal(Hero.Owner.Position.Y - 0.055f, Beast.Owner.Position.Y, tolerance: 0.06f);
        Assert.InRange(Film.Position.Y, 3.3f, 4);
        UntilHeIsBack(() => Drum(1));
        Assert.Equal(0, Lost);
    }

    [Fact]
    public void TapsInAPauseCountForNothing()
    {
        TurnInto(GameplayTypes.Resist);
        UIManager.Instance.PushPopup("PausePopup");
        Frames(30, GameManager.Instance.TouchInput);
        UIManager.Instance.ClearPopups();
        // An idle hero is struck after about 4.17 seconds. A blow within 5 shows that the 30 taps
        // during the pause gained him nothing.
        Until(static () => Lost > 0, within: 5);
    }

    /// <summary>
    /// The side of the blow sets the sign of the first roll. The swings then change sides and
    /// shrink from 9 to 3 degrees, where the boat goes on rocking.
    /// </summary>
    [Theory]
    [InlineData(HitDirections.CenterLeft, new[] { 9, -7, 5, -3, 3 })]
    [InlineData(HitDirections.RightRight, new[] { -9, 7, -5, 3, -3 })]
    public void ABlowRollsTheBoatAndTheHeroStaysOnDeck(HitDirections blow, int[] swings)
    {
        BeginAtSea(GameplayTypes.Resist);
        Seconds(1);
        Boat.Owner.Send(Messages.OnPlayerHit, blow);
        foreach (var swing in swings)
        {
            Until(() => MathF.Abs(Boat.Roll - swing) < 0.05f, within: 1.5f);
            Seconds(0.1f);
            Assert.Equal(Boat.Owner.Position.Y + 0.18f, Hero.Owner.Position.Y, tolerance: 0.001f);
            // With heights dropped, the up vectors show only which way each one leans; a positive
            // product means the same side.
            Assert.True(Vector3.Dot(Hero.Owner.Up with { Y = 0 }, Boat.Owner.Up with { Y = 0 }) > 0, "He leans as the boat does.");
        }
        Frames(600, static () => Assert.InRange(Boat.Roll, -3.01f, 3.01f));
    }

    [Fact]
    public void AfterTheBattleTheBoatLetsHimGo()
    {
        BeginAtSea(GameplayTypes.Resist);
        Battle.Owner.Send(Messages.OnSliceEnd);
        Until(static () => Mode == GameplayTypes.OpenWorld, within: 15);
        // Far from the boat and high up, he must start to fall freely instead of being put back on
        // deck.
        Hero.Owner.Position = new(30, 20, 30);
        Frames(2);
        Assert.InRange(Hero.Owner.Position.Y, 18, 20);
        Assert.True(Hero.updateTransform);
    }

    [Theory]
    [InlineData(GameplayTypes.Pump, 1)]
    [InlineData(GameplayTypes.Pump, 2)]
    [InlineData(GameplayTypes.Resist, 3)]
    [InlineData(GameplayTypes.Resist, 4)]
    public void RandomPressesHangNothing(GameplayTypes part, int seed)
    {
        TurnInto(part, seed);
        var restless = new RestlessHands(host, seed);
        // Stops when the part ends or the game is quitting, and after 900 frames at the latest.
        for (var frame = 0; frame < 900 && Mode == part && !GameManager.Instance.IsQuitting; frame++) Frames(1, restless.NextFrame);
        // Keys still held and popups opened by the random presses would keep the fight from going
        // on, so both are cleared before the wait.
        restless.LetGo();
        Frames(2);
        UIManager.Instance.ClearPopups();
        UntilHeIsBack();
    }

    [Theory]
    [InlineData(GameplayTypes.Pump)]
    [InlineData(GameplayTypes.Resist)]
    public void TheWorldCanBeLeftInTheMiddle(GameplayTypes part)
    {
        TurnInto(part);
        Drum(30);
        // An empty scene is enough, since only the way out of the sea fight is tested.
        Scenes.Register("Elsewhere", static () => []);
        Scenes.Load("Elsewhere");
        Frames(3);
        Assert.Equal(("Elsewhere", false), (Scenes.Current, Prompts.ManyTaps));
    }
}
