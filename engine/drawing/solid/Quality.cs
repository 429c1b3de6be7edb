namespace Engine;

/// <summary>
/// How much a picture may cost. The game picks a step for the machine, and <see cref="Pace"/> a lower one where it is too slow.
/// </summary>
public sealed record Quality(string Name)
{
    /// <summary>The lowest first.</summary>
    public static readonly IReadOnlyList<Quality> Steps =
    [
        new("Lowest") { Detail = 1.7f, Smallest = 5, MostTriangles = 44_500, MostPixels = 2_100_000 },
        new("Low") { Detail = 1.3f, Smallest = 3.5f, MostTriangles = 70_000, Cost = 1.3, HasSoftShadows = true, MostPixels = 2_100_000 },
        new("High")
        {
            Detail = 1, Smallest = 2.5f, MostTriangles = 110_000, Cost = 1.8, HasSoftShadows = true,
            LightsPixels = true, MostPixels = 3_700_000,
            FigureShadowReach = 14,
        },
        new("Highest")
        {
            Detail = 0.7f, Smallest = 1.5f, MostTriangles = 150_000, Cost = 2.4, HasSoftShadows = true,
            LightsPixels = true, SmoothsEdges = true,
            ShadowSize = 2048, FigureShadowSize = 1536, FigureShadowReach = 16,
        },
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

    /// <summary>
    /// How many times as much work it is as the lowest, for a processor that draws. A graphics card has less to do for the finer ones.
    /// </summary>
    public double Cost { get; init; } = 1;
    /// <summary>In a larger window the world is drawn smaller and stretched to fit; the interface stays sharp.</summary>
    public int MostPixels { get; init; } = int.MaxValue;
    /// <summary>How many pixels a simplified surface may be off.</summary>
    public float Detail { get; init; }
    /// <summary>What is no more than so many pixels from its middle to its edge is left out.</summary>
    public float Smallest { get; init; }
    /// <summary>For the whole picture, with its shadows.</summary>
    public int MostTriangles { get; init; }
    /// <summary>The sides of the shadow maps in pixels: for what stands still, and for what moves.</summary>
    public int ShadowSize { get; init; } = 1024;
    public int FigureShadowSize { get; init; } = 1024;
    /// <summary>How many metres to the sides what moves casts a shadow.</summary>
    public float FigureShadowReach { get; init; } = 10;
    public bool HasSoftShadows { get; init; }
    /// <summary>Light is reckoned for each pixel, with all that a surface has to show, instead of for each corner.</summary>
    public bool LightsPixels { get; init; }
    public bool SmoothsEdges { get; init; }
}
