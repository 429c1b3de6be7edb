using Engine;

namespace Wyrmbinder;

/// <summary>Anything that a quest wants touched. The quest knows it by the name of its object.</summary>
public sealed class InteractiveObject : Component
{
    /// <summary>From the camera.</summary>
    public float InteractDistance;
    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    /// <summary>How many touches count.</summary>
    public int InteractionsCount;
    public bool DisableAfterInteraction;
    /// <summary>What is seen and heard of a touch that counts.</summary>
    public SceneObject? TapEffect;
    public string TapSound = "";

    int m_iInteractions;
    FarTap farTap;

    protected override void EachFrame()
    {
        if (m_iInteractions >= InteractionsCount) return;
        farTap.Answer(Owner, Mask, InteractDistance);
        if (Tap.Under(TouchPhase.Ended, Mask, InteractDistance) is { } touched && touched.Name == Owner.Name) Touch(touched);
    }

    /// <summary>So many touches count from now on, whatever was before.</summary>
    public void Expect(int touches) => (m_iInteractions, InteractionsCount) = (0, touches);

    void Touch(SceneObject touched)
    {
        m_iInteractions++;
        Lively.Poke(touched);
        Effects.AddCachedEffect(touched.Position, TapEffect, 1, cache: true);
        if (TapSound != "") GameAudioManager.Instance.PlaySound(TapSound);
        if (Get<IToBeDone>() is { } task) task.Do(() => Count(touched));
        else Count(touched);
    }

    void Count(SceneObject touched)
    {
        Deeds.ReportTouch(touched);
        if (DisableAfterInteraction && m_iInteractions == InteractionsCount) WorldGame.Instance.Start(Vanish(touched));
    }

    IEnumerator<Wait> Vanish(SceneObject touched)
    {
        yield return Wait.Seconds(0.5f);
        m_iInteractions = 0;
        touched.SetActive(false);
    }
}
