using Engine;

namespace Workshop;

/// <summary>A tone that may slide: a whistle, a horn, a throat.</summary>
public sealed class Tone : Layer
{
    public Curve Pitch { get; init; } = 440;

    /// <summary>0 is a pure tone, 1 buzzes like vocal cords.</summary>
    public float Buzz { get; init; }

    /// <summary>How much each swing differs from the one before, from 0 to 1: the rasp in a voice.</summary>
    public float Roughness { get; init; }

    private protected override void Fill(float[] line, Random chance, float pace)
    {
        var (phase, speed, strength) = (0f, 1f, 1f);
        for (var i = 0; i < line.Length; i++)
        {
            var step = Pitch.PitchAt(Seconds(i, pace)) * speed / Sound.Rate;
            var buzz = 1 - 2 * phase + Corner(phase, step);
            line[i] = strength * (MathF.Sin(MathF.Tau * phase) * (1 - Buzz) + buzz * Buzz);
            phase += step;
            if (phase < 1) continue;
            phase -= 1;
            speed = 1 + Roughness * 0.3f * (chance.NextSingle() + chance.NextSingle() - 1);
            strength = 1 - Roughness * 0.8f * chance.NextSingle();
        }
    }

    // Rounds the jump of the buzz, which would sound false at high pitches.
    static float Corner(float phase, float step)
    {
        if (phase < step) return -(1 - phase / step) * (1 - phase / step);
        return phase > 1 - step ? (1 - (1 - phase) / step) * (1 - (1 - phase) / step) : 0;
    }
}
