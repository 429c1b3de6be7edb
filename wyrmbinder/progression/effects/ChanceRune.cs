using Engine;

namespace Wyrmbinder;

/// <summary>
/// A rune that wakes by chance when the hero strikes: more likely with a charged blow, at the latest after a row of misses,
/// and never twice in a moment.
/// </summary>
sealed class ChanceRune(Artifact.ArtifactTypes type, int mostMisses, float pause)
{
    int misses;
    float lastTime = -1;

    /// <summary>How strong it is this time, or nothing.</summary>
    public int? Strike(int powerChargeLevel)
    {
        if (Carried.Values(type) is not { } values) return null;
        var factor = powerChargeLevel switch { 0 => 1.2f, 1 => 2.25f, 2 => 3.25f, 3 => 5.25f, _ => 1 };
        var wakes = Chance.Range(0f, 100f) <= values.Value1 * factor || misses > Chance.Range(12, mostMisses + 1);
        if (!wakes || (lastTime >= 0 && TimeManager.time - lastTime <= pause))
        {
            misses++;
            return null;
        }
        (misses, lastTime) = (0, TimeManager.time);
        return Chance.Range((int)values.Value2, (int)values.Value3 + 1);
    }

    public void Forget() => (misses, lastTime) = (0, -1);
}
