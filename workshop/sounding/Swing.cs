using Engine;

namespace Workshop;

/// <summary>One swing of something that goes on swinging: a string under a bow, a reed, vocal cords. It is put together from its overtones.</summary>
sealed class Swing
{
    const int Length = 2048;
    const float Highest = 9000;

    static readonly float[] sine = [.. Enumerable.Range(0, Length).Select(static i => MathF.Sin(MathF.Tau * i / Length))];

    readonly float[] samples = new float[Length + 1];

    /// <param name="strength">Of each overtone, by its number and its pitch.</param>
    public Swing(float pitch, Func<int, float, float> strength, Random chance)
    {
        for (var n = 1; n * pitch < Highest; n++)
        {
            var (loudness, phase) = (strength(n, n * pitch), chance.Next(Length));
            for (var i = 0; i <= Length; i++) samples[i] += loudness * sine[(n * i + phase) % Length];
        }
    }

    /// <param name="phase">Moves on by one frame at a pitch, from 0 to 1.</param>
    public float Next(ref float phase, float pitch)
    {
        phase += pitch / Sound.Rate;
        if (phase >= 1) phase -= 1;
        var place = phase * Length;
        var at = (int)place;
        return samples[at] + (samples[at + 1] - samples[at]) * (place - at);
    }
}
