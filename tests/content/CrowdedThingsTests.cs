using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Whoever reaches for one thing must not get hold of another.</summary>
public class CrowdedThingsTests
{
    const float Least = 0.7f;

    [Theory, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void NoTwoThingsToTouchStandInOneAnother(string world)
    {
        using var game = PlayedGame.Start(world, inWindow: false);
        // Those of every chapter, for some lie there from one to the next. What has the same name grows again in its old place.
        SceneObject[] things = [.. Scenes.FindAll<Collectable>(inactiveToo: true).Select(static one => one.Owner).Distinct().OrderBy(static one => one.Position.X)];
        var problems =
            from i in Enumerable.Range(0, things.Length)
            from other in things.Skip(i + 1).TakeWhile(other => other.Position.X - things[i].Position.X < Least)
            where other.Name != things[i].Name && Vector3.Distance(things[i].Position, other.Position) < Least
            select $"{things[i].Name} and {other.Name} at {other.Position}";
        Assert.True(things.Length > 50, $"{things.Length} things");
        Assert.Empty(problems);
    }
}
