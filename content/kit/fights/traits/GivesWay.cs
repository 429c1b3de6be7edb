using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Every blow that lands pushes the body back a little, whatever it is doing.</summary>
public sealed class GivesWay : Component
{
    const float Metres = 0.16f, Degrees = 3.5f, Seconds = 0.3f;

    public SceneObject? Body;

    float force, left;

    void OnBeastHit(BeastFightLogic.MsgInfo hit) => (force, left) = (1 + 0.6f * Math.Max(hit.PowerChargeLevel, 0), 1);

    protected override void EachFrame()
    {
        if (left <= 0 || Body == null) return;
        left = Math.Max(left - TimeManager.deltaTime / Seconds, 0);
        // At once, and slowly back.
        var push = force * MathF.Sin(MathF.PI * left * left * left);
        (Body.LocalPosition, Body.LocalRotation) = (-Vector3.UnitZ * Metres * push, Angles.Rotation(-Degrees * push, 0));
    }
}
