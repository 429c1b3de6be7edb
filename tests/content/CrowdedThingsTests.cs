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

    /// <summary>A chest in a crystal, a jar in a barrel, an arrow under a wheel: also what only one chapter has.</summary>
    [Theory, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void NothingToTouchStandsInSomethingSolid(string world)
    {
        const float Middle = 0.45f, Reaches = 0.3f;
        using var game = PlayedGame.Start(world, inWindow: false);
        game.Frames(2);
        // A chest below its own sand.
        var buried = Scenes.FindAll<KelmarSecretChest>(inactiveToo: true).Select(static sand => sand.SecretTreasure.GetBelow<TreasureChest>(inactiveToo: true)!.Owner);
        var (near, problems) = (new List<Collider>(), new HashSet<string>());
        foreach (var thing in Scenes.FindAll<Collider>(inactiveToo: true).Select(static one => one.Owner).Where(IsTouched).Except(buried).Distinct())
        {
            Physics.Near(thing.Position + new Vector3(0, Middle, 0), Reaches, Layers.Mask(Layers.Default, WorldCamera.GroundLayer, Layers.Tappable), near);
            foreach (var solid in near.Where(solid => !solid.IsTrigger && solid.Owner.Name is not ("Land" or "Jetty") && !Holds(thing, solid.Owner) && !Holds(solid.Owner, thing)))
                problems.Add($"{thing.Name} at {thing.Position} stands in {solid.Owner.Name}");
        }
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    static bool IsTouched(SceneObject thing) =>
        thing.Get<Collectable>() != null || thing.Get<TreasureChest>() != null || thing.Get<OnTapEvent>() != null || thing.Get<Jar>() != null;

    static bool Holds(SceneObject whole, SceneObject? part) => part != null && (part == whole || Holds(whole, part.Parent));
}
