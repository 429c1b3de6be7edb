using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>Who waits in the valley, in the order in which the road leads to them.</summary>
public static class ValleyBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        HungryWolf.Duel.Roaming("first", WolfDen.Lair, easy),
        RunicWolf.Duel.Once("runic wolf", OldWood.Dooryard, medium),
        IceGolem.Duel.Roaming("golem", FrozenLake.Golem, easy),
        Ulgrot.Duel.Roaming("goblins", UlgrotsCamp.Ring, easy),
        Murkjaw.Duel.Once("murkjaw", MurkjawsHollow.Hollow, nightmare),
        FriselDuels.Second.Once("frisel", FriselsHall.Lair, easy),
        .. Roamers.Build(),
    ];
}
