using Engine;

namespace Wyrmbinder;

/// <summary>The fire of the third world: its beasts take their fireballs from here.</summary>
public sealed class SkaeEffects : Manager<SkaeEffects>
{
    public SceneObject[] HellHoundFireballs = [];
    public SceneObject? GiantFireball;
    public SceneObject? fireballExplosionFX;
    /// <summary>The zones tint them.</summary>
    public Material? VolcanoMat, VolcanoShiftMat, VolcanoSmokeMat;

    public static SkaeEffects? Instance => Get();

    /// <summary>One that does not fly, or the first if all do.</summary>
    public SceneObject? GetHellHoundFireball()
    {
        foreach (var fireball in HellHoundFireballs)
            if (!fireball.IsActiveSelf) return fireball;
        Log.Warn("ALERT, NO AVAILABLE FIREBALL");
        return HellHoundFireballs.Length > 0 ? HellHoundFireballs[0] : null;
    }
}
