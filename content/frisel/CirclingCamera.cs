using System.Numerics;
using Engine;

namespace Content;

/// <summary>Carries a camera slowly to and fro on a part of a circle, and keeps it turned to the middle.</summary>
public sealed class CirclingCamera : Component
{
    public Vector3 Middle { get; set; }
    public float Distance { get; set; } = 9;
    public float Height { get; set; } = 1.6f;
    /// <summary>The direction it looks in at first, and how many degrees it strays from there to each side.</summary>
    public float Yaw { get; set; }
    public float Sweep { get; set; } = 40;
    public float SecondsForARound { get; set; } = 60;

    protected override void WhenStarted() => EachFrame();

    protected override void EachFrame()
    {
        var yaw = Yaw + Sweep * MathF.Sin(Time.Now * MathF.Tau / SecondsForARound);
        var back = Vector3.Transform(new(0, 0, -Distance), Angles.Turn(yaw));
        Owner.Position = Middle + back with { Y = Height - Middle.Y };
        Owner.LookAt(Middle);
    }
}
