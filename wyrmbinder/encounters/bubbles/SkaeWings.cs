using Engine;

namespace Wyrmbinder;

/// <summary>The beat of the flame bird's wings, heard from where she is. Her clips call it.</summary>
public sealed class SkaeWings : Component
{
    public SoundName[] wingClips = [];

    public void SkaeWingSound()
    {
        if (wingClips.Any() is { } clip) GameAudioManager.Instance.Play3DSound(Owner.GetBelow<AudioSource>().Needed(), clip);
    }
}
