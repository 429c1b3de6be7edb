using Engine;

namespace Wyrmbinder;

/// <summary>What the cues of interface clips can ask for: an effect, or a sound by its name.</summary>
public sealed class UIAnimEvents : Component
{
    /// <summary>The first one is played.</summary>
    public Particles[] FXToPlay = [];

    void PlayFXAtAnimTime()
    {
        if (FXToPlay is [{ IsDestroyed: false } first, ..]) first.Play();
    }

    void PlayAudioclipAtAnimTime(string name) => GameAudioManager.Instance.PlaySound(name);
}
