/*
 * Plays Skae's scenes and fights in a running game and checks where she, Jory and the light end
 * up. A test registers a scene if it needs one of its own, starts it, brings the fight to a
 * turning point with Wound or a message, and then waits on a condition with game.Until. Tests that
 * open a game themselves store it in the inherited game field before they go on, and the using
 * declaration disposes of it at the end.
 */
using System.Numerics;
using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Skae in her three meetings. A window leaves pictures of her fire, of how she takes Jory along, and of the last arrows.</summary>
public class BirdTests() : EncounterPlayTest("skae")
{
    [Theory, Played]
    public void SheRisesFarAwayAndFliesOverTheirHeads(bool inWindow)
    {
        Scenes.Register("Lava", static () => Yard.OfFire([SkaeRises.Create(new(0, -1, 70), yaw: 180)]));
        game = PlayedGame.Start("Lava", inWindow);
        using var _ = game;
        game.Wait(0.5f);
        // The object lies inactive in the scene, so the search has to include inactive ones;
        // switching it on sets her off.
        var rising = Scenes.Find("Skae rises", inactiveToo: true)!;
        rising.SetActive(true);
        Look("rises", 0.8f, 0.6f, 1.2f, 2, 2, 1.5f);
        // She is created at z = 70, so a negative z means that she has passed over the origin.
        // Only then is her height checked.
        game.Until(() => rising.Child("Bird")!.Position.Z < 0);
        Assert.InRange(rising.Child("Bird")!.Position.Y, 5, 30);
    }

    [Theory, Played]
    public void EveryBlowIsSeenComing(bool inWindow)
    {
        using var _ = Begin("ArenaBracelet", inWindow);
        // Jory needs health enough to outlive the whole list of blows, since nothing here defends
        // him.
        Hero.SetHp(10_000, 10_000);
        var (lowest, highest) = game.TakePictures("skae/her");
        Assert.True(lowest < 45_000 && highest < 150_000, $"She takes {lowest} and {highest} triangles.");
        var blows = SkaeDuels.Second.Moves.OfType<Blow>().ToArray();
        foreach (var blow in blows)
        {
            game.Until(static () => Beast.IsIdle && Hero.IsIdle, within: 20);
            // A round holds the blow under test and then the first one that has a Return. It is
            // sent only when both fighters are idle, so that it does not cut into the round
            // before.
            Rules.CurrentBattleData!.Owner.Send(Messages.OnForceSliceMoveSequence, Round.Numbered([[blow, blows.First(static other => other.Return != null)]]));
            game.Until(static () => Beast.IsAttackingCharge);
            // Counted from the start of the charge, this falls 0.1 seconds before the wind-up
            // ends: a wind-up of 1.2 gives 1.1.
            Look("blow", blow.WindUp.Length - 0.1f);
            game.Until(static () => Beast.IsAttackingOnly);
            Look("blow", 0.3f);
        }
    }

