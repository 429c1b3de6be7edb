namespace Workshop;

/// <summary>
/// What one instrument plays. Bars stand between strokes and are divided evenly among their signs: a note
/// (<c>D4</c>, <c>F#4</c>, <c>Bb3</c>), several at once (<c>D3+A3</c>), <c>-</c> to hold, <c>.</c> to rest. A <c>!</c> after a
/// note stresses it. A stave that is shorter than the tune begins again.
/// </summary>
public sealed class Stave(Instrument instrument, string notes)
{
    readonly string[] bars = notes.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    public float Volume { get; init; } = 1;

    /// <summary>From -1, left, to 1, right. Only a second instrument of the same kind needs one.</summary>
    public float Pan { get; init; } = instrument.Place;

    /// <summary>All around, instead of from one place.</summary>
    public bool IsWide { get; init; }

    /// <summary>From 0, silent, over 0.5, at ease, to 1. It changes over bars here, not over seconds.</summary>
    public Curve Loudness { get; init; } = 0.5f;

    internal Instrument Instrument => instrument;
    internal int Bars => bars.Length;

    /// <summary>Plays the notes as a person does: a little early or late, stressed where a bar begins, swelling toward the middle of each phrase.</summary>
    /// <param name="begins">Seconds from the start of the tune.</param>
    internal List<Note> Perform(float begins, int count, float bar, float sway, Random chance)
    {
        var played = new List<Note>();
        for (var b = 0; b < count; b++)
        {
            var signs = bars[b % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var s = 0; s < signs.Length; s++)
            {
                if (signs[s] == ".") continue;
                var at = b + (float)s / signs.Length;
                var start = Seconds(at);
                if (signs[s] == "-")
                {
                    // Also over the stroke: a note may last for several bars.
                    for (var i = played.Count - 1; i >= 0 && MathF.Abs(played[i].At + played[i].Length - start) < 0.05f; i--)
                        played[i] = played[i] with { Length = Seconds(at + 1f / signs.Length) - played[i].At };
                    continue;
                }
                var stress = (s == 0 ? 1.1f : 1) * (signs[s].EndsWith('!') ? 1.4f : 1) * (0.95f + 0.1f * chance.NextSingle());
                var swell = 0.9f + 0.2f * MathF.Sin(MathF.PI * (at % 4) / 4);
                foreach (var note in signs[s].TrimEnd('!').Split('+'))
                {
                    var early = 0.012f * (chance.NextSingle() - 0.5f);
                    played.Add(new(MathF.Max(0, start + early), Seconds(at + 1f / signs.Length) - start - early, PitchOf(note), Loudness.At(at) * stress * swell));
                }
            }
        }
        return played;

        float Seconds(float at) => begins + at * bar + sway * MathF.Sin(MathF.Tau * at / 8);
    }

    static float PitchOf(string note)
    {
        var step = note.Length > 1 ? "C D EF G A B".IndexOf(note[0]) : -1;
        if (step < 0 || !int.TryParse(note[^1..], out var octave) || note[1..^1] is not ("" or "#" or "b"))
            throw new InvalidDataException($"\"{note}\" is no note. Write D4, F#4, Bb3, several at once as D3+A3, - to hold or . to rest.");
        step += note[1..^1] switch { "#" => 1, "b" => -1, _ => 0 };
        return 440 * MathF.Pow(2, octave - 4 + (step - 9) / 12f);
    }
}
