/*
 * Lists the fights of the Cinders as one table, which ties a name to a duel, a difficulty and a
 * gear level. The duels themselves are defined in the classes it refers to, and nothing is
 * computed here. Gear never falls from one line to the next: it climbs from 1 to 12, and the last
 * five, all at hell, share 12.
 */
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>Who bites in the Cinders, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class FireFighters
{
    /// <summary>
    /// Built once, so every reader gets the same list. Two names come from nameof, so renaming
    /// those classes changes the names of their meetings too.
    /// </summary>
    public static IReadOnlyList<Meeting> All { get; } =
    [
        new("Ember", HoundDuels.First, easy, Gear: 1),
        new("SecondEmber", HoundDuels.Second, easy, Gear: 1),
        new("Ridge", SkaeDuels.First, medium, Gear: 3),
        new("Sentry", EternalKnight.Duel, easy, Gear: 3),
        new("Hunter", HunterDuels.First, medium, Gear: 5),
        new("DeepHound", HoundDuels.Deep, medium, Gear: 6),
        new("Hounds", HoundDuels.High, medium, Gear: 6),
        new("Watch", EternalKnight.WithAFriend, hard, Gear: 8),
        new("Captain", HunterDuels.Captain, hard, Gear: 9),
        new(nameof(EternalKing), EternalKing.Duel, nightmare, Gear: 9),
        new("PitHound", HoundDuels.OfThePits, hard, Gear: 9),
        new(nameof(Specter), Specter.Duel, nightmare, Gear: 10),
        new("Bracelet", SkaeDuels.Second, hard, Gear: 10),
        new("LastHounds", HoundDuels.ByTheFire, hard, Gear: 10),
        new("LastHunter", HunterDuels.Last, hard, Gear: 10),
        new("Skae", SkaeDuels.Last, nightmare, Gear: 11),
        new("DailyHound", HellHound.Again, hell, Gear: 12),
        new("DailySpecter", Specter.Again, hell, Gear: 12),
        new("DailyHunter", EternalHunter.Again, hell, Gear: 12),
        new("DailyKing", EternalKing.Again, hell, Gear: 12),
        new("FlameBird", SkaeDuels.Daily, hell, Gear: 12),
    ];
}
