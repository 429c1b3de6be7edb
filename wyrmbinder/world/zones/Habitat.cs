using Engine;

namespace Wyrmbinder;

/// <summary>A zone of a world, below the <see cref="HabitatsManager"/>.</summary>
public sealed class Habitat : Component
{
    public HabitatAudio? Audio;
    public float fadeInMusicTime = 1;
}
