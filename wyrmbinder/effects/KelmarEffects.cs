using Engine;

namespace Wyrmbinder;

/// <summary>What only the sea world has, for whoever needs it. It stands beside the <see cref="EffectsManager"/>.</summary>
public sealed class KelmarEffects : Manager<KelmarEffects>
{
    public SceneObject? leftPirateBomb, rightPirateBomb;

    public static KelmarEffects? Instance => Get();
}
