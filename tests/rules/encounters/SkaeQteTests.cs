/*
 * Tries the bubble-tapping event in which Ysolde shoots, inside an ordinary duel with the wolf.
 * Stage puts the arrows and the effects that use them into the yard, and Join then hangs the
 * event's logic on the beast and the hero's side and the camera on the battle. BeginBubbles has to
 * come first in a test, since it starts the duel and wounds the beast until the event takes over.
 * One test taps every bubble and wins; the other does nothing and pays for it.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>A wolf plays the flame bird, in a yard, where Ysolde is.</summary>
public class SkaeQteTests : EncounterTest
{
    /// <summary>
    /// The effects and the scene hold the same three objects, so the tests can follow an arrow here
    /// while the event shoots it. They start inactive, and must be inactive again at the end.
    /// </summary>
    readonly SceneObject[] arrows = [.. Enumerable.Range(0, 3).Select(static _ => new SceneObject("Arrow", active: false) { new SkaeFakeArrow { startSpeed = 400 } })];

    static Wyrmbinder.Ysolde Companion => WorldGame.Instance.YsoldeNPC!;
    static SkaeQteLogic Bird => Beast.Get<SkaeQteLogic>()!;

    protected override IEnumerable<SceneObject> Stage(Func<Vector3, SceneObject> fight) =>
        Yard.With([new("Fire") { new SkaeEffects { SkaeFakeArrows = arrows }, arrows }], battles: [fight(new(0, 0, 5))]);

    static void Join(Battlefield field, BattleData battle)
    {
        var (beast, view) = (battle.mainBeastGO!, field.Place(View("view", from: new(0, 2, -5), to: new(0, 3, 3))));
        // Each ending tells its outcome by messages at set times. Success sends OnSliceEnd to the
        // battle 0.9 seconds into its two; failure sends its three to the beast at 0, 0.1 and 0.2
        // seconds.
        beast.Add(new SkaeQteLogic
        {
            gameplayType = GameplayTypes.SpamBubbles, killCamTr = view,
            ysoldeTr = field.Place(new("her", at: new(2, 0, 0))), arrowStartTr = field.Place(new("bow", at: new(2, 1.4f, 0))),
            finalCutsceneSuccess = field.TurnBack(seconds: 2, (0.9f, Tell(battle.Owner, nameof(Messages.OnSliceEnd)))),
            finalCutsceneFailed = field.TurnBack(seconds: 1.2f, Calls(nameof(SkaeQteLogic.BowToIdle), nameof(SkaeQteLogic.DisableBowGfx), nameof(SkaeQteLogic.HideYsolde))),
        });
        // The first slice turns at 20 health, so the wound down to 10 in BeginBubbles is sure to
        // pass it.
        battle.slices[0].TurnsBy(field.TurnInto(GameplayTypes.SpamBubbles, seconds: 1,
            [(0, Cut(view)), .. Calls(nameof(SkaeQteLogic.PlaceYsolde), nameof(SkaeQteLogic.EnableBowGfx), nameof(SkaeQteLogic.BowIdle))]), 20);
        battle.Owner.Add(new PlayerSkaeQteLogic { gameplayType = GameplayTypes.SpamBubbles, hitData = Finishing.Bowled.Data });
        battle.Owner.Add(new SpamBubblesCamera());

        (float, CutsceneData)[] Calls(params string[] messages) => [.. messages.Select((message, i) => (0.1f * i, Tell(beast, message)))];
    }

    void BeginBubbles()
    {
        Begin(HungryWolf.Duel with { Spares = false, Adds = Join });
        WoundBeastTo(10, GameplayTypes.SpamBubbles);
    }

    [Fact]
    public void SheShootsAtTheBubbleThatIsTappedAndTheThirdWins()
    {
        BeginBubbles();
        Assert.True(Companion.HandBow!.IsActive);
        Assert.InRange(Vector3.Distance(Companion.Owner.Position, Bird.ysoldeTr!.Position), 0, 0.2f);
        Seconds(0.2f);
        // Read before the touch, because the arrow is later compared with the place where the
        // bubble was then.
        var last = UIManager.Instance.UICamera!.ToScreen(Scenes.Find("FlyingObject2")!.Position).AsVector2();
        hands.Touch(last);
        Seconds(0.6f);
        Assert.Equal(0.05f, GameSpeed);
        Assert.InRange(Vector2.Distance(Camera.Main!.ToScreen(arrows[0].Position).AsVector2(), last), 0, 0.05f * Screen.Height);
        Tap(2);
        UntilItIsOver(GameplayTypes.OpenWorld);
        Assert.DoesNotContain(arrows, static arrow => arrow.IsActive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterTwoSecondsTheChanceIsGoneWhetherHeSurvivesThatOrNot(bool dies)
    {
        BeginBubbles();
        // The failure costs 40. From 41 he is left with 1 and from 40 with nothing, so waiting for
        // Hp <= 1 catches both cases.
        Hero.SetHp(dies ? 40 : 41, Hero.HpMax);
        Assert.Equal(2.2f, TimeUntil(static () => Hero.Hp <= 1), tolerance: 0.06f);
        if (dies) Revive();
        UntilItIsOver();
        Assert.Equal((false, true), (Companion.Owner.IsActive, Hero.IsIdle));
    }
}
