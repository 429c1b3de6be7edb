/*
 * Lists the story's duels, each with a name, a difficulty and a gear number. The duels are objects
 * that other code shares, while difficulty belongs to the entry: Ulgrot.Duel is hard here, yet
 * easy where he stands in his camp.
 */
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>Who bites in Rimewold, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class SnowFighters
{
    /// <summary>
    /// Built once, when the class is first used. Gear never falls from one entry to the next,
    /// though difficulty may. Names from nameof follow a renamed class; the quoted ones don't.
    /// </summary>
    public static IReadOnlyList<Meeting> All { get; } =
    [
        new("Prologue", FriselDuels.First, easy, Gear: 1),
        new(nameof(HungryWolf), HungryWolf.Duel, easy, Gear: 1),
        new("Gnawer", Neighbours.Gnawer, easy, Gear: 1),
        new("Lurker", Neighbours.Lurker, easy, Gear: 1),
        new(nameof(RunicWolf), RunicWolf.Duel, medium, Gear: 3),
        new("Landing", RunicWolf.InHisDen, medium, Gear: 3),
        new(nameof(Marauder), Marauder.Duel, medium, Gear: 6),
        new("Ambush", Marauder.WithAFriend, medium, Gear: 6),
        new(nameof(Ranger), Ranger.Duel, medium, Gear: 6),
        new(nameof(Ulgrot), Ulgrot.Duel, hard, Gear: 7),
        new("RearGuard", Ranger.LeftBehind, hard, Gear: 7),
        new("Satchel", FriselDuels.Second, hard, Gear: 8),
        new("StarSeller", Marauder.StarSeller, hard, Gear: 9),
        new(nameof(IceGolem), IceGolem.Duel, nightmare, Gear: 9),
        new("Scout", RunicWolf.Scout, hard, Gear: 10),
        new(nameof(Murkjaw), Murkjaw.Duel, nightmare, Gear: 10),
        new("Frisel", FriselDuels.Last, nightmare, Gear: 11),
        new(nameof(Vilemaw), Vilemaw.Duel, hell, Gear: 12),
        new("DailyUlgrot", Ulgrot.Again, hell, Gear: 12),
        new("DailyFrisel", FriselDuels.Rested, hell, Gear: 12),
    ];
}
