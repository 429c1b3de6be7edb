using Engine;

namespace Workshop;

/// <summary>Sound in the making: one line of samples for each channel.</summary>
sealed class Wave(int channels, int frames)
{
    public float[][] Channels { get; private set; } = [.. Enumerable.Range(0, channels).Select(_ => new float[frames])];
    public int Frames => Channels[0].Length;

    public static int FramesIn(float seconds) => (int)MathF.Round(seconds * Sound.Rate);

    /// <summary>Lets what rings on after the end ring over the start, as it does when the sound goes round and round.</summary>
    public void Fold(int frames)
    {
        for (var c = 0; c < Channels.Length; c++)
        {
            var folded = new float[frames];
            for (var i = 0; i < Channels[c].Length; i++) folded[i % frames] += Channels[c][i];
            Channels[c] = folded;
        }
    }

    /// <summary>Melts the end of an even noise into its start, which shortens it by that much.</summary>
    public void Melt(int frames)
    {
        for (var c = 0; c < Channels.Length; c++)
        {
            var line = Channels[c];
            var melted = line[..^frames];
            for (var i = 0; i < frames; i++)
            {
                // Two different noises are as loud as one when their squares add up to one.
                var (sin, cos) = MathF.SinCos(MathF.PI / 2 * i / frames);
                melted[i] = line[i] * sin + line[melted.Length + i] * cos;
            }
            Channels[c] = melted;
        }
    }

    /// <summary>Cuts off the silence at the end.</summary>
    public void Trim()
    {
        var end = Frames;
        while (end > 1 && Channels.All(c => MathF.Abs(c[end - 1]) < 0.0007f)) end--;
        const int fade = 480;
        for (var c = 0; c < Channels.Length; c++)
        {
            Channels[c] = Channels[c][..end];
            for (var i = 1; i <= Math.Min(fade, end); i++) Channels[c][end - i] *= (i - 1f) / fade;
        }
    }

    /// <summary>Takes out what lies below hearing: a wave that is lopsided wastes room in the mix, and thumps when it is cut off.</summary>
    public void Centre(bool loops)
    {
        const float hertz = 12, share = MathF.Tau * hertz / Sound.Rate;
        foreach (var line in Channels)
        {
            var middle = 0f;
            // One that goes round begins with the middle that its end has.
            if (loops)
                foreach (var sample in line) middle += (sample - middle) * share;
            for (var i = 0; i < line.Length; i++) line[i] -= middle += (line[i] - middle) * share;
        }
    }

    /// <summary>Lets it begin and end at nothing, too quickly to soften a blow: a step is heard as a click.</summary>
    public void SoftenEdges()
    {
        var fade = Math.Min(FramesIn(0.002f), Frames / 2);
        foreach (var line in Channels)
            for (var i = 0; i < fade; i++)
            {
                line[i] *= (float)i / fade;
                line[^(i + 1)] *= (float)i / fade;
            }
    }

    public void ScaleTo(float peak)
    {
        var highest = Channels.Max(c => c.Max(MathF.Abs));
        if (highest > 0) Change(s => s * peak / highest);
    }

    /// <summary>As loud as the ear takes it on the whole, 1 for as much as music can have, as far as its peaks have room.</summary>
    public void ScaleToLoudness(float loudness)
    {
        const float most = 0.216f, highest = 0.97f;
        var peak = Channels.Max(c => c.Max(MathF.Abs));
        if (peak > 0 && Strength() is > 0 and var strength) ScaleTo(MathF.Min(peak * loudness * most / strength, highest));
    }

    /// <summary>The mean without what is too deep to be heard well, and without pauses.</summary>
    float Strength()
    {
        const float deep = 70;
        var moments = new float[Frames / FramesIn(0.4f) + 1];
        foreach (var line in Channels)
        {
            var filter = new Filter();
            for (var i = 0; i < line.Length; i++)
            {
                filter.Pass(line[i], deep);
                moments[i / FramesIn(0.4f)] += filter.Above * filter.Above / FramesIn(0.4f);
            }
        }
        var least = moments.Average() / 10;
        return MathF.Sqrt(moments.Where(moment => moment >= least).Average());
    }

    /// <summary>Rounds off the highest peaks of a short sound, which nobody hears, so that all the rest can be louder.</summary>
    public void Round()
    {
        const float straight = 0.6f;
        ScaleTo(1);
        Change(static s => MathF.Abs(s) < straight ? s : MathF.CopySign(straight + (1 - straight) * MathF.Tanh((MathF.Abs(s) - straight) / (1 - straight) * 1.5f) / 1.5f, s));
    }

    void Change(Func<float, float> change)
    {
        foreach (var line in Channels)
            for (var i = 0; i < line.Length; i++) line[i] = change(line[i]);
    }

    public float[] Interleaved()
    {
        var all = new float[Frames * Channels.Length];
        for (var i = 0; i < all.Length; i++) all[i] = Channels[i % Channels.Length][i / Channels.Length];
        return all;
    }
}
