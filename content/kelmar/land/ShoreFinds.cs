using System.Numerics;
using Engine;
using static Content.Nooks;

namespace Content.Kelmar;

/// <summary>What there is to tap in the Shallows. Places hide their treasures by hand; small change lies about by rule.</summary>
public static class ShoreFinds
{
    public static readonly Scatter Wayside = Content.Wayside.Of(Jars.Clay, Plant, Plant, static at => Pickups.Coconut("Coconut", at));

    static SceneObject Plant(Vector3 at) => Pickups.TropicalPlant("TropicalPlant", at);

    /// <summary>Shells lie where the tide leaves them.</summary>
    public static readonly Scatter Tideline = new("Tideline", Apart: 9, static site =>
        site.FromRim is > 0.5f and < 16 && site.FromWays > 1 && site.FromClearings > 1 && site.Spot.OnGround() is { Y: < 1.6f } at && site.Chance(0.4f) ? Nearby(Openers.Shell("Shell", at)) : null)
    { Clearance = 1.2f };

    /// <param name="name">It is saved by this.</param>
    public static SceneObject Chest(Func<string, Vector3, float, SceneObject> kind, string name, Spot spot) => kind("Chest_Kelmar" + name, spot.OnGround(), spot.Yaw);

    /// <inheritdoc cref="Chests.Buried"/>
    public static SceneObject Buried(Func<string, Vector3, float, SceneObject> kind, string name, Spot spot) => Chests.Buried(Chest(kind, name, spot));

    /// <summary>A barred rock with a chest in it. Levers open it.</summary>
    public static SceneObject Riddle(string name, Spot spot, Spot order) => LeverRiddle.Create("Kelmar" + name,
        Placing.Stony(Secrets.Barred(name, $"Gate_Kelmar{name}", spot.OnGround(), spot.Yaw, Chest(Chests.Middle, name, default))), spot, order);

    public static IEnumerable<SceneObject> Crabs(params Spot[] spots) => spots.Select(static (spot, i) => Nearby(i % 3 == 2 ? Critters.HermitCrab(spot.OnGround()) : Critters.Crab(spot.OnGround())));

    /// <summary>Pirates lose things.</summary>
    public static IEnumerable<SceneObject> Purses(params Spot[] spots) => spots.Select(static spot => Nearby(Satchels.Gold("Satchel", spot.OnGround())));

    public static IEnumerable<SceneObject> Gulls(params Spot[] spots) => spots.Select(static spot => Nearby(Birds.Seagull(spot.OnGround())));

    public static SceneObject GullsOver(Spot spot, float height = 12) => Birds.Gull(spot.OnGround(height));
}
