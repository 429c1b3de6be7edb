using Engine;
using static Content.Relief;

namespace Content.Kelmar;

/// <summary>Where grass has taken the sand: inland, and never where somebody walks or fights often.</summary>
public sealed class Greenery : Region
{
    public static readonly Colour Grass = 0x86A04A;

    const float Beach = 13;

    public override float Away(float x, float z, float within = float.MaxValue)
    {
        var terrain = Shallows.Terrain;
        var shore = Beach + 5 * Wave(x * 0.07f, z * 0.08f) + 2.5f * Wave(x * 0.21f, z * 0.19f) - terrain.Of.Coast!.Inland(x, z);
        if (shore >= within || shore > 3) return shore;
        var trodden = 0.9f + 0.5f * Wave(x * 0.4f, z * 0.43f) - terrain.FromWays(x, z, 4);
        if (IsCave(x, z)) return 3;
        return MathF.Max(MathF.Max(shore, trodden), IsQuiet(x, z) ? -3 : -1 - 0.7f * terrain.FromClearings(x, z));
    }

    static bool IsCave(float x, float z) => SkullCave.Lair.Away(x, z) < 10 || HiddenCove.Grotto.Away(x, z) < 12;

    /// <summary>Nobody fights in the valley.</summary>
    static bool IsQuiet(float x, float z) => ValleyOfTears.Middle.Away(x, z) < 12;
}
