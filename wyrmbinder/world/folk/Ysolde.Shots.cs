using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Her shots.
public sealed partial class Ysolde
{
    /// <summary>Seconds from one shot to the next.</summary>
    public const float ARROW_SHOOT_SPEED_NORMAL = 0.55f, ARROW_SHOOT_SPEED_EXPLOSIVE = 0.75f;
    const float YardsInAMetre = 1.09f;

    float m_fShootTimer = -1;
    bool m_bWillShot;

    public Arrow? LastArrow { get; private set; }

    static bool ShootsFire => EquippedArrowType == Arrow.ArrowTypes.Explosive;
    static float m_fArrowShootSpeed => ShootsFire ? ARROW_SHOOT_SPEED_EXPLOSIVE : ARROW_SHOOT_SPEED_NORMAL;

    /// <summary>Shoots at what is in the middle of the picture: now, or as soon as she has another arrow on the string.</summary>
    public void ShootArrow()
    {
        m_bWillShot = m_fShootTimer > 0;
        if (m_bWillShot) return;
        var (bow, effects) = (ArrowFirePosition.Needed(), SkaeEffects.Instance);
        BowShoot();
        m_fShootTimer = TimeManager.time;
        var from = bow.Position;
        if (Camera.Main is { } eye) (from, bow.Rotation) = Marksmanship.Aim(from, eye, EquippedArrowType);

        Beats.Shake(CameraManager.ShakeTypes.Random, 0.01f, 0.1f);
        Effects.AddCachedEffect(bow.Position, effects.ArrowEffect, 1, cache: true, bow.Rotation);
        GameAudioManager.Instance.PlaySound("launch_arrow");
        var shot = (ShootsFire ? effects.ExplosiveArrow : effects.Arrow).Copy(from, bow.Rotation);
        LastArrow = shot.GetBelow<Arrow>();
        shot.Destroy(after: 6);
    }

    public void BowShoot()
    {
        State = States.BOW_SHOOT;
        m_pAnimator.Play("Ysolde_BowShoot", 0.2f);
    }

    /// <summary>A hit from afar says how far it was.</summary>
    public void ShowDistanceShot(Vector3 kImpactPos)
    {
        if (ShootsFire || BowChallengesManager.IsRunning) return;
        var yards = (int)(((kImpactPos - Owner.Position) with { Y = 0 }).Length() * YardsInAMetre);
        if (yards < 30) return;
        if (yards >= 50) AchievementsManager.Instance.AddStep("LongShot", 1);
        var (text, size) = ($"{yards} {LocalizationsManager.GetLocaleString("yard_short")}", yards > 45 ? 10 : 7);
        EffectsManager.Instance.AddFadeLittleText(kImpactPos + Vector3.UnitY, text, new(size, size, 1));
    }

    void CoolDown()
    {
        // She does not shoot into what the camera has gone to show.
        if (DontRotate) m_bWillShot = false;
        if (m_bWillShot && m_fShootTimer < 0) ShootArrow();
        if (m_fShootTimer > 0 && TimeManager.time - m_fShootTimer > m_fArrowShootSpeed) m_fShootTimer = -1;
    }
}
