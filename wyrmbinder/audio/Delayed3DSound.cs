using Engine;

namespace Wyrmbinder;

/// <summary>Plays its object's source two seconds after the world began.</summary>
public sealed class Delayed3DSound : Component
{
    protected override void WhenStarted() => Start(PlayLater());

    IEnumerator<Wait> PlayLater()
    {
        while (!GameAudioManager.IsThere) yield return Wait.FrameEnd;
        yield return Wait.Seconds(2);
        GameAudioManager.Instance.Play3DSound(Need<AudioSource>());
    }
}
