using Engine;

namespace Workshop;

/// <summary>Splits a sound at a pitch into what is below, around and above. The pitch may move at any time.</summary>
struct Filter
{
    float first, second, tunedTo, g;

    public float Below { get; private set; }
    public float Around { get; private set; }
    public float Above { get; private set; }

    /// <param name="sharpness">0.7 for an even cut; from 5 on it rings at its own pitch.</param>
    public void Pass(float sample, float pitch, float sharpness = 0.7f)
    {
        if (pitch != tunedTo) (tunedTo, g) = (pitch, MathF.Tan(MathF.PI * MathF.Min(pitch / Sound.Rate, 0.45f)));
        var damping = 1 / sharpness;
        Above = (sample - (damping + g) * first - second) / (1 + g * (g + damping));
        var around = g * Above + first;
        Below = g * around + second;
        (first, second) = (g * Above + around, g * around + Below);
        // As loud at its pitch as what came in.
        Around = around * damping;
    }
}
