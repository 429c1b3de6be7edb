using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A fire, a waterfall, the surf: a loop with a place, played only while the player is near enough to hear it.</summary>
public sealed class WorldAmbientSound : Component
{
    AudioSource myAudioSource = null!;
    float nextUpdateTime;

    protected override void WhenStarted() => myAudioSource = Need<AudioSource>();

    protected override void EachFrame()
    {
        var clock = TimeManager.Instance.MasterSource;
        myAudioSource.Mute = clock.IsPaused || !GameAudioManager.Instance.SoundsEnabled;
        if (clock.TotalTime <= nextUpdateTime || Camera.Main is not { } camera) return;
        // Not all in the same frame.
        nextUpdateTime = clock.TotalTime + 0.1f + Chance.Range(0, 4) * 0.016f;
        var distance = Vector3.Distance(camera.Owner.Position, Owner.Position);
        if (distance > myAudioSource.MaxDistance) myAudioSource.Stop();
        else if (!myAudioSource.IsPlaying) myAudioSource.Play();
    }
}
