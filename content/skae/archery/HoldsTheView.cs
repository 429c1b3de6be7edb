using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>While its object is active, the world is seen from there.</summary>
public sealed class HoldsTheView : Component
{
    const float AtOnce = 1000;

    protected override void WhenEnabled() => WorldGame.IfWorld?.Cam.StartCamAnim(Owner, 0, AtOnce, bPersist: true);
    protected override void WhenDisabled() => WorldGame.IfWorld?.Cam.StopCamAnim();
}
