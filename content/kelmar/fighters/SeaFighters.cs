using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Who bites by the sea, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class SeaFighters
{
    public static IReadOnlyList<Meeting> Ashore { get; } =
    [
        new("Beachcomber", PirateDuels.Beachcomber, easy, Gear: 1),
        new("ShoreCrab", CrabDuels.Shore, easy, Gear: 2),
        new("LateGuest", CrabDuels.LateGuest, easy, Gear: 3),
        new(nameof(Corsair), CorsairDuels.Toll, medium, Gear: 5),
        new("FlatCrab", CrabDuels.Pools, medium, Gear: 6),
        new(nameof(TitanCrab), TitanCrab.Duel, hard, Gear: 7),
        new("HighTide", CrabDuels.HighTide, nightmare, Gear: 8),
        new("TwoPirates", PirateDuels.TarBoiler, medium, Gear: 7),
        new("Bather", PirateDuels.Bather, medium, Gear: 7),
        new("Islander", CorsairDuels.Islander, hard, Gear: 8),
        new("Salvager", PirateDuels.Salvager, easy, Gear: 9),
        new("ToothPicker", PirateDuels.ToothPicker, hard, Gear: 9),
        new("SkullGuard", CorsairDuels.SkullGuard, hard, Gear: 10),
        new(nameof(Reefgrin), Reefgrin.Duel, nightmare, Gear: 10),
        new("Cook", CorsairDuels.Cook, nightmare, Gear: 11),
        new("Kicker", PirateDuels.Kicker, nightmare, Gear: 12),
        new("Fencer", PirateDuels.Fencer, nightmare, Gear: 12),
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
