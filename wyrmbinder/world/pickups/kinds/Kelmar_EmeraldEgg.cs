namespace Wyrmbinder;

/// <summary>A green egg in its nest.</summary>
public sealed class Kelmar_EmeraldEgg : Collectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, -0.1867961f, 0));
}
