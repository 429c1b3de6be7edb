using Engine;

namespace Workshop;

/// <summary>A long horn: round when it is blown softly, blaring when it is blown hard.</summary>
public sealed class Horn : Instrument
{
    internal override float Place => -0.6f;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        const float release = 0.16f;
        foreach (var note in notes)
        {
            var (start, phase, lips) = (Wave.FramesIn(note.At), 0f, 0f);
            for (var i = start; i < Math.Min(start + Wave.FramesIn(note.Length + release), line.Length); i++)
            {
                var time = (float)(i - start) / Sound.Rate;
                var strength = note.Loudness * Ease(time / 0.06f) * (0.85f + 0.15f * Ease(time / 0.6f)) * Ease((note.Length + release - time) / (release + 0.05f));
                // The lips find the note from below, and are never quite still.
                lips += (chance.NextSingle() - 0.5f - lips) / 400;
                phase += note.Pitch * (0.975f + 0.025f * Ease(time / 0.07f) + 0.12f * lips) / Sound.Rate;
                phase -= MathF.Floor(phase);
                line[i] += 0.4f * strength * Tone(phase, MathF.Min(0.35f + 0.5f * strength, 0.8f));
            }
        }
    }

    // All overtones at once, each a share of the one below it.
    static float Tone(float phase, float share)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * phase);
        return sin * MathF.Sqrt(1 - share * share) / (1 - 2 * share * cos + share * share);
    }
}
