using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Circles whom the player steers, where a finger or the mouse drags it. With something behind him it comes nearer, and looks
/// through what is still in the way.
/// </summary>
[Order(910)]
public sealed partial class WorldCamera : CameraType
{
    /// <summary>Ground, cliffs, houses: what the camera keeps before where there is room.</summary>
    public const int GroundLayer = 13;

    const float FarPlane = 105;

    /// <summary>The yaw and the pitch to which the player has turned it.</summary>
    float m_fPosX, m_fPosY;
    float m_fNextDist, m_fDistanceAdjust;
    bool followingJory = true;
    SceneObject? m_pTarget;
    /// <summary>What it circles, how it looks there, and from how far. All that follows him softly.</summary>
    (Vector3 Middle, Quaternion Turn, float Length) orbit;
    /// <summary>Where it put the eye last. If it is elsewhere, somebody else has had it.</summary>
    Vector3? shownAt;
    /// <summary>It sees him through what is in the way.</summary>
    bool seesThrough;
    readonly EyeRoom room = new();
    ThingsInTheWay thingsInTheWay = null!;
    Lens lens = null!;
    CameraManager cameraManager = null!;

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
    static bool IsFlying => Attention.IsOn(Sight.LookRound | Sight.TitleRide);

    protected override void WhenCreated() =>
        (cameraManager, thingsInTheWay, lens) = (Need<CameraManager>(), new(Owner), new(Need<Camera>(), groundLayer));

    protected override void WhenEnabled() => (arc, m_fNextDist) = (null, Distance);

    protected override void WhenStarted()
    {
        m_pTarget ??= Jory.Owner;
        var angles = Owner.Angle;
        (m_fPosX, m_fPosY) = (angles.Y, Signed(angles.X));
        Need<Camera>().Far = FarPlane;
        ResetDeltaMultiplier();
    }

    protected override void WhenDisabled()
    {
        StopRoutines();
        (m_iFingerId, seesThrough) = (-1, false);
        lens.Clear();
        if (Owner.IsActive) Start(ClearTheWay());
    }

    IEnumerator<Wait> ClearTheWay()
    {
        // This picture is still seen from here, and whoever stands at the lens would flash up.
        yield return Wait.Frame;
        if (!Enabled) thingsInTheWay.Clear();
    }

    protected override void EachFrame()
    {
        if (move != null)
        {
            GoOn(move);
            return;
        }
        var wasDragged = FollowFingers() | FollowKeys();
        if (IsFlying || GetCameraTarget() is not { } target)
        {
            LetGoOfEye();
            return;
        }

        var hub = WorldGame.Instance;
        var isHerTurn = WorldGame.IsCompanionPlayed || (hub.BowHUD != null && Ysolde.BowEnabled);
        var companion = isHerTurn ? hub.YsoldeNPC.OrNone() : null;
        Follow(companion);
        if (companion != null) Lean(companion.IsRunning(), !companion.IsRunning(), wasDragged);
        else Lean(Jory.State == WorldPlayer.States.RUN, Jory.State == WorldPlayer.States.IDLE, wasDragged);
        var head = target.Position + new Vector3(0, Height, 0);
        Circle(head);
        PlaceEye(target, head);
    }

    void GoOn(CameraMove move)
    {
        if (move.Watched == null) LetGoOfEye();
        if (!move.GoOn(Owner, cameraManager.Noise)) StopCamAnim();
        if (move.Watched is not { } watched || GetCameraTarget() is not { } hero) return;
        SeeThrough(hero, watched, isSteered: false);
    }

    void Follow(Ysolde? companion)
    {
        if (followingJory == (companion == null)) return;
        (followingJory, m_fNextDist) = (companion == null, Distance);
        if (companion != null) m_fPosY = 0;
    }

    /// <summary>Levels out behind somebody who runs, and keeps nearer to him.</summary>
    void Lean(bool isRunning, bool isStanding, bool wasDragged)
    {
        if (isStanding) m_fDistanceAdjust = 0;
        if (isRunning)
        {
            if (!wasDragged) m_fPosY -= m_fPosY * TimeManager.deltaTime * 1.1f;
            m_fDistanceAdjust = DistanceAdjust;
            thingsInTheWay.Work = null;
        }
        m_fPosY = Math.Clamp(m_fPosY, MinY, MaxY);
        if (arc is var (middle, width)) m_fPosX = middle + Math.Clamp(Signed(m_fPosX - middle), -width, width);
    }

    /// <summary>Draws the orbit to where the player has turned it.</summary>
    void Circle(Vector3 head)
    {
        if (Owner.Position != shownAt)
        {
            orbit = (Owner.Position + Owner.Forward * m_fNextDist, Owner.Rotation, m_fNextDist);
            room.Forget();
        }
        m_fNextDist = MathF.Abs(Distance - m_fNextDist) > 0.4f
            ? m_fNextDist.Towards(Distance, TimeManager.deltaTime * NextDistInterpCoeff) : Distance;
        // A crosshair that lags behind the hand can't be laid on anything.
        var share = Math.Min(1, TimeManager.deltaTime * Damping * (Ysolde.BowEnabled ? 5 : 1));
        var (middle, turn, length) = orbit;
        orbit = (Vector3.Lerp(middle, head, share), Quaternion.Lerp(turn, Angles.Rotation(m_fPosY, m_fPosX), share),
            float.Lerp(length, m_fNextDist - m_fDistanceAdjust, share));
    }

    /// <summary>
    /// Puts the eye where there is room for it. Only what is shown shakes: in the orbit a shake would add up from frame to frame.
    /// </summary>
    void PlaceEye(SceneObject target, Vector3 head)
    {
        var wanted = orbit.Middle - Vector3.Transform(Vector3.UnitZ, orbit.Turn) * orbit.Length;
        var (noise, (place, turn)) = (cameraManager.Noise, room.Find(head, (wanted, orbit.Turn), groundLayer, TimeManager.deltaTime));
        Owner.Position = place + noise;
        Owner.Rotation = Angles.Look(Vector3.Transform(Vector3.UnitZ, turn) + noise, Vector3.Transform(Vector3.UnitY, turn));
        SeeThrough(target, head, isSteered: true);
    }

    void SeeThrough(SceneObject hero, Vector3 head, bool isSteered)
    {
        (shownAt, seesThrough) = (Owner.Position, true);
        thingsInTheWay.Fade(hero, head, isSteered);
        lens.Focus(head);
    }

    void LetGoOfEye()
    {
        if (!seesThrough) return;
        seesThrough = false;
        thingsInTheWay.Clear();
        lens.Clear();
    }

    static float Signed(float degrees) => degrees - 360 * MathF.Round(degrees / 360);
}
