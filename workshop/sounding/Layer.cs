using Engine;

namespace Workshop;

/// <summary>
/// One part of a sound: where it comes from, what it passes through, and how it comes and goes. All times in it count from
/// its own start.
/// </summary>
public abstract class Layer
{
    /// <summary>Seconds from the start of the sound.</summary>
    public float At { get; init; }

    /// <summary>How loud its loudest moment is beside the other layers.</summary>
    public float Volume { get; init; } = 1;

    /// <summary>As heard: 0.5 is half as loud. The last key ends the layer.</summary>
    public Curve Loudness { get; init; } = [(0, 1), (0.3f, 0)];

    /// <summary>With some of these, only what they let through is heard.</summary>
    public Resonance[] Resonances { get; init; } = [];

    /// <summary>Takes away what is below this pitch.</summary>
    public Curve? From { get; init; }

    /// <summary>Takes away what is above this pitch.</summary>
    public Curve? UpTo { get; init; }

    /// <summary>Times a second that it flutters, as breath does in a wet throat.</summary>
    public Curve? Flutter { get; init; }

    /// <summary>Evens out its peaks and makes it harsher: from 0.3, hardly, to 5, a scream.</summary>
    public float Strain { get; init; }

    /// <summary>Makes the raw sound, at any loudness.</summary>
    /// <param name="pace">How long all takes, beside what is written.</param>
    private protected abstract void Fill(float[] line, Random chance, float pace);

    /// <inheritdoc cref="Fill"/>
    internal void AddTo(float[] mix, Random chance, float pace)
    {
        var line = new float[Wave.FramesIn(Loudness.Length * pace)];
        Fill(line, chance, pace);
        if (Resonances.Length > 0) Resound(line, pace);
        if (From != null) Cut(line, From, static f => f.Above, pace);
        if (UpTo != null) Cut(line, UpTo, static f => f.Below, pace);
        Shape(line, chance, pace);

        Level(line);
        if (Strain > 0)
        {
            for (var i = 0; i < line.Length; i++) line[i] = MathF.Tanh(line[i] * Strain);
            Level(line);
        }
        var start = Wave.FramesIn(At * pace);
        for (var i = 0; i < line.Length && start + i < mix.Length; i++) mix[start + i] += line[i] * Volume;
    }

    void Resound(float[] line, float pace)
    {
        var dry = (float[])line.Clone();
        Array.Clear(line);
        foreach (var resonance in Resonances)
        {
            var filter = new Filter();
            for (var i = 0; i < line.Length; i++)
            {
                filter.Pass(dry[i], resonance.Pitch.PitchAt(Seconds(i, pace)), resonance.Sharpness);
                line[i] += filter.Around * resonance.Loudness;
            }
        }
    }

    static void Cut(float[] line, Curve pitch, Func<Filter, float> keep, float pace)
    {
        var filter = new Filter();
        for (var i = 0; i < line.Length; i++)
        {
            filter.Pass(line[i], pitch.PitchAt(Seconds(i, pace)));
            line[i] = keep(filter);
        }
    }

    void Shape(float[] line, Random chance, float pace)
    {
        var (beat, strength) = (0f, 1f);
        for (var i = 0; i < line.Length; i++)
        {
            var loudness = Loudness.At(Seconds(i, pace));
            line[i] *= loudness * loudness;
            if (Flutter == null) continue;
            beat += Flutter.At(Seconds(i, pace)) / Sound.Rate;
            if (beat >= 1) (beat, strength) = (beat - 1, 0.4f + 0.6f * chance.NextSingle());
            line[i] *= 1 - strength * (0.5f - 0.5f * MathF.Cos(MathF.Tau * beat));
        }
    }

    // The loudest hundredth of a second counts: single peaks are high in a crackle and low in a tone.
    static void Level(float[] line)
    {
        const int moment = 480;
        double power = 0, highest = 1e-12;
        for (var i = 0; i < line.Length; i++)
        {
            power += line[i] * line[i] - (i < moment ? 0 : line[i - moment] * line[i - moment]);
            highest = Math.Max(highest, power / moment);
        }
        var scale = 1 / (float)Math.Sqrt(highest);
        for (var i = 0; i < line.Length; i++) line[i] *= scale;
    }

    private protected static float Seconds(int frame, float pace) => frame / (Sound.Rate * pace);
}
