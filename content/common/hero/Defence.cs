using static Content.ShieldPoses;
using static Content.SwordPoses;
using static Engine.Ease;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content;

/// <summary>How the hero guards himself, and how he takes what comes through.</summary>
public static class Defence
{
    /// <summary>A mere tap on a key counts for so long: nobody can hold a shield up, or stay aside, for a shorter time.</summary>
    const float Stays = 0.5f;

    public static readonly Guard Block = Guard.From(Ready(), Shielded, seconds: 0.15f) with
    {
        Rises = [(0, Ready()), (0.15f, Shielded(1), Out), (Stays, Shielded(1.04f))],
    };
    public static readonly Guard EvadeLeft = Evade(-1, nameof(EvadeLeft)), EvadeRight = Evade(1, nameof(EvadeRight));

    public static readonly Flinch OnTheShield = new(HitDirections.BlockHit)
    {
        Thrown = [(0, Shielded(1)), (0.06f, Pushed(1), Out), (0.18f, Pushed(0.9f))],
        Recovers = [(0, Pushed(0.9f)), (0.25f, Shielded(1))],
        Stays = 0.05f,
    };

    /// <summary>Named after the side to which the blow goes on, and he with it.</summary>
    public static readonly Flinch Hit = Flinch.Of(HitDirections.CenterCenter, Ready(), static force => Struck(0, force));
    public static readonly Flinch HitLeft = Flinch.Of(HitDirections.CenterLeft, Ready(), static force => Struck(1, force));
    public static readonly Flinch HitRight = Flinch.Of(HitDirections.CenterRight, Ready(), static force => Struck(-1, force));

    // The rules know these two by their names.
    public static readonly Flinch CaughtLeft =
        Flinch.Of(HitDirections.LeftLeft, Aside(-1, 1), static force => Caught(-1, force), "Pla_hit_leftleft");
    public static readonly Flinch CaughtRight =
        Flinch.Of(HitDirections.RightRight, Aside(1, 1), static force => Caught(1, force), "Pla_hit_rightright");

    /// <summary>Off his feet and on his back. There he stays, if it was the last blow.</summary>
    public static readonly Flinch Fall = new(HitDirections.HeavyCenter)
    {
        Thrown = [(0, Ready()), (0.12f, OffHisFeet, Out), (0.36f, Lying(0.06f), In), (0.45f, Lying(0.11f), Out), (0.6f, Lying(0))],
        Recovers = [(0, Lying(0)), (0.2f, SittingUp), (0.42f, Squatting), (0.85f, Ready())],
        Stays = 0.45f,
    };

    internal static Move[] All =>
    [
        Block, EvadeLeft, EvadeRight,
        .. new[] { OnTheShield, Hit, HitLeft, HitRight, CaughtLeft, CaughtRight, Fall }.SelectMany(static flinch => flinch.Acts),
    ];

    static Guard Evade(float side, string name) => new(name)
    {
        Aside = side < 0 ? EvadeDirections.Left : EvadeDirections.Right,
        Rises = [(0, Ready()), (0.06f, Hopping(side, 0.5f)), (0.13f, Aside(side, 0.94f), Out), (0.21f, Aside(side, 1.1f)), (Stays, Aside(side, 1))],
        Holds = [(0, Aside(side, 1)), (0.25f, Aside(side, 1.03f)), (0.5f, Aside(side, 1))],
        Sinks = [(0, Aside(side, 1)), (0.1f, Hopping(side, 0.5f)), (0.17f, Ready(2.5f)), (0.22f, Ready())],
    };
}
