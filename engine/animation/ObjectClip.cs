namespace Engine;

/// <summary>What comes after the end of a clip.</summary>
public enum Wrap
{
    /// <summary>It is over, and its last values stay.</summary>
    Once,
    Loop,
    /// <summary>It holds its last values and goes on playing.</summary>
    Hold,
}

/// <summary>
/// A movement of anything that is no figure: an object, what it shows, and its children. It has the shape of what it moves:
/// <code>
/// new ObjectClip("ChestOpen@", length: 0.6f)
/// {
///     Scale = { { 0, 1 }, { 0.2f, 1.1f }, { 0.6f, 1 } },
///     ["Lid"] = { Angles = { { 0, new(0, 0, 0) }, { 0.5f, new(-110, 0, 0), Ease.Overshoot } } },
///     ["Light"] =
///     {
///         Active = { { 0, false }, { 0.2f, true } },
///         Fields = { new FieldTrack&lt;Lamp, float>(lamp => lamp.Range) { { 0.2f, 0 }, { 0.6f, 5 } } },
///     },
///     Cues = { new(0.2f, nameof(Chest.OnOpened)) },
/// }
/// </code>
/// </summary>
public sealed class ObjectClip(string name, float length, Wrap wrap = Wrap.Once) : ObjectTracks
{
    public string Name { get; } = name;
    public float Length { get; } = MathF.Max(length, 0.001f);
    public Wrap Wrap { get; } = wrap;
    public CueList Cues { get; } = new();
}
