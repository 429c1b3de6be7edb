using Engine;

namespace Wyrmbinder;

/// <summary>A sound that a scene asks for by another name, under which each world has one of its own.</summary>
public sealed class Alias(string role, SoundName sound) : SoundName(sound.Name)
{
    public string Role => role;
    public override bool Varies => sound.Varies;
    public override IReadOnlyList<float> Beginnings => sound.Beginnings;
}
