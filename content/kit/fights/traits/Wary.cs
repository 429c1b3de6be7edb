using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// He sees it when somebody draws back before him, and waits behind his guard for what comes. The time for a heavy blow is while he is
/// busy, or reels.
/// </summary>
public sealed class Wary : Component
{
    /// <summary>Longer than anybody can hold a blow.</summary>
    const float Patience = 2.8f;

    public required DefenseMoveData Guard;

    BeastFightLogic logic = null!;
    Character beast = null!;

    public static Wary With(Guard guard) => new() { Guard = guard with { Lasts = Patience } };

    protected override void WhenCreated() => (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);

    protected override void EachFrame()
    {
        if (logic.Enabled && beast.IsIdle && GameManager.IfAny?.playerGO.Get<PlayerFightLogic>() is { IsHoldingAttack: true }) logic.Guard(Guard);
    }
}
