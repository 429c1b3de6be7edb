using Engine;

namespace Workshop;

/// <summary>How loud something is to an ear, in LUFS, as broadcasters count it: 3 more is just a little louder, 10 more is twice as loud.</summary>
static class Loudness
{
    public const float Silence = -70;

    const int Step = Sound.Rate / 10, StepsInAMoment = 4;

    /// <param name="both">Left and right side by side.</param>
    /// <returns>The mean of the moments in which it is heard at all.</returns>
    public static float Of(ReadOnlySpan<float> both)
    {
        var moments = Moments(both);
        var heard = Mean(moments, Power(Silence));
        return Level(Mean(moments, heard / 10));
    }

    static float[] Moments(ReadOnlySpan<float> both)
    {
        var steps = new float[both.Length / 2 / Step];
        for (var side = 0; side < 2; side++)
        {
            var ear = new Ear();
            for (var i = 0; i < steps.Length * Step; i++)
            {
                var heard = ear.Hear(both[i * 2 + side]);
                steps[i / Step] += (float)(heard * heard / Step);
            }
        }
        return [.. Enumerable.Range(0, Math.Max(steps.Length - StepsInAMoment + 1, 0)).Select(i => steps.AsSpan(i, StepsInAMoment).ToArray().Average())];
    }

    static float Mean(float[] moments, float least) => moments.Where(moment => moment > least).DefaultIfEmpty().Average();
    static float Power(float level) => MathF.Pow(10, (level + 0.691f) / 10);
    static float Level(float power) => power > 0 ? MathF.Max(10 * MathF.Log10(power) - 0.691f, Silence) : Silence;

    /// <summary>A head strengthens what is high, and an ear hardly hears what is very low.</summary>
    struct Ear
    {
        double a1, a2, b1, b2;

        public double Hear(double sample)
        {
            var head = 1.53512485958697 * sample + a1;
            a1 = -2.69169618940638 * sample + 1.69065929318241 * head + a2;
            a2 = 1.19839281085285 * sample - 0.73248077421585 * head;
            var heard = head + b1;
            b1 = -2 * head + 1.99004745483398 * heard + b2;
            b2 = head - 0.99007225036621 * heard;
            return heard;
        }
    }
}
