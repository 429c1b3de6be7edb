namespace Wyrmbinder;

/// <summary>A bottle with a map in it.</summary>
public sealed class Kelmar_BottleMap : Collectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0.25f, glowAt: new(0, 0.18f, 0));
}
