namespace Wyrmbinder;

/// <summary>The herb that grows through the snow.</summary>
public class ArcticHerb : HealingPlant
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: -0.496f, glowAt: new(-0.01200788f, -0.3219281f, -0.0290409f));

    protected virtual void OnCollect() => Eat("Arctic_Herb", 2, 3);
}
