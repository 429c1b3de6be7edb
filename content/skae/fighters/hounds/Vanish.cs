using Engine;
using Wyrmbinder;
using static Content.HoundPoses;
using static Content.Skae.FireBlows;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>The specter breathes in, and is gone. No limb warns, since nobody knows yet from where it will strike.</summary>
public sealed record Vanish() : Move(nameof(Vanish))
{
    static readonly Motion sinks =
        [(0, Lurking()), (0.3f, Swelling(0.9f, back: 0.1f), Out), (0.5f, Swelling(1.1f, back: 0.1f)), (0.62f, Crouched(1.3f), In), (0.72f, Crouched(1.4f))];
    static readonly Motion returns = [(0, Crouched(1.4f)), (0.4f, Lurking())];

    public override AttackMoveData Data => new(Name)
    {
        chargeAnim = Name + "_charge", attackAnim = Name + "_attack", attackReturnAnim = Name + "_attack", correctEvade = Character.EvadeDirections.LeftOrRight,
        callbackForCharge = nameof(SpecterLogic.OnSpectralAttack), callbackForChargeDelay = 0.9f,
        // It never comes so far.
        firstHitMinTime = 0.9f, firstHitMaxTime = 1,
    };

    public override IEnumerable<(string, Clip)> Clips => [Once(Name + "_charge", sinks), Once(Name + "_attack", returns)];
}
