using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Nooks;

namespace Content.Skae;

/// <summary>What there is to tap and to shoot at in the Cinders. Places hide their treasures by hand; small change lies about by rule.</summary>
static class AshFinds
{
    public static readonly Scatter Wayside = Content.Wayside.Of(Jars.Target, Crystals.Red, Crystals.Red, Insects.Beetle);

    /// <param name="name">It is saved by this.</param>
    public static SceneObject Chest(Func<string, Vector3, float, SceneObject> kind, string name, Spot spot)
    {
        var chest = kind("Chest_Skae" + name, spot.OnGround(), spot.Yaw);
        // An army has been here, and was thirsty.
        chest.Get<RewardData>()!.Rewards.RemoveAll(static reward => reward.RewardType == Item.ItemID.Potion);
        return chest;
    }

    /// <summary>A walled-up rock, with a stone in it that tells a code.</summary>
    public static SceneObject Grotto(string name, Spot spot) => Basalt.Stony(Secrets.Wall($"Persistent_Skae{name}Wall", spot.OnGround(), spot.Yaw,
        new("Hoard")
        {
            // Where it is read past Jory.
            new SceneObject("Shelf", at: new(-0.58f, 0.7f, -0.4f), scale: new(0.75f)) { CodeStone.For(Artifact.ArtifactTypes.RuneOfTheFencer, default, 0) },
            new SceneObject("Ledge", at: new(0, 0, -0.3f), scale: new(1.7f)) { new ModelView(Basalt.Stone) },
        }));

    /// <summary>A barred rock with a chest in it. Levers open it.</summary>
    public static SceneObject Riddle(string name, Spot spot, Spot order) => LeverRiddle.Create("Skae" + name,
        Basalt.Stony(Secrets.Barred(name, $"Gate_Skae{name}", spot.OnGround(), spot.Yaw, Chest(Chests.Middle, name, default))), spot, order);

    public static IEnumerable<SceneObject> Toads(params Spot[] spots) => spots.Select(static spot => Nearby(Critters.FireToad(spot.OnGround())));

    /// <summary>They open at a third tap, spit out what they have, and close again.</summary>
    public static IEnumerable<SceneObject> LavaFlowers(string name, params Spot[] spots) =>
        spots.Select((spot, i) => Nearby(Openers.LavaFlower($"LavaFlower_{name}{i + 1}", spot.OnGround())));

    /// <summary>Two at each spot, and others when those are shot.</summary>
    public static IEnumerable<SceneObject> Mosquitoes(params Spot[] spots) => spots.Select(static spot =>
        Nearby(new("Mosquitoes", spot.OnGround(2.6f)) { new EnemySpawner { EnemyPrefab = Insects.Mosquito(default), MaxEnemies = 2 } }));

    public static IEnumerable<SceneObject> Beetles(params Spot[] spots) => spots.Select(static spot => Nearby(Insects.Beetle(spot.OnGround())));

    /// <summary>The rare one with a gem. There is none after it in its place.</summary>
    public static SceneObject Sapphire(string name, Spot spot) => Insects.BlueMosquito($"Persistent_SkaeSapphire{name}", spot.OnGround(3));

    /// <summary>Loose rocks, for an arrow, on somebody's savings.</summary>
    public static SceneObject Heap(string name, Spot spot) =>
        Breakables.Heap($"Persistent_Skae{name}Heap", spot.OnGround(), spot.Yaw, Satchels.Gold($"Persistent_Skae{name}Savings", default));
}
