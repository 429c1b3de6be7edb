using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Who waits in the Shallows while no story is told there.</summary>
public static class ShoreBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        FishPirate.Duel.Roaming("beachcomber", WreckBeach.Sands, easy),
        Corsair.Duel.Once("toll", PalmCoast.Toll, medium),
        FishPirate.WithAFriend.Roaming("tar pits", PalmCoast.TarPits, medium),
        Crab.WithFriends.Roaming("pools", CrabFlats.Pools, medium),
        TitanCrab.Duel.Once("titan crab", CrabFlats.Reef, hard),
        Corsair.Duel.Roaming("islander", QuillopIsland.Meadow, hard),
        FishPirate.Duel.Roaming("totem", PiratesTotem.Ring, medium),
        Corsair.WithAFriend.Once("skull guard", SkullCave.Forecourt, hard),
        Reefgrin.Duel.Once("reefgrin", SkullCave.Lair, nightmare),
        KelmarBeast.First(BaseCamp.Surf),
        KelmarBeast.Last(OpenSea.Whirl),
    ];
}
