namespace Workshop;

/// <summary>A piece of music, written as notes for a few instruments.</summary>
public sealed class Tune(string name) : SoundRecipe(name)
{
    public float BeatsPerMinute { get; init; } = 90;

    /// <summary>In a bar.</summary>
    public int Beats { get; init; } = 4;

    /// <summary>How many seconds the players run ahead and fall back over each phrase of eight bars.</summary>
    public float Sway { get; init; } = 0.04f;

    public Room Room { get; init; } = new(2.5f, 0.25f);
    public Stave[] Staves { get; init; } = [];

    /// <summary>All tunes of one volume are equally loud on the whole, however high a drum or a bell stands out.</summary>
    private protected override void Scale(Wave wave) => wave.ScaleToLoudness(Volume);

    internal override Wave MakeWave()
    {
        var bar = Beats * 60 / BeatsPerMinute;
        var length = Staves.Max(s => s.Bars) * bar;
        var wave = new Wave(2, Wave.FramesIn(length + Room.Seconds + 4));
        var lines = new float[Staves.Length * 2][];
        Parallel.For(0, lines.Length, i =>
        {
            var stave = Staves[i / 2];
            // A wide stave is played twice, on the left and on the right, never quite alike.
            if (i % 2 == 1 && !stave.IsWide) return;
            var chance = Chance(i);
            lines[i] = new float[wave.Frames];
            stave.Instrument.Play(stave.Perform(length, bar, Sway, chance), lines[i], chance);
        });
        for (var i = 0; i < lines.Length; i++)
        {
            if (lines[i] == null) continue;
            var stave = Staves[i / 2];
            var pan = stave.IsWide ? i % 2 == 0 ? -0.8f : 0.8f : stave.Pan;
            var (left, right) = (stave.Volume * MathF.Sqrt((1 - pan) / 2), stave.Volume * MathF.Sqrt((1 + pan) / 2));
            for (var f = 0; f < wave.Frames; f++)
            {
                wave.Channels[0][f] += lines[i][f] * left;
                wave.Channels[1][f] += lines[i][f] * right;
            }
        }
        Room.Fill(wave);
        if (Loops) wave.Fold(Wave.FramesIn(length));
        else wave.Trim();
        return wave;
    }
}
