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

    /// <summary>
    /// A body moves from the ground up: so many seconds its feet and hips are ahead of its hands and its head,
    /// and what hangs loose is behind them.
    /// </summary>
    public float Lag { get; init; }

    internal List<Key> Keys { get; } = [];
    internal CueList Cues { get; } = [];

    // There are thousands, and none changes any more.
    public void Add(Key key)
    {
        key.Turns.TrimExcess();
        Keys.Add(key);
    }

    public void Add(Cue cue) => Cues.Add(cue);

    /// <summary>The same movement with left and right exchanged: bones called "...L" and "...R", and the way the others lean.</summary>
    public Clip Mirrored(string name)
    {
        var clip = new Clip(name, Length, Loops) { Lag = Lag };
        foreach (var key in Keys) clip.Add(key.Mirrored());
        foreach (var cue in Cues) clip.Add(cue);
        return clip;
    }

    /// <summary>The same movement, but the bones that this key names stay as it has them.</summary>
    public Clip Holding(Key still)
    {
        var clip = new Clip(Name, Length, Loops) { Lag = Lag };
        foreach (var key in Keys) clip.Add(key.With(still));
        foreach (var cue in Cues) clip.Add(cue);
        return clip;
    }

    /// <summary>
    /// How deep in the ground, or in the water, he is meant to be at a second of it. He goes down soon, and comes up late.
    /// </summary>
    internal float UnderAt(float time)
    {
        var next = Keys.FindIndex(key => key.At >= time);
        if (next <= 0) return Keys.Count == 0 ? 0 : Keys[next < 0 ? ^1 : 0].Under;
        var (before, after) = (Keys[next - 1], Keys[next]);
        if (before.Under == after.Under) return after.Under;
        var part = (time - before.At) / (after.At - before.At);
        var (least, most) = (MathF.Min(before.Under, after.Under), MathF.Max(before.Under, after.Under));
        return float.Lerp(most, least, MathF.Pow(before.Under < after.Under ? 1 - part : part, 3));
    }

    /// <summary>
    /// Which movement it is, whatever it is called. It is the same on every machine, though those differ in the last digits of what they
    /// work out: a tenth of a degree, a millimetre and a millisecond are exact enough.
    /// </summary>
    internal ulong Mark
    {
        get
        {
            // FNV-1a.
            var mark = 14695981039346656037;
            Add(Length * 1000);
            Add(Loops ? 1 : 0);
            Add(Lag * 1000);
            foreach (var key in Keys)
            {
                Add(key.At * 1000);
                Add((int)key.Ease);
                Add(key.Floats ? 1 : 0);
                Add(key.Under * 1000);
                if (key.Shift is { } shift) AddAll(shift * 1000);
                foreach (var (bone, angles) in key.Turns)
                {
                    foreach (var letter in bone) Add(letter);
                    AddAll(angles * 10);
                }
            }
            return mark;

            void AddAll(Vector3 numbers)
            {
                Add(numbers.X);
                Add(numbers.Y);
                Add(numbers.Z);
            }

            void Add(float number) => mark = (mark ^ (uint)(int)MathF.Round(number)) * 1099511628211;
        }
    }

    internal bool Floats => Keys.TrueForAll(static key => key.Floats);

    /// <summary>On the way to a key that floats, and from it.</summary>
    internal bool FloatsAt(float time)
    {
        var next = Keys.FindIndex(key => key.At >= time);
        return Keys.Count > 0 && (Keys[next < 0 ? ^1 : next].Floats || Keys[next < 0 ? ^1 : Math.Max(next - 1, 0)].Floats);
    }

    internal IEnumerable<string> Bones => Keys.SelectMany(key => key.Turns.Select(static turn => turn.Bone)).Distinct();

    /// <summary>The angles of a bone, or nothing if it stays at ease.</summary>
    internal Track<Vector3>? TrackOf(string bone) => Gather(key => key.AnglesOf(bone));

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
