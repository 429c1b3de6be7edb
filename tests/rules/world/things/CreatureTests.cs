/*
 * Tests animals, jars and mosquitoes: how they move, flee, pay and return. Tests place the hero
 * with GoTo or StandAt, cause a flight or a hit, and compare Wealth and Told before and after.
 * Long waits go through SkipSeconds, so the return times can be checked to within a few seconds.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class CreatureTests : ThingsTest
{
    [Theory]
    [InlineData("Things", "Rabbit", "ScareRabbit")]
    [InlineData("Things", "Crab", "ScareCrabs")]
    [InlineData("Things", "Paguro", "ScareCrabs")]
    [InlineData("FireThings", "FireToad", "ScareFireToad")]
    public void ACritterKeepsNearItsHomeFleesFromATapLeavesCoinsAndComesBack(string yard, string name, string task)
    {
        Begin(yard);
        var critter = Play.Find(name);
        var (home, farthest) = (critter.Position, 0f);
        for (var i = 0; i < 40; i++)
        {
            SkipSeconds(1);
            // Looks once a second for 40 seconds and keeps the greatest distance from home. At
            // least 0.3 shows that it moves, at most 6 that it stays near.
            farthest = Math.Max(farthest, Vector3.Distance(home, critter.Position));
        }
        Assert.InRange(farthest, 0.3f, 6);

        (critter.Get<Critter>()!.nextActionTimeMin, critter.Get<Critter>()!.nextActionTimeMax) = (999, 999);
        // The long action times just set keep it from starting anything new, and these seconds let
        // a running move end, so the taps meet a critter at rest.
        SkipSeconds(12);
        Tap(GoTo(name), times: 2);
        Play.Wait(0.6f);
        Assert.Equal([task], Told);
        Assert.False(IsSeen(critter));

        // The coins lie under the shared effects object, not under the critter, which is already
        // out of sight.
        var mold = Effects.EffectsPlaceholder!.GetBelow<Collectable>()!;
        Assert.InRange(mold.Owner.Position.Y, 0, 0.05f);
        var before = Wealth;
        StandAt(mold.Owner.Position.X, mold.Owner.Position.Z - 4);
        Tap(mold.Owner, mold.NumTaps);
        // Compares with the wealth before the tapping, so only the mold's coins are counted.
        Assert.InRange(Wealth - before, 2, 6);
        Assert.False(mold.Owner.IsActive);

        // Still away after 175 seconds and back after 180, so its return is held to a span of
        // five.
        SkipSeconds(175);
        Assert.False(IsSeen(critter));
        SkipSeconds(5);
        Assert.True(IsSeen(critter));
        Assert.Equal(Critter.Height, critter.Position.Y, tolerance: 0.01f);
    }

    [Fact]
    public void ARabbitFleesFromTheHeroButNotThroughAWall()
    {
        Begin(static () =>
        [
            Critters.Rabbit(new(0, 0, 10)),
            new("Wall", at: new(0, 0, 11.5f), layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(30, 4, 1) } },
        ]);
        var rabbit = Play.Find("Rabbit");
        // The wall fills z from 11 to 12. The rabbit at 10, with the hero 1.5 behind it, has to
        // flee forward but stop before 11.
        rabbit.Position = new(0, Critter.Height, 10);
        StandAt(0, 8.5f);
        Play.Until(() => Told.Contains("ScareRabbit"), within: 0.5f);
        Assert.InRange(rabbit.Position.Z, 10.2f, 11);
    }

    [Theory]
    [InlineData("Crow", "ScareCrow"), InlineData("Seagull", "ScareCrabs")]
    public void ABirdFliesFromTheHeroOnceAndReturnsToItsPerch(string name, string task)
    {
        Begin();
        var perch = Play.Find(name).Position;
        var bird = GoTo(name, away: 2);
        Play.Wait(1.5f);
        Assert.True(bird.Position.Y > 3);
        // He steps back from the perch, so that he does not scare it again when it lands.
        StandAt(perch.X, perch.Z - 6);
        SkipSeconds(60);
        Assert.False(bird.IsActive);
        SkipSeconds(66);
        // It must sit on the exact perch and, by the next line, play its resting clip. One entry
        // in Told shows that it fled once.
        Assert.Equal((true, perch), (bird.IsActive, bird.Position));
        Assert.True(bird.GetBelow<Animator>()!.Current.Is("stay"));
        Assert.Equal([task], Told);
    }

    /// <summary>
    /// The last number is the time in seconds after which the thing is whole again.
    /// </summary>
    [Theory]
    [InlineData("Things", "Clay", "BrokeJar", 242)]
    [InlineData("FireThings", "Jar", "BrokeJar", 242)]
    [InlineData("FireThings", "Beetle", "ScareBeetles", 67)]
    public void AJarOrABeetlePaysOnceAndIsBackLater(string yard, string name, string task, int seconds)
    {
        Begin(yard);
        var thing = GoTo(name, away: name == "Jar" ? 8 : 3.5f);
        // The second round strikes the same object, so it works only if the thing has really come
        // back.
        for (var round = 1; round <= 2; round++)
        {
            var before = Wealth;
            Strike(thing, times: 2);
            Assert.InRange(Wealth - before, 1, 4);
            Assert.Equal(round, Told.Count(news => news == task));
            SkipSeconds(7);
            Assert.False(IsSeen(thing));
            // The pieces have to be cleared away well before the jar returns.
            Assert.Null(Scenes.Find("Broken jar"));
            SkipSeconds(seconds - 7);
        }
    }

    [Fact]
    public void MosquitoesDieOfArrowsAndTheBlueOneForGood()
    {
        Begin("FireThings");
        Play.Wait(5);
        var gems = GameData.Gems;
        foreach (var pest in Scenes.FindAll<HoveringPest>())
        {
            // Each pest circles its own place, x -2 or 2. The lower limit shows that it has left
            // the exact spot, the upper that it stays near.
            Assert.InRange(Vector3.Distance(pest.Owner.Position, new(pest is Mosquito ? -2 : 2, 2.2f, 16)), 0.01f, 2.6f);
            // Holds it still, so the arrow does not miss by chance.
            pest.Wander = false;
            Shoot(GoTo(pest.Owner.Name, away: 7));
            Play.Until(() => pest.IsDestroyed, within: 1);
        }
        Assert.Equal(["Mosquito", "BlueMosquito"], Told);
        Assert.Empty(Play.Find("Swarm").Get<EnemySpawner>()!.Enemies);

        KillAndStartAgain();
        // Only the ordinary mosquito comes back. The blue one's death and its single gem are
        // saved.
        Assert.IsType<Mosquito>(Assert.Single(Scenes.FindAll<HoveringPest>()));
        Assert.Equal(gems + 1, GameData.Gems);
    }

    [Fact]
    public void TheTargetsOfAChallengeCountForNoQuestAndMosquitoesPayNothingThere()
    {
        Begin(static () => [new("Swarm") { new EnemySpawner { UsedInBowChallenge = true, EnemyPrefab = Insects.Mosquito(default), MaxEnemies = 9 } }]);
        Assert.Equal(9, Scenes.FindAll<Mosquito>().Count);
        // Calls the hit directly, since only its effect on gold and quests matters here, not the
        // aim.
        foreach (var pest in Scenes.FindAll<Mosquito>()) pest.OnHit();
        Assert.Equal(0, GameData.Gold);

        var jar = Scenes.Add(Jars.Target("Jar", new(0, 0, 5)));
        jar.Get<ArrowTarget>()!.UsedInBowChallenge = true;
        jar.Send(Messages.OnArrowHit);
        // Covers the nine mosquitoes as well as the jar, because Told has been empty since the
        // beginning.
        Assert.Empty(Told);
    }
}
