using Engine;

namespace Workshop;

/// <summary>A clay drum with a tight skin, played with the hands. What is written low is the palm in its middle; from A3 up, fingers at its rim.</summary>
public sealed class HandDrum : Instrument
{
    const float Rim = 210;

    static readonly (float Times, float Loudness, float Seconds)[] palm = [(1, 1, 0.42f), (1.59f, 0.35f, 0.16f), (2.3f, 0.2f, 0.1f)];
    static readonly (float Times, float Loudness, float Seconds)[] fingers = [(1, 0.5f, 0.16f), (1.59f, 0.8f, 0.13f), (2.14f, 0.8f, 0.11f), (2.92f, 0.6f, 0.08f), (4.1f, 0.4f, 0.05f)];

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var (start, isAtRim) = (Wave.FramesIn(note.At), note.Pitch > Rim);
            var ringing = new Ringing();
            foreach (var (times, loudness, seconds) in isAtRim ? fingers : palm) ringing.Add(note.Pitch * times, loudness * note.Loudness, seconds * (0.9f + 0.2f * chance.NextSingle()));
            ringing.AddTo(line.AsSpan(start));
            var skin = new Filter();
            for (var i = 0; i < 2400 && start + i < line.Length; i++)
            {
                skin.Pass((chance.NextSingle() * 2 - 1) * MathF.Exp(-i / (isAtRim ? 260f : 420f)), isAtRim ? 2600 : 700, 0.9f);
                line[start + i] += note.Loudness * (isAtRim ? 1.3f : 0.7f) * skin.Around;
            }
        }
    }
}
