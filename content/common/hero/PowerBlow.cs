using Engine;
using Wyrmbinder;
using static Content.SwordPoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>The hero raises the sword over his head with the whole body, trembles there where all see it glow, and brings it down.</summary>
sealed record PowerBlow() : Move("Pla_powerAttack")
{
    static readonly Motion windUp = [(0, Ready()), (0.78f, Raised(1), Out), (2, Raised(1.1f))];
    static readonly Motion hold =
    [
        (0, Raised(1.1f)), (0.1f, Raised(1.17f)), (0.2f, Raised(1.08f)), (0.3f, Raised(1.15f)), (0.4f, Raised(1.1f)),
    ];
    static readonly Motion strike =
    [
        (0, Raised(1.1f)), (0.14f, Raised(1.3f)),
        (0.32f, Swinging(0.1f, 0.4f, 1.2f), In), (0.42f, Swinging(0, 0.1f, 1.4f), Out),
    ];
    static readonly Motion back =
    [
        (0, Swinging(0, 0.1f, 1.4f)), (0.1f, Swinging(-0.5f, -1.1f, 1.5f), Out), (0.26f, Swinging(-0.4f, -0.8f, 1)), (0.6f, Ready()),
    ];

    public override AttackMoveData Data => new(Name)
    {
        chargeAnim = Name + "_charge", attackAnim = Name + "_attack", attackReturnAnim = Name + "_return",
        playerAttackType = PlayerAttackTypes.charged, hitDirection = HitDirections.CenterCenter,
        effectPrefab = Slashes.Of(PlayerAttackTypes.charged),
    };

    public override IEnumerable<(string, Clip)> Clips =>
        [Once(Name + "_charge", windUp), Loop(Name + "_loop", hold), Once(Name + "_attack", strike), Once(Name + "_return", back)];
}
