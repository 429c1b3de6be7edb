using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>
/// What an enemy's whole body does, whatever its clip: it turns to the camera while it winds up, so that neither side hides the
/// other, and it gives way to every blow that lands.
/// </summary>
public sealed class TurnAndJolt : Component
{
    const float ToTheCamera = -22, Turns = 9;
    const float JoltSeconds = 0.46f;
    /// <summary>Where the states that throw him have thrown him the farthest.</summary>
    const float Farthest = 0.28f;

    public SceneObject? Body;
    public required Manner Manner;
    /// <summary>His animator has nothing else to lay over his movements.</summary>
    public bool IsLimp;

    Character beast = null!;
    Animator? figure;
    float turned, force, side, joltLeft;

    protected override void WhenCreated() => (beast, figure) = (Get<Character>()!, Body?.Get<Animator>());

    protected override void EachFrame()
    {
        var wanted = beast.IsAttackingCharge ? ToTheCamera : 0;
        if (Body == null || (turned == wanted && joltLeft <= 0)) return;
        turned = MathF.Abs(turned - wanted) < 0.05f ? wanted : float.Lerp(wanted, turned, MathF.Exp(-Turns * TimeManager.deltaTime));
        joltLeft = Math.Max(joltLeft - TimeManager.deltaTime / JoltSeconds, 0);
        // At once, and slowly back.
        var jolt = force * MathF.Sin(MathF.PI * joltLeft * joltLeft * joltLeft);
        var (back, tilt, lean, limp) = Manner.Jolt;
        Body.LocalRotation = Angles.Rotation(-tilt * jolt, turned, -lean * side * jolt);
        figure?.Pushed = new Vector3(0.4f * side, 0, -1) * (back * jolt / Body.LocalScale.X);
        if (IsLimp) figure?.Overlay.Weight = limp * jolt;
    }

    void OnBeastHit(BeastFightLogic.MsgInfo hit)
    {
        var way = GameManager.IfAny?.playerGO.Get<Character>()?.CurrentAttackMove?.hitDirection ?? HitDirections.CenterCenter;
        // His right is the hero's left.
        side = way switch { HitDirections.CenterRight => -1, HitDirections.CenterLeft => 1, _ => 0 };
        (force, joltLeft) = (1 + 0.4f * Math.Max(hit.PowerChargeLevel, 0), 1);
        if (IsLimp) figure?.Overlay.Play(side > 0 ? nameof(Manner.HitLeft) : nameof(Manner.HitRight), at: Farthest);
    }
}
