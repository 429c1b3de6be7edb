using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>While its object is active, the world is seen from there.</summary>
public sealed class HoldsTheView : Component
{
    protected override void WhenEnabled() => WorldGame.IfWorld?.Cam.Hold(Owner);
    protected override void WhenDisabled() => WorldGame.IfWorld?.Cam.StopCamAnim();
}
