namespace Wyrmbinder;

/// <summary>
/// Random numbers that are the same for a seed on every machine and in every version of the runtime: saved shuffles
/// depend on them.
/// </summary>
public sealed class SeededRandom(int seed)
{
    ulong state = (uint)seed;

    public byte NextByte() => (byte)(Next() >> 56);

    // One step of a counter, then its bits well mixed.
    ulong Next()
    {
        state += 0x9E3779B97F4A7C15;
        var mixed = (state ^ state >> 30) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EB;
        return mixed ^ mixed >> 31;
    }
}
