using Engine;

namespace Workshop;

/// <summary>Rushing air, or with <see cref="Grains"/>, a crackle of many small breaks: snow, gravel, splinters.</summary>
public sealed class Noise : Layer
{
    /// <summary>Breaks a second; none for an even rush.</summary>
    public Curve? Grains { get; init; }

    private protected override void Fill(float[] line, Random chance, float pace)
    {
        for (var i = 0; i < line.Length; i++)
        {
            var sample = chance.NextSingle() * 2 - 1;
            // Many weak breaks and a few strong ones.
            if (Grains != null) sample = chance.NextSingle() < Grains.At(Seconds(i, pace)) / Sound.Rate ? sample * MathF.Abs(sample) : 0;
            line[i] = sample;
        }
    }
}
