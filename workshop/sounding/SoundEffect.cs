namespace Workshop;

/// <summary>A short sound or an even background, made of a few layers.</summary>
public sealed class SoundEffect(string name) : SoundRecipe(name)
{
    // Variants of a sound have numbers at the end of their names. Each takes its own time, or an ear would soon know them all.
    static readonly float[] paces = [1, 0.72f, 1.36f, 0.86f, 1.17f, 0.62f, 1.5f, 0.94f, 1.26f, 0.78f];

    public Layer[] Layers { get; init; } = [];
    public Room? Room { get; init; }

    /// <summary>All around the listener, instead of from one point.</summary>
    public bool IsWide { get; init; }

    /// <summary>It is a signal or part of a tune, and always has the same pitch.</summary>
    public bool IsTuned { get; init; }

    float Pace => Varies && char.IsAsciiDigit(Name[^1]) ? paces[Name[^1] - '0'] : 1;

    public override bool Varies => !Loops && !IsTuned;

    /// <summary>The air of all places is equally loud, however deep it hums.</summary>
    private protected override void Scale(Wave wave)
    {
        if (Loops && IsWide) wave.ScaleToLoudness(Volume);
        else base.Scale(wave);
    }

    internal override Wave MakeWave()
    {
        const float melted = 2;
        var pace = Pace;
        var length = pace * Layers.Max(l => l.At + l.Loudness.Length) + (Loops ? 0 : Room?.Seconds ?? 0);
        var wave = new Wave(IsWide ? 2 : 1, Wave.FramesIn(length));
        // The same layers with other chances in each ear are what makes a sound wide.
        for (var channel = 0; channel < wave.Channels.Length; channel++)
            for (var i = 0; i < Layers.Length; i++) Layers[i].AddTo(wave.Channels[channel], Chance(channel * 100 + i), pace);
        Room?.Fill(wave);
        if (Loops) wave.Melt(Wave.FramesIn(melted));
        else wave.Trim();
        wave.Round();
        return wave;
    }
}
