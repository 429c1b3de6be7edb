using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What others do with the view: put it behind the hero, lead it somewhere, hold it in an arc.
public sealed partial class WorldCamera
{
    bool rotationLimitEnabled, m_bCamMoveAnimation, m_bPersistentAnim;
    float middleOfLimit, limit, m_fCamAnimSpeed, m_fCamAnimDuration, m_fAnimTimePassed;
    SceneObject? m_pCamMovingAnimTarget;
    Vector3? watched;
    Vector3 m_kLastPosForward, shakenBy;

    /// <summary>Goes behind whom it circles, after some seconds.</summary>
    public void Restore(float fDelay, bool bInstantRestore) => Start(RestoreLater(fDelay, bInstantRestore));

    public void RestoreCam()
    {
        Restore(0, bInstantRestore: true);
        closeCam = false;
    }

    public void SetLook(float fX, float fY) => (m_fPosX, m_fPosY) = (fX, fY);

    /// <summary>Keeps the direction of the view for <see cref="RestoreLastRot"/>.</summary>
    public void SaveRot() => m_kLastPosForward = Owner.Forward;

    public void RestoreLastRot() => SetLook(Angles.Heading(m_kLastPosForward), 0);

    /// <summary>Lets it turn so many degrees to both sides of a direction, until it is enabled again.</summary>
    public void EnableRotationLimitOnY(Vector3 dir, float yAngle) => (rotationLimitEnabled, middleOfLimit, limit) = (true, Angles.Heading(dir), yAngle);

    public void DisableRotationLimitOnY() => rotationLimitEnabled = false;

    /// <summary>Lets go of whom it circles, and takes him up again within some seconds.</summary>
    // It goes on while the camera is off.
    public void SetDampProgressive(float fTime, float fAmount) => GameManager.Instance.Start(RaiseDamping(fAmount, fAmount / fTime));

    /// <summary>Leads the view to a place in the world.</summary>
    /// <param name="bPersist">It stays there until <see cref="StopCamAnim"/>.</param>
    public void StartCamAnim(SceneObject pTarget, float fDuration, float fSpeed, bool bPersist)
    {
        (m_pCamMovingAnimTarget, m_fCamAnimDuration, m_fCamAnimSpeed, m_bPersistentAnim) = (pTarget, fDuration, fSpeed, bPersist);
        (m_bCamMoveAnimation, m_fAnimTimePassed, watched, shakenBy) = (true, 0, null, default);
    }

    /// <summary>Leads the view to a place from which something is seen, and fades what stands between, until <see cref="StopCamAnim"/>.</summary>
    public void Watch(Vector3 what, SceneObject from, float speed)
    {
        StartCamAnim(from, 0, speed, bPersist: true);
        watched = what;
    }

    public void StopCamAnim() => m_bCamMoveAnimation = false;

    public void PlayBloomAnim() => WorldGame.Instance.GenericHUD.ShowBloomAnim();

    void AnimateMove()
    {
        if (m_pCamMovingAnimTarget.OrNone() is not { } target)
        {
            StopCamAnim();
            return;
        }
        if (m_fCamAnimSpeed <= 0) return;
        m_fAnimTimePassed += TimeManager.deltaTime;
        var share = Math.Min(1, m_fCamAnimSpeed * TimeManager.deltaTime);
        Owner.Rotation = Quaternion.Lerp(Owner.Rotation, target.Rotation, share);
        Owner.Position = Vector3.Lerp(Owner.Position - shakenBy, target.Position, share);
        Owner.Position += shakenBy = cameraManager.Noise;
        if (!m_bPersistentAnim && m_fAnimTimePassed >= m_fCamAnimDuration) StopCamAnim();
    }

    IEnumerator<Wait> RestoreLater(float delay, bool isInstant)
    {
        restoring = true;
        if (delay > 0) yield return Wait.Seconds(delay);
        var target = m_pTarget = m_pTarget.OrNone() ?? Jory.Owner;
        SetLook(Angles.Heading(target.Forward), 0);
        if (isInstant)
        {
            var turn = Angles.Turn(m_fPosX);
            Owner.Rotation = turn;
            Owner.Position = target.Position + Vector3.Transform(new(0, Height, -Distance), turn);
            LetGoOfEye();
        }
        (closeCam, restoring) = (false, false);
    }

    // Whoever sets the damping himself meanwhile ends this.
    IEnumerator<Wait> RaiseDamping(float amount, float rate)
    {
        var mine = Damping = 0;
        while (Damping == mine && mine < amount)
        {
            mine = Damping = MathF.Min(amount, mine + (amount + 0.1f - mine) * TimeManager.deltaTime * rate);
            yield return Wait.FrameEnd;
        }
    }

    /// <summary>A rotation that keeps the lean of one and takes the heading of another.</summary>
    internal static Quaternion Upright(Quaternion lean, Quaternion heading) => Quaternion.Normalize(new(lean.X, heading.Y, lean.Z, heading.W));
}
