using System.Globalization;
using System.Text;
using Engine;

namespace Workshop;

/// <summary>Plays a scene without a picture and takes down what is heard of it: the wave, and what can be said of it without ears.</summary>
sealed class Hearing
{
    static readonly string[] weighed = [SoundKinds.Warnings, SoundKinds.Blows, SoundKinds.Cries, SoundKinds.Music, SoundKinds.Air, SoundKinds.Steps, SoundKinds.Movements, SoundKinds.Others];

    readonly Recording recording;
    readonly SoundKinds kinds;

    public Hearing(string scene, SoundKinds kinds, float seconds, int seed = 1)
    {
        this.kinds = kinds;
        var host = new HeadlessHost { Blind = true };
        Chance.Seed(seed);
        Game.Begin(host, scene);
        recording = Speaker.Mixer.Recording = new(kinds.Of);
        var player = new PlayerByEar(host.Input, recording, kinds.Of);
        while (recording.Seconds < seconds)
        {
            host.Pass(1 / 60.0);
            Game.NextFrame();
            player.Play();
        }
        Game.End();
    }

    /// <summary>What already was recorded, of a game that somebody else plays.</summary>
    public Hearing(Recording recording, SoundKinds kinds) => (this.recording, this.kinds) = (recording, kinds);

    public IEnumerable<Recording.Play> PlaysOf(string kind) => recording.Plays.Where(play => kinds.Of(play.Sound) == kind);

    public float LoudnessOf(string kind) => Loudness.Of(recording.Of(kind));

    /// <summary>How far each warning stands out, and at which pitch. One in the last moment of the recording does not count.</summary>
    public IReadOnlyList<(Recording.Play Warning, float Decibels, float Pitch)> Warnings => field ??=
    [
        .. from warning in PlaysOf(SoundKinds.Warnings)
           where warning.At < recording.Seconds - Prominence.Notice
           let found = Prominence.Of(recording.Of(SoundKinds.Warnings), recording.Whole, warning.At)
           select (warning, found.Decibels, found.Pitch),
    ];

    /// <summary>Of the sounds that have numbered variants, the share that is heard twice running.</summary>
    public float Repeated => (
        from variants in recording.Plays.Where(static play => char.IsAsciiDigit(play.Sound[^1])).GroupBy(static play => play.Sound[..^1])
        where variants.Select(static play => play.Sound).Distinct().Count() > 1
        from pair in variants.Zip(variants.Skip(1))
        select pair.First.Sound == pair.Second.Sound ? 1f : 0).DefaultIfEmpty().Average();

    /// <summary>As it comes out of the loudspeaker.</summary>
    public byte[] ToWav()
    {
        var limiter = new Limiter();
        var heard = recording.Whole.ToArray();
        for (var at = 0; at + 2 * Limiter.Piece <= heard.Length; at += 2 * Limiter.Piece) limiter.Pass(heard.AsSpan(at, 2 * Limiter.Piece));
        return Wav.Write(heard, channels: 2);
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        Line($"{recording.Seconds:F0} s, {Loudness.Of([.. recording.Whole]):F1} LUFS");
        foreach (var kind in weighed)
            if (PlaysOf(kind).Count() is > 0 and var count) Line($"{kind,-10}{LoudnessOf(kind),7:F1} LUFS {count,5} times");
        Line($"\n{Warnings.Count(static one => one.Decibels >= Prominence.Clear)} of {Warnings.Count} warnings stand out");
        foreach (var (warning, decibels, pitch) in Warnings) Line($"{warning.At,7:F2} s  {warning.Sound,-24}{decibels,5:F0} dB at {pitch:F0} Hz");
        Line($"\nAll that sounded: when, how loud on the left and on the right, and how fast");
        foreach (var play in recording.Plays) Line($"{play.At,7:F2} s  {play.Sound,-28}{play.Left:F2} {play.Right:F2}  {play.Speed:F2}");
        return text.ToString();

        void Line(FormattableString line) => text.AppendLine(line.ToString(CultureInfo.InvariantCulture));
    }
}
