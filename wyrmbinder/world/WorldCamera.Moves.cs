using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What others do with the view: put it behind the hero, lead it somewhere, hold it in an arc.
public sealed partial class WorldCamera
{
    CameraMove? move;
    /// <summary>Degrees that it may turn to both sides of a direction.</summary>
    (float Middle, float Width)? arc;
    Vector3 m_kLastPosForward;

    /// <summary>Goes behind whom it circles, after some seconds.</summary>
    public void Restore(float fDelay, bool bInstantRestore) => Start(RestoreLater(fDelay, bInstantRestore));

    public void RestoreCam() => Restore(0, bInstantRestore: true);

    public void SetLook(float fX, float fY) => (m_fPosX, m_fPosY) = (fX, fY);

    /// <summary>Keeps the direction of the view for <see cref="RestoreLastRot"/>.</summary>
    public void SaveRot() => m_kLastPosForward = Owner.Forward;

    public void RestoreLastRot() => SetLook(Angles.Heading(m_kLastPosForward), 0);

    /// <summary>Lets it turn so many degrees to both sides of a direction, until it is enabled again.</summary>
    public void EnableRotationLimitOnY(Vector3 dir, float yAngle) => arc = (Angles.Heading(dir), yAngle);

    public void DisableRotationLimitOnY() => arc = null;

    /// <summary>Lets go of whom it circles, and takes him up again within some seconds.</summary>
    // It goes on while the camera is off.
    public void SetDampProgressive(float fTime, float fAmount) => GameManager.Instance.Start(RaiseDamping(fAmount, fAmount / fTime));

    /// <summary>Leads the view to a place in the world.</summary>
    /// <param name="bPersist">It stays there until <see cref="StopCamAnim"/>.</param>
    public void StartCamAnim(SceneObject pTarget, float fDuration, float fSpeed, bool bPersist) =>
        move = new(pTarget, fDuration, fSpeed, bPersist);

    /// <summary>
    /// Leads the view to a place from which something is seen, and fades what stands between, until <see cref="StopCamAnim"/>.
    /// </summary>
    public void Watch(Vector3 what, SceneObject from, float speed) => move = new(from, 0, speed, persists: true) { Watched = what };

    /// <summary>He works there until he runs on. What he works on stays in the picture, unless it hides him.</summary>
    public void LookAtWork(Vector3 place) => thingsInTheWay.Work = place;

    /// <summary>The world is seen from there at once, until <see cref="StopCamAnim"/>.</summary>
    public void Hold(SceneObject from)
    {
        const float AtOnce = 1000;
        StartCamAnim(from, 0, AtOnce, bPersist: true);
        // Also while the clock stands.
        (Owner.Position, Owner.Rotation) = (from.Position, from.Rotation);
    }

    public void StopCamAnim() => move = null;

    public void PlayBloomAnim() => WorldGame.Instance.GenericHUD.ShowBloomAnim();

    IEnumerator<Wait> RestoreLater(float delay, bool isInstant)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        var target = m_pTarget = m_pTarget.OrNone() ?? Jory.Owner;
        SetLook(Angles.Heading(target.Forward), 0);
        if (!isInstant) yield break;
        var turn = Angles.Turn(m_fPosX);
        (Owner.Position, Owner.Rotation) = (target.Position + Vector3.Transform(new(0, Height, -Distance), turn), turn);
        LetGoOfEye();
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
    internal static Quaternion Upright(Quaternion lean, Quaternion heading) =>
        Quaternion.Normalize(new(lean.X, heading.Y, lean.Z, heading.W));
}
