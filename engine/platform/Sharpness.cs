namespace Engine;

/// <summary>How the world is drawn: in what quality, and with how many of its pixels before it is stretched to fit.</summary>
readonly record struct Sharpness(Quality Quality, float Pixels = 1)
{
    /// <summary>
    /// The cheapest first. Blurred pixels are seen everywhere, so they are the last thing to save on. To stretch a picture costs
    /// something too: leaving out fewer of them saves nothing.
    /// </summary>
    public static readonly Sharpness[] Steps =
        [.. ((float[])[0.4f, 0.5f, 0.6f, 0.7f]).Select(static share => new Sharpness(Quality.Steps[0], share)), .. Quality.Steps.Select(static quality => new Sharpness(quality))];

    /// <summary>The place of the cheapest one with all its pixels.</summary>
    public static int Simplest => Steps.Length - Quality.Steps.Count;

    public static Sharpness Now
    {
        get => new(Quality.Current, WorldBuffer.Share);
        set => (Quality.Current, WorldBuffer.Share) = value;
    }

    // About half of a frame's work is for its pixels.
    public double Cost => Quality.Cost * (1 + Pixels) / 2;

    public override string ToString() => $"quality \"{Quality.Name}\" and {Pixels:P0} of the pixels";
}
