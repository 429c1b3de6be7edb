using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Who leaps at somebody says so. A moment of the leap tells when.</summary>
public sealed class Snarl : Component
{
    public void OnSnarl() => GameAudioManager.Instance.PlaySound(OtherWorlds.HoundGrowls[Chance.Range(0, OtherWorlds.HoundGrowls.Length)].Name, 1f);
}
