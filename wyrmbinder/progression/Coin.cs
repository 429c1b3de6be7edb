using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A coin or a gem that pops out of something: it flies up in an arc, spinning, and sinks.</summary>
public sealed class Coin : Component
{
    /// <summary>What it stands for.</summary>
    public int Value;
    /// <summary>Gems, potions and pieces fly higher than gold, and tumble.</summary>
    public bool isGem;

    Vector3 top, bottom, velocity;
    float gravity;
    bool flies, falls;

    protected override void WhenEnabled() => (flies, falls, gravity, velocity) = (false, false, 0.1f, default);

    /// <summary>Starts the flight from where it is.</summary>
    /// <param name="lateralOffset">How far to the side it may go.</param>
    public void SetPosToReach(float lateralOffset)
    {
        top = Owner.Position + new Vector3(
            Chance.Range(-lateralOffset, lateralOffset), isGem ? Chance.Range(2.3f, 2.55f) : Chance.Range(1.77f, 2.5f), Chance.Range(-0.35f, 0.35f));
        bottom = top - new Vector3(0, 1.4f, 0);
        if (isGem && Camera.Main is { } camera) Owner.LookAt(camera.Owner.Position);
        flies = true;
    }

    protected override void EachFrame()
    {
        if (!flies) return;
        var dt = TimeManager.deltaTime;
        Owner.LocalRotation *= Angles.Rotation(new Vector3(isGem ? 181 : 0, 181, isGem ? 241 : 0) * dt);
        if (!falls)
        {
            Owner.Position = Vector3.Lerp(Owner.Position, top, MathF.Min(1, 6 * dt));
            falls = Vector3.DistanceSquared(Owner.Position, top) < 0.1f * 0.1f;
        }
        if (!falls) return;
        Owner.Position = Smoothing.Towards(Owner.Position, bottom, ref velocity, 35 * dt, dt);
        velocity.Y -= gravity;
        gravity += gravity * dt * 5.6f;
    }
}
