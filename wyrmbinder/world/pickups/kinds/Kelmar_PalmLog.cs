/*
 * Only places its effects, with collecting left to what Collectable does.
 */
namespace Wyrmbinder;

/// <summary>Wood for a boat.</summary>
public sealed class Kelmar_PalmLog : Collectable
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, -0.46f, 0), glowSize: 4);
}
