using System.Runtime.Intrinsics;
using Engine;

namespace Workshop;

/// <summary>Everything that was struck or plucked: many pure tones that die away, each at its own speed.</summary>
sealed class Ringing
{
    const float Silence = 1e-4f;

    readonly List<(float Pitch, float Loudness, float Seconds, float Phase)> tones = [];

    /// <summary>One tone. It is a thousand times weaker after so many seconds.</summary>
    public void Add(float pitch, float loudness, float seconds, float phase = 0)
    {
        if (pitch < Sound.Rate * 0.42f && loudness > Silence) tones.Add((pitch, loudness, seconds, phase));
    }

    /// <summary>Adds all tones to a line, from one frame on, until they are over.</summary>
    public void AddTo(Span<float> line)
    {
        // Each tone is a point that spirals inwards; eight of them turn at a time.
        var groups = (tones.Count + 7) / 8;
        Span<float> x = new float[groups * 8], y = new float[groups * 8], turnX = new float[groups * 8], turnY = new float[groups * 8];
        var longest = 0f;
        for (var i = 0; i < tones.Count; i++)
        {
            var (pitch, loudness, seconds, phase) = tones[i];
            (y[i], x[i]) = MathF.SinCos(phase);
            (x[i], y[i]) = (x[i] * loudness, y[i] * loudness);
            var shrink = MathF.Pow(0.001f, 1 / (seconds * Sound.Rate));
            (turnY[i], turnX[i]) = MathF.SinCos(MathF.Tau * pitch / Sound.Rate);
            (turnX[i], turnY[i]) = (turnX[i] * shrink, turnY[i] * shrink);
            longest = MathF.Max(longest, seconds * MathF.Log(loudness / Silence) / MathF.Log(1000));
        }
        var frames = Math.Min(line.Length, Wave.FramesIn(longest));
        for (var group = 0; group < groups * 8; group += 8)
        {
            var (px, py) = (Vector256.Create<float>(x[group..]), Vector256.Create<float>(y[group..]));
            var (tx, ty) = (Vector256.Create<float>(turnX[group..]), Vector256.Create<float>(turnY[group..]));
            for (var i = 0; i < frames; i++)
            {
                line[i] += Vector256.Sum(py);
                (px, py) = (px * tx - py * ty, px * ty + py * tx);
            }
        }
    }
}
