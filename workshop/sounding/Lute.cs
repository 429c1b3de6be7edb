using Engine;

namespace Workshop;

/// <summary>Pairs of gut strings over a round wooden body, plucked with the fingers.</summary>
public sealed class Lute : Instrument
{
    /// <summary>Seconds in which a string is stilled after its note is over. With a second or more, broken chords flow together.</summary>
    public float RingsOn { get; init; } = 0.25f;

    internal override float Place => -0.4f;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var ringing = new Ringing();
            for (var gut = 0; gut < 2; gut++) AddString(ringing, note, note.Pitch * (gut == 0 ? 1.0004f : 0.9995f), gut == 0 ? 0.5f : 0.4f, chance);
            var sound = new float[Math.Min(Wave.FramesIn(note.Length + RingsOn), line.Length - Wave.FramesIn(note.At))];
            ringing.AddTo(sound);
            Touch(sound, note, chance);
            var start = Wave.FramesIn(note.At);
            for (var i = 0; i < sound.Length; i++)
                line[start + i] += sound[i] * Ease(i / 60f) * Ease((sound.Length - i) / (RingsOn * Sound.Rate));
        }
    }

    static void AddString(Ringing ringing, Note note, float pitch, float loudness, Random chance)
    {
        const float plucked = 0.14f;
        var ring = 3.6f * MathF.Pow(220 / pitch, 0.45f);
        for (var n = 1; n <= 40; n++)
        {
            // Gut is a little stiff: its higher tones are a touch too high.
            var tone = n * pitch * MathF.Sqrt(1 + 0.00006f * n * n);
            var body = 0.5f + tone / 3000 + 0.3f * Hill(tone, 125, 70) + 0.35f * Hill(tone, 260, 160) + 0.3f * Hill(tone, 520, 250);
            var softness = MathF.Exp(-n * (0.13f - 0.1f * note.Loudness));
            var strength = MathF.Abs(MathF.Sin(MathF.PI * n * plucked)) / n * body * softness * note.Loudness * loudness;
            ringing.Add(tone * (1 + 0.0001f * (chance.NextSingle() - 0.5f)), strength, ring / (1 + 0.13f * n), chance.NextSingle() * MathF.Tau);
        }
    }

    // The fingertip on the string.
    static void Touch(float[] sound, Note note, Random chance)
    {
        var filter = new Filter();
        for (var i = 0; i < Math.Min(sound.Length, 900); i++)
        {
            filter.Pass((chance.NextSingle() * 2 - 1) * MathF.Exp(-i / 130f), 2300, 0.8f);
            sound[i] += filter.Around * note.Loudness * 0.12f;
        }
    }
}
