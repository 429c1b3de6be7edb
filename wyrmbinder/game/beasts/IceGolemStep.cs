using Engine;

namespace Wyrmbinder;

/// <summary>One hears a golem before one sees it. Its walk says when a foot comes down.</summary>
public sealed class IceGolemStep : Component
{
    public SoundName[] stepClips = [];

    public void GolemStep()
    {
        if (stepClips.Length == 0 || !Attention.IsOn(Sight.Road)) return;
        var source = Need<AudioSource>();
        source.Clip = stepClips[Chance.Range(0, stepClips.Length)];
        GameAudioManager.Instance.Play3DSound(source);
    }
}
