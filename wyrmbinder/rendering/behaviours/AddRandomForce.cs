using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>For a while, draws its object towards a point of the world that lies between the given one and twice that.</summary>
public sealed class AddRandomForce : Component
{
    public float Duration, Force_X, Force_Y, Force_Z;

    float m_fForceX, m_fForceY, m_fForceZ, m_fTimer;

    protected override void WhenEnabled()
    {
        // Dice of its own: seeding the game's would make all later loot and blows repeat.
        var dice = new Random(Owner.Id);
        m_fTimer = Time.Now;
        (m_fForceX, m_fForceY, m_fForceZ) =
            (Force_X * (1 + dice.NextSingle()), Force_Y * (1 + dice.NextSingle()), Force_Z * (1 + dice.NextSingle()));
    }

    protected override void EachFrame()
    {
        if (Time.Now - m_fTimer > Duration) Enabled = false;
        else Owner.Position = Vector3.Lerp(Owner.Position, new(m_fForceX, m_fForceY, m_fForceZ), MathF.Min(1, Duration * Time.Delta));
    }
}
