using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What a game without a device would sound like: the whole mix, and each kind of sound for itself.</summary>
/// <param name="kindOf">Of a sound, by its name.</param>
sealed class Recording(Func<string, string> kindOf)
{
    /// <summary>A sound that began, after so many seconds, with a loudness for each side.</summary>
    public readonly record struct Play(float At, string Sound, float Left, float Right, float Speed);

    readonly Dictionary<string, List<float>> kinds = [];
    float[] alone = [];

    public List<Play> Plays { get; } = [];

    /// <summary>Left and right side by side, as in all that follows.</summary>
    public List<float> Whole { get; } = [];

    public float Seconds => Whole.Count / 2f / Sound.Rate;

    /// <summary>All sounds of one kind, without the others and without what the limiter does.</summary>
    public ReadOnlySpan<float> Of(string kind) => CollectionsMarshal.AsSpan(LineOf(kind, Whole.Count));

    public void Begins(Voice voice) => Plays.Add(new(Seconds, voice.Name, voice.Left, voice.Right, voice.Speed));

    /// <summary>Lets a voice add to the mix, and takes down what it adds.</summary>
    public void Mix(Voice voice, Span<float> into)
    {
        if (alone.Length < into.Length) alone = new float[into.Length];
        var sound = alone.AsSpan(0, into.Length);
        sound.Clear();
        voice.Mix(sound);
        var line = CollectionsMarshal.AsSpan(LineOf(kindOf(voice.Name), Whole.Count + into.Length))[Whole.Count..];
        for (var i = 0; i < sound.Length; i++)
        {
            into[i] += sound[i];
            line[i] += sound[i];
        }
    }

    public void Take(Mixer mixer, int frames)
    {
        var mixed = new float[frames * 2];
        mixer.Mix(mixed);
        Whole.AddRange(mixed);
    }

    List<float> LineOf(string kind, int length)
    {
        if (!kinds.TryGetValue(kind, out var line)) kinds.Add(kind, line = []);
        if (line.Count >= length) return line;
        var silence = line.Count;
        CollectionsMarshal.SetCount(line, length);
        CollectionsMarshal.AsSpan(line)[silence..].Clear();
        return line;
    }
}
