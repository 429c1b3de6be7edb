using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Who bites by the sea, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class SeaFighters
{
    public static IReadOnlyList<Meeting> Ashore { get; } =
    [
        new("Beachcomber", FishPirate.Duel, easy, Gear: 1),
        new("ShoreCrab", Crab.Duel, easy, Gear: 2),
        new(nameof(Corsair), Corsair.Duel, medium, Gear: 5),
        new("TwoPirates", FishPirate.WithAFriend, medium, Gear: 5),
        new("FlatCrab", Crab.WithFriends, medium, Gear: 6),
        new(nameof(TitanCrab), TitanCrab.Duel, hard, Gear: 7),
        new("Islander", Corsair.Duel, hard, Gear: 8),
        new("Salvager", FishPirate.Gentle, easy, Gear: 9),
        new("ToothPicker", FishPirate.WithAFriend, hard, Gear: 9),
        new("SkullGuard", Corsair.WithAFriend, hard, Gear: 10),
        new(nameof(Reefgrin), Reefgrin.Duel, nightmare, Gear: 10),
        new("DailyFishPirate", FishPirate.Again, hell, Gear: 12),
        new("DailyCorsair", Corsair.Again, hell, Gear: 12),
        new("DailyReefgrin", Reefgrin.Again, hell, Gear: 12),
        new("DailyTitanCrab", TitanCrab.Again, hell, Gear: 12),
    ];

    /// <summary>Who comes to the beach, but not out of the water.</summary>
    public static IReadOnlyList<Meeting> InTheShallows { get; } = [new("Splash", KelmarDuels.First, easy, Gear: 3)];

    /// <summary>Those who are met on the waves.</summary>
    public static IReadOnlyList<Meeting> AtSea { get; } =
    [
        new("Voyage", KelmarDuels.Second, hard, Gear: 9),
        new("Kelmar", KelmarDuels.Last, nightmare, Gear: 11),
        new("DailyKelmar", KelmarDuels.Again, hell, Gear: 12),
    ];

    public static IEnumerable<Meeting> All => [.. Ashore, .. InTheShallows, .. AtSea];
}
