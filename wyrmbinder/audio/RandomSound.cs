using Engine;

namespace Wyrmbinder;

/// <summary>Plays one of some sounds at its place when it is created.</summary>
public sealed class RandomSound : Component
{
    public SoundName[] soundClips = [];
    public bool playOnAwake = true;
    public float volume = 15, minDistance = 5, maxDistance = 25;

    public AudioSource? soundSource { get; private set; }

    protected override void WhenCreated()
    {
        if (soundClips.Length == 0) return;
        Owner.Add(soundSource = new() { Clip = soundClips[0], Volume = volume, MinDistance = minDistance, MaxDistance = maxDistance });
        if (!playOnAwake) return;
        soundSource.Clip = soundClips[Chance.Range(0, soundClips.Length)];
        SoundsManager.Instance.PlaySource(soundSource);
    }
}
