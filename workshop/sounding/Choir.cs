using Engine;

namespace Workshop;

/// <summary>A few people who sing softly together, far off. The louder, the wider they open their mouths.</summary>
public sealed class Choir : Instrument
{
    const int Swing = 2048, Singers = 3;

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
        for (var i = start; i < Math.Min(start + Wave.FramesIn(note.Length + release), line.Length); i++)
        {
            var time = (float)(i - start) / Sound.Rate;
            trembling += speed / Sound.Rate;
            var tremble = MathF.Sin(MathF.Tau * trembling);
            phase += pitch * (1 + 0.005f * tremble * Ease(time)) * Swing / Sound.Rate;
            if (phase >= Swing) phase -= Swing;
            var at = (int)phase;
            var sample = swing[at] + (swing[at + 1] - swing[at]) * (phase - at);
            line[i] += sample * (1 + 0.08f * tremble) * Ease(time / swell) * Ease((note.Length + release - time) / release);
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
            var (strength, phase) = (note.Loudness * 0.22f * mouth / MathF.Pow(n, 0.6f), chance.NextSingle());
            for (var i = 0; i <= Swing; i++) swing[i] += strength * MathF.Sin(MathF.Tau * (n * (float)i / Swing + phase));
        }
        return swing;
    }
}
