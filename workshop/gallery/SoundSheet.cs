/*
 * Paints a picture of fixed width column by column, with one block for each channel, stacked from
 * the top. DrawCourse shows the range of the samples that fall into a column. DrawPitches takes
 * Strengths around the column's middle and spreads them over its rows by the logarithmic scale of
 * PitchAt. Both write into the same picture through Paint.
 */
using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// Draws a sound for those who make it: its course above, and below how strong each pitch is at each moment, from 30 Hz to
/// 20 kHz. The lines stand at 100, 1,000 and 10,000 Hz and at every second, or every tenth of a short sound.
/// </summary>
static class SoundSheet
{
    const int Width = 1500, CourseHeight = 160, PitchHeight = 440, Lowest = 30, Highest = 20000, Window = 4096;

    public static Picture Of(float[][] channels)
    {
        var height = (CourseHeight + PitchHeight) * channels.Length;
        var picture = new Picture(Width, height, new byte[Width * height * 4]);
        for (var c = 0; c < channels.Length; c++)
        {
            var top = c * (CourseHeight + PitchHeight);
            for (var x = 0; x < Width; x++)
            {
                DrawCourse(picture, channels[c], x, top);
                DrawPitches(picture, channels[c], x, top + CourseHeight);
            }
        }
        return picture;
    }

    static void DrawCourse(Picture picture, float[] line, int x, int top)
    {
        // The product is taken as a long because length times column can outgrow an int.
        var part = line.AsSpan((int)((long)line.Length * x / Width)..Math.Max((int)((long)line.Length * (x + 1) / Width), 1));
        // Starting from 0 ties each column to the middle line; a column that gets no sample of a
        // short sound shows only that line.
        var (least, most) = (0f, 0f);
        foreach (var sample in part) (least, most) = (MathF.Min(least, sample), MathF.Max(most, sample));
        for (var y = 0; y < CourseHeight; y++)
        {
            var value = 1 - 2f * y / CourseHeight;
            var isInside = value <= most && value >= least;
            Paint(picture, x, top + y, isInside ? new(0.5f, 0.8f, 1) : IsMark(line, x) ? new(0.3f) : new(0.08f));
        }
    }

    static void DrawPitches(Picture picture, float[] line, int x, int top)
    {
        var middle = (int)(line.Length * (x + 0.5) / Width);
        // A short sound is examined in shorter pieces, to keep its moments apart: 60,000 samples
        // give 2,000 frames.
        var strengths = Strengths(line, middle, Math.Clamp(line.Length / 30, 512, Window));
        for (var y = 0; y < PitchHeight; y++)
        {
            var (pitch, above) = (PitchAt(y), PitchAt(y - 1));
            // Low rows lie between two measured pitches, high rows hold several.
            var (from, to) = (pitch * Window / Sound.Rate, above * Window / Sound.Rate);
            var strength = strengths[(int)from] + (strengths[(int)from + 1] - strengths[(int)from]) * (from - (int)from);
            for (var i = (int)from + 1; i <= (int)to; i++) strength = MathF.Max(strength, strengths[i]);
            // A scale of 90 decibels: strength 1 gives 1, 0.001 lies at -60 dB and gives 0.33, and
            // from -90 dB down all is black. The tiny addend keeps the logarithm finite in
            // silence.
            var heat = Math.Clamp(1 + 20 * MathF.Log10(strength + 1e-9f) / 90, 0, 1);
            var colour = new Vector3(heat * heat * 1.6f, heat * heat * heat * 1.3f, MathF.Sin(heat * MathF.PI) * 0.7f);
            var isLine = new[] { 100, 1000, 10000 }.Any(p => p >= pitch && p < above);
            Paint(picture, x, top + y, isLine || IsMark(line, x) ? Vector3.Max(colour, new(0.3f)) : colour);
        }
    }

    /// <summary>
    /// The lowest row, 439, gives 30 Hz. Row -1 gives 20 kHz and serves as the upper edge of row 0.
    /// </summary>
    static float PitchAt(int y) => Lowest * MathF.Pow((float)Highest / Lowest, 1 - (y + 1f) / PitchHeight);

    static bool IsMark(float[] line, int x)
    {
        var step = line.Length > 4 * Sound.Rate ? Sound.Rate : Sound.Rate / 10;
        // A column is marked when the next one begins in another step, so each line is one pixel
        // wide.
        return (long)line.Length * x / Width / step != (long)line.Length * (x + 1) / Width / step;
    }

    /// <summary>How strong each pitch is in some frames around one: a sine of height 1 gives 1.</summary>
    internal static float[] Strengths(float[] line, int middle, int frames)
    {
        // Frames beyond the wanted number stay 0, so the distance between pitches is the same for
        // each length. More frames than Window don't fit.
        var values = new Complex[Window];
        for (var i = 0; i < frames; i++)
        {
            var at = middle - frames / 2 + i;
            if (at >= 0 && at < line.Length) values[i] = line[at] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / frames));
        }
        Transform(values);
        // The fading at both ends halves the sum, and a sine shares its strength with its mirror
        // image in the upper half. A sine of height 1 therefore reaches a quarter of the frames,
        // which the 4 makes good.
        return [.. values.Take(Window / 2 + 1).Select(v => (float)v.Magnitude * 4 / frames)];
    }

    /// <summary>
    /// Splits into even and odd places until one value is left, and puts the result back into the
    /// same array. The length must be a power of two.
    /// </summary>
    static void Transform(Complex[] values)
    {
        if (values.Length == 1) return;
        var half = values.Length / 2;
        var (even, odd) = (new Complex[half], new Complex[half]);
        for (var i = 0; i < half; i++) (even[i], odd[i]) = (values[2 * i], values[2 * i + 1]);
        Transform(even);
        Transform(odd);
        for (var i = 0; i < half; i++)
        {
            var turned = odd[i] * Complex.FromPolarCoordinates(1, -Math.Tau * i / values.Length);
            (values[i], values[i + half]) = (even[i] + turned, even[i] - turned);
        }
    }

    static void Paint(Picture picture, int x, int y, Vector3 colour)
    {
        colour = Vector3.Min(colour, Vector3.One) * 255;
        var at = (y * picture.Width + x) * 4;
        (picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2], picture.Pixels[at + 3]) = ((byte)colour.X, (byte)colour.Y, (byte)colour.Z, 255);
    }
}
