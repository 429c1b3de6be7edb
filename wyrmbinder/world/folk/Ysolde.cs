using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The companion. Her <see cref="Follower"/> takes her along with the hero, unless the player steers her or she aims.</summary>
public sealed partial class Ysolde : Component
{
    public enum States { NONE, IDLE, RUN, WAVE, TALK, ROTATE_RIGHT, ROTATE_LEFT, BOW_IDLE, BOW_SHOOT }

    const string Running = "Running", CanStop = "CanStop";
    const float WavesBeyondSquared = 300;

    static readonly StateId runAnim = "Ysolde_Run";

    MapIcon m_pMinimapIcon = null!;
    LookPlayer m_pLookPlayer = null!;
    Mover m_pController = null!;
    Animator m_pAnimator = null!;
    Follower m_pFollowAI = null!;
    SceneObject m_pYsoldeModel = null!;
    float m_fWaveTimer, m_fNextWaveTimeout, m_fCrossFadeTime;
    // Waits for the fade that is running.
    string? m_sCrossFadeAnim;
    bool wasOnTheMove;

    static Ysolde()
    {
        Scenes.Ended += static () => (BowEnabled, DontRotate, m_bCannotShoot) = (false, false, false);
        Game.Forgotten += static () =>
            (MOVE_SPEED, EXTRA_MOVE_SPEED, LastPos, LastRot, EquippedArrowType) = (6, 2, default, Quaternion.Identity, default);
    }

    /// <summary>What she was last told to do.</summary>
    public States State { get; private set; }

    static bool IsArcher => World.Current.HasArchery;

    public bool IsRunning() => m_pAnimator.IsSet(Running);

    public void EnableController() => m_pController.Enabled = true;
    public Mover GetController() => m_pController;

    public void Idle() => YsoldeStop();

    public void Run()
    {
        // A stop leaves the state as it is, so that alone does not tell whether she runs.
        if (State == States.RUN && IsRunning()) return;
        YsoldeRun();
        if (!BowEnabled && !m_pAnimator.Latest.Is(runAnim)) CrossFade("Ysolde_Run", 0.1f);
    }

    public void RotateLeft() => Stand(States.ROTATE_LEFT, "Ysolde_RotateLeft", 0.2f);
    public void RotateRight() => Stand(States.ROTATE_RIGHT, "Ysolde_RotateRight", 0.2f);
    public void Wave() => Stand(States.WAVE, "Ysolde_Wave", 0.1f);
    public void Talk() => Stand(States.TALK, "Ysolde_Talk", 0.1f);

    /// <summary>Fades to a state of her animator: now, or when the present fade is over.</summary>
    public void CrossFade(string animName, float crossFadeTime)
    {
        StopCrossFade();
        if (m_pAnimator.IsFading) (m_sCrossFadeAnim, m_fCrossFadeTime) = (animName, crossFadeTime);
        else m_pAnimator.CrossFadeFor(animName, crossFadeTime);
    }

    public void StopCrossFade() => m_sCrossFadeAnim = null;

    /// <summary>Puts her behind the hero's shoulder, if there is ground to stand on: the one that the camera does not look over.</summary>
    public void CheatPositionBehindJory()
    {
        var (hero, camera) = (WorldGame.Instance.PlayerChar.Owner, WorldGame.Instance.Cam);
        var aside = Vector3.Dot(camera.Owner.Position - hero.Position, hero.Right) > 0 ? -hero.Right : hero.Right;
        // A few steps further back she would stand right before the lens.
        var above = hero.Position - hero.Forward * 0.5f + aside * 2 + new Vector3(0, 0.3f, 0);
        if (Physics.Ray(above, -Vector3.UnitY, 2, camera.groundLayer) is not { } ground) return;
        (Owner.Position, Owner.Rotation) = (ground.Point + new Vector3(0, 0.05f, 0), hero.Rotation);
        // She may have been running when the fight began.
        Idle();
    }

    /// <summary>Her feet or her head are in the picture.</summary>
    public bool IsInViewFrustum()
    {
        return IsSeen(Owner.Position) || IsSeen(Owner.Position + new Vector3(0, m_pController.Height, 0));

        static bool IsSeen(Vector3 point) =>
            WorldGame.Instance.Cam.Need<Camera>().ToViewport(point) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };
    }

    protected override void WhenCreated()
    {
        (m_pMinimapIcon, m_pController, m_pFollowAI) = (Need<MapIcon>(), Need<Mover>(), Need<Follower>());
        (m_pLookPlayer, m_pAnimator, m_pYsoldeModel) =
            (Owner.GetBelow<LookPlayer>().Needed(), Owner.GetBelow<Animator>().Needed(), Owner.Child("ysolde").Needed());
        (m_fWaveTimer, m_fNextWaveTimeout) = (TimeManager.time, Chance.Range(0, 6));
        BowCrosshair?.SetActive(false);
        if (IsArcher) PrepareToBeSteered();
        Owner.SetLayerBelow(IsArcher ? Layers.Player : Layers.Npc);
    }

    protected override void WhenEnabled() => m_pMinimapIcon.Enabled = !m_bControlledByPlayer;

    protected override void WhenStarted()
    {
        if (!IsArcher) return;
        (BowDiscovered, BowExplosiveDiscovered) = (BowDiscovered, BowExplosiveDiscovered);
        GameManager.Instance.Start(GoToLastGateIfAlone());
    }

    protected override void EachFrame()
    {
        if (DontRotate) StandUpright();
        if (m_sCrossFadeAnim is { } waiting && !m_pAnimator.IsFading) CrossFade(waiting, m_fCrossFadeTime);
        if (m_bControlledByPlayer) Obey();
        if (WorldGame.Instance.PlayerChar.IsDead) m_pAnimator.Speed = 1;
        if (BowEnabled) Aim();
        if (BowEnabled || m_bControlledByPlayer || Attention.IsOn(Sight.Fight)) return;
        // A cut-scene stops her as it begins, and from then on directs her itself.
        var isDirected = !m_pFollowAI.lookAtPlayerInCutscene && Attention.IsOn(Sight.Cutscene);
        if (!isDirected) ShowWhatSheDoes(m_pFollowAI);
        else if (wasOnTheMove) YsoldeStop();
        wasOnTheMove = m_pFollowAI.IsMoving || m_pFollowAI.IsRotatingLeft || m_pFollowAI.IsRotatingRight;
    }

    void ShowWhatSheDoes(Follower follower)
    {
        // Her feet keep pace with the ground.
        m_pAnimator.Speed = follower.IsMoving ? Math.Clamp(follower.Pace / MOVE_SPEED * 1.1f, 0.7f, 1.3f) : 1;
        if (follower.IsMoving)
        {
            Run();
            return;
        }
        if (follower.IsRotatingLeft) RotateLeft();
        else if (follower.IsRotatingRight) RotateRight();
        else if (State != States.WAVE) YsoldeStop();
        WaveIfLeftBehind();
    }

    void WaveIfLeftBehind()
    {
        if (TimeManager.time - m_fWaveTimer <= m_fNextWaveTimeout) return;
        (m_fWaveTimer, m_fNextWaveTimeout) = (TimeManager.time, Chance.Range(3, 8));
        if (Vector3.DistanceSquared(WorldGame.Instance.PlayerTransform.Position, Owner.Position) > WavesBeyondSquared) Wave();
    }

    void Stand(States state, string anim, float fadeTime)
    {
        if (State == state) return;
        State = state;
        m_pAnimator.Set(Running, false);
        m_pAnimator.Set(CanStop, false);
        if (!BowEnabled) CrossFade(anim, fadeTime);
    }
}
