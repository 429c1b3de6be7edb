namespace Workshop;

/// <summary>Rods that sound like icicles. Nobody damps them, so each rings on into the next notes.</summary>
public sealed class Chimes : Instrument
{
    // The second tone is next to the first, and makes it shimmer.
    static readonly (float Times, float Loudness, float Seconds)[] tones = [(1, 0.7f, 4), (1.0018f, 0.3f, 3.2f), (2.76f, 0.22f, 1.1f), (5.4f, 0.1f, 0.4f), (8.93f, 0.04f, 0.15f)];

    internal override float Place => 0.5f;

    internal override void Play(List<Note> notes, float[] line, Random chance)
    {
        foreach (var note in notes)
        {
            var ringing = new Ringing();
            foreach (var (times, loudness, seconds) in tones) ringing.Add(note.Pitch * times, loudness * note.Loudness, seconds);
            ringing.AddTo(line.AsSpan(Wave.FramesIn(note.At)));
        }
    }
}
