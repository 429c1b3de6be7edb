using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Circles whom the player steers, where a finger or the mouse drags it. It comes nearer when something is in the way, so
/// that nothing hides him.
/// </summary>
[Order(910)]
public sealed partial class WorldCamera : CameraType
{
    /// <summary>Ground, cliffs, houses: all that the view can't pass.</summary>
    public const int GroundLayer = 13;

    const float Nearest = 3.55f, FarPlane = 105;

    float m_fPosX, m_fPosY, m_fNextDist, m_fDistanceAdjust, closeCamDist = 2.5f;
    bool followingJory = true, closeCam, restoring;
    Vector3 orbitPlace;
    Quaternion orbitTurn;
    SceneObject? m_pTarget;
    CameraManager cameraManager = null!;
    Camera eye = null!;

    public WorldCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.OpenWorld, false);

    public float Distance { get; set; } = 5.5f;
    /// <summary>How much nearer it is to somebody who runs.</summary>
    public float DistanceAdjust { get; set; } = 0.5f;
    /// <summary>Above the feet of whom it looks at.</summary>
    public float Height { get; set; } = 1.6f;
    /// <summary>The higher, the closer it keeps to where it should be.</summary>
    public float Damping { get; set; } = 6;
    /// <summary>Metres per second in which it comes nearer and moves away.</summary>
    public float NextDistInterpCoeff { get; set; } = 1.5f;
    /// <summary>Degrees that it may look up and down.</summary>
    public float MinY { get; set; } = -15;
    /// <inheritdoc cref="MinY"/>
    public float MaxY { get; set; } = 45;
    public uint groundLayer { get; set; } = Layers.Mask(GroundLayer);

    /// <summary>Whom it circles.</summary>
    public SceneObject? GetCameraTarget() => m_pTarget.OrNone();

    public void SetCameraTarget(SceneObject? pTarget) => m_pTarget = pTarget.OrNone() ?? m_pTarget;

    static WorldPlayer Jory => WorldGame.Instance.Player;
    static bool IsInCutscene => Panorama.IsInPanorama || TitleCutscene.IsInCutscene;

    protected override void WhenCreated() => (cameraManager, eye) = (Need<CameraManager>(), Need<Camera>());

    protected override void WhenEnabled() => (rotationLimitEnabled, m_fNextDist) = (false, Distance);

    protected override void WhenStarted()
    {
        m_pTarget ??= Jory.Owner;
        var angles = Owner.Angle;
        (m_fPosX, m_fPosY) = (angles.Y, Signed(angles.X));
        eye.Far = FarPlane;
        ResetDeltaMultiplier();
    }

    protected override void WhenDisabled()
    {
        StopRoutines();
        (m_iFingerId, restoring) = (-1, false);
        LetGoOfEye();
    }

    protected override void EachFrame()
    {
        if (m_bCamMoveAnimation)
        {
            if (watched == null) LetGoOfEye();
            AnimateMove();
            if (watched is { } middle && GetCameraTarget() is { } hero) LookThroughTrees(hero, middle);
            return;
        }
        var wasDragged = FollowFingers() | FollowKeys();
        if (IsInCutscene || GetCameraTarget() is not { } target)
        {
            LetGoOfEye();
            return;
        }

        TakeOverEye();
        var hub = WorldGame.Instance;
        var isHerTurn = WorldGame.IsCompanionPlayed || (hub.BowHUD != null && Ysolde.BowEnabled);
        var companion = isHerTurn ? hub.YsoldeNPC.OrNone() : null;
        var isBowPageOpen = hub.BowHUD is { Owner.IsActive: true };
        Follow(companion);
        if (isBowPageOpen) closeCam = false;
        else if (!restoring && !closeCam) LookForWalls(companion?.Owner ?? target);
        ChangeDistance();
        if (companion != null) Lean(companion.IsRunning(), !companion.IsRunning(), wasDragged);
        else Lean(Jory.State == WorldPlayer.States.RUN, Jory.State == WorldPlayer.States.IDLE, wasDragged);
        Circle(target);
    }

    void Follow(Ysolde? companion)
    {
        if (followingJory == (companion == null)) return;
        (followingJory, m_fNextDist, closeCam) = (companion == null, Distance, false);
        if (companion != null) m_fPosY = 0;
    }

    void LookForWalls(SceneObject followed)
    {
        var (from, to) = (followed.Position + new Vector3(0, 1.5f, 0), orbitPlace + new Vector3(0, 0.5f, 0));
        if (Physics.Ray(from, to - from, Vector3.Distance(from, to), groundLayer) is not { } hit) return;
        closeCam = true;
        closeCamDist = Math.Clamp(Distance - 1.1f * (Distance - hit.Distance), Math.Min(Nearest, Distance), Distance);
    }

    void ChangeDistance()
    {
        var wanted = closeCam ? closeCamDist : Distance;
        if (MathF.Abs(wanted - m_fNextDist) > 0.4f) m_fNextDist = m_fNextDist.Towards(wanted, TimeManager.deltaTime * NextDistInterpCoeff);
        else if (!closeCam) m_fNextDist = Distance;
    }

    /// <summary>Levels out behind somebody who runs, and keeps nearer to him.</summary>
    void Lean(bool isRunning, bool isStanding, bool wasDragged)
    {
        if (isStanding) m_fDistanceAdjust = 0;
        if (isRunning)
        {
            if (!wasDragged) m_fPosY -= m_fPosY * TimeManager.deltaTime * 1.1f;
            (closeCam, m_fDistanceAdjust) = (false, DistanceAdjust);
        }
        m_fPosY = Math.Clamp(m_fPosY, MinY, MaxY);
        if (rotationLimitEnabled) m_fPosX = middleOfLimit + Math.Clamp(Signed(m_fPosX - middleOfLimit), -limit, limit);
    }

    void Circle(SceneObject target)
    {
        // A crosshair that lags behind the hand can't be laid on anything.
        var share = Math.Min(1, TimeManager.deltaTime * Damping * (Ysolde.BowEnabled ? 5 : 1));
        var turn = Angles.Rotation(m_fPosY, m_fPosX);
        var head = target.Position + new Vector3(0, Height, 0);
        var wanted = head + Vector3.Transform(new(0, 0, m_fDistanceAdjust - m_fNextDist), turn);
        orbitPlace = Vector3.Lerp(orbitPlace, wanted, share);
        orbitTurn = Quaternion.Lerp(orbitTurn, turn, share);
        PlaceEye(target, head);
    }

    static float Signed(float degrees) => degrees - 360 * MathF.Round(degrees / 360);
}
