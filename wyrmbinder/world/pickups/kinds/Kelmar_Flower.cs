namespace Wyrmbinder;

/// <summary>A bud that opens at a tap.</summary>
public sealed class Kelmar_Flower : OpeningCollectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: default);
}
