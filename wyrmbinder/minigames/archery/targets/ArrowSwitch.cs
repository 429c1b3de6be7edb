using Engine;

namespace Wyrmbinder;

/// <summary>Invokes a signal for every arrow that flies through its trigger.</summary>
public sealed class ArrowSwitch : Component
{
    public Signal SwitchEvent = Signal.CreateVoid();
    public SceneObject? HitEffect, HitEffectPos;

    protected override void WhenEntered(Collider other)
    {
        if (other.Get<Arrow>() == null) return;
        SwitchEvent.Invoke();
        var place = HitEffectPos ?? Owner;
        Effects.AddCachedEffect(place.Position, HitEffect, 2, cache: false, place.Rotation);
    }
}
