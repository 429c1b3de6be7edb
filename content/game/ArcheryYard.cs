using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>All that Ysolde's bow is good for, and the works of the fire world, for those who make them.</summary>
public static class ArcheryYard
{
    public static IEnumerable<SceneObject> Build() => With(
    [
        Jars.Target("Near jar", new(-3, 0, 12)), Jars.Target("Far jar", new(10, 0, 52)),
        new("Drifter") { Marks.Drifting(Jars.Target("Drifting jar", new(-8, 4, 24)), to: new(-2, 4, 24)) },
        Barrels.Target(new(4, 0, 14)),
        Bats.Swarm("Bats", new(-11, 4, 14), count: 3), Bats.Swarm("Embers", new(9, 5, 22), count: 2, Character.ID.FlameBat),
        Marks.SecretGem("Persistent_YardGem", new(-2, 6, 18)),
        Marks.Secret("Yard_Secret", new(14, 0.25f, 14), 200, Chests.Big("Yard_SecretChest", default)),
        Marks.Bubble(new(-14, 1, 5), radius: 2), Jars.Target("Guarded jar", new(-14, 0, 5)),
        BowPlaces.Spot("BowSpot", new(5, 0, 3), 0),

        BowPlaces.JarChallenge(new(-24, 0, -12), 270), BowPlaces.BatChallenge(new(0, 0, -24), 180), BowPlaces.BarrelChallenge(new(24, 0, -12), 90),

        Crystals.Red(new(-5, 0, -8)), Crystals.Relic("Yard_Relic", new(5, 0, -8)), Crystals.LooseGem(new(0, 0, -12)),
        TurningPlatforms.Puzzle(new(-36, 0.25f, 24), 0),
        Loaded(Siege.Catapult(new(36, 0, 24), 0)), Siege.BarrelToBuild(new(31, 0, 22)),
    ]);

    /// <summary>A yard in which she has her bow, and both kinds of arrows, and the texts of the fire world.</summary>
    public static IEnumerable<SceneObject> With(IEnumerable<SceneObject> things) =>
        [new("Armoury") { new Armoury() }, .. Yard.OfFire(things)];

    static SceneObject Loaded(SceneObject catapult)
    {
        catapult.Get<Catapult>()!.ShowBarrel();
        return catapult;
    }

    sealed class Armoury : Component
    {
        protected override void WhenStarted()
        {
            LocalizationsManager.Instance.ParseLocalizationXML(WyrmbinderDataLoader.Instance.localizationsSkae);
            (Wyrmbinder.Ysolde.BowDiscovered, Wyrmbinder.Ysolde.BowExplosiveDiscovered) = (true, true);
            WorldGame.IfAny?.HUD.CheckYsoldeIcon();
        }
    }
}
