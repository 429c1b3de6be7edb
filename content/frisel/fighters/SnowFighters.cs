using Engine;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>Who bites in Rimewold, in the order of the story. A line here gives a fighter his arena, his voice and his tests.</summary>
public static class SnowFighters
{
    public static IReadOnlyList<Meeting> All { get; } =
    [
        new("Prologue", FriselDuels.First, easy, Gear: 1),
        new(nameof(HungryWolf), HungryWolf.Duel, easy, Gear: 1),
        new(nameof(RunicWolf), RunicWolf.Duel, medium, Gear: 2),
        new(nameof(Marauder), Marauder.Duel, medium, Gear: 4),
        new("Ambush", Marauder.WithAFriend, medium, Gear: 4),
        new(nameof(Ranger), Ranger.Duel, medium, Gear: 4),
        new(nameof(Ulgrot), Ulgrot.Duel, hard, Gear: 6),
        new("Satchel", FriselDuels.Second, hard, Gear: 7),
        new(nameof(Murkjaw), Murkjaw.Duel, nightmare, Gear: 9),
        new(nameof(IceGolem), IceGolem.Duel, nightmare, Gear: 9),
        new("Frisel", FriselDuels.Last, nightmare, Gear: 10),
        new(nameof(Vilemaw), Vilemaw.Duel, hell, Gear: 12),
    ];

    public static IEnumerable<SoundName> Cries =>
        All.Select(static meeting => meeting.Duel.Fighter.Voice()).SelectMany(static voice => voice.beastGroan.Concat(voice.beastHit)).Distinct();
}
