using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>Who waits in the Cinders when nobody tells their story, in the order in which the ways lead to them.</summary>
static class CinderBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        HellHound.Duel.Roaming("ember", AshRoad.Embers, easy),
        SkaeDuels.First.Once("skae1", Ridge.Duel, medium),
        HellHound.WithAFriend.Roaming("hounds", LavaFields.Den, medium),
        Specter.Duel.Once("specter", LavaPits.Ring, nightmare),
        SkaeDuels.Second.Once("skae2", LavaPits.Perch, hard),
        SkaeDuels.Last.Once("skae3", Eyrie.Lair, nightmare),
    ];
}
