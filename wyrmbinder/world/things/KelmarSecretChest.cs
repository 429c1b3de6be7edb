using Engine;

namespace Wyrmbinder;

/// <summary>A heap of sand with something under it. It is there again on the next visit; what it hid remembers by itself.</summary>
public sealed class KelmarSecretChest : Component
{
    public int RequiredTaps;
    public SceneObject SecretTreasure = null!;
    /// <summary>Where the sand flies.</summary>
    public SceneObject? EffectTr;

    int m_iCurrentTaps;

    public void OnTapSand()
    {
        Lively.Poke(Owner);
        EffectsManager.Instance.AddSandPuff(EffectTr ?? Owner);
        GameAudioManager.Instance.PlaySound($"snowball_impact0{Chance.Range(1, 4)}");
        if (++m_iCurrentTaps < RequiredTaps) return;

        GameAudioManager.Instance.PlaySound("orvin", 0.9f);
        SecretTreasure.SetActive(true);
        Owner.SetActive(false);
    }
}
