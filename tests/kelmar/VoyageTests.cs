/*
 * Lets simulated players of four skills fight the voyage and measures how long it lasts until the
 * boat breaks. Each skill plays four seeded fights; the hero must survive each one, the battle
 * must not count as completed, and the mean length must lie within bounds.
 */
using Content;
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The fight that nobody wins is a fight all the same, and nobody pays for having lost it.</summary>
public class VoyageTests : ArenaTest
{
    static readonly Meeting voyage = Arena.Meetings.Single(static meeting => meeting.Name == "Voyage");

    protected override IEnumerable<SceneObject> Build() => Arena.For(voyage);

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void LastsLongEnoughToHopeAndThenTheBoatBreaks(int player)
    {
        // Player 0 answers nothing and strikes about once in a hundred seconds, so even one who
        // hardly plays must live to see the boat break.
        var skill = player switch { 0 => Skill.Weak with { Answers = 0, SwipesPerSecond = 0.01f }, 1 => Skill.Weak, 2 => Skill.Average, _ => Skill.Good };
        var seconds = 0f;
        for (var seed = 1; seed <= 4; seed++)
        {
            BeginFight(seed);
            BalanceTest.Arrival(voyage).GiveTo(Hero);
            var began = TimeManager.time;
            var duelist = new Duelist(Hero, Beast, skill, new Fingers());
            var (body, boat) = (Hero.Owner.Child("jory")!, Scenes.FindFirst<Boat>()!.Owner);
            // His death ends the wait too, so that the check below reports it and not the time
            // limit.
            Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene || Hero.IsDead, within: 200, meanwhile: () =>
            {
                duelist.Play();
                // Measured in the boat's own coordinates, so the limit holds however the boat lies
                // or moves.
                Assert.True(boat.PointToLocal(body.Position).Z < Hulls.Tobrics.Length, "He strikes from thin air.");
            });
            Fingers.LetGo();
            Assert.False(Hero.IsDead, "He should not have had to fall.");
            // Adds a quarter of each fight, which makes the sum a mean; the 4 must match the
            // number of seeds.
            seconds += (TimeManager.time - began) / 4;
            Until(static () => Rules.CurrentGameplayType == GameplayTypes.OpenWorld, within: 12);
            Assert.False(Rules.completedBattle);
        }
        Terminal.Say($"Voyage {player} {seconds:F0} s");
        Assert.InRange(seconds, 23, 92);
    }
}
