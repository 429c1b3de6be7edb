using Engine;

namespace Workshop;

/// <summary>Whether a sound is the loudest thing in some part of the spectrum, which is what makes it heard among others.</summary>
static class Prominence
{
    /// <summary>So many decibels above all the rest, and nobody misses it.</summary>
    public const float Clear = 3;

    /// <summary>Seconds within which a warning has to be heard.</summary>
    public const float Notice = 0.4f;

    // Thirds of an octave, as the ear parts pitches, and moments as it parts times.
    const float Highest = 8000, Sharpness = 4.3f, Moment = 0.1f;
    // What is lower hardly comes out of a small loudspeaker.
    const float Lowest = 300;
    // What is so much weaker than the sound's own strongest part does not tell what it is: a tenth of its power.
    const float Telling = 0.1f;

    /// <returns>How far the sound rises above all others at best, within 0.4 seconds from its start, and where.</returns>
    public static (float Decibels, float Pitch) Of(ReadOnlySpan<float> alone, List<float> whole, float at)
    {
        var (from, length) = ((int)(at * Sound.Rate), (int)(Notice * Sound.Rate));
        length = Math.Min(length, whole.Count / 2 - from);
        var (own, others) = (new float[length], new float[length]);
        for (var i = 0; i < length; i++)
        {
            var frame = (from + i) * 2;
            own[i] = alone[frame] + alone[frame + 1];
            others[i] = whole[frame] + whole[frame + 1] - own[i];
        }
        List<(float Pitch, float[] Own, float[] Others)> bands = [];
        for (var pitch = Lowest; pitch < Highest; pitch *= MathF.Cbrt(2)) bands.Add((pitch, Powers(own, pitch), Powers(others, pitch)));
        var strongest = bands.Max(static band => band.Own.DefaultIfEmpty().Max());
        return (from band in bands
                from moment in band.Own.Zip(band.Others)
                where moment.First > strongest * Telling
                select (10 * MathF.Log10(moment.First / (moment.Second + 1e-9f)), band.Pitch)).DefaultIfEmpty((-99, 0)).Max();
    }

    static float[] Powers(float[] line, float pitch)
    {
        var filter = new Filter();
        var moment = (int)(Moment * Sound.Rate);
        var powers = new float[line.Length / moment];
        for (var i = 0; i < powers.Length * moment; i++)
        {
            filter.Pass(line[i], pitch, Sharpness);
            powers[i / moment] += filter.Around * filter.Around / moment;
        }
        return powers;
    }
}
