/*
 * Sets where its particles and glow sit, and inherits collecting from Collectable.
 */
namespace Wyrmbinder;

/// <summary>Tar for a boat.</summary>
public sealed class Kelmar_TarBucket : Collectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: -0.3f, glowAt: new(0.01307088f, -0.4449161f, 0), glowSize: 3);
}
