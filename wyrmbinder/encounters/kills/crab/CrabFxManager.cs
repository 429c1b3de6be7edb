using Engine;

namespace Wyrmbinder;

/// <summary>Keeps the mounds of all crabs' trails. It stands beside the <see cref="EffectsManager"/>.</summary>
public sealed class CrabFxManager : Component
{
    public SceneObject[] crabBalls = [];

    /// <summary>One that is not in use, or the first if all are.</summary>
    public SceneObject? GetCrabBall() => Array.Find(crabBalls, static ball => !ball.IsActive) ?? crabBalls.FirstOrDefault();
}
