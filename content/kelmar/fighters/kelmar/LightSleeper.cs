using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>While he reels he takes many small blows, or a heavy one: that brings him to his senses.</summary>
public sealed class LightSleeper : Component
{
    const float SoonAwake = 0.7f;

    BeastFightLogic logic = null!;

    protected override void WhenCreated() => logic = Get<BeastFightLogic>()!;

    void OnBeastHit(BeastFightLogic.MsgInfo hit)
    {
        if (logic.Enabled && hit is { IsCritical: true, PowerChargeLevel: > 0 }) logic.BreakGuard(SoonAwake);
    }
}
