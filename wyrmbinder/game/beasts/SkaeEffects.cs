using Engine;

namespace Wyrmbinder;

/// <summary>The fire of the third world: its beasts take their fireballs from here, and the companion her arrows.</summary>
public sealed class SkaeEffects : Manager<SkaeEffects>
{
    public SceneObject[] HellHoundFireballs = [];
    public SceneObject[] SkaeFakeArrows = [];
    public SceneObject? GiantFireball;
    public SceneObject? fireballExplosionFX;
    /// <summary>Templates: the arrows, what is seen as one leaves the bow, and a blast.</summary>
    public SceneObject? Arrow, ExplosiveArrow, ArrowEffect, ExplosiveArrowEffect;
    /// <summary>Templates: where an arrow strikes.</summary>
    public SceneObject? RockPuff, GrassPuff, WoodPuff, DirtPuff, GenericPuff, ProtectiveBubbleFX, ProtectiveBubbleFXSmash;
    /// <summary>The zones tint them.</summary>
    public Material? VolcanoMat, VolcanoShiftMat, VolcanoSmokeMat;

    public static SkaeEffects? Instance => Get();

    public SceneObject? GetHellHoundFireball() => Free(HellHoundFireballs, "ALERT, NO AVAILABLE FIREBALL");
    public SceneObject? GetFakeArrow() => Free(SkaeFakeArrows, "ALERT, N0O AVAILABLE ARROW");

    /// <summary>One that does not fly, or the first if all do.</summary>
    static SceneObject? Free(SceneObject[] pool, string alert)
    {
        foreach (var one in pool)
            if (!one.IsActiveSelf) return one;
        Log.Warn(alert);
        return pool.FirstOrDefault();
    }
}
