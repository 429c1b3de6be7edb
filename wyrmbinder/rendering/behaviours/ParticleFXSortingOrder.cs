using Engine;

namespace Wyrmbinder;

/// <summary>Puts the particles of its object before or behind other flat things.</summary>
public class ParticleFXSortingOrder : Component
{
    public int NewSortingOrder;

    protected override void WhenStarted() => Need<Particles>().SortingOrder = NewSortingOrder;
}

/// <summary>The same by its other name.</summary>
public sealed class ChangeParticleSystemSortingOrder : ParticleFXSortingOrder;
