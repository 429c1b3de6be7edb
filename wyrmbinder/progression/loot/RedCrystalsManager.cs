using Engine;

namespace Wyrmbinder;

/// <summary>Lends a few sets of fragments to all crystals.</summary>
public sealed class RedCrystalsManager : Manager<RedCrystalsManager>
{
    /// <summary>Which set is taken from its crystal when none is free. The last rule takes them in turn, free or not.</summary>
    public enum SearchRule { OLDEST, FARTHEST, SEQUENTIAL }

    public RedCrystalBroken[] pool = [];
    public SearchRule searchRule;

    int sequentialIdx;

    RedCrystalBroken? Free => Array.Find(pool, static set => !set.Owner.IsActiveSelf);

    public RedCrystalBroken SpawnFromPool() => searchRule switch
    {
        SearchRule.OLDEST => SpawnFromPoolOldest(),
        SearchRule.FARTHEST => SpawnFromPoolFarthest(),
        _ => SpawnFromPoolSequential(),
    };

    public RedCrystalBroken SpawnFromPoolOldest() => Free ?? pool.MinBy(static set => set.spawnTime)!;

    public RedCrystalBroken SpawnFromPoolFarthest()
    {
        var player = WorldGame.Instance.PlayerTransform.Position;
        return Free ?? pool.MaxBy(set => ((set.Owner.Position - player) with { Y = 0 }).LengthSquared())!;
    }

    public RedCrystalBroken SpawnFromPoolSequential() => pool[sequentialIdx++ % pool.Length];

    public void Unspawn(RedCrystalBroken redCrystalBroken) => redCrystalBroken.Owner.SetActive(false);
}
