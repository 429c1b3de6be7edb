namespace Wyrmbinder;

/// <summary>The egg of a very large crab.</summary>
public sealed class Kelmar_CrabEgg : Collectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: default, glowSize: 4);
}
