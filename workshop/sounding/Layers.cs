using Engine;

namespace Workshop;

/// <summary>Rushing air, or with <see cref="Grains"/>, a crackle of many small breaks: snow, gravel, splinters.</summary>
public sealed class Noise : Layer
{
    /// <summary>Breaks a second; none for an even rush.</summary>
    public Curve? Grains { get; init; }

    private protected override void Sound(float[] line, Random chance)
    {
        for (var i = 0; i < line.Length; i++)
        {
            var sample = chance.NextSingle() * 2 - 1;
            // Many weak breaks and a few strong ones.
            if (Grains != null) sample = chance.NextSingle() < Grains.At(Seconds(i)) / Engine.Sound.Rate ? sample * MathF.Abs(sample) : 0;
            line[i] = sample;
        }
    }
}

/// <summary>A tone that may slide: a whistle, a horn, a throat.</summary>
public sealed class Tone : Layer
{
    public Curve Pitch { get; init; } = 440;

    /// <summary>0 is a pure tone, 1 buzzes like vocal cords.</summary>
    public float Buzz { get; init; }

    /// <summary>How much each swing differs from the one before, from 0 to 1: the rasp in a voice.</summary>
    public float Roughness { get; init; }

    private protected override void Sound(float[] line, Random chance)
    {
        var (phase, speed, strength) = (0f, 1f, 1f);
        for (var i = 0; i < line.Length; i++)
        {
            var step = Pitch.PitchAt(Seconds(i)) * speed / Engine.Sound.Rate;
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

/// <summary>Something hard that was struck: bars, bells, coins, shields.</summary>
public sealed class Struck : Layer
{
    public float Pitch { get; init; } = 440;

    /// <summary>The tones in it: how many times the pitch, how loud, and how many seconds each rings.</summary>
    public (float Times, float Loudness, float Seconds)[] Tones { get; init; } = [(1, 1, 1)];

    private protected override void Sound(float[] line, Random chance)
    {
        var ringing = new Ringing();
        foreach (var (times, loudness, seconds) in Tones) ringing.Add(Pitch * times * (1 + 0.004f * (chance.NextSingle() - 0.5f)), loudness, seconds);
        ringing.AddTo(line);
    }
}
