using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>Who waits in the Cinders when nobody tells their story, in the order in which the ways lead to them.</summary>
static class CinderBeasts
{
    public static IEnumerable<SceneObject> Build() =>
    [
        EternalKnight.Duel.Roaming("sentry", Ridge.Watch, easy),
        SkaeDuels.First.Once("skae1", Ridge.Duel, medium),
        EternalHunter.Duel.Roaming("hunter", OldBattlefield.Hunt, medium),
        HellHound.WithAFriend.Roaming("hounds", LavaFields.Den, medium),
        EternalKing.Duel.Once("king", KingsTomb.Court, nightmare),
        Specter.Duel.Once("specter", LavaPits.Ring, nightmare),
        SkaeDuels.Second.Once("skae2", LavaPits.Perch, hard),
        SkaeDuels.Last.Once("skae3", Eyrie.Lair, nightmare),
        .. Prowlers.Build(),
    ];
}
