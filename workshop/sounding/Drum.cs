using Engine;

namespace Workshop;

/// <summary>A wide drum with a slack skin, struck with a felt beater.</summary>
public sealed class Drum : Instrument
{
    // What a round skin sounds besides its own pitch, and for how long.
    static readonly (float Times, float Loudness, float Seconds)[] tones = [(1.59f, 0.8f, 0.5f), (2.14f, 0.6f, 0.35f), (2.65f, 0.4f, 0.25f), (3.5f, 0.3f, 0.18f), (4.2f, 0.2f, 0.12f)];

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var start = Wave.FramesIn(note.At);
            var ringing = new Ringing();
            foreach (var (times, loudness, seconds) in tones) ringing.Add(note.Pitch * times, loudness * note.Loudness * note.Loudness, seconds);
            ringing.AddTo(line.AsSpan(start));

            var (phase, felt) = (0f, new Filter());
            for (var i = 0; i < Sound.Rate * 1.6f && start + i < line.Length; i++)
            {
                // The blow stretches the skin for a moment.
                var time = (float)i / Sound.Rate;
                phase += note.Pitch * (1 + 0.35f * note.Loudness * MathF.Exp(-time / 0.045f)) / Sound.Rate;
                felt.Pass((chance.NextSingle() * 2 - 1) * MathF.Exp(-time / 0.012f), 500 + 2200 * note.Loudness);
                line[start + i] += note.Loudness * (MathF.Sin(MathF.Tau * phase) * MathF.Exp(-time / 0.22f) + 1.6f * felt.Below);
            }
        }
    }
}
