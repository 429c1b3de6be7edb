using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>Who is up beside the ways and need not be fought. They come back, and are worse the nearer one comes to the eyrie.</summary>
public static class Prowlers
{
    public static IEnumerable<SceneObject> Build() => [.. Elsewhere(), .. OnTheOldRoad(), .. AtTheTomb(), .. AroundThePits(), .. BelowTheEyrie()];

    public static IEnumerable<SceneObject> Elsewhere() => [HellHound.Duel.Roaming("cinderfield", AshRoad.Cinderfield, easy)];

    /// <summary>When the story is told, he has company: who still wants to fight then wants more than one at a time.</summary>
    public static IEnumerable<SceneObject> WithCompany() => [HellHound.InAPack.Roaming("pack", AshRoad.Cinderfield, medium)];

    // The story has fights of its own in these places first.
    public static IEnumerable<SceneObject> OnTheOldRoad() =>
        [HellHound.InAPack.Roaming("embers", AshRoad.Embers, medium), EternalHunter.Duel.Roaming("scrapyard", SiegeYard.Dump, medium)];

    public static IEnumerable<SceneObject> AtTheTomb() => [EternalKnight.Duel.Roaming("late watch", KingsTomb.Watch, hard)];

    public static IEnumerable<SceneObject> AroundThePits() => [HellHound.Duel.Roaming("kennel", LavaPits.Den, nightmare)];

    public static IEnumerable<SceneObject> BelowTheEyrie() => [EternalHunter.Duel.Roaming("ledge", Eyrie.Ledge, nightmare)];
}
