using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>The lesser beasts beside the ways. Nobody has to fight them, they come back, and they are worse the higher one climbs.</summary>
public static class Roamers
{
    public static IEnumerable<SceneObject> Build() => [.. AtTheDen(), .. AtTheRiver(), .. OnTheHeights(), .. Elsewhere()];

    // The story has fights of its own in these places first.
    public static IEnumerable<SceneObject> AtTheDen() =>
        [Neighbours.Gnawer.Roaming("prowl", WolfDen.Prowl, easy), Neighbours.Lurker.Roaming("thicket", WolfDen.Thicket, medium)];

    public static IEnumerable<SceneObject> AtTheRiver() =>
        [Marauder.WithTwoFriends.Roaming("toll", River.Toll, medium), (Ranger.Duel with { Band = (2, 2) }).Roaming("stores", River.Stores, medium)];

    public static IEnumerable<SceneObject> OnTheHeights() =>
    [
        Marauder.StarSeller.Roaming("shallows", FrozenLake.Shallows, hard),
        Marauder.Duel.Roaming("bend", HighPass.Bend, nightmare),
        RunicWolf.Duel.Roaming("heath", StoneCircle.Heath, nightmare),
    ];

    public static IEnumerable<SceneObject> Elsewhere() =>
    [
        RunicWolf.Duel.Roaming("windfall", OldWood.Windfall, easy),
        Ranger.Duel.Roaming("butts", UlgrotsCamp.Butts, hard),
    ];
}
