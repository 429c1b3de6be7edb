namespace Engine;

/// <summary>The name of a sound, kept by whoever describes it.</summary>
public class SoundName(string name)
{
    public string Name { get; } = name;
    public override string ToString() => Name;
}
