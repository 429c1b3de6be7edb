using System.Numerics;
using Engine;

namespace Content;

/// <summary>Carries a camera slowly around a point, and keeps it turned there.</summary>
public sealed class CirclingCamera : Component
{
    public Vector3 Middle { get; set; }
    public float Distance { get; set; } = 9;
    public float Height { get; set; } = 1.6f;
    /// <summary>The direction it looks in at first.</summary>
    public float Yaw { get; set; }
    public float SecondsForARound { get; set; } = 90;
    /// <summary>Degrees that it swings to both sides, instead of going all around.</summary>
    public float Swing { get; set; }

    protected override void WhenStarted() => EachFrame();

    protected override void EachFrame()
    {
        var rounds = Time.Now / SecondsForARound;
        var turn = Swing > 0 ? Swing * MathF.Sin(rounds * MathF.Tau) : 360 * rounds;
        var back = Vector3.Transform(new(0, 0, -Distance), Angles.Turn(Yaw + turn));
        Owner.Position = Middle + back with { Y = Height - Middle.Y };
        Owner.LookAt(Middle);
    }
}
