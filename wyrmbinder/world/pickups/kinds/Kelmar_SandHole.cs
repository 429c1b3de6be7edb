namespace Wyrmbinder;

/// <summary>Where a crab has gone into the sand.</summary>
public sealed class Kelmar_SandHole : Mold
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, -0.11f, 0));

    protected override void WhenEnabled() => LookAtOnce();
}
