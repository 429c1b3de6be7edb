using System.Numerics;

namespace Engine;

/// <summary>
/// A pose at a moment of a clip. Angles are pitch, yaw and roll in degrees, counted from the figure standing at ease, in
/// the axes of the parent bone: a negative pitch lifts an arm or a leg forward, a positive one bends a knee.
/// Bones that a key leaves out keep moving between the keys that name them; a key that names none is the figure at ease.
/// </summary>
public sealed class Key(float at, Ease ease = Ease.Flow)
{
    /// <summary>Seconds from the start of the clip.</summary>
    public float At { get; } = at;
    /// <summary>The way into this pose.</summary>
    public Ease Ease { get; } = ease;
    /// <summary>Where the first bone is moved to, in metres from its place at ease.</summary>
    public Vector3? Shift { get; set; }
    /// <summary>So many metres of him are meant to be in the ground, or in the water. Otherwise his feet hold him above it.</summary>
    public float Under { get; init; }

    /// <summary>His feet are where they are drawn: he floats, or scrapes the ground with one. Otherwise he stands and steps.</summary>
    public bool Floats { get; init; }

    // A list is as quick for so few, and there are thousands of keys.
    internal List<(string Bone, Vector3 Angles)> Turns { get; } = [];
    internal bool IsAtEase => Turns.Count == 0 && Shift == null;

    public Vector3 this[string bone]
    {
        set
        {
            Turns.RemoveAll(turn => turn.Bone == bone);
            Turns.Add((bone, value));
        }
    }

    internal Vector3? AnglesOf(string bone)
    {
        foreach (var (named, angles) in Turns)
            if (named == bone) return angles;
        return null;
    }

    internal Key Mirrored()
    {
        var key = new Key(At, Ease) { Under = Under, Floats = Floats, Shift = Shift is { } shift ? shift with { X = -shift.X } : null };
        foreach (var (bone, angles) in Turns) key[OtherSide(bone)] = new(angles.X, -angles.Y, -angles.Z);
        return key;
    }

    /// <summary>The same, but for the bones that another key names.</summary>
    internal Key With(Key other)
    {
        var key = new Key(At, Ease) { Under = Under, Floats = Floats, Shift = Shift };
        foreach (var (bone, angles) in Turns.Concat(other.Turns)) key[bone] = angles;
        return key;
    }

    static string OtherSide(string bone) => bone[^1] switch { 'L' => bone[..^1] + 'R', 'R' => bone[..^1] + 'L', _ => bone };
}