    [Theory, Played]
    public void SheCarriesJoryOff(bool inWindow)
    {
        using var _ = Begin("ArenaRidge", inWindow);
        Wound(to: 0);
        Look("grab", 0.9f, 0.8f, 0.35f, 0.35f, 0.5f, 0.7f, 0.9f, 0.6f, 0.8f, 0.8f);
        Assert.True(Hero.Owner.Position.Y > 10);
        // The checks below are about Jory in the open world, so a completed battle alone is not
        // enough to wait for. By then he must hang on no parent and stand near the ground again.
        game.Until(static () => Rules.completedBattle && Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        Look("grab", 0.2f);
        Assert.Null(Hero.Owner.Parent);
        Assert.InRange(Hero.Owner.Position.Y, -0.5f, 1);
    }

    [Theory, Played]
    public void InTheStorySheKeepsHimAndYsoldeGoesOn(bool inWindow)
    {
        // The beast stands near the origin, but the story goes on far away, so that place needs
        // ground of its own. The box is centred at y = -9.6 and 2 high, which puts its top at
        // -8.6, just under the -8.53 where Ysolde is expected.
        Scenes.Register("Ridge", static () =>
        {
            var story = new Story();
            story.Dialogs.Owner.Add(new SceneObject("07_YsoldeAfterSkaeBattle0") { new Dialog { DialogText = "Jory?" } });
            return
            [
                .. Yard.OfFire([], battles: [SkaeBeast.OnTheRidge(new(0, 0, 5))], story: story),
                Complete(FireScriptTests.Places()),
                new("Far ground", layer: WorldCamera.GroundLayer) { new BoxCollider { Centre = new(182, -9.6f, 96), Size = new(60, 2, 60) } },
            ];
        });
        using var _ = Begin("Ridge", inWindow);
        Look("ridge", 0.3f);
        Assert.InRange(Vector3.Distance(Hero.Owner.Position, new(184, -9.5f, 92)), 0, 8);
        Wound(to: 0);
        Look("ridge", 2.6f, 2);
        game.Until(static () => DialogsManager.Instance.LineOnScreen != null, within: 20);
        Look("ridge", 1.6f);
        // The two have changed places: Jory is hidden because Skae has him, and Ysolde is the one
        // who is active.
        Assert.Equal((false, true), (Hero.Owner.IsActive, WorldGame.Instance.YsoldeNPC!.Owner.IsActive));
        Assert.InRange(Vector3.Distance(WorldGame.Instance.YsoldeNPC.Owner.Position, new(182.1f, -8.53f, 95.9f)), 0, 0.5f);
    }

    /// <summary>
    /// Fills in the SkaeThings below the given object and hands the same object back, so that the
    /// call can stand inside a scene's list.
    /// </summary>
    static SceneObject Complete(SceneObject places)
    {
        Extras.Complete(places.Need<SkaeThings>());
        return places;
    }

    [Fact]
    public void WhoLosesToHerMeetsHerTheSameWayAgain()
    {
        using var _ = game = new Bookmark("Skae", "06_FaceTheFlameBird", "TP_Ridge", Level: 3, Gear: 3).Open();
        var traveller = new Traveller(game, Skill.Good) { World = "Skae", GivesUpOnce = true };
        var first = Meet();
        traveller.PlayUntil(static () => Shown.Mode == GameplayTypes.OpenWorld);
        // Meet plays on to the next fight and returns Jory's rotation there. The first call comes
        // before the traveller gives up once, the second after, and the two may differ by 10
        // degrees at most.
        Assert.InRange(Angles.Apart(first, Meet()), 0, 10);

        Quaternion Meet()
        {
            traveller.PlayUntil(static () => Shown.Mode == GameplayTypes.Fight);
            return Hero.Owner.Rotation;
        }
    }

    [Fact]
    public void WhoLeavesWhileSheTakesHimMeetsHerAgain()
    {
        using var _ = game = new Bookmark("Skae", "06_FaceTheFlameBird", "TP_Ridge", Level: 3, Gear: 3).Open();
        var traveller = new Traveller(game, Skill.Good) { World = "Skae" };
        traveller.PlayUntil(static () => Shown.Mode == GameplayTypes.Fight);
        Wound(to: 0);
        // Five seconds after the last wound the game is started again in the middle of her taking
        // him. The traveller must still be able to reach the next step of the story from there.
        game.Wait(5);
        game.StartAgain();
        traveller.PlayUpTo("07_FollowTheFlameBird");
    }

    [Theory, Played]
    public void TheRingOnHerLegCracks(bool inWindow)
    {
        using var _ = Begin("ArenaBracelet", inWindow);
        Wound(to: 0);
        Look("ring", 0.8f, 0.6f, 1, 0.6f, 0.6f, 0.8f, 1, 0.8f);
        game.Until(static () => Rules.completedBattle);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLightOfTheWorldIsItselfAgainWhenSheIsGone(bool forGood)
    {
        var (at, day) = (new Vector3(0, 0, 5), new Vector3(20, 30, 0));
        var lights = Daylight.Create(day, Colour.White, strength: 1, forBeasts: Colour.White);
        var light = lights.Child("Sun")!;
        Scenes.Register("Nest", () =>
            [.. Yard.OfFire([], battles: [forGood ? SkaeBeast.Last(at) : SkaeBeast.ForTheBracelet(at)]), lights, Complete(new("Things") { new SkaeThings { Light = light } })]);
        using var _ = Begin("Nest", inWindow: false);
        // Proves that the fight really turned the light away from the day's angle; without this
        // the last check could pass with a light that was never touched.
        Assert.True(Angles.Apart(Angles.Rotation(day), light.Rotation) > 30);
        // Her last fight has a light of its own.
        Assert.Equal(!forGood, light.IsActive);
        // Her last fight is not ended by wounds alone: after the change of slice she is brought to
        // 5, and three targets finish it. The other fight ends at 0.
        if (forGood)
        {
            Rules.CurrentBattleData!.Owner.Send(Messages.OnChangeSlice);
            Wound(to: 5);
            PressForTargets(3);
        }
        else Wound(to: 0);
        game.Until(() => light.IsActive && Angles.Apart(Angles.Rotation(day), light.Rotation) < 0.1f, within: 20);
    }

    [Theory, Played]
    public void TheLastArrowsPutHerOut(bool inWindow)
    {
        Scenes.Register("Nest", static () => Yard.OfFire([], battles: [SkaeBeast.Last(new(0, 0, 5))]));
        using var _ = Begin("Nest", inWindow);
        Rules.CurrentBattleData!.Owner.Send(Messages.OnChangeSlice);
        Wound(to: 5);
        Look("bubbles", 0.6f, 0.8f, 1.1f);
        // The three targets are split into one and two, so that a picture can be taken in between.
        PressForTargets(1);
        Look("bubbles", 0.2f);
        PressForTargets(2);
        Look("bubbles", 0.1f, 0.2f, 0.3f, 0.8f, 0.8f, 0.9f, 0.9f, 0.9f, 0.6f, 0.6f, 0.8f, 1.2f, 1.5f);
        game.Until(static () => Rules.completedBattle);
    }
}
