using Engine;

namespace Wyrmbinder;

/// <summary>The levers below it have to be pulled in one order. A wrong one puts all of them up again.</summary>
public sealed class SwitchGroup : Component
{
    public Switch[] Combination = [];
    /// <summary>Each mistake brings another order.</summary>
    public bool RandomizeCombination;
    /// <summary>A light runs over the levers before the signal.</summary>
    public bool AddEffectsOnComplete = true;
    public Signal OnCombinationComplete = Signal.CreateVoid();
    /// <summary>The levers are up, and perhaps in another order.</summary>
    public Signal OnReset = Signal.CreateVoid();

    int m_iCurrentIndex;
    bool m_bCompleted;

    protected override void WhenStarted() => ResetGroup();

    public void SwitchDown(Switch lever)
    {
        if (m_bCompleted) return;
        if (lever != Combination.ElementAtOrDefault(m_iCurrentIndex))
        {
            GameAudioManager.Instance.PlaySound("enigma_failed");
            ResetGroup();
            return;
        }
        lever.Triggered = true;
        m_bCompleted = ++m_iCurrentIndex == Combination.Length;
        if (m_bCompleted) AddCompleteEffects();
    }

    public void ResetGroup()
    {
        (m_iCurrentIndex, m_bCompleted) = (0, false);
        foreach (var lever in Combination) lever.ResetIfDown();
        if (RandomizeCombination) GameUtils.Shuffle(Combination);
        OnReset.Invoke();
    }

    public void AddCompleteEffects()
    {
        GameAudioManager.Instance.PlaySound("enigma_unlocked");
        WorldGame.Instance.Start(Complete());
    }

    IEnumerator<Wait> Complete()
    {
        yield return Wait.Seconds(0.4f);
        foreach (var lever in AddEffectsOnComplete ? Combination : [])
        {
            EffectsManager.Instance.AddLightPofEffect(lever.Owner.Position);
            yield return Wait.Seconds(0.1f);
        }
        OnCombinationComplete.Invoke();
    }
}
