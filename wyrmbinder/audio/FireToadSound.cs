using Engine;

namespace Wyrmbinder;

/// <summary>A small creature that is heard, from where it is, when it runs away.</summary>
public sealed class FireToadSound : Component
{
    public SoundName runAudioClip = null!;

    void Run3DSound(float delay) => Start(Run(delay));

    IEnumerator<Wait> Run(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        var source = Need<AudioSource>();
        source.Volume = 0.4f;
        GameAudioManager.Instance.Play3DSound(source, runAudioClip);
    }
}
