/*
 * Counts a step for the TapCoconuts achievement, then heals through Eat for 3 or 4 experience.
 */
namespace Wyrmbinder;

/// <summary>What lies under the palms.</summary>
public sealed class Coconut : HealingPlant
{
    protected override void WhenStarted() => PlaceEffects(particlesAt: 0, glowAt: new(0, -0.02484497f, 0));

    void OnCollect()
    {
        AchievementsManager.Instance.AddStep("TapCoconuts", 1);
        Eat("Coconut", 3, 4);
    }
}
