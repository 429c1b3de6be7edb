namespace Workshop;

/// <summary>A piece of music, written as notes for a few instruments.</summary>
public sealed class Tune(string name) : SoundRecipe(name)
{
    // One after the other, each with players of its own.
    readonly List<Stave[]> parts = [[]];

    public float BeatsPerMinute { get; init; } = 90;

    /// <summary>In a bar.</summary>
    public int Beats { get; init; } = 4;

    /// <summary>How many seconds the players run ahead and fall back over each phrase of eight bars.</summary>
    public float Sway { get; init; } = 0.04f;

    /// <summary>Bars after which it may as well begin as at its start; 0 if it only begins there.</summary>
    public int BeginsEvery { get; init; }

    public override IReadOnlyList<float> Beginnings =>
        BeginsEvery == 0 ? [] : [.. Enumerable.Range(0, Bars / BeginsEvery).Select(section => section * BeginsEvery * SecondsInABar)];

    /// <summary>Bars at which it is ready for the next round of a duel. What is before them leads up to that.</summary>
    public int[] Rounds { get; init; } = [];

    /// <summary>Seconds from its start to the first round after a moment, or to the last one if there is none after that.</summary>
    public float NextRound(float after) =>
        Rounds.Select(bar => bar * SecondsInABar).FirstOrDefault(begins => begins > after, Rounds[^1] * SecondsInABar);

    public Room Room { get; init; } = new(2.5f, 0.25f);
    public Stave[] Staves { get => parts[0]; init => parts[0] = value; }

    public IReadOnlyList<Stave[]> Parts => parts;

    /// <summary>Adds a part that follows when the staves are over, so that a tune does not come round so soon.</summary>
    public Tune Then(params Stave[] staves)
    {
        parts.Add(staves);
        return this;
    }

    float SecondsInABar => Beats * 60 / BeatsPerMinute;
    int Bars => parts.Sum(BarsOf);
    static int BarsOf(Stave[] part) => part.Max(static stave => stave.Bars);

    /// <summary>All tunes of one volume are equally loud on the whole, however high a drum or a bell stands out.</summary>
    private protected override void Scale(Wave wave) => wave.ScaleToLoudness(Volume);

    internal override Wave MakeWave()
    {
        var (bar, length) = (SecondsInABar, Bars * SecondsInABar);
        var wave = new Wave(2, Wave.FramesIn(length + Room.Seconds + 4));
        (Stave Stave, int Bars, float At)[] all =
            [.. parts.SelectMany((part, i) => part.Select(stave => (stave, BarsOf(part), parts.Take(i).Sum(BarsOf) * bar)))];
        var lines = new float[all.Length * 2][];
        Parallel.For(0, lines.Length, i =>
        {
            var (stave, bars, at) = all[i / 2];
            // A wide stave is played twice, on the left and on the right, never quite alike.
            if (i % 2 == 1 && !stave.IsWide) return;
            var chance = Chance(i);
            lines[i] = new float[wave.Frames];
            stave.Instrument.Play(stave.Perform(at, bars, bar, Sway, chance), lines[i], chance);
        });
        for (var i = 0; i < lines.Length; i++)
        {
            if (lines[i] == null) continue;
            var stave = all[i / 2].Stave;
            var pan = stave.IsWide ? i % 2 == 0 ? -1 : 1 : stave.Pan;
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
