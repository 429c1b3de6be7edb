/*
 * Adds each note to the line by building one Swing for its pitch and reading it twice per frame,
 * at slightly different speeds, shaped by the bellows.
 */
using Engine;

namespace Workshop;

/// <summary>A sailor's squeezebox. Each key has two reeds that don't quite agree, and the bellows lean into every note.</summary>
public sealed class Squeezebox : Instrument
{
    /// <summary>
    /// At 440 Hz the second reed swings at 441.54, so the two beat about 1.5 times a second.
    /// </summary>
    const float Release = 0.07f, Apart = 1.0035f;

    internal override float Place => 0.55f;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var swing = new Swing(note.Pitch, (overtone, tone) => (overtone % 2 == 0 ? 0.6f : 1) / MathF.Pow(overtone, 0.8f) * (0.3f + Hill(tone, 900, 700) + 0.4f * Hill(tone, 2600, 900)), chance);
            var (first, second) = (chance.NextSingle(), chance.NextSingle());
            var start = Wave.FramesIn(note.At);
            for (var i = start; i < Math.Min(start + Wave.FramesIn(note.Length + Release), line.Length); i++)
            {
                var time = (float)(i - start) / Sound.Rate;
                // The last argument is 1 when the note's length is over and 0 Release seconds
                // later, where the loop ends.
                var bellows = Ease(time / 0.035f) * (0.8f + 0.3f * Ease(time / 0.25f) - 0.25f * Ease((time - 0.3f) / 1.2f)) * Ease((note.Length + Release - time) / Release);
                line[i] += 0.22f * note.Loudness * bellows * (swing.Next(ref first, note.Pitch) + swing.Next(ref second, note.Pitch * Apart));
            }
        }
    }
}
