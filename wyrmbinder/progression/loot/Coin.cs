using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A coin or a gem that pops out of something: it flies up in an arc, spinning, and sinks.</summary>
public sealed class Coin : Component
{
    // The flight is described in sixtieths of a second, and is the same at any other rate.
    const float Rate = 60, LeftAfterTick = 0.9f, SinkingSeconds = 35 / Rate;

    /// <summary>What it stands for.</summary>
    public int Value;
    /// <summary>Gems, potions and pieces fly higher than gold, and tumble.</summary>
    public bool isGem;

    Vector3 m_kPosToReach, m_kPosToReach2, m_kVel, startScale;
    float m_fGravity;
    bool posBeenSet, m_bFalling;

    /// <summary>Starts the flight from where it is.</summary>
    /// <param name="lateralOffset">How far to the side it may go.</param>
    public void SetPosToReach(float lateralOffset)
    {
        var height = isGem ? Chance.Range(2.3f, 2.55f) : Chance.Range(1.77f, 2.5f);
        m_kPosToReach = Owner.Position + new Vector3(Chance.Range(-lateralOffset, lateralOffset), height, Chance.Range(-0.35f, 0.35f));
        m_kPosToReach2 = m_kPosToReach - new Vector3(0, 1.4f, 0);
        if (isGem && Camera.Main is { } camera) Owner.LookAt(camera.Owner.Position);
        posBeenSet = true;
    }

    protected override void WhenCreated() => startScale = Owner.LocalScale;

    protected override void WhenEnabled() =>
        (posBeenSet, m_bFalling, m_fGravity, m_kVel, Owner.LocalScale) = (false, false, 0.1f, default, startScale);

    protected override void EachFrame()
    {
        var seconds = TimeManager.deltaTime;
        if (!posBeenSet || seconds <= 0) return;

        Owner.LocalRotation *= Angles.Rotation((isGem ? new Vector3(181, 181, 241) : new(0, 181, 0)) * seconds);
        if (!m_bFalling) Rise(seconds);
        if (m_bFalling) Sink(seconds);
    }

    void Rise(float seconds)
    {
        Owner.Position = Vector3.Lerp(m_kPosToReach, Owner.Position, MathF.Pow(LeftAfterTick, seconds * Rate));
        m_bFalling = Vector3.Distance(Owner.Position, m_kPosToReach) < 0.1f;
    }

    void Sink(float seconds)
    {
        Owner.Position = Smoothing.Towards(Owner.Position, m_kPosToReach2, ref m_kVel, SinkingSeconds, seconds);
        m_kVel.Y -= m_fGravity * seconds * Rate;
        m_fGravity *= MathF.Pow(1 + 5.6f / Rate, seconds * Rate);
    }
}
