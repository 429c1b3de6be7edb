using Engine;

namespace Wyrmbinder;

/// <summary>The wizard comes and goes in a puff of light.</summary>
public sealed class OnDisableAddOrvinEffect : Component
{
    public bool OnEnableAddEffect;

    protected override void WhenEnabled()
    {
        if (OnEnableAddEffect) Puff();
    }

    protected override void WhenDisabled() => Puff();

    // Not while the world is being built or taken down.
    void Puff()
    {
        if (Effects.EffectsPlaceholder != null) EffectsManager.IfAny?.AddLightPofEffect(Owner.Position);
    }
}
