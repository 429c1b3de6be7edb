namespace Wyrmbinder;

/// <summary>The best cure of the sea world.</summary>
public sealed class TropicalPlant : HealingPlant
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, 0.026f, 0));

    void OnCollect() => Eat("Tropical_Plant", 15, 17);
}
