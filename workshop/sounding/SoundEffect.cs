namespace Workshop;

/// <summary>A short sound or an even background, made of a few layers.</summary>
public sealed class SoundEffect(string name) : SoundRecipe(name)
{
    public Layer[] Layers { get; init; } = [];
    public Room? Room { get; init; }

    /// <summary>All around the listener, instead of from one point.</summary>
    public bool IsWide { get; init; }

    internal override Wave MakeWave()
    {
        const float melted = 2;
        var length = Layers.Max(l => l.At + l.Loudness.Length) + (Loops ? 0 : Room?.Seconds ?? 0);
        var wave = new Wave(IsWide ? 2 : 1, Wave.FramesIn(length));
        // The same layers with other chances in each ear are what makes a sound wide.
        for (var channel = 0; channel < wave.Channels.Length; channel++)
            for (var i = 0; i < Layers.Length; i++) Layers[i].AddTo(wave.Channels[channel], Chance(channel * 100 + i));
        Room?.Fill(wave);
        if (Loops) wave.Melt(Wave.FramesIn(melted));
        else wave.Trim();
        wave.Round();
        return wave;
    }
}
