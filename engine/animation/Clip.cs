using System.Collections;
using System.Numerics;

namespace Engine;

/// <summary>
/// A movement of a figure, written as a few key poses:
/// <code>
/// new Clip("Wave", length: 1.2f)
/// {
///     new Key(0),
///     new Key(0.3f, Ease.Out) { ["armR"] = new(-20, 0, 150), ["head"] = new(0, 10, 0) },
///     new Key(1.2f),
///     new Cue(0.3f, nameof(Greeter.OnGreeted)),
/// }
/// </code>
/// </summary>
public sealed class Clip(string name, float length, bool loops = false) : IEnumerable
{
    public string Name { get; } = name;
    public float Length { get; } = MathF.Max(length, 0.001f);
    public bool Loops { get; } = loops;

    internal List<Key> Keys { get; } = [];
    internal CueList Cues { get; } = [];

    public void Add(Key key) => Keys.Add(key);
    public void Add(Cue cue) => Cues.Add(cue);

    /// <summary>The same movement with left and right exchanged: bones called "...L" and "...R", and the way the others lean.</summary>
    public Clip Mirrored(string name)
    {
        var clip = new Clip(name, Length, Loops);
        foreach (var key in Keys) clip.Add(key.Mirrored());
        foreach (var cue in Cues) clip.Add(cue);
        return clip;
    }

    internal float Under => Keys.Count == 0 ? 0 : Keys.Max(static key => key.Under);
    internal IEnumerable<string> Bones => Keys.SelectMany(key => key.Turns.Keys).Distinct();

    /// <summary>The angles of a bone, or nothing if it stays at ease.</summary>
    internal Track<Vector3>? TrackOf(string bone) => Gather(key => key.Turns.TryGetValue(bone, out var angles) ? angles : null);

    internal Track<Vector3>? TrackOfShift() => Gather(key => key.Shift);

    Track<Vector3>? Gather(Func<Key, Vector3?> valueIn)
    {
        if (!Keys.Exists(key => valueIn(key) != null)) return null;
        var track = new Track<Vector3>();
        // What is first named in the middle of a movement comes from standing at ease; in a loop it comes from the last key.
        if (!Loops && !Keys.Exists(key => key.At <= 0 && (key.IsAtEase || valueIn(key) != null))) track.Add(0, Vector3.Zero);
        foreach (var key in Keys)
            if (key.IsAtEase || valueIn(key) != null) track.Add(key.At, valueIn(key) ?? default, key.Ease);
        return track;
    }

    IEnumerator IEnumerable.GetEnumerator() => Keys.GetEnumerator();
}
