using Engine;

namespace Wyrmbinder;

/// <summary>Effects that only the snow world has, for whoever needs them. It stands beside the <see cref="EffectsManager"/>.</summary>
public sealed class FriselEffects : Manager<FriselEffects>
{
    /// <summary>Around things that can be picked up: from afar, and in general.</summary>
    public SceneObject? GenericDistanceEffect, GenericItemParticles;
    public SceneObject? BlueMushroomParticles, RedMushroomParticles, FrostBerriesParticles;
    /// <summary>The daggers that fly at the hero, and the ones in the hands that throw them.</summary>
    public SceneObject? leftDagger, rightDagger, leftDaggerToHide, rightDaggerToHide;

    protected override void WhenStarted()
    {
        foreach (var template in (SceneObject?[])[GenericItemParticles, GenericDistanceEffect, BlueMushroomParticles,
            RedMushroomParticles, FrostBerriesParticles])
            Effects.Precache(template);
    }
}
