using Engine;

namespace Wyrmbinder;

/// <summary>What only the sea world has, for whoever needs it. It stands beside the <see cref="EffectsManager"/>.</summary>
public sealed class KelmarEffects : Manager<KelmarEffects>
{
    /// <summary>Around things that can be picked up: from afar, and in general.</summary>
    public SceneObject? GenericDistanceEffect, GenericItemParticles;
    public SceneObject? FlowerPurpleParticles, TropicalPlantParticles, GoldBagParticles, CrabEggParticles, BottleMapParticles;
    public SceneObject leftPirateBomb = null!, rightPirateBomb = null!;

    protected override void WhenStarted()
    {
        SceneObject?[] common =
            [GenericItemParticles, GoldBagParticles, FlowerPurpleParticles, GenericDistanceEffect,
                TropicalPlantParticles, CrabEggParticles];
        foreach (var template in common) Effects.Precache(template);
    }
}
