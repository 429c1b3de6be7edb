namespace Engine;

/// <summary>The name of a sprite, kept by whoever describes it.</summary>
public class SpriteName(string name)
{
    public string Name { get; } = name;
    public override string ToString() => Name;
}
