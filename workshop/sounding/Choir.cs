using Engine;

namespace Workshop;

/// <summary>A few people who sing softly together, far off. The louder, the wider they open their mouths.</summary>
public sealed class Choir : Instrument
{
    const int Singers = 3;
    // Frames for which a singer keeps his pitch and loudness: a third of a millisecond.
    const int Moment = 16;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var swing = SwingOf(note, chance);
            for (var singer = 0; singer < Singers; singer++) Sing(note, swing, line, chance);
        }
    }

    static void Sing(Note note, Swing swing, float[] line, Random chance)
    {
        // Nobody starts, trembles or hits the pitch quite like the others. In a fast tune they are together, and let go of each note at once.
        var late = MathF.Min(0.07f, note.Length * 0.08f) * chance.NextSingle();
        var pitch = note.Pitch * (1 + 0.006f * (chance.NextSingle() - 0.5f));
        var (phase, trembling, speed) = (chance.NextSingle(), chance.NextSingle(), 4.4f + chance.NextSingle());
        var (swell, release) = (MathF.Min(0.55f, note.Length * 0.3f), MathF.Min(0.6f, note.Length * 0.4f));
        var start = Wave.FramesIn(note.At + late);
        var end = Math.Min(start + Wave.FramesIn(note.Length + release), line.Length);
        for (var from = start; from < end; from += Moment)
        {
            var time = (float)(from - start) / Sound.Rate;
            var tremble = MathF.Sin(MathF.Tau * (trembling + speed * time));
            var sung = pitch * (1 + 0.005f * tremble * Ease(time));
            var loudness = (1 + 0.08f * tremble) * Ease(time / swell) * Ease((note.Length + release - time) / release);
            for (var i = from; i < Math.Min(from + Moment, end); i++) line[i] += swing.Next(ref phase, sung) * loudness;
        }
    }

    static Swing SwingOf(Note note, Random chance)
    {
        var open = Math.Clamp(note.Loudness, 0, 1);
        return new(note.Pitch, (n, tone) =>
        {
            var mouth = Hill(tone, 340 + 360 * open, 110) + 0.5f * Hill(tone, 780 + 380 * open, 130) + 0.26f * Hill(tone, 2650, 350) + 0.16f * Hill(tone, 3500, 600) + 0.03f;
            return note.Loudness * 0.22f * mouth / MathF.Pow(n, 0.6f);
        }, chance);
    }
}
