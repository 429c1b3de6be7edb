using System.Numerics;
using Engine;
using static Wyrmbinder.MonsterSpawner;

namespace Content;

/// <summary>A duel as a world's story has it: how hard, and the level of the gear that the hero has by then. Each has an arena.</summary>
public sealed record Meeting(string Name, Duel Duel, SpawnDifficulty Difficulty, int Gear)
{
    public SceneObject At(Vector3 place) => Duel.Roaming(Name, place, difficulty: Difficulty);

    /// <summary>What is heard of all who are met.</summary>
    public static IEnumerable<SoundName> CriesOf(IEnumerable<Meeting> meetings) => meetings.Select(static meeting => meeting.Duel.Fighter.Voice())
        .SelectMany(static voice => voice.beastGroan.Concat(voice.beastHit)).Distinct();
}
