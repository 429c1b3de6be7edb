namespace Engine;

/// <summary>How the world is drawn: its quality, the share of its pixels before it is stretched, and whether edges are smooth.</summary>
readonly record struct Sharpness(Quality Quality, float Pixels = 1, bool SmoothsEdges = false)
{
    /// <summary>
    /// The cheapest first. Blurred pixels are seen everywhere, so they are the last thing to save on. To stretch a picture costs
    /// something too: leaving out fewer of them saves nothing.
    /// </summary>
    public static readonly Sharpness[] Steps =
        [.. ((float[])[0.4f, 0.5f, 0.6f, 0.7f]).Select(static share => new Sharpness(Quality.Steps[0], share)),
            .. Quality.Steps.Select(static quality => new Sharpness(quality))];

    /// <summary>Where the processor draws: there smooth edges cost less than all else that is finer, and are seen everywhere.</summary>
    public static readonly Sharpness[] DrawnByTheProcessor =
        [.. Steps[..(Simplest + 1)], .. Quality.Steps.Select(static quality => new Sharpness(quality, SmoothsEdges: true))];

    /// <summary>The place of the cheapest one with all its pixels.</summary>
    public static int Simplest => Steps.Length - Quality.Steps.Count;

    public static Sharpness Now
    {
        get => new(Quality.Current, WorldBuffer.Share, WorldBuffer.SmoothsEdges);
        set => (Quality.Current, WorldBuffer.Share, WorldBuffer.SmoothsEdges) = value;
    }

    // About half of a frame's work is for its pixels.
    public double Cost => Quality.Cost * (1 + Pixels) / 2 + (SmoothsEdges && !Quality.SmoothsEdges ? 0.15 : 0);

    public override string ToString() =>
        $"quality \"{Quality.Name}\"{(SmoothsEdges ? ", smooth edges" : "")} and {Pixels:P0} of the pixels";
}
