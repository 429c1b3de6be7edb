using System.Numerics;
using Content.Frisel;
using Content.Kelmar;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Tests;

public class GoalOnTheWayTests
{
    static readonly Dictionary<string, Content.Way[]> ways = new() { ["Frisel"] = Roads.All, ["Kelmar"] = Paths.All, ["Skae"] = CinderRoads.All };

    /// <summary>What lies beside all ways is looked for with the map. But it must not depend on a step to the left whether something begins.</summary>
    [Theory, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void WhoFollowsTheWayToAGoalDoesNotRunPastIt(string world)
    {
        using var game = PlayedGame.Start(world, inWindow: false);
        var goals = Scenes.FindAll<ReachTrigger>(inactiveToo: true).Where(static goal => goal.Get<SphereCollider>() != null).ToList();
        Assert.NotEmpty(goals);
        Assert.All(goals, goal =>
        {
            var (at, radius) = (goal.Owner.Position, goal.Get<SphereCollider>()!.Radius);
            // How many of those who run on its left, in its middle and on its right come to the goal.
            var met = ways[world].Select(way => new[] { -way.Width / 2, 0, way.Width / 2 }.Count(side => way.Every(0.5f).Any(spot =>
                Vector2.Distance(spot.Moved(side, 0).Point, new(at.X, at.Z)) < radius))).ToList();
            Assert.True(met.Contains(3) || met.TrueForAll(static runners => runners == 0), $"One runs past {goal.Owner.Name} at {at}.");
        });
    }
}
