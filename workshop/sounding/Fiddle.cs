/*
 * Adds each note to the line frame by frame: a swing whose overtones the box shapes, plus filtered
 * noise for the scratch of the bow. Pitch, strength and phase outlive the loop over the notes, so
 * a tied note goes on from where the last one stopped. That needs the notes in order of time.
 */
using Engine;

namespace Workshop;

/// <summary>A bowed string over a small box of spruce. Notes that follow each other are taken in one stroke, and the finger slides.</summary>
public sealed class Fiddle : Instrument
{
    const float Stroke = 0.03f, Release = 0.14f;

    internal override float Place => 0.6f;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        var (pitch, phase, trembling, strength, hair) = (440f, 0f, 0f, 0f, new Filter());
        for (var n = 0; n < notes.Count; n++)
        {
            var note = notes[n];
            // Several at once are several strings.
            var isChord = n > 0 && MathF.Abs(notes[n - 1].At - note.At) < Stroke;
            // Counts from the end of the last note: one from 1 s to 1.5 s ties to a next at 1.52
            // s, but not at 1.6 s.
            var isTied = n > 0 && !isChord && note.At - notes[n - 1].At - notes[n - 1].Length < Stroke;
            // The second test leaves out a note of the same chord, which would otherwise end this
            // one almost as it starts.
            var leadsOn = n + 1 < notes.Count && notes[n + 1].At - note.At - note.Length < Stroke && notes[n + 1].At - note.At > Stroke;
            var swing = new Swing(note.Pitch, (overtone, tone) => Box(tone) / overtone, chance);
            if (!isTied) (pitch, strength) = (note.Pitch * 0.985f, 0);
            var (start, end) = (Wave.FramesIn(note.At), Wave.FramesIn(leadsOn ? notes[n + 1].At : note.At + note.Length + Release));
            for (var i = start; i < Math.Min(end, line.Length); i++)
            {
                var time = (float)(i - start) / Sound.Rate;
                var goal = time > note.Length ? 0 : note.Loudness * (0.75f + 0.35f * Ease(time / 0.5f));
                // The bow turns, and for a moment there is hardly a tone.
                if (isTied && time < 0.025f) goal *= 0.5f;
                // Closes a small share of the gap each frame, so a new goal is reached in a glide
                // and not with a click.
                strength += (goal - strength) / (goal > strength ? 1900 : 1500);
                pitch += (note.Pitch - pitch) / 420;
                trembling += 5.6f / Sound.Rate;
                var tremble = Ease((time - 0.2f) / 0.4f) * MathF.Sin(MathF.Tau * trembling);
                hair.Pass(chance.NextSingle() * 2 - 1, 2900, 1.2f);
                // A fresh stroke starts at 0.35, a tied one at 0.1, and both sink towards 0.05.
                var scratch = 0.05f + (isTied ? 0.05f : 0.3f) * MathF.Exp(-time / 0.03f);
                line[i] += strength * (0.62f * swing.Next(ref phase, pitch * (1 + 0.005f * tremble)) * (1 + 0.1f * tremble) + scratch * 0.4f * hair.Around);
            }
        }
    }

    static float Box(float tone) => 0.18f + 0.9f * Hill(tone, 290, 90) + 0.8f * Hill(tone, 480, 130) + 0.6f * Hill(tone, 1050, 350) + 0.75f * Hill(tone, 2500, 700);
}
