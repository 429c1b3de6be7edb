using System.Numerics;
using Engine;

namespace Wyrmbinder;

// She raises her bow, turns with the camera, and puts it away again.
public sealed partial class Ysolde
{
    const float DegreesPerSecondToUpright = 90, SecondsUntilSheTurns = 0.6f;

    static bool m_bCannotShoot;

    /// <summary>The same bow in her hand and on her back.</summary>
    public SceneObject HandBow = null!, BackBow = null!;
    /// <summary>Only an archer has it, and so all that follows: where she aims.</summary>
    public SceneObject? BowCrosshair;
    /// <summary>Where arrows leave her, and what the camera circles while she aims.</summary>
    public SceneObject? ArrowFirePosition, YsoldeBowLook;
    public SceneObject? ExplosiveArrowTipEffect;

    float m_fStartedBowTime;

    /// <summary>She aims, and everything else waits.</summary>
    public static bool BowEnabled { get; set; }
    /// <summary>The camera shows something else, and she does not turn with it.</summary>
    public static bool DontRotate { get; set; }
    public static Arrow.ArrowTypes EquippedArrowType { get; set; }

    public static bool BowDiscovered
    {
        get => DataManager.GetFlag(nameof(BowDiscovered));
        set => DataManager.SetGenericData(nameof(BowDiscovered), value);
    }

    public static bool BowExplosiveDiscovered
    {
        get => DataManager.GetFlag(nameof(BowExplosiveDiscovered));
        set => DataManager.SetGenericData(nameof(BowExplosiveDiscovered), value);
    }

    /// <summary>The world page does not offer her bow.</summary>
    public static bool CannotShoot
    {
        get => m_bCannotShoot;
        set
        {
            m_bCannotShoot = value;
            WorldGame.Instance.HUD.CheckYsoldeIcon();
        }
    }

    /// <summary>She has it, and something to shoot with it.</summary>
    public static bool HasBow => BowDiscovered && !CannotShoot;

    public void EnableBow()
    {
        var camera = WorldGame.Instance.Cam;
        State = States.IDLE;
        m_pController.Enabled = false;
        DialogsManager.Instance.IsInDialog = false;
        Owner.SetActive(true);
        Owner.Rotation = WorldCamera.Upright(Owner.Rotation, camera.Owner.Rotation);
        StopRoutine(nameof(NockFirstArrow));
        Start(NockFirstArrow());
        ResetModel();
        if (!BowChallengesManager.IsRunning || BowChallengesManager.Instance.IsBowChallengeGameplayActive()) camera.InputEnabled = true;

        TakeBow(inHand: true);
        BowEnabled = true;
        BowIdle();
        m_pLookPlayer.Enabled = false;
        m_fStartedBowTime = TimeManager.time;
        BowCrosshair?.SetActive(true);
        camera.SetCameraTarget(YsoldeBowLook.Needed());
    }

    public void DisableBow()
    {
        ResetModel();
        StopRoutine(nameof(NockFirstArrow));
        DisableBowGfx();
        Owner.Rotation = WorldCamera.Upright(Quaternion.Identity, Owner.Rotation);
        BowToIdle();
        (BowEnabled, m_bWillShot) = (false, false);
        BowCrosshair?.SetActive(false);
        m_pLookPlayer.Enabled = !m_bControlledByPlayer;
        if (!BowChallengesManager.IsRunning) WorldGame.Instance.Cam.SetCameraTarget(WorldGame.Instance.PlayerTransform);
    }

    /// <summary>She takes aim.</summary>
    public void BowIdle()
    {
        if (State == States.BOW_IDLE) return;
        State = States.BOW_IDLE;
        m_pAnimator.Set(Running, false);
        m_pAnimator.Speed = 1;
        PlayAtOnce("Ysolde_IdleToBow");
    }

    /// <summary>She lowers the bow, and keeps it in her hand.</summary>
    public void BowToIdle()
    {
        State = States.IDLE;
        CrossFade("Ysolde_BowToIdle", 0.1f);
    }

    public void SetArrowActive(bool bValue) => m_pYsoldeModel.Child("arrow").Needed().SetActive(bValue);

    /// <summary>She shows what she thinks of a challenge that is over.</summary>
    public void RewardBowChallenge(bool bSuccess)
    {
        ResetModel();
        SetArrowActive(false);
        BowCrosshair?.SetActive(false);
        if (bSuccess) BowHappy();
        else BowFail();
    }

    public void BowHappy() => Start(React("Ysolde_BowHappy", "ysolde_smile"));
    public void BowFail() => Start(React("Ysolde_BowFail"));

    void Aim()
    {
        CoolDown();
        if (TimeManager.time - m_fStartedBowTime < SecondsUntilSheTurns || DontRotate) return;
        Owner.Rotation = Quaternion.Lerp(Owner.Rotation, WorldGame.Instance.Cam.Owner.Rotation, Math.Min(1, 30 * Time.Delta));
    }

    IEnumerator<Wait> NockFirstArrow()
    {
        yield return Wait.Seconds(0.45f);
        SetArrowActive(true);
        if (BowChallengesManager.IsRunning) yield break;
        yield return Wait.Seconds(0.45f);
        WorldGame.Instance.BowHUD.Needed().ShootButton.Owner.SetActive(true);
    }

    IEnumerator<Wait> React(string anim, string? sound = null)
    {
        yield return Wait.Seconds(0.1f);
        if (sound != null) GameAudioManager.Instance.PlaySound(sound);
        PlayAtOnce(anim);
    }

    void PlayAtOnce(string anim, float from = 0)
    {
        StopCrossFade();
        m_pAnimator.Play(anim, from);
    }

    void TakeBow(bool inHand)
    {
        HandBow.SetActive(inHand);
        BackBow.SetActive(!inHand);
    }

    void ResetModel() => (m_pYsoldeModel.LocalPosition, m_pYsoldeModel.LocalRotation) = (default, Quaternion.Identity);

    void StandUpright() => Owner.LocalRotation =
        Angles.Towards(Owner.LocalRotation, Angles.Rotation(Owner.LocalAngles with { X = 0 }),
            DegreesPerSecondToUpright * TimeManager.deltaTime);
}
