namespace Engine;

/// <summary>The name of a sound, kept by whoever describes it. A scene refers to the description, so a wrong name does not compile.</summary>
public class SoundName(string name)
{
    public string Name { get; } = name;

    /// <summary>In seconds, at its own pitch.</summary>
    public float Length => Sounds.Get(Name)?.Length ?? 0;

    public override string ToString() => Name;
}
