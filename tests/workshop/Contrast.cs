/*
 * Measures how different sounds are by turning each into a table of decibels, with a row for each
 * hundredth of a second and 40 pitch bands, and averaging the gaps between two such tables.
 * Between makes one table per sound and compares each pair once. Each sound is first scaled to the
 * same energy, so a quieter copy of a sound counts as no different.
 */
using Engine;
using Workshop;

namespace Tests;

/// <summary>How far sounds are apart from each other, as an ear takes it: by what is heard at each pitch at each moment.</summary>
static class Contrast
{
    const int Bands = 40, Step = Sound.Rate / 100, Window = 2048;
    const float Lowest = 60, Highest = 16000, Quietest = 50;

    /// <returns>In decibels, over all pairs: 3 for one sound at two pitches, 9 for recordings of two blows.</returns>
    public static float Between(IEnumerable<Wave> sounds)
    {
        var all = sounds.Select(Look).ToArray();
        // With fewer than two sounds there are no pairs, and Average throws.
        return all.SelectMany((one, i) => all.Skip(i + 1).Select(other => Difference(one, other))).Average();
    }

    static List<float[]> Look(Wave sound)
    {
        var line = new float[sound.Frames];
        foreach (var channel in sound.Channels)
            for (var i = 0; i < line.Length; i++) line[i] += channel[i];
        var scale = 1 / MathF.Sqrt(line.Sum(static sample => sample * sample));
        for (var i = 0; i < line.Length; i++) line[i] *= scale;
        return [.. Enumerable.Range(0, line.Length / Step + 1).AsParallel().AsOrdered().Select(moment => Look(SoundSheet.Strengths(line, moment * Step, Window)))];
    }

    static float[] Look(float[] strengths)
    {
        var bands = new float[Bands];
        for (var band = 0; band < Bands; band++)
        {
            // A band lies about 1.15 times as high as the one before. At the bottom that can be
            // less than one entry of the spectrum, so a band takes at least one.
            var (from, to) = (Place(band), Math.Max(Place(band + 1), Place(band) + 1));
            bands[band] = 10 * MathF.Log10(strengths[from..to].Average(static strength => strength * strength) + 1e-12f);
        }
        return bands;

        int Place(int band) => (int)(Lowest * MathF.Pow(Highest / Lowest, (float)band / Bands) * (strengths.Length - 1) * 2 / Sound.Rate);
    }

    static float Difference(List<float[]> one, List<float[]> other)
    {
        // Whatever lies more than 50 dB below the higher of the two peaks counts as this floor,
        // and so does the time after the shorter sound has ended.
        var floor = MathF.Max(one.Max(static moment => moment.Max()), other.Max(static moment => moment.Max())) - Quietest;
        var sum = 0f;
        for (var i = 0; i < Math.Max(one.Count, other.Count); i++)
            for (var band = 0; band < Bands; band++) sum += MathF.Abs(At(one, i, band) - At(other, i, band));
        return sum / Bands / Math.Max(one.Count, other.Count);

        float At(List<float[]> sound, int moment, int band) => moment < sound.Count ? MathF.Max(sound[moment][band], floor) : floor;
    }
}
