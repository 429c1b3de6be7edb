using Engine;

namespace Wyrmbinder;

/// <summary>A place in the world where a beast waits for a fight.</summary>
public sealed class MonsterSpawner : Component
{
    public enum SpawnDifficulty { easy, medium, hard, nightmare, hell }
}
