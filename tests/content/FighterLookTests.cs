/*
 * Plays the arena's meetings and checks, through the main camera's viewport, where limbs, hips,
 * sword and silhouettes land in the picture. A theory hands a name to Meet, which sets the meeting
 * field before BeginFight, because Build makes the scene from that field. Tests that go through
 * blows call Expect for each one, which forces a round and returns as the wind-up starts. Viewport
 * positions run from 0 to 1 across the picture.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>What the fight's camera must show of every fighter.</summary>
public class FighterLookTests : ArenaTest
{
    Meeting meeting = null!;

    public static TheoryData<string> Everybody => [.. Arena.Meetings.Select(static meeting => meeting.Name)];

    protected override IEnumerable<SceneObject> Build() => Arena.For(meeting);

    /// <summary>
    /// The manner's guard is added to the duel's moves, so that blows which answer it are tried
    /// too. A blow reached by several ways counts once, by its name.
    /// </summary>
    IEnumerable<Blow> Blows => meeting.Duel.Moves.Append(meeting.Duel.Fighter.Manner.Guard)
        .SelectMany(static move => move.AndItsAnswers).OfType<Blow>().DistinctBy(static blow => blow.Name);

    static Vector3 Seen(Vector3 place) => Camera.Main!.ToViewport(place);

    [Theory, MemberData(nameof(Everybody))]
    public void TheLimbThatWarnsIsOnTheSafeSideAndNotBehindTheHero(string name)
    {
        Meet(name);
        foreach (var blow in Blows)
        {
            Expect(blow);
            // Aims to stop just before the wind-up ends, while the warning is still lit. A wind-up
            // of 2.1 s at pace 1 gives 2.1 / 1.05 = 2 s, which at 60 frames a second is about 120
            // - 2 = 118 frames.
            Frames((int)(blow.WindUp.Length / blow.Pace / 1.05f / FrameTime) - 2);
            var limb = Seen(Assert.IsType<SceneObject>(Beast.Get<Warnings>()!.Lit).Position);
            var (middle, hero) = (Seen(Beast.Owner.Child("body/hips")!.Position), Seen(Hero.Owner.PointToWorld(new(0.25f, 1.8f, 0))));
            Assert.True(limb is { X: > 0.1f and < 0.9f, Y: > 0.2f and < 0.92f }, $"{blow} is at {limb}.");
            Assert.True(limb.X > hero.X || limb.Y > hero.Y, $"The hero hides {blow}.");
            // Multiplying by Side turns both directions into one test. With Side = -1, a limb at
            // 0.40 and hips at 0.50 give -0.10 * -1 = 0.10, which is enough. Side 0 has no
            // direction to check.
            Assert.True(blow.Side == 0 || (limb.X - middle.X) * blow.Side > 0.04f, $"{blow} is not clearly on its side.");
            Assert.True(blow.Answer == Answer.Shield || blow.With.Length == 1, $"{blow} is amber on both sides.");
            // Both waits are needed: during the wind-up the second would be met at once, and the
            // next blow would be forced into this one.
            Until(static () => Beast.IsAttackingOnly);
            Until(static () => !Beast.IsAttackingOnly);
        }
    }

    /// <summary>On the road the hero runs before the camera, and so he does into a fight.</summary>
    [Theory, MemberData(nameof(Everybody))]
    public void AsAFightBeginsTheHeroHidesNobody(string name)
    {
        var (began, hidden) = (0f, 0);
        Meet(name, meanwhile: () =>
        {
            if (Rules.CurrentGameplayType != GameplaysManager.GameplayTypes.Cutscene) return;
            if (began == 0) began = TimeManager.time;
            var (middle, hero, elbow) = (Seen(Beast.Owner.Child("body/hips")!.Position), Seen(Hero.Owner.PointToWorld(new(0, 1, 0))), Seen(Hero.Owner.PointToWorld(new(0.35f, 1, 0))));
            // Counts a frame in the first second of the cut-scene if the hero is before the lens,
            // nearer than the beast, and closer to it sideways than his own elbow is to his
            // middle. With the hero at 0.50, his elbow at 0.56 and the beast at 0.53, 0.03 < 0.06
            // counts as hidden.
            if (TimeManager.time - began < 1 && hero.Z > 0 && hero.Z < middle.Z && MathF.Abs(hero.X - middle.X) < MathF.Abs(hero.X - elbow.X)) hidden++;
        });
        // The first picture is still that of the road.
        Assert.InRange(hidden, 0, 2);
        // Without a cut-scene nothing would be counted, and the range above would hold for no
        // reason.
        Assert.True(began > 0);
    }

    [Theory, MemberData(nameof(Everybody))]
    public void EveryCutTouches(string name)
    {
        Meet(name);
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Battle.CurrentSliceData!.randomBlocks = -1;
        var (sword, target) = (Hero.Owner.Child("jory/handR/Sword")!, Beast.Get<BeastEffects>()!.beastTr!);
        foreach (var swipe in Enum.GetValues<SwipeDirections>().Where(static swipe => swipe != SwipeDirections.None))
        {
            Frames(50);
            // Or the fight would turn into something else.
            Beast.SetHp(Beast.HpMax, Beast.HpMax);
            var (health, nearest) = (Beast.Hp, float.MaxValue);
            Hero.Owner.Send(Messages.OnSwipeRequest, swipe);
            Until(() => Beast.Hp < health, meanwhile: () =>
            {
                // Finds the point of the blade nearest to the target by clamping the target's
                // local Z to the blade's stretch. A target at Z = 1.2 is measured from 0.82, one
                // behind the hilt from 0.
                var along = Math.Clamp(sword.PointToLocal(target.Position).Z, 0, 0.82f);
                nearest = Math.Min(nearest, Vector3.Distance(sword.PointToWorld(Vector3.UnitZ * along), target.Position));
            });
            Assert.True(nearest < 0.3f, $"The cut {swipe} passes {nearest} m from him.");
        }
    }

    [Theory, MemberData(nameof(Everybody))]
    public void BothStayWholeInThePictureWhenTheHeroIsThrown(string name)
    {
        Meet(name);
        foreach (var blow in Blows.Where(static blow => blow.IsHeavy))
        {
            Expect(blow);
            Until(static () => Hero.IsHitHeavy, meanwhile: AssertWhole);
            Until(static () => Hero.IsIdle, meanwhile: AssertWhole);
        }
    }

    /// <summary>The blow shakes the camera while a cut-scene takes it over.</summary>
    [Theory, MemberData(nameof(Everybody))]
    public void BothStayInThePictureWhenAHeavyBlowEndsTheFight(string name)
    {
        Meet(name);
        Battle.CurrentSliceData!.randomBlocks = -1;
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        var hands = new Reflexes(Hero, Beast);
        hands.DrawBack(true);
        Until(static () => Hero.PowerChargeLevel == 3, within: 4);
        // The press began with a quick blow.
        Beast.SetHp(1, Beast.HpMax);
        // Let go at charge level 3 against a beast with 1 health, this blow ends the fight, which
        // the next wait recognises by the change to a cut-scene.
        hands.DrawBack(false);
        Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Cutscene, within: 2);
        Frames(18, AssertWhole);
    }

    static void AssertWhole() => Assert.All([.. Hero.Get<Silhouette>()!.Ends, .. Beast.Get<Silhouette>()!.Ends], static end =>
        Assert.True(Seen(end.Position) is { X: > 0 and < 1, Y: > 0 and < 1 }, $"{end.Parent} is at {Seen(end.Position)}."));

    /// <summary>
    /// The name must fit exactly one meeting, or Single throws. The large health keeps the hero
    /// alive through all the blows that a test lets him take.
    /// </summary>
    void Meet(string name, Action? meanwhile = null)
    {
        meeting = Arena.Meetings.Single(meeting => meeting.Name == name);
        BeginFight(meanwhile: meanwhile);
        Hero.SetHp(10_000, 10_000);
        Battle.Get<MinionFightDirector>()?.attackSequence = null;
    }

    /// <summary>
    /// Waits for both fighters to be idle, so that the forced round does not cut into a running
    /// move. The round holds the wanted blow and then the first one with a Return, so each meeting
    /// needs such a blow. Callers count their frames from the return of this method.
    /// </summary>
    void Expect(Blow blow)
    {
        Until(static () => Beast.IsIdle && Hero.IsIdle, within: 20);
        Battle.Owner.Send(Messages.OnForceSliceMoveSequence, Round.Numbered([[blow, Blows.First(static other => other.Return != null)]]));
        Until(static () => Beast.IsAttackingCharge);
    }
}
