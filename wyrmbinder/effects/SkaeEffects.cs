using Engine;

namespace Wyrmbinder;

/// <summary>The fire of the third world: its beasts take their fireballs from here, and the companion her arrows.</summary>
public sealed class SkaeEffects : Manager<SkaeEffects>
{
    public SceneObject[] HellHoundFireballs = [];
    public SceneObject[] SkaeFakeArrows = [];
    public SceneObject GiantFireball = null!;
    public SceneObject? fireballExplosionFX;
    /// <summary>Templates: the arrows, what is seen as one leaves the bow, and a blast.</summary>
    public SceneObject Arrow = null!, ExplosiveArrow = null!;
    public SceneObject? ArrowEffect, ExplosiveArrowEffect;
    /// <summary>Templates: where an arrow strikes.</summary>
    public SceneObject? RockPuff, GrassPuff, WoodPuff, DirtPuff, GenericPuff, ProtectiveBubbleFX, ProtectiveBubbleFXSmash;
    /// <summary>Around things that can be picked up: from afar, and in general.</summary>
    public SceneObject? GenericDistanceEffect, GenericItemParticles;
    /// <summary>No template: it waits, inactive, where the picture is to tremble.</summary>
    public SceneObject FX_Roar = null!;
    /// <summary>The zones tint them.</summary>
    public Material VolcanoMat = null!;
    public Material? VolcanoShiftMat, VolcanoSmokeMat;

    public SceneObject GetGiantFireball() => GiantFireball;
    public SceneObject GetHellHoundFireball() => Free(HellHoundFireballs, "ALERT, NO AVAILABLE FIREBALL");
    public SceneObject GetFakeArrow() => Free(SkaeFakeArrows, "ALERT, N0O AVAILABLE ARROW");

    public void PlayRoarFX(float duration, float delay, string sound) => Start(Roar(duration, delay, sound));

    protected override void WhenStarted()
    {
        Effects.Precache(GenericItemParticles);
        Effects.Precache(GenericDistanceEffect);
    }

    IEnumerator<Wait> Roar(float duration, float delay, string sound)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        FX_Roar.SetActive(true);
        Beats.Jolt(strength: duration, 0.08f);
        GameAudioManager.Instance.PlaySound(sound);
        yield return Wait.Seconds(duration);
        FX_Roar.Need<Particles>().Stop();
        yield return Wait.Seconds(1);
        FX_Roar.SetActive(false);
    }

    /// <summary>One that does not fly, or the first if all do.</summary>
    static SceneObject Free(SceneObject[] pool, string alert)
    {
        foreach (var one in pool)
            if (!one.IsActiveSelf) return one;
        Log.Warn(alert);
        return pool.FirstOrDefault().Needed(nameof(pool));
    }
}
