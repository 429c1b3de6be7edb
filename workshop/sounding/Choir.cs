using Engine;

namespace Workshop;

/// <summary>A few people who sing softly together, far off. The louder, the wider they open their mouths.</summary>
public sealed class Choir : Instrument
{
    const int Swing = 2048, Singers = 3;
    // Frames for which a singer keeps his pitch and loudness: a third of a millisecond.
    const int Moment = 16;

    static readonly float[] sine = [.. Enumerable.Range(0, Swing).Select(i => MathF.Sin(MathF.Tau * i / Swing))];

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var swing = SwingOf(note, chance);
            for (var singer = 0; singer < Singers; singer++) Sing(note, swing, line, chance);
        }
    }

    static void Sing(Note note, float[] swing, float[] line, Random chance)
    {
        // Nobody starts, trembles or hits the pitch quite like the others.
        var late = 0.07f * chance.NextSingle();
        var pitch = note.Pitch * (1 + 0.006f * (chance.NextSingle() - 0.5f));
        var (phase, trembling, speed) = (chance.NextSingle() * Swing, chance.NextSingle(), 4.4f + chance.NextSingle());
        var swell = MathF.Min(0.55f, note.Length * 0.4f);
        const float release = 0.6f;
        var start = Wave.FramesIn(note.At + late);
        var end = Math.Min(start + Wave.FramesIn(note.Length + release), line.Length);
        for (var from = start; from < end; from += Moment)
        {
            var time = (float)(from - start) / Sound.Rate;
            var tremble = MathF.Sin(MathF.Tau * (trembling + speed * time));
            var step = pitch * (1 + 0.005f * tremble * Ease(time)) * Swing / Sound.Rate;
            var loudness = (1 + 0.08f * tremble) * Ease(time / swell) * Ease((note.Length + release - time) / release);
            for (var i = from; i < Math.Min(from + Moment, end); i++)
            {
                phase += step;
                if (phase >= Swing) phase -= Swing;
                var at = (int)phase;
                line[i] += (swing[at] + (swing[at + 1] - swing[at]) * (phase - at)) * loudness;
            }
        }
    }

    /// <summary>One swing of the vocal cords as it leaves the mouth.</summary>
    static float[] SwingOf(Note note, Random chance)
    {
        var swing = new float[Swing + 1];
        var open = Math.Clamp(note.Loudness, 0, 1);
        for (var n = 1; n * note.Pitch < 9000; n++)
        {
            var tone = n * note.Pitch;
            var mouth = Hill(tone, 340 + 360 * open, 110) + 0.5f * Hill(tone, 780 + 380 * open, 130) + 0.26f * Hill(tone, 2650, 350) + 0.16f * Hill(tone, 3500, 600) + 0.03f;
            var (strength, phase) = (note.Loudness * 0.22f * mouth / MathF.Pow(n, 0.6f), chance.Next(Swing));
            for (var i = 0; i <= Swing; i++) swing[i] += strength * sine[(n * i + phase) % Swing];
        }
        return swing;
    }
}
