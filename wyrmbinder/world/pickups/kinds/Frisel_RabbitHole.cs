namespace Wyrmbinder;

/// <summary>Where a rabbit has gone into the snow.</summary>
public sealed class Frisel_RabbitHole : Mold
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, -0.11f, 0));

    protected override void WhenEnabled() => LookAtOnce();
}
