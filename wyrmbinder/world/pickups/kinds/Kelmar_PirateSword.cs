namespace Wyrmbinder;

/// <summary>A sword that sticks in the sand.</summary>
public sealed class Kelmar_PirateSword : Collectable
{
    protected override void WhenStarted() =>
        PlaceEffects(particlesAt: -0.2f, glowAt: new(0.01533317f, -0.8211756f, -0.06516404f), glowSize: 4);
}
