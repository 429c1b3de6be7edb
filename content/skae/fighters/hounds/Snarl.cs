using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Who leaps at somebody says so. A moment of the leap tells when.</summary>
public sealed class Snarl : Component
{
    public void OnSnarl() => GameAudioManager.Instance.PlaySoundRange("helldog_growl0", EmberSounds.HoundGrowls.Length);
}
