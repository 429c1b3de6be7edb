namespace Engine;

/// <summary>How much a picture may cost. The game picks a step for the machine, or goes one lower when it is too slow.</summary>
public sealed record Quality(string Name)
{
    /// <summary>The lowest first.</summary>
    public static readonly IReadOnlyList<Quality> Steps =
    [
        new("Lowest") { Detail = 4.2f, ShadowSize = 512, MostPixels = 1_000_000 },
        new("Low") { Detail = 2, ShadowSize = 1024, HasSoftShadows = true, MostPixels = 2_100_000 },
        new("High") { Detail = 1, ShadowSize = 1024, HasSoftShadows = true, LightsPixels = true, MostPixels = 3_700_000 },
        new("Highest") { Detail = 0.7f, ShadowSize = 2048, HasSoftShadows = true, LightsPixels = true, SmoothsEdges = true },
    ];

    public static Quality Current { get; set; } = Steps[^1];

    /// <summary>Goes one step down. False at the lowest.</summary>
    public static bool Lower()
    {
        for (var i = 1; i < Steps.Count; i++)
        {
            if (Steps[i] != Current) continue;
            Current = Steps[i - 1];
            return true;
        }
        return false;
    }

    /// <summary>In a larger window the world is drawn smaller and stretched to fit; the interface stays sharp.</summary>
    public int MostPixels { get; init; } = int.MaxValue;
    /// <summary>How many pixels a simplified surface may be off.</summary>
    public float Detail { get; init; }
    /// <summary>The side of the shadow map in pixels.</summary>
    public int ShadowSize { get; init; }
    public bool HasSoftShadows { get; init; }
    /// <summary>Light is reckoned for each pixel, with all that a surface has to show, instead of for each corner.</summary>
    public bool LightsPixels { get; init; }
    public bool SmoothsEdges { get; init; }
}
