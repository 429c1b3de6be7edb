/*
 * Hands her over to the player and back, and moves her while he has her. SetControlledByPlayer
 * switches her follower, her own controller, the hero and the HUD against each other. From then on
 * EachFrame calls Obey, which turns the run controls into YsoldeRun and YsoldeStop; these only set
 * a wanted speed and the animator's flags. UpdateRotation and UpdateMovement then turn and move
 * her by the camera. PrepareToBeSteered has to run first, and does so only for an archer.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// The player steers her in place of the hero.
public sealed partial class Ysolde
{
    const float Nimbleness = 6, SecondsUntilInStride = 1.5f;

    static readonly StateId bowToIdleAnim = "Ysolde_BowToIdle";

    /// <summary>She gathers speed and loses it, instead of having it at once.</summary>
    public bool SmoothMovement;

    CharacterFootStepController? m_pCharacterFootStepController;
    SceneObject? orvinChest, ancientChest;
    bool m_bControlledByPlayer;
    float m_fCurrentMoveSpeed, m_fMoveToSpeed, m_fTimeRunningAtMaxSpeed;

    /// <summary>Metres per second, and what her very first run has more.</summary>
    public static float MOVE_SPEED { get; set; } = 6;
    /// <inheritdoc cref="MOVE_SPEED"/>
    public static float EXTRA_MOVE_SPEED { get; set; } = 2;

    /// <summary>The gate at which the world began.</summary>
    public static Vector3 LastPos { get; set; }
    /// <inheritdoc cref="LastPos"/>
    public static Quaternion LastRot { get; set; } = Quaternion.Identity;

    public bool IsControlledByPlayer() => m_bControlledByPlayer;

    /// <summary>When she is let go, she stays where she is until <see cref="EnableController"/>.</summary>
    public void SetControlledByPlayer(bool bValue, bool bLeaveInPosition = true)
    {
        // Clears the wanted speed and the running flag, so that no run is carried over from one
        // master to the other.
        YsoldeStop();
        (m_bControlledByPlayer, WorldPlayer.DontReset) = (bValue, !bValue);
        m_pFollowAI.Enabled = !bValue;
        m_pLookPlayer.Enabled = !bValue;
        m_pMinimapIcon.Enabled = !bValue;
        m_pCharacterFootStepController?.Enabled = bValue;
        m_pController.Enabled = bValue;
        orvinChest?.SetActive(!bValue);
        ancientChest?.SetActive(!bValue);

        var hub = WorldGame.Instance;
        hub.Player.Enabled = !bValue;
        hub.HUD.SetAsYsoldeHUD(bValue);
        hub.UnlockInput();
        hub.Cam.SetCameraTarget(hub.PlayerTransform);
        if (bValue && UIManager.Instance.ActivePageName != "WorldHUD") UIManager.Instance.GoToPage("WorldHUD");
    }

    /// <summary>She goes on alone.</summary>
    public void ForceYsoldePlayer()
    {
        SetControlledByPlayer(true, false);
        SendHeroAway();
    }

    public void YsoldeRun()
    {
        State = States.RUN;
        m_fMoveToSpeed = MOVE_SPEED + EXTRA_MOVE_SPEED;
        SetRunning(true);
    }

    public void YsoldeStop()
    {
        // With smooth movement a stop from a run glides out from 4, whatever speed she had. The
        // wanted speed is zero afterwards, so repeated stops do not set it to 4 again.
        if (SmoothMovement && m_fMoveToSpeed > 0) m_fCurrentMoveSpeed = 4;
        m_fMoveToSpeed = 0;
        if (Owner.IsActive) SetRunning(false);
    }

    void SetRunning(bool runs)
    {
        if (!m_pAnimator.Enabled) return;
        m_pAnimator.Set(CanStop, !runs);
        m_pAnimator.Set(Running, runs);
    }

    static void SendHeroAway() => WorldGame.Instance.Player.Owner.SetActive(false);

    void PrepareToBeSteered()
    {
        Owner.Add(m_pCharacterFootStepController = new() { Enabled = false });
        (orvinChest, ancientChest) = (Scenes.Find("OrvinMagicChest_BaseCamp"), Scenes.Find("ArtifactsChest_BaseCamp"));
    }

    /// <summary>
    /// Waits frame by frame until there is an active quest, since only then can it be told whether
    /// she is alone. A LastPos of zero counts as no gate, and she stays where she is.
    /// </summary>
    IEnumerator<Wait> GoToLastGateIfAlone()
    {
        while (QuestManager.IfAny is not { ActiveQuests.Count: > 0 }) yield return Wait.Frame;
        // It is the hero who switches the quests on, when he is there.
        if (!WorldGame.Instance.Player.Owner.IsActive) QuestManager.Instance.Enabled = true;
        if (QuestManager.Instance.HasYsoldeOnlyQuests() && LastPos != default) (Owner.Position, Owner.Rotation) = (LastPos, LastRot);
    }

    void Obey()
    {
        SendHeroAway();
        var isWatching = Attention.IsOn(Sight.Cutscene);
        // Stopping goes before starting: with both run controls held, letting go of one stops her,
        // and the next frame can start her again by the other.
        if (isWatching || Manners.FreeHand.MustGo || Controls.Run.WentUp || Controls.AlsoRun.WentUp)
            YsoldeStop();
        else if ((Controls.Run.IsDown || Controls.AlsoRun.IsDown) && !IsRunning() && WorldGame.Instance.Cam.InputEnabled) YsoldeRun();
        if (isWatching || Camera.Main is not { Owner: var camera }) return;
        if (IsRunning() && !DontRotate) UpdateRotation(camera);
        UpdateMovement(camera);
    }

    // The maps and the camera go by her object, so that turns with her body.
    void UpdateRotation(SceneObject camera)
    {
        var body = m_pYsoldeModel;
        // At 60 frames a second this is a tenth of the remaining turn; the cap keeps a long frame
        // from turning her too far.
        var share = Math.Min(1, Nimbleness * TimeManager.deltaTime);
        body.Rotation = Owner.Rotation = Quaternion.Lerp(body.Rotation, WorldCamera.Upright(body.Rotation, camera.Rotation), share);
    }

    void UpdateMovement(SceneObject camera)
    {
        var seconds = TimeManager.deltaTime;
        // She stands while she lowers the bow, but the wanted speed is kept, so a run already
        // asked for follows.
        var wanted = m_pAnimator.Current.Is(bowToIdleAnim) ? 0 : m_fMoveToSpeed;
        m_fCurrentMoveSpeed = SmoothMovement ? float.Lerp(m_fCurrentMoveSpeed, wanted, Math.Min(1, Nimbleness * seconds)) : wanted;
        // The margin lets a smoothed speed count, as it only creeps up to 6: from 5.7 the time
        // adds up, and any slower frame starts it again.
        m_fTimeRunningAtMaxSpeed = m_fCurrentMoveSpeed >= MOVE_SPEED - 0.3f ? m_fTimeRunningAtMaxSpeed + seconds : 0;
        m_pAnimator.Speed = m_fTimeRunningAtMaxSpeed > SecondsUntilInStride ? 1.2f : 1.1f;
        // The extra ends with the first steered move. A run begun before it wants 6 + 2 = 8 and
        // keeps that until she stops; the next wants 6.
        EXTRA_MOVE_SPEED = 0;
        m_pController.Press(camera.Forward * (m_fCurrentMoveSpeed * seconds) + WorldGame.Fall);
    }
}
