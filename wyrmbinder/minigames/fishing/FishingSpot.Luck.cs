using Engine;

namespace Wyrmbinder;

// What bites. Chance decides, but never two pieces of junk in a row, and never too long without a rare fish.
public sealed partial class FishingSpot
{
    const int MostJunkInARow = 1, DrawsForARare = 14;
    const float SecondsBetweenRares = 120;

    public FishData[] Fishes_Junk = [], Fishes_Normal = [], Fishes_Rare = [];

    // Percent of one roll: the second includes the first.
    float RARE_POOL_CHANCE, NORMAL_POOL_CHANCE;
    int m_iJunkTimes, m_iNonRareTimes;

    /// <summary>When a catch last paid a potion or a gem for one; below zero if none has.</summary>
    public float lastRareTime { get; set; } = -1;

    /// <summary>Chooses the fish of a bite, and its weight.</summary>
    public FishData GetFish()
    {
        var pool = ChoosePool(Chance.Range(0f, 100f));
        Save(nameof(m_iNonRareTimes), m_iNonRareTimes);
        Save(nameof(m_iJunkTimes), m_iJunkTimes);
        var fish = pool[Chance.Range(0, pool.Length)];
        fish.FishPounds = MathF.Round(Chance.Range(1.5f, 26), 1);
        Log.Info($"Fish is {fish.FishType}");
        Log.Info($"Pounds {fish.FishPounds}");
        return fish;
    }

    internal FishData[] ChoosePool(float roll)
    {
        var mayBeRare = lastRareTime < 0 || TimeManager.time - lastRareTime > SecondsBetweenRares;
        var pool = roll < RARE_POOL_CHANCE && mayBeRare ? Fishes_Rare : roll < NORMAL_POOL_CHANCE ? Fishes_Normal : Fishes_Junk;
        m_iJunkTimes = pool == Fishes_Junk ? m_iJunkTimes + 1 : 0;
        if (m_iJunkTimes > MostJunkInARow) (pool, m_iJunkTimes) = (Fishes_Normal, 0);
        if (m_iFishingSpotChances == FishingSpotChances) pool = Fishes_Normal;
        if (pool != Fishes_Rare && ++m_iNonRareTimes >= DrawsForARare) (pool, m_iNonRareTimes) = (Fishes_Rare, 0);
        return pool;
    }

    void LoadLuck()
    {
        (m_iJunkTimes, m_iNonRareTimes) = (Load(nameof(m_iJunkTimes)), Load(nameof(m_iNonRareTimes)));
        RARE_POOL_CHANCE = Setting.Number("Rare_Fishing_Prob");
        NORMAL_POOL_CHANCE = Setting.Number("Normal_Fishing_Prob");
    }
}
