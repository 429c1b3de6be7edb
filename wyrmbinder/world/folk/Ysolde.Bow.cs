using Engine;

namespace Wyrmbinder;

// What the rest of the game knows of her bow.
public sealed partial class Ysolde
{
    const float DegreesPerSecondToUpright = 90;

    static bool m_bCannotShoot;

    /// <summary>The same bow in her hand and on her back, and where she aims.</summary>
    public SceneObject? HandBow, BackBow, BowCrosshair;

    /// <summary>She aims, and everything else waits.</summary>
    public static bool BowEnabled { get; set; }
    /// <summary>The camera shows something else, and she does not turn with it.</summary>
    public static bool DontRotate { get; set; }
    public static Arrow.ArrowTypes EquippedArrowType { get; set; }

    public static bool BowDiscovered
    {
        get => DataManager.GetGenericData(nameof(BowDiscovered), false) == bool.TrueString;
        set => DataManager.SetGenericData(nameof(BowDiscovered), value);
    }

    public static bool BowExplosiveDiscovered
    {
        get => DataManager.GetGenericData(nameof(BowExplosiveDiscovered), false) == bool.TrueString;
        set => DataManager.SetGenericData(nameof(BowExplosiveDiscovered), value);
    }

    /// <summary>The world page does not offer her bow.</summary>
    public static bool CannotShoot
    {
        get => m_bCannotShoot;
        set
        {
            m_bCannotShoot = value;
            WorldGame.Instance?.HUD?.CheckYsoldeIcon();
        }
    }

    public void EnableBow() => RaiseBow(true);
    public void DisableBow() => RaiseBow(false);

    /// <summary>She takes aim.</summary>
    public void BowIdle()
    {
        if (State == States.BOW_IDLE) return;
        State = States.BOW_IDLE;
        m_pAnimator?.Set(Running, false);
        m_pAnimator?.Play("Ysolde_IdleToBow");
    }

    /// <summary>She lowers the bow, and keeps it in her hand.</summary>
    public void BowToIdle()
    {
        State = States.IDLE;
        CrossFade("Ysolde_BowToIdle", 0.1f);
    }

    public void SetArrowActive(bool bValue) => Owner.Child("ysolde/arrow")?.SetActive(bValue);

    void RaiseBow(bool isUp)
    {
        BowEnabled = isUp;
        HandBow?.SetActive(isUp);
        BackBow?.SetActive(!isUp);
    }

    void StandUpright() => Owner.LocalRotation =
        Angles.Towards(Owner.LocalRotation, Angles.Rotation(Owner.LocalAngles with { X = 0 }), DegreesPerSecondToUpright * TimeManager.deltaTime);
}
