/*
 * Adds one voice to the line, frame by frame: a tone of five partials and breath noise, both
 * scaled by the same strength. Pitch, strength, phase and filters carry over from note to note,
 * which lets tied notes slide into each other and needs them in order of time.
 */
using Engine;

namespace Workshop;

/// <summary>A wooden flute. It plays one note at a time, and ties notes that follow each other in one breath.</summary>
public sealed class Flute : Instrument
{
    internal override float Place => 0.4f;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        var (pitch, strength, phase, trembling) = (440f, 0f, 0f, 0f);
        var (near, wide) = (new Filter(), new Filter());
        for (var n = 0; n < notes.Count; n++)
        {
            var note = notes[n];
            var isTied = n > 0 && note.At - notes[n - 1].At - notes[n - 1].Length < 0.03f;
            var leadsOn = n + 1 < notes.Count && notes[n + 1].At - note.At - note.Length < 0.03f;
            // A note that leads on stops where the next starts, even if it was written longer, so
            // two never overlap. Of notes that start together, only the last is heard.
            var (start, end) = (Wave.FramesIn(note.At), Wave.FramesIn(leadsOn ? notes[n + 1].At : note.At + note.Length + 0.3f));
            // A fresh note rises from silence and from 1.5% flat: 440 starts at 433.4.
            if (!isTied) (pitch, strength) = (note.Pitch * 0.985f, 0);
            for (var i = start; i < Math.Min(end, line.Length); i++)
            {
                var time = (float)(i - start) / Sound.Rate;
                // The tone swells for a while, then leans back; the tongue parts tied notes without stopping the air.
                var goal = time > note.Length ? 0 : note.Loudness * (0.85f + 0.25f * Ease(time / 0.5f) - 0.2f * Ease((time - 0.5f) / 1.5f));
                if (isTied && time < 0.02f) goal *= 0.45f;
                strength += (goal - strength) / (goal > strength ? 1700 : 2600);
                pitch += (note.Pitch - pitch) / 280;

                // The speed itself drifts between 4.5 and 5.3 a second, by the place in the whole
                // line, so long notes don't tremble like a machine.
                trembling += (4.9f + 0.4f * MathF.Sin(i * 0.00003f)) / Sound.Rate;
                var tremble = Ease((time - 0.3f) / 0.7f) * MathF.Sin(MathF.Tau * trembling);
                phase += pitch * (1 + 0.0065f * tremble) / Sound.Rate;
                phase -= MathF.Floor(phase);
                var tone = Tone(phase, strength) * (1 + 0.12f * tremble);

                var air = chance.NextSingle() * 2 - 1;
                // So sharp a filter rings at the note's own pitch and turns the noise into breath
                // that follows the slide; the wide one keeps a steady hiss.
                near.Pass(air, pitch, 9);
                wide.Pass(air, 4200, 0.7f);
                var attack = isTied ? 0 : MathF.Exp(-time / 0.035f);
                line[i] += strength * (0.42f * tone + (0.10f + 0.3f * attack) * near.Around + (0.07f + 0.08f * attack) * wide.Around);
            }
        }
    }

    // The more air, the more overtones.
    static float Tone(float phase, float strength)
    {
        // One sine and cosine are enough: each higher partial is twice the cosine times the last,
        // less the one before it.
        var (sin, cos) = MathF.SinCos(MathF.Tau * phase);
        var second = 2 * sin * cos;
        var third = 2 * cos * second - sin;
        var fourth = 2 * cos * third - second;
        var fifth = 2 * cos * fourth - third;
        // The fifth grows with the square of strength: at 0.5 the second has 0.35, the fifth only
        // 0.05.
        return sin + strength * (0.7f * second + 0.5f * third + 0.14f * fourth + strength * (0.16f * fourth + 0.2f * fifth));
    }
}
