using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A gem that spins, and flies to the player when he comes near. Whoever lays it there pays for it.</summary>
public sealed class Gem : Component
{
    const float DegreesPerSecond = 180, Speed = 6, Touching = 0.5f, SecondsUntilMagnet = 3;

    /// <summary>Without it, it lies still for its first seconds.</summary>
    public bool Magnet = true;

    float m_fMagnetTimer;

    protected override void WhenEnabled() => m_fMagnetTimer = Time.Now;

    protected override void EachFrame()
    {
        Owner.Turn(Vector3.UnitY, DegreesPerSecond * TimeManager.deltaTime);
        if (WorldGame.Instance.PlayerTransform is not { } player) return;
        var distance = Vector3.Distance(Owner.Position, player.Position);
        if (distance > Collectable.COLLECT_DISTANCE) return;
        Magnet |= Time.Now - m_fMagnetTimer > SecondsUntilMagnet;
        if (Magnet) Owner.Position = Owner.Position.Towards(player.Position, Speed * TimeManager.deltaTime);
        if (distance < Touching) Owner.SetActive(false);
    }
}
