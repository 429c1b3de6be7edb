using System.Collections;
using System.Numerics;

namespace Engine;

/// <summary>
/// A pose at a moment of a clip. Angles are pitch, yaw and roll in degrees, counted from the figure standing at ease, in
/// the axes of the parent bone: a negative pitch lifts an arm or a leg forward, a positive one bends a knee.
/// Bones that a key leaves out keep moving between the keys that name them; a key that names none is the figure at ease.
/// </summary>
public sealed class Key(float at, Ease ease = Ease.InOut)
{
    /// <summary>Seconds from the start of the clip.</summary>
    public float At { get; } = at;
    /// <summary>The way into this pose.</summary>
    public Ease Ease { get; } = ease;
    /// <summary>Where the first bone is moved to, in metres from its place at ease.</summary>
    public Vector3? Shift { get; set; }

    internal Dictionary<string, Vector3> Turns { get; } = [];
    internal bool IsAtEase => Turns.Count == 0 && Shift == null;

    public Vector3 this[string bone] { set => Turns[bone] = value; }
}

/// <summary>A message that the clip sends to the object it moves when it passes this moment.</summary>
public sealed record Cue(float At, string Message, object? Value = null);

/// <summary>
/// A movement of a figure, written as a few key poses:
/// <code>
/// new Clip("Wave", length: 1.2f)
/// {
///     new Key(0),
///     new Key(0.3f, Ease.Out) { ["armR"] = new(-20, 0, 150), ["head"] = new(0, 10, 0) },
///     new Key(1.2f),
/// }
/// </code>
/// </summary>
public sealed class Clip(string name, float length, bool loops = false) : IEnumerable
{
    public string Name { get; } = name;
    public float Length { get; } = length;
    public bool Loops { get; } = loops;

    internal List<Key> Keys { get; } = [];
    internal List<Cue> Cues { get; } = [];

    public void Add(Key key) => Keys.Add(key);
    public void Add(Cue cue)
    {
        Cues.Add(cue);
        Cues.Sort(static (a, b) => a.At.CompareTo(b.At));
    }

    IEnumerator IEnumerable.GetEnumerator() => Keys.GetEnumerator();
}
