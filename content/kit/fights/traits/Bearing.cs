using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// What an enemy's whole body does, whatever its clip: it turns to the camera while it winds up, so that neither side hides the
/// other, and it gives way to every blow that lands.
/// </summary>
public sealed class Bearing : Component
{
    const float ToTheCamera = -22, Turns = 9;
    const float PushedMetres = 0.16f, PushedDegrees = 3.5f, PushedSeconds = 0.3f;

    public SceneObject? Body;

    Character beast = null!;
    float turned, force, pushLeft;

    protected override void WhenCreated() => beast = Get<Character>()!;

    protected override void EachFrame()
    {
        var wanted = beast.IsAttackingCharge ? ToTheCamera : 0;
        if (Body == null || (turned == wanted && pushLeft <= 0)) return;
        turned = MathF.Abs(turned - wanted) < 0.05f ? wanted : float.Lerp(wanted, turned, MathF.Exp(-Turns * TimeManager.deltaTime));
        pushLeft = Math.Max(pushLeft - TimeManager.deltaTime / PushedSeconds, 0);
        // At once, and slowly back.
        var push = force * MathF.Sin(MathF.PI * pushLeft * pushLeft * pushLeft);
        (Body.LocalPosition, Body.LocalRotation) = (-Vector3.UnitZ * PushedMetres * push, Angles.Rotation(-PushedDegrees * push, turned));
    }

    void OnBeastHit(BeastFightLogic.MsgInfo hit) => (force, pushLeft) = (1 + 0.6f * Math.Max(hit.PowerChargeLevel, 0), 1);
}
