/*
 * Gathers the scene objects of the beach's encounters, most of them built from a duel, a name, a
 * place and a difficulty. KelmarBeast's two entries take only a place.
 */
using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Who waits in the Shallows while no story is told there.</summary>
public static class ShoreBeasts
{
    /// <summary>
    /// The list is filled at the call and not while it is read, so each call runs every factory
    /// again.
    /// </summary>
    public static IEnumerable<SceneObject> Build() =>
    [
        PirateDuels.Beachcomber.Roaming("beachcomber", WreckBeach.Sands, easy),
        CorsairDuels.Toll.Once("toll", PalmCoast.Toll, medium),
        PirateDuels.TarBoiler.Roaming("tar pits", PalmCoast.TarPits, medium),
        CrabDuels.Pools.Roaming("pools", CrabFlats.Pools, medium),
        TitanCrab.Duel.Once("titan crab", CrabFlats.Reef, hard),
        CorsairDuels.Islander.Roaming("islander", QuillopIsland.Meadow, hard),
        FishPirate.Duel.Roaming("totem", PiratesTotem.Ring, medium),
        CorsairDuels.SkullGuard.Once("skull guard", SkullCave.Forecourt, hard),
        Reefgrin.Duel.Once("reefgrin", SkullCave.Lair, nightmare),
        KelmarBeast.First(BaseCamp.Surf),
        KelmarBeast.Last(OpenSea.Whirl),
    ];
}
