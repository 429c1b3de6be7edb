namespace Wyrmbinder;

/// <summary>A shell that opens at a tap.</summary>
public sealed class Kelmar_Shell : OpeningCollectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, -0.04564667f, 0));
}
