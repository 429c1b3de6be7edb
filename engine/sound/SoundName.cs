namespace Engine;

/// <summary>
/// The name of a sound, kept by whoever describes it. A scene refers to the description, so a wrong name does not compile.
/// </summary>
public class SoundName(string name)
{
    public string Name { get; } = name;

    /// <summary>In seconds, at its own pitch.</summary>
    public float Length => Sounds.Get(Name)?.Length ?? 0;

    /// <summary>It sounds a little otherwise each time, as all things do that are no instruments.</summary>
    public virtual bool Varies => false;

    /// <summary>Seconds at which it may as well begin as at its start.</summary>
    public virtual IReadOnlyList<float> Beginnings => [];

    public override string ToString() => Name;
}
