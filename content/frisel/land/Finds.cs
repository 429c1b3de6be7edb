using System.Numerics;
using Engine;
using static Content.Nooks;

namespace Content.Frisel;

/// <summary>What there is to tap in Rimewold. Places hide their treasures by hand; small change lies about by rule.</summary>
public static class Finds
{
    public static readonly Scatter Wayside = Content.Wayside.Of(
        Jars.Clay, static at => Pickups.RedMushroom("RedMushroom", at), static at => Pickups.ArcticHerb("ArcticHerb", at), static at => Pickups.GreenMushroom("GreenMushroom", at));

    /// <param name="name">It is saved by this.</param>
    public static SceneObject Chest(Func<string, Vector3, float, SceneObject> kind, string name, Spot spot) =>
        kind("Chest_Frisel" + name, spot.OnGround(), spot.Yaw);

    /// <summary>A walled-up rock with a great chest in it.</summary>
    public static SceneObject Grotto(string name, Spot spot) =>
        Snowy(Secrets.Wall($"Persistent_Frisel{name}Wall", spot.OnGround(), spot.Yaw, Chests.Big($"Chest_Frisel{name}Grotto", default)));

    /// <summary>A rock with a chest in it, whose front is none.</summary>
    public static SceneObject Hideaway(string name, Spot spot) =>
        Snowy(Secrets.Hideaway(name, spot.OnGround(), spot.Yaw, Chests.Small("Chest_Frisel" + name, default)));

    /// <summary>A barred rock with a chest in it. Levers open it.</summary>
    public static SceneObject Riddle(string name, Spot spot, Spot order) => LeverRiddle.Create("Frisel" + name,
        Snowy(Secrets.Barred(name, $"Gate_Frisel{name}", spot.OnGround(), spot.Yaw, Chests.Middle("Chest_Frisel" + name, default))), spot, order);

    /// <inheritdoc cref="Viewpoints.Over"/>
    public static SceneObject Viewpoint(string name, Spot spot) => Placing.Stony(Viewpoints.Over(name, spot.OnGround(), spot.Yaw, ring: Rocks.Ring));

    static SceneObject Snowy(SceneObject grotto)
    {
        grotto.Add(new SceneObject("Snow") { new ModelView(Rocks.SnowOnTheGrotto) });
        return Placing.Stony(grotto);
    }

    public static IEnumerable<SceneObject> Rabbits(params Spot[] spots) => spots.Select(spot => Nearby(Critters.Rabbit(spot.OnGround())));

    public static IEnumerable<SceneObject> Crows(params Spot[] spots) => spots.Select(spot => Nearby(Birds.Crow(spot.OnGround())));

    public static SceneObject Eagle(Spot over) => Birds.Eagle(over.OnGround(15));
}
