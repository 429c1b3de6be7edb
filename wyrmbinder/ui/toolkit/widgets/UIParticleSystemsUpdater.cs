using Engine;

namespace Wyrmbinder;

/// <summary>Lets the particles on its object and below it go on while the game is paused.</summary>
public sealed class UIParticleSystemsUpdater : Component
{
    protected override void WhenCreated()
    {
        foreach (var particles in Owner.GetAllBelow<Particles>(inactiveToo: true)) particles.InRealTime = true;
    }
}
