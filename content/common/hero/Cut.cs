using Engine;
using Wyrmbinder;
using static Content.SwordPoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>A cut of the hero's across the middle of the picture, to a side (-1 is left) and up or down (-1).</summary>
sealed record Cut(PlayerAttackTypes Way, float X, float Y) : Move($"Pla_attack_{Way}")
{
    // It counts when its motion ends, so it ends with the blade in the enemy. The way back pulls it through.
    const float Bites = 0.2f;

    readonly Motion strike =
    [
        (0, Swinging(-0.7f * X, -0.7f * Y, -0.2f).Moved(ahead: -0.12f)),
        (0.08f, OnTheBackFoot(-1.15f * X, -1.15f * Y), Out),
        (0.2f, Swinging(-0.1f * X, -0.1f * Y, 1), In),
        (0.28f, Swinging(Bites * X, Bites * Y, 1.05f), Out),
    ];

    readonly Motion back = [(0, Swinging(Bites * X, Bites * Y, 1.05f)), (0.1f, Swinging(1.1f * X, 1.1f * Y, 0.8f), Out), (0.32f, Ready(2)), (0.5f, Ready())];

    public override AttackMoveData Data => new(Name)
    {
        attackAnim = Name, attackReturnAnim = Name + "_return", playerAttackType = Way, effectPrefab = Slashes.Of(Way),
        hitDirection = X > 0 ? HitDirections.CenterRight : X < 0 ? HitDirections.CenterLeft : HitDirections.CenterCenter,
    };

    public override IEnumerable<(string, Clip)> Clips => [Once(Name, strike), Once(Name + "_return", back)];
}
